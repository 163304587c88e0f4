import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import type { BusinessLiveMediaOwner } from '@/features/microphone/public/live-claim';
import type { LiveRoomCoordinator } from '../hosting/server/LiveRoomCoordinator';
import type { BusinessLiveTarget } from '../presentation/business-live.store';

/** Why a room can't go on: a key of the live texts. */
export type BusinessLiveErrorKey =
  | 'unavailable'
  | 'busy'
  | 'desktopActive'
  | 'cleanup'
  | 'business.exitFailed'
  | 'business.ended'
  | 'business.failed'
  | 'business.createFailed'
  | 'business.stillLive'
  | 'business.capacityReached';

/** What a room's contents get from the stay around them. */
export interface BusinessLiveContext {
  accountId: string;
  /** In its present form: a viewer may have become the host. */
  target: BusinessLiveTarget;
  /** The media are free and the login stands: the room can be entered. */
  ready: boolean;
  /** The contents draw no pictures any more. */
  leaving: boolean;
  error: BusinessLiveErrorKey | null;
  coordinator: LiveRoomCoordinator;
  /** Whoever comes back from a request and finds it false drops the answer. */
  isCurrent(): boolean;
  /** Resolves when the room has been left, or couldn't be. With `release`, the login goes too and a host's room ends. */
  exit(release?: boolean): Promise<void>;
  /** The room has ended: tells the user, and leaves. */
  terminateRoom(): void;
  /** Ends the host's room on the server, if one is still pending there. */
  syncEnd(): Promise<void>;
  setRole(role: BusinessLiveMediaOwner['role']): void;
  reconnect(): void;
  /** The microphone, and for "video" the camera. */
  requestPermissions(mode?: LiveRoomMediaMode): Promise<boolean>;
  minimize(): void;
}
