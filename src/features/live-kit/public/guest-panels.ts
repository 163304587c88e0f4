export { CoGuestPanel } from '../guests/CoGuestPanel';
export { CoGuestRequestPanel } from '../guests/CoGuestRequestPanel';
export type { SeatRequestKind, SeatRequestStatus } from '../guests/create-seat-request';
