export { useLiveGiftCatalog } from '../catalog/use-live-gift-catalog';
