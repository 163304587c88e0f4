export type { GiftOutcome } from '../room-orders/create-gift-sending';
export { sendRoomGift } from '../room-orders/gift-sending';
