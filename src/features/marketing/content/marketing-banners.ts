import { HOME_BANNER_VISIBLE_LIMIT, type HomeBanner } from '@orlavo/shared-types/home-banner';
import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { router } from 'expo-router';
import { queryClient } from '@/core/query-client';
import { captureAuthGeneration } from '@/services/auth/generation';
import { getUserId } from '@/store/auth.store';
import {
  activeMarketingItems,
  loadMarketingContent,
  loadMarketingPreferences,
  marketingPreference,
  recordMarketingEvent,
} from './marketing.service';
import { resolveMarketingJump } from './marketing-jump';
import { contentRoot } from './marketing-queries';

const PREFIX = 'marketing:';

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

export function visibleMarketingHomeBanners(
  banners: readonly HomeBanner[],
  items: readonly MarketingContentItem[],
  showTargeted: boolean,
): HomeBanner[] {
  const targeted = [
    ...activeMarketingItems(items).flatMap(asBanner),
    ...banners.filter((each) => each.isTargeted),
  ];
  return [...(showTargeted ? targeted : []), ...banners.filter((each) => !each.isTargeted)]
    .filter((banner, index, all) => all.findIndex(({ bannerId }) => bannerId === banner.bannerId) === index)
    .slice(0, HOME_BANNER_VISIBLE_LIMIT);
}

/** The same event for every impression of a delivery: the server counts it once. */
export function recordMarketingBannerImpression({ bannerId }: HomeBanner): void {
  const deliveryId = deliveryOf(bannerId);
  if (deliveryId)
    recordMarketingEvent(deliveryId, { eventId: `${deliveryId}:impression`, type: 'impression' }).catch(
      () => {},
    );
}

const opening = new Set<string>();

/** False for a banner that isn't marketing's: the caller opens that one itself. */
export function openMarketingBanner(bannerId: string): boolean {
  const deliveryId = deliveryOf(bannerId);
  if (deliveryId === null) return false;
  if (getUserId() && !opening.has(deliveryId)) {
    opening.add(deliveryId);
    openDelivery(deliveryId)
      .catch(() => {})
      .finally(() => opening.delete(deliveryId));
  }
  return true;
}

// The user may have said no on another device, and the offer may have changed: both are asked again.
async function openDelivery(deliveryId: string) {
  const owner = captureAuthGeneration();
  const { enabled } = marketingPreference(await loadMarketingPreferences(), 'banner');
  if (!enabled || !owner.isCurrent()) return;
  const item = activeMarketingItems(await loadMarketingContent('banner')).find(
    (each) => each.deliveryId === deliveryId,
  );
  if (!item || !owner.isCurrent()) return;
  await recordMarketingEvent(deliveryId, { eventId: `${deliveryId}:click`, type: 'click' });
  if (!owner.isCurrent()) return;
  router.navigate(resolveMarketingJump(item.jump));
  await queryClient.invalidateQueries({ queryKey: contentRoot(getUserId()) });
}
