export { offeredGifts } from '../gifts/offered-gifts';
export { type LiveGift, type LiveGiftCategory, useGiftState } from '../state/gift-state';
export { useLikeState } from '../state/like-state';
