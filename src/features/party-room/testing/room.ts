/*
 * Builds rooms, seats and join envelopes with fixed values, so a test names only what matters to
 * it. An envelope contains a snapshot, a snapshot contains ten seats, and the parts given at each
 * level are laid over the defaults.
 */
import type {
  VoiceRoom,
  VoiceRoomJoinEnvelope,
  VoiceRoomSeat,
  VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';

const OPENED_AT = '2026-03-01T20:00:00.000Z';

export const emptySeat = (seatIndex: number): VoiceRoomSeat => ({
  seatIndex,
  userId: null,
  rtcUid: null,
  displayName: null,
  avatarUrl: null,
  muted: false,
  hostMuted: false,
  locked: false,
  reservation: null,
});

/**
 * The user's id doubles as the display name, so a test can look for the same text in both places.
 */
export const takenSeat = (seatIndex: number, userId: string, rtcUid: number): VoiceRoomSeat => ({
  ...emptySeat(seatIndex),
  userId,
  rtcUid,
  displayName: userId,
});

/**
 * The room's fields are merged one by one and the seats by their index. Other fields replace the
 * default whole.
 */
interface RoomParts extends Partial<Omit<VoiceRoomSnapshot, 'room' | 'seats'>> {
  room?: Partial<VoiceRoom>;
  /** The seats that are taken or otherwise not as usual. The host sits on the first. */
  seats?: VoiceRoomSeat[];
}

/** An open voice room, "room-1" of "host". */
export function roomSnapshot({ room, seats = [], ...rest }: RoomParts = {}): VoiceRoomSnapshot {
  // The host comes first and the last match for an index wins, so a given seat with index 0
  // replaces the host's. A seat whose index is not from 0 to 9 doesn't show up.
  const taken = [takenSeat(0, 'host', 100), ...seats];
  return {
    room: {
      roomId: 'room-1',
      status: 'open',
      hostUserId: 'host',
      title: 'Moon talk',
      category: 'chill',
      accessType: 'public',
      coverUrl: null,
      channelName: 'channel-1',
      chatHidden: false,
      createdAt: OPENED_AT,
      updatedAt: OPENED_AT,
      ...room,
    },
    seats: Array.from(
      { length: 10 },
      (_, index) => taken.findLast(({ seatIndex }) => seatIndex === index) ?? emptySeat(index),
    ),
    audienceCount: 1,
    hotScore: 0,
    stateVersion: 5,
    serverTime: OPENED_AT,
    ...rest,
  };
}

/**
 * Only the snapshot is merged in depth. A chat given here replaces the default one whole,
 * credentials included.
 */
interface EnvelopeParts extends Partial<Omit<VoiceRoomJoinEnvelope, 'snapshot'>> {
  snapshot?: RoomParts;
}

/** How "guest" is in that room: listening, with a chat that is ready. */
export const roomEnvelope = ({ snapshot, ...rest }: EnvelopeParts = {}): VoiceRoomJoinEnvelope => ({
  appId: 'app',
  selfRtcUid: 7,
  rtcRole: 'audience',
  rtcToken: 'token',
  expiresInSeconds: 3600,
  chat: {
    status: 'ready',
    provider: 'tencent',
    chatRoomId: 'group-1',
    chatUserId: 'guest',
    conversationId: 'group_group-1',
    credentials: { sdkAppId: 1, userId: 'guest', userSig: 'signature' },
    canSend: true,
  },
  snapshot: roomSnapshot(snapshot),
  ...rest,
});
