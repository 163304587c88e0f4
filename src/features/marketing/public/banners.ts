export {
  openMarketingBanner,
  recordMarketingBannerImpression,
  visibleMarketingHomeBanners,
} from '../content/marketing-banners';
export { useMarketingContent, useMarketingPreferences } from '../content/marketing-queries';
export { marketingPreference } from '../content/marketing-rules';
