export { GiftAnimation } from '../presentation/GiftAnimation';
export {
  activateLiveGiftPresentationRoom,
  deactivateLiveGiftPresentationRoom,
  LIVE_GIFT_BANNER_DISPLAY_MS,
  type LiveGiftBanner,
  recordLiveGiftPresentationEvent,
  useLiveGiftPresentationStore,
} from '../presentation/presentation-store';
