export { fetchGiftCatalog, useLiveGiftCatalog } from '../gifts/catalog/use-live-gift-catalog';
