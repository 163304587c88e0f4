export { readCoGuests, useCoGuestState } from '../guests/co-guest-state';
export { type LiveSeat, readSeats, type SeatUser, useLiveSeatState } from '../seats/seat-state';
