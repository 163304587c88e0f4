export { fetchLiveGiftCatalog, useLiveGiftCatalog } from '../gifts/catalog/use-live-gift-catalog';
