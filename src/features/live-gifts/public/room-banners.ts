export { LocalRoomGiftBanner, type LocalRoomGiftBannerHandle } from '../banners/LocalRoomGiftBanner';
export { RoomGiftBanner } from '../banners/RoomGiftBanner';
export { GiftBannersAboveList, LiveGiftPresentationHost } from '../presentation/LiveGiftPresentationHost';
