export { readCoGuests, useCoGuestState } from '../state/co-guest-state';
export { type LiveSeat, readSeats, type SeatUser, useLiveSeatState } from '../state/seat-state';
