import type {
  VoiceRoomChatAccess,
  VoiceRoomJoinEnvelope,
  VoiceRoomMediaMode,
  VoiceRoomSeat,
  VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import type { Clock } from '@/core/time/clock';
import type { TextKey } from '@/i18n';
import type { VoiceRoomChatService } from '../chat/VoiceRoomChatService';
import { type ChatMute, selectWhyNotWrite, type WhyNotWrite } from '../chat/writing';
import { resolveVoiceRoomEntryRestrictionToastKey } from '../entry/entry-restriction';
import type { VoiceRoomRtcDriver } from '../media/rtc-driver';
import { findVoiceRoomSeatForEnvelope, isVoiceRoomHost } from '../runtime/own-seat';
import { clearActiveVoiceRoom, minimizeActiveVoiceRoom, setActiveVoiceRoomEnvelope } from '../runtime/room';
import {
  useVoiceRoomRuntimeStore,
  type VoiceRoomRtcConnectionState,
  type VoiceRoomSettings,
} from '../runtime/room-state';
import type { VoiceRoomRealtime } from '../server/socket/create-room-realtime';

type ById<Answer> = (roomId: string) => Promise<Answer>;

export interface RoomServices {
  clock: Clock;
  getSession(): { userId: string; accessToken: string } | null;
  activity: { isActive(): boolean; subscribe(listener: () => void): () => void };
  selectDriver(mediaMode: VoiceRoomMediaMode): VoiceRoomRtcDriver;
  videoMedia: { getState(): { engineReady: boolean; microphoneMuted: boolean } };
  rooms: {
    enterVoiceRoom: ById<VoiceRoomJoinEnvelope>;
    joinVoiceRoom: ById<VoiceRoomJoinEnvelope>;
    leaveVoiceRoom: ById<unknown>;
    getVoiceRoom: ById<VoiceRoomSnapshot>;
    joinVoiceRoomChat: ById<VoiceRoomChatAccess>;
    getVoiceRoomAudiencePreview: ById<{
      viewers: { userId: string; displayName: string; avatarUrl: string | null }[];
    }>;
    muteVoiceRoomSeat(roomId: string, seatIndex: number, muted: boolean): Promise<VoiceRoomSnapshot>;
  };
  chat: Pick<
    VoiceRoomChatService,
    | 'connect'
    | 'disconnect'
    | 'isConnected'
    | 'subscribe'
    | 'subscribeToLeaseState'
    | 'fetchHistory'
    | 'fetchLocalHistory'
  >;
  chatMute: ChatMute;
  /** Another window or device has the user's messaging, until the user takes it back: that raises `returns`. */
  getTakeover(): { isTakenOver: boolean; returns: number };
  realtime: VoiceRoomRealtime['service'];
  /** Over the room's socket, if it is open. */
  sendLeave(roomId: string): void;
  getRealtimeUrl(roomId: string, accessToken: string): string;
  /** The driver can have the heartbeats sent while the app is in the background. */
  hasHeartbeatService(): boolean;
  startCaptions(driver: VoiceRoomRtcDriver): () => void;
  startVisit(): () => void;
  getMusicUrl(trackId: string): string | undefined;
  /** A call has the microphone and the speaker. */
  isInCall(): boolean;
  isRoomInView(): boolean;
  openPartyTab(): void;
  tell(text: Extract<TextKey<'party'>, `voiceRoom.${'toast' | 'ended'}.${string}`>): void;
}

/** The room that the user is in, while it is open. */
interface OpenRoom {
  roomId: string;
  envelope: VoiceRoomJoinEnvelope;
  mediaMode: VoiceRoomMediaMode;
  driver: VoiceRoomRtcDriver;
  /** One stay in one media channel. */
  sessionKey: string;
  connectionState: VoiceRoomRtcConnectionState;
  ownSeat: VoiceRoomSeat | null;
  isHost: boolean;
  whyNotWrite: WhyNotWrite | null;
  settings: VoiceRoomSettings;
}

export interface RoomState {
  userId: string | undefined;
  accessToken: string | undefined;
  /** Also of a closed room, and of one that is only shown. */
  roomId: string | null;
  open: OpenRoom | null;
  /** How often the media were joined. What an engine has to be told is told to each. */
  joins: number;
  takeoverReturns: number;
}

/** What the parts of the upkeep ask of each other. */
export interface RoomContext extends RoomServices {
  getOpenRoom(): OpenRoom | null;
  onMediaJoined(): void;
  media: { isJoined: boolean; join(): void; leave(): void } | null;
  sendHeartbeat(): void;
  reconnectChat(options?: { onlyWhenDisconnected: boolean }): void;
  askForChat(): void;
}

export function readOpenRoom({ selectDriver }: Pick<RoomServices, 'selectDriver'>): OpenRoom | null {
  const state = useVoiceRoomRuntimeStore.getState();
  const {
    activeEnvelope: envelope,
    activeRoomMediaMode: mediaMode,
    rtcConnectionState: connectionState,
    roomSettings: settings,
  } = state;
  if (envelope?.snapshot.room.status !== 'open') return null;
  const { appId, selfRtcUid, snapshot } = envelope;
  return {
    roomId: snapshot.room.roomId,
    envelope,
    mediaMode,
    driver: selectDriver(mediaMode),
    sessionKey: [mediaMode, appId, selfRtcUid, snapshot.room.channelName].join(':'),
    connectionState,
    ownSeat: findVoiceRoomSeatForEnvelope(snapshot.seats, envelope),
    isHost: isVoiceRoomHost(envelope),
    whyNotWrite: selectWhyNotWrite(state),
    settings,
  };
}

/** A new envelope shows the room in full. Here nobody asked for that: a room in its small window stays there. */
export function renewEnvelope(
  envelope: VoiceRoomJoinEnvelope,
  isMinimized = useVoiceRoomRuntimeStore.getState().presentation === 'minimized',
): void {
  setActiveVoiceRoomEnvelope(envelope);
  if (isMinimized) minimizeActiveVoiceRoom();
}

/** The user may not be in the room any more. Whoever has gone on to another page keeps it. */
export function putOut(context: RoomServices, why: Parameters<RoomServices['tell']>[0]): void {
  const isInView = context.isRoomInView();
  clearActiveVoiceRoom();
  if (isInView) context.openPartyTab();
  context.tell(why);
}

/** With a new token, and in the role that the user has: entering keeps a broadcaster one. */
export async function fetchFreshEnvelope(
  context: RoomContext,
  { rtcRole, snapshot }: VoiceRoomJoinEnvelope,
): Promise<VoiceRoomJoinEnvelope> {
  const { roomId } = snapshot.room;
  const { enterVoiceRoom, joinVoiceRoom } = context.rooms;
  try {
    return await (rtcRole === 'broadcaster' ? enterVoiceRoom(roomId) : joinVoiceRoom(roomId));
  } catch (error) {
    // They were put out while nothing reached them.
    const why = resolveVoiceRoomEntryRestrictionToastKey(error);
    if (why && context.getOpenRoom()?.roomId === roomId) putOut(context, why);
    throw error;
  }
}
