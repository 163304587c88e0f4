export { listLiveGiftCatalog } from '../catalog/catalog';
export {
  buildLiveGiftCatalogQueryKey,
  LIVE_GIFT_CATALOG_QUERY_KEY,
  useLiveGiftCatalog,
} from '../catalog/use-live-gift-catalog';
