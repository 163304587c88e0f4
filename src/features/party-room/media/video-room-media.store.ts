/*
 * Holds in one zustand store what a video room can show of its camera, microphone, connection and
 * the host's picture. The setters work outside React and write through change, which compares by
 * value before it touches the store. Facts that belong together, such as a uid with its state and
 * reason, go in with one call, so a subscriber doesn't see half an update. The remote fields
 * describe one uid at a time, and the presence setters decide when its old picture no longer
 * counts.
 */
import { create } from 'zustand';
import { areSemanticValuesEqual } from '@/core/semantic-equality';
import { REMOTE_VIDEO_STATE } from '@/platform/rtc-engine/types';
import { VIDEO_ROOM_DEFAULT_BEAUTY_STATE, type VideoRoomBeautyState } from './beauty/beauty-state';

/** What a video room shows of its media. States and reasons are the engine's numbers. */
interface VideoRoomMediaState {
  beautyState: VideoRoomBeautyState;
  cameraEnabled: boolean;
  connectionState: number | null;
  engineReady: boolean;
  firstRemoteFrameReceived: boolean;
  lastError: string | null;
  localVideoState: number | null;
  localVideoReason: number | null;
  microphoneMuted: boolean;
  /** The host's, as a viewer sees it. */
  remotePresence: 'unknown' | 'online' | 'offline';
  remoteVideoState: number | null;
  remoteVideoReason: number | null;
  remoteVideoUid: number | null;
}

const INITIAL: VideoRoomMediaState = {
  beautyState: VIDEO_ROOM_DEFAULT_BEAUTY_STATE,
  cameraEnabled: true,
  connectionState: null,
  engineReady: false,
  firstRemoteFrameReceived: false,
  lastError: null,
  localVideoState: null,
  localVideoReason: null,
  microphoneMuted: false,
  remotePresence: 'unknown',
  remoteVideoState: null,
  remoteVideoReason: null,
  remoteVideoUid: null,
};

/**
 * Presence and uid are left out, because the setters that spread this write them themselves.
 */
const NO_REMOTE_VIDEO = { firstRemoteFrameReceived: false, remoteVideoState: null, remoteVideoReason: null };

export const useVideoRoomMediaStore = create<VideoRoomMediaState>(() => INITIAL);

const { getState, setState } = useVideoRoomMediaStore;

/** Nobody is told where nothing changes. */
function change(fields: Partial<VideoRoomMediaState>) {
  const state = getState();
  // Spreading the fields over the state lets a partial update be compared with the whole.
  if (!areSemanticValuesEqual({ ...state, ...fields }, state)) setState(fields);
}

/**
 * INITIAL names every field, so nothing of the last room survives the merge.
 */
export const resetVideoRoomMediaStore = (): void => change(INITIAL);
export const setVideoRoomBeautyState = (beautyState: VideoRoomBeautyState): void => change({ beautyState });
export const setVideoRoomCameraEnabled = (cameraEnabled: boolean): void => change({ cameraEnabled });
export const setVideoRoomConnectionState = (connectionState: number): void => change({ connectionState });
export const setVideoRoomEngineReady = (engineReady: boolean): void => change({ engineReady });
export const setVideoRoomLastError = (lastError: string | null): void => change({ lastError });
export const setVideoRoomMicrophoneMuted = (microphoneMuted: boolean): void => change({ microphoneMuted });

export const setVideoRoomLocalVideoState = (localVideoState: number, localVideoReason: number): void =>
  change({ localVideoState, localVideoReason });

/**
 * A picture proves that the host is there, even if no join was reported before it.
 */
export const setVideoRoomFirstRemoteFrame = (remoteVideoUid: number): void =>
  change({ firstRemoteFrameReceived: true, remotePresence: 'online', remoteVideoUid });

export const setVideoRoomRemoteVideoState = (
  remoteVideoUid: number,
  remoteVideoState: number,
  remoteVideoReason: number,
): void => change({ remotePresence: 'online', remoteVideoUid, remoteVideoState, remoteVideoReason });

/**
 * The same uid keeps its picture, another starts without one. After a first frame from 100, a
 * further join of 100 changes nothing, while a join of 200 clears the frame, state and reason.
 */
export const setVideoRoomRemoteUserOnline = (remoteVideoUid: number): void =>
  change({
    ...(getState().remoteVideoUid !== remoteVideoUid && NO_REMOTE_VIDEO),
    remotePresence: 'online',
    remoteVideoUid,
  });

export function setVideoRoomRemoteUserOffline(uid: number): void {
  // Once the host has gone the stored uid is null, so a second report of the same departure stops
  // here too.
  if (getState().remoteVideoUid !== uid) return;
  change({ ...NO_REMOTE_VIDEO, remotePresence: 'offline', remoteVideoUid: null });
}

/** Whether the host is there without a picture. */
export const selectIsRemoteCameraOff = ({ remoteVideoState }: VideoRoomMediaState): boolean =>
  remoteVideoState === REMOTE_VIDEO_STATE.stopped;
