export { LocalRoomGiftBanner, type LocalRoomGiftBannerHandle } from '../banners/LocalRoomGiftBanner';
export { PaidGiftBanner } from '../banners/PaidGiftBanner';
export { RoomGiftBanner } from '../banners/RoomGiftBanner';
export { LIVE_GIFT_BANNER_BOTTOM } from '../layout';
