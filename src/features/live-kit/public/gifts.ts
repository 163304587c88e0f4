export { type LiveGift, useGiftState } from '../gifts/gift-state';
export { offeredGifts } from '../gifts/offered-gifts';
