import {
  type LiveRoomAccessType,
  type LiveRoomBinding,
  type LiveRoomCaption,
  type LiveRoomCapturedMessage,
  type LiveRoomMediaMode,
  type LiveRoomSdkResult,
  type LiveRoomStatisticsEventRequest,
  type LiveRoomStatus,
  type LiveRoomVoiceConfig,
  liveMonitorMessageUserId,
} from '@orlavo/shared-types/live-streaming';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { SDK_APP_ID } from '../relay/signatures';
import type { Store } from '../store';

export interface RoomTerms {
  host: Person;
  title: string;
  category: string;
  coverUrl: string | null;
  mediaMode: LiveRoomMediaMode;
  accessType: LiveRoomAccessType;
  password?: string;
}

/** One live session of a room. A room that goes live again has another one, and keeps its id. */
export interface LiveRoom extends RoomTerms {
  roomId: string;
  sessionId: string;
  startOperationId: string;
  endOperationId: string | null;
  status: LiveRoomStatus;
  version: number;
  startedAt: string | null;
  endedAt: string | null;
  startDeadlineAt: string;
  sdkResult: LiveRoomSdkResult | null;
  /** By the machine's time: a flow's jumps end no room. */
  heardAtMs: number;
  /** A seeded host sends no heartbeats. */
  isCast: boolean;
  admitted: Set<string>;
  /** Whoever has come, and when first. */
  visits: Map<string, { person: Person; firstJoinedAt: string; isHere: boolean }>;
  /** Seeded viewers whom only the server knows: the SDK has never heard of them. */
  robots: Person[];
  heat: number;
  /** The host's copy of the chat. */
  messages: Map<string, LiveRoomCapturedMessage & { isHidden: boolean }>;
  events: LiveRoomStatisticsEventRequest[];
  /** The server writes captions for some seeded hosts. Everywhere else the host's app does. */
  hasCaptions: boolean;
  caption: LiveRoomCaption | null;
}

const START_WITHIN_MS = 60_000;

const VOICE_CONFIG: LiveRoomVoiceConfig = {
  version: 1,
  layout: 'standard',
  seatCount: 10,
  seatMode: 'apply',
  keepOwnerOnSeat: true,
};

export const newLiveRoom = (store: Store, terms: RoomTerms & Partial<LiveRoom>): LiveRoom => ({
  roomId: newId(),
  sessionId: newId(),
  startOperationId: newId(),
  endOperationId: null,
  status: 'preparing',
  version: 1,
  startedAt: null,
  endedAt: null,
  startDeadlineAt: store.clock.iso(START_WITHIN_MS),
  sdkResult: null,
  heardAtMs: performance.now(),
  isCast: false,
  admitted: new Set(),
  visits: new Map(),
  robots: [],
  heat: 0,
  messages: new Map(),
  events: [],
  hasCaptions: false,
  caption: null,
  ...terms,
});

/** The room's name in the SDK: each session has a room of its own there. */
export const liveIdOf = ({ sessionId }: LiveRoom) => `live-${sessionId}`;

export const isHostOf = ({ host }: LiveRoom, { id }: Pick<Person, 'id'>) => host.id === id;
export const isOver = ({ status }: LiveRoom) => status === 'closed' || status === 'failed';

export const voiceConfigOf = ({ mediaMode }: LiveRoom) => (mediaMode === 'voice' ? VOICE_CONFIG : undefined);

export const bindingOf = (room: LiveRoom): LiveRoomBinding => ({
  provider: 'tencent',
  sdkAppId: SDK_APP_ID,
  providerRoomId: liveIdOf(room),
  providerUserId: room.host.id,
  monitorMessageUserId: liveMonitorMessageUserId(String(SDK_APP_ID), 'monitor'),
});

export function changeLiveRoom(room: LiveRoom, change: Partial<LiveRoom>) {
  Object.assign(room, change, { version: room.version + 1 });
}
