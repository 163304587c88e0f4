import type { LiveRoomOperationResponse } from '@orlavo/shared-types/live-streaming';
import type { RoomAccess } from '@/features/rooms/public/access';
import type { BusinessLiveErrorKey } from '../stay/business-live-context';
import type { LiveEntryKind, LiveStartInput } from './live-page-business';
import type { LiveRoomIdentity } from './server/live-room-flow';

/** The live that a host has asked for. */
export interface WishedLive {
  input: LiveStartInput;
  access: RoomAccess;
}

interface InRoom {
  /** The room on the server, and what the SDK calls it. */
  identity: LiveRoomIdentity;
}

export type HostingPhase =
  /** For a room that is still on air. Where there is none, the wished one is opened, or the host may choose. */
  | { name: 'looking'; wish?: WishedLive }
  /** The room's own mode is fixed: another needs other devices. */
  | { name: 'notPermitted'; isModeFixed: boolean }
  | { name: 'choosing' }
  /** The server. */
  | { name: 'asking'; wish: WishedLive }
  /** The SDK's room. */
  | ({ name: 'opening'; wish: WishedLive } & InRoom)
  /** A room that is there already. */
  | ({ name: 'entering' } & InRoom)
  /** The SDK doesn't let the host back in. */
  | ({ name: 'shutOut' } & InRoom)
  | ({ name: 'live'; entry: LiveEntryKind } & InRoom)
  | ({ name: 'ending' } & InRoom)
  | ({ name: 'ended' } & InRoom)
  | { name: 'failed'; error: BusinessLiveErrorKey; wish?: WishedLive };

export const identityOf = (phase: HostingPhase): LiveRoomIdentity | null =>
  'identity' in phase ? phase.identity : null;

export const isOver = ({ status }: Pick<LiveRoomOperationResponse, 'status'>): boolean =>
  status === 'closed' || status === 'failed';
