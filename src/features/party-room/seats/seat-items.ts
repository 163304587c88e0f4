import type {
  VoiceRoomJoinEnvelope,
  VoiceRoomSeat,
  VoiceRoomSnapshot,
} from '@orlavo/shared-types/voice-room';
import { getVoiceRoomInviteRemainingSeconds } from '../entry/invitations/timing';
import { isVoiceRoomSeatOwnedByEnvelope } from '../runtime/own-seat';

/** What the host's invitation list has just reported, before the server's own word of it arrives. */
export interface LocalSeatReservation {
  inviteId: string;
  seatIndex: number;
  targetUserId: string;
  displayName: string;
  avatarUrl: string | null;
  expiresAt: string;
}

type SeatControls = 'self' | 'host-empty' | 'host-locked' | 'host-occupied';

const COLUMNS = ['left', 'center', 'right'] as const;

export const findHostSeat = ({ room, seats }: VoiceRoomSnapshot): VoiceRoomSeat | undefined =>
  seats.find(({ userId }) => userId === room.hostUserId) ?? seats[0];

/** The seat to which somebody can be asked just now: the one that the host has chosen, or else the first. */
export function findFreeSeatIndex({ seats }: VoiceRoomSnapshot, chosen: number | null): number | null {
  // Only the server's word counts: what the invitation list reports depends on this seat.
  const free = seats.filter((seat) => seat.userId === null && !seat.locked && !reservationOf(seat, null));
  return (free.find(({ seatIndex }) => seatIndex === chosen) ?? free[0])?.seatIndex ?? null;
}

/** The seats beside the host's, with their columns. */
export const placeSeats = (snapshot: VoiceRoomSnapshot) =>
  snapshot.seats
    .filter((seat) => seat !== findHostSeat(snapshot))
    .map((seat, index) => ({ seat, placement: COLUMNS[index % COLUMNS.length] ?? 'center' }));

export function controlsOf(
  seat: VoiceRoomSeat,
  envelope: VoiceRoomJoinEnvelope | null,
  isHost: boolean,
): SeatControls | null {
  if (!envelope) return null;
  if (!isHost) return isVoiceRoomSeatOwnedByEnvelope(seat, envelope) ? 'self' : null;
  if (seat.userId !== null) return 'host-occupied';
  return seat.locked ? 'host-locked' : 'host-empty';
}

/** Who holds the seat for a moment longer, if anybody does. Once somebody sits there, nobody does. */
export function reservationOf(
  { seatIndex, userId, reservation }: VoiceRoomSeat,
  local: LocalSeatReservation | null,
): { expiresAt: string } | null {
  if (userId !== null) return null;
  const isHeld = (held?: { expiresAt: string } | null) =>
    getVoiceRoomInviteRemainingSeconds(held?.expiresAt) > 0;
  if (reservation && isHeld(reservation)) return reservation;
  return local?.seatIndex === seatIndex && isHeld(local) ? local : null;
}

type SeatPress = 'reserved' | 'locked' | 'controls' | 'take' | 'nothing';

export function pressOf(
  seat: VoiceRoomSeat,
  { isReserved, isHost, isOwn }: { isReserved: boolean; isHost: boolean; isOwn: boolean },
): SeatPress {
  if (isReserved) return 'reserved';
  if (isHost) return 'controls';
  if (seat.userId === null) return seat.locked ? 'locked' : 'take';
  return isOwn ? 'controls' : 'nothing';
}
