export { marketingPreference } from '../content/marketing.service';
export {
  openMarketingBanner,
  recordMarketingBannerImpression,
  visibleMarketingHomeBanners,
} from '../content/marketing-banners';
export { useMarketingContent, useMarketingPreferences } from '../content/marketing-queries';
