/*
 * Tells which seat, and whether the room itself, belongs to the user. The seat checks compare the
 * chat user id and the RTC uid from the join envelope.
 */
import type { VoiceRoomJoinEnvelope, VoiceRoomSeat } from '@orlavo/shared-types/voice-room';
import { getUserId } from '@/store/auth.store';

type Identity = Pick<VoiceRoomJoinEnvelope, 'chat' | 'selfRtcUid'>;

const isOwnByUserId = (seat: VoiceRoomSeat, { chat }: Identity) => seat.userId === chat.chatUserId;

export const isVoiceRoomSeatOwnedByEnvelope = (seat: VoiceRoomSeat, envelope: Identity): boolean =>
  isOwnByUserId(seat, envelope) || seat.rtcUid === envelope.selfRtcUid;

/**
 * All seats are tried by user id before any by RTC uid. If seat 1 matches only by uid and seat 4
 * by user id, the result is seat 4.
 */
export const findVoiceRoomSeatForEnvelope = (
  seats: VoiceRoomSeat[],
  envelope: Identity,
): VoiceRoomSeat | null =>
  seats.find((seat) => isOwnByUserId(seat, envelope)) ??
  seats.find((seat) => seat.rtcUid === envelope.selfRtcUid) ??
  null;

/** Whether the user hosts this room. A chat that is still being prepared may not name its user yet. */
export function isVoiceRoomHost(envelope: Pick<VoiceRoomJoinEnvelope, 'chat' | 'snapshot'>): boolean {
  const { hostUserId } = envelope.snapshot.room;
  return hostUserId === getUserId() || hostUserId === envelope.chat.chatUserId;
}
