export { CoGuestPanel } from '../guests/CoGuestPanel';
export { CoGuestRequestPanel } from '../guests/CoGuestRequestPanel';
