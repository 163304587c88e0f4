export { GuestApplicationNoResponseReason, useCoGuestState } from '../state/co-guest-state';
export { type LiveSeat, type SeatUser, useLiveSeatState } from '../state/seat-state';
