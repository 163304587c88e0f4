import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';

/** Keeps the user present in a room while the app is in the background. */
export interface VoiceRoomBackgroundHeartbeat {
  intervalMs: number;
  roomId: string;
  /** Holds the access token: never log it. */
  websocketUrl: string;
}

export interface VoiceRoomBackgroundMusicRequest {
  trackUrls: string[];
  loopEnabled: boolean;
  /** 0 to 1. */
  volume: number;
}

/** Carries the sound of a room, and in a video room the picture. Whatever fails throws. */
export interface VoiceRoomRtcDriver {
  /** Gets every data message of the channel, with the sender's uid. `leave` takes the handler away. */
  setCaptionMessageHandler(handler: ((streamUid: number, data: Uint8Array) => void) | null): void;
  /** The same session again only updates it. After a failure, simply call it again. */
  join(envelope: VoiceRoomJoinEnvelope): void;
  /** Follows the token, the role, the title and, in a voice room, the own seat's mute. */
  syncEnvelope(envelope: VoiceRoomJoinEnvelope): void;
  renewToken(token: string): void;
  setLocalAudioMuted(muted: boolean): void;
  /** Told on every change: a video room's camera pauses in the background. */
  setAppActive(active: boolean): void;
  /** While one is set, it stands in for the app's own heartbeats. */
  setBackgroundHeartbeat(heartbeat: VoiceRoomBackgroundHeartbeat | null): void;
  playBackgroundMusic(request: VoiceRoomBackgroundMusicRequest): void;
  stopBackgroundMusic(): void;
  /** Never throws. */
  leave(): void;
  /** Settles when the microphone is free for a call, and rejects when it isn't. */
  leaveForRealtimeCall(): Promise<void>;
}
