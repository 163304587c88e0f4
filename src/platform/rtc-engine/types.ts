/** Numbers, because a room keeps them as they come. */
export const CONNECTION_STATE = {
  disconnected: 1,
  connecting: 2,
  connected: 3,
  reconnecting: 4,
  failed: 5,
} as const;
export const LOCAL_VIDEO_STATE = { stopped: 0, capturing: 1, failed: 3 } as const;
export const REMOTE_VIDEO_STATE = { stopped: 0, playing: 2 } as const;

export interface RtcConnection {
  channelId: string;
  localUid: number;
}

export interface RtcSpeaker {
  /** 0 for oneself. */
  uid: number;
  /** From 0 to 255. */
  volume: number;
  /** 1 for a voice, 0 for any other sound. */
  vad: number;
}

/** What an engine tells. It always comes after the call that leads to it, never inside. */
export interface RtcEventHandler {
  onJoinChannelSuccess?(connection: RtcConnection): void;
  onConnectionStateChanged?(connection: RtcConnection, state: number, reason: number): void;
  onUserJoined?(connection: RtcConnection, uid: number): void;
  onUserOffline?(connection: RtcConnection, uid: number): void;
  onAudioVolumeIndication?(connection: RtcConnection, speakers: RtcSpeaker[]): void;
  onStreamMessage?(connection: RtcConnection, uid: number, streamId: number, data: Uint8Array): void;
  /** The music has played as often as it was to. Not after `stopAudioMixing`. */
  onAudioMixingFinished?(): void;
  /** The music can't be loaded or played. */
  onAudioMixingFailed?(): void;
  onLocalVideoStateChanged?(state: number, reason: number): void;
  onFirstRemoteVideoFrame?(connection: RtcConnection, uid: number): void;
  onRemoteVideoStateChanged?(connection: RtcConnection, uid: number, state: number, reason: number): void;
  onError?(code: number, message: string): void;
}

/** A broadcaster sends their microphone and music, and with video enabled their camera. Everybody receives. */
export interface ChannelMediaOptions {
  clientRole: 'broadcaster' | 'audience';
}

/** Each from 0 to 1. */
export interface BeautyOptions {
  lighteningLevel: number;
  rednessLevel: number;
  sharpnessLevel: number;
  smoothnessLevel: number;
}

export interface FaceShapeOptions {
  shapeStyle: 'natural' | 'female' | 'male';
  styleIntensity: number;
}

export type FaceShapeArea =
  | 'cheekbone'
  | 'chin'
  | 'eyeScale'
  | 'faceContour'
  | 'forehead'
  | 'mandible'
  | 'mouthScale'
  | 'noseLength'
  | 'noseWidth';

/** Sound and picture of one party room at a time. A call answers with a number below 0 when it fails. */
export interface RtcEngine {
  initialize(options: { appId: string }): number;
  registerEventHandler(handler: RtcEventHandler): boolean;
  unregisterEventHandler(handler: RtcEventHandler): boolean;
  joinChannel(token: string, channelId: string, uid: number, options: ChannelMediaOptions): number;
  updateChannelMediaOptions(options: ChannelMediaOptions): number;
  renewToken(token: string): number;
  leaveChannel(): number;
  /** Every device is closed when it returns. The engine is of no use afterwards. */
  release(): number;

  enableAudio(): number;
  setDefaultAudioRouteToSpeakerphone(isSpeaker: boolean): number;
  enableAudioVolumeIndication(everyMs: number): number;
  /** Opens or closes the microphone. */
  enableLocalAudio(isEnabled: boolean): number;
  muteRecordingSignal(isMuted: boolean): number;
  muteLocalAudioStream(isMuted: boolean): number;

  enableVideo(): number;
  startPreview(): number;
  stopPreview(): number;
  muteLocalVideoStream(isMuted: boolean): number;
  switchCamera(): number;
  setBeautyEffectOptions(isEnabled: boolean, options: BeautyOptions): number;
  setFaceShapeBeautyOptions(isEnabled: boolean, options: FaceShapeOptions): number;
  setFaceShapeAreaOptions(options: { shapeArea: FaceShapeArea; shapeIntensity: number }): number;

  /** Heard here and by the others. A cycle of -1 repeats without end. */
  startAudioMixing(url: string, isLocalOnly: boolean, cycle: number, startAtMs: number): number;
  stopAudioMixing(): number;
  /** From 0 to 100. */
  adjustAudioMixingVolume(volume: number): number;
}
