import type { CommunicationEvent } from '@orlavo/shared-types/im';

export type NetworkQuality = 'excellent' | 'good' | 'fair' | 'poor' | 'unknown';

export type AudioRoute =
  'default' | 'speaker' | 'earpiece' | 'wired-headset' | 'bluetooth' | 'external-speaker' | 'unknown';

export interface RtcParticipant {
  rtcUserId: string;
  rtcUid: number;
}

export interface RtcJoinRequest {
  credentials: { sdkAppId: number; userId: string; userSig: string };
  channelName: string;
  uid?: number;
  participants: RtcParticipant[];
  /** Asked at every event, in place of `participants`. */
  getParticipants?(): RtcParticipant[];
  /** Asks the server about somebody in the room whom the list doesn't have. */
  resolveParticipant?(rtcUserId: string): Promise<RtcParticipant | null>;
}

export interface RtcStreamMessage {
  /** 0 for a sender who is no participant. */
  uid: number;
  userId: string;
  streamId: number;
  data: Uint8Array;
}

export interface RtcCallbacks {
  onConnectionStateChange?(state: 'connected' | 'reconnecting'): void;
  onRemoteUserJoined?(rtcUid: number): void;
  onRemoteUserLeft?(rtcUid: number): void;
  onNetworkQualityChanged?(side: 'local' | 'remote', quality: NetworkQuality): void;
  onAudioRouteChanged?(route: AudioRoute): void;
  onStreamMessage?(message: RtcStreamMessage): void;
  onConnectionError?(error: Error, options: { fatal: boolean }): void;
}

export interface RtcKit {
  callCommunicationAPI(name: string, params?: object): Promise<unknown>;
  subscribeCommunication(listener: (event: CommunicationEvent) => void): { remove(): void };
}
