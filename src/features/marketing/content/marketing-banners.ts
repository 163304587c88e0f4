/*
 * Builds the home banner list from marketing items, targeted banners and those for everybody, then
 * reports and opens the ones that are marketing's own. An item's delivery id travels inside the
 * banner id behind a prefix, and the later functions read it back from there. Opening finds the
 * item in the query cache, so it relies on the banner content having been loaded.
 */
import { HOME_BANNER_VISIBLE_LIMIT, type HomeBanner } from '@orlavo/shared-types/home-banner';
import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { queryClient } from '@/core/query-client';
import { getUserId } from '@/store/auth.store';
import { reportMarketingEvent } from './marketing.service';
import { marketingKeys } from './marketing-keys';
import { activeMarketingItems } from './marketing-rules';

const PREFIX = 'marketing:';

/**
 * 'marketing:d1' gives 'd1'; 'b7' gives null, meaning somebody else's banner.
 */
const deliveryOf = (bannerId: string) => (bannerId.startsWith(PREFIX) ? bannerId.slice(PREFIX.length) : null);

const asBanner = ({ deliveryId, content: { title, imageUrl } }: MarketingContentItem): HomeBanner[] =>
  imageUrl
    ? [
        {
          bannerId: PREFIX + deliveryId,
          title,
          coverImageUrl: imageUrl,
          jumpType: 'internal',
          jumpPath: '/(tabs)',
          isTargeted: true,
        },
      ]
    : [];

/**
 * Order is priority: of two banners with the same id the earlier stays, and the limit cuts from
 * the end, so those for everybody go first.
 */
export const mergeMarketingBanners = (
  global: readonly HomeBanner[],
  targeted: readonly HomeBanner[],
  items: readonly MarketingContentItem[],
): HomeBanner[] =>
  [...activeMarketingItems(items).flatMap(asBanner), ...targeted, ...global]
    .filter((banner, index, all) => all.findIndex(({ bannerId }) => bannerId === banner.bannerId) === index)
    .slice(0, HOME_BANNER_VISIBLE_LIMIT);

export function visibleMarketingHomeBanners(
  banners: readonly HomeBanner[],
  items: readonly MarketingContentItem[],
  showTargeted: boolean,
): HomeBanner[] {
  const global = banners.filter(({ isTargeted }) => !isTargeted);
  const targeted = banners.filter(({ isTargeted }) => isTargeted);
  return showTargeted
    ? mergeMarketingBanners(global, targeted, items)
    : mergeMarketingBanners(global, [], []);
}

export function recordMarketingBannerImpression({ bannerId }: HomeBanner): void {
  const deliveryId = deliveryOf(bannerId);
  if (deliveryId) reportMarketingEvent({ deliveryId }, 'impression');
}

/** False for a banner that isn't marketing's: the caller opens that one itself. */
export function openMarketingBanner(bannerId: string): boolean {
  const deliveryId = deliveryOf(bannerId);
  if (deliveryId === null) return false;
  // The key is a prefix, so lists of each channel and locale are searched; hence the check on the
  // channel.
  const item = queryClient
    .getQueriesData<MarketingContentItem[]>({ queryKey: marketingKeys.contentRoot(getUserId()) })
    .flatMap(([, items]) => items ?? [])
    .find((each) => each.channel === 'banner' && each.deliveryId === deliveryId);
  if (item)
    import('../opens/open-item').then(
      ({ openPressedItem }) => openPressedItem(item),
      (error) => console.warn('An offer could not be opened', error),
    );
  // Also true when no cached item was found, since the banner is still marketing's.
  return true;
}
