export { LocalRoomGiftBanner, type LocalRoomGiftBannerHandle } from '../banners/LocalRoomGiftBanner';
export { RoomGiftBanner } from '../banners/RoomGiftBanner';
