/*
 * Turns engine callbacks into writes to the media store and to the runtime's connection state.
 * Each callback first asks isCurrent, since an engine may still report after its service has let
 * go of it. What passes goes to the stores, the music queue or the service's own onJoined and
 * onCaption. The room is read anew through getRoom, so a changed host uid takes effect without
 * registering again.
 */
import { CONNECTION_STATE, LOCAL_VIDEO_STATE, type RtcEventHandler } from '@/platform/rtc-engine/types';
import { logVoiceRoomDebug, logVoiceRoomWarning } from '../runtime/log';
import { setVoiceRoomRtcConnectionState } from '../runtime/room';
import type { MusicQueue } from './music/music-queue';
import { stopFailedMusic } from './music/stop-failed-music';
import { toVoiceRoomRtcConnectionState } from './session';
import {
  setVideoRoomConnectionState,
  setVideoRoomFirstRemoteFrame,
  setVideoRoomLastError,
  setVideoRoomLocalVideoState,
  setVideoRoomRemoteUserOffline,
  setVideoRoomRemoteUserOnline,
  setVideoRoomRemoteVideoState,
} from './video-room-media.store';

interface VideoRoomListener {
  /** What a released engine still tells is dropped. */
  isCurrent(): boolean;
  getRoom(): { channelName: string; hostUid: number | null } | null;
  music: MusicQueue;
  describe(): object;
  onJoined(): void;
  onCaption(uid: number, data: Uint8Array): void;
}

/** Writes what an engine tells into the room's stores. Of the others in the channel, only the host counts. */
export function listenToVideoRoom(room: VideoRoomListener): RtcEventHandler {
  const { isCurrent, getRoom, music, describe } = room;
  // Without a room the right side is undefined, and without a known host it is null. Neither
  // equals a number, so every uid is then ignored. With hostUid 100, uid 3 is dropped and 100
  // passes.
  const isHost = (uid: number) => isCurrent() && uid === getRoom()?.hostUid;
  return {
    onStreamMessage({ channelId }, uid, _streamId, data) {
      // The engine can outlive a stay, so a message must also name the channel of the present one.
      if (isCurrent() && channelId === getRoom()?.channelName) room.onCaption(uid, data);
    },
    onAudioMixingFinished: () => isCurrent() && music.advance(),
    onAudioMixingFailed: () => isCurrent() && stopFailedMusic(music),
    onConnectionStateChanged(_connection, state, reason) {
      if (!isCurrent()) return;
      logVoiceRoomDebug('video-room.connection-state', { ...describe(), reason, state });
      setVideoRoomConnectionState(state);
      // The media store keeps the raw number, the runtime the name derived from it.
      setVoiceRoomRtcConnectionState(toVoiceRoomRtcConnectionState(state));
    },
    onError(errorCode, message) {
      if (!isCurrent()) return;
      logVoiceRoomWarning('video-room.rtc-error', { ...describe(), errorCode, message });
      setVideoRoomLastError(`${errorCode}: ${message}`);
    },
    onJoinChannelSuccess() {
      if (!isCurrent() || !getRoom()) return;
      // Marks the stay as joined before the stores announce it, so whoever reacts to 'connected'
      // already finds a joined session.
      room.onJoined();
      setVideoRoomConnectionState(CONNECTION_STATE.connected);
      setVoiceRoomRtcConnectionState('connected');
    },
    onLocalVideoStateChanged(state, reason) {
      if (!isCurrent()) return;
      const details = { ...describe(), reason, state };
      if (state === LOCAL_VIDEO_STATE.failed) logVoiceRoomWarning('video-room.local-video-failed', details);
      else logVoiceRoomDebug('video-room.local-video-state', details);
      setVideoRoomLocalVideoState(state, reason);
    },
    onFirstRemoteVideoFrame: (_connection, uid) => isHost(uid) && setVideoRoomFirstRemoteFrame(uid),
    onRemoteVideoStateChanged: (_connection, uid, state, reason) =>
      isHost(uid) && setVideoRoomRemoteVideoState(uid, state, reason),
    onUserJoined: (_connection, uid) => isHost(uid) && setVideoRoomRemoteUserOnline(uid),
    onUserOffline: (_connection, uid) => isHost(uid) && setVideoRoomRemoteUserOffline(uid),
  };
}
