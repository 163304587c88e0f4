export { offeredGifts } from '../gifts/offered-gifts';
export { type LiveGift, useGiftState } from '../state/gift-state';
