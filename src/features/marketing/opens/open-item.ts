import type { MarketingContentItem } from '@orlavo/shared-types/marketing';
import { rememberPage } from '@/core/analytics';
import { queryClient } from '@/core/query-client';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import {
  eventOf,
  loadMarketingContent,
  loadMarketingPreferences,
  recordMarketingEvent,
} from '../content/marketing.service';
import { marketingKeys } from '../content/marketing-keys';
import { isActive, marketingPreference } from '../content/marketing-rules';
import { currentMarketingOwner } from '../content/owner';
import { singleFlights } from '../content/single-flights';
import { flushMarketingInboxClicks, markMarketingInboxClicked } from '../inbox/inbox-clicks';
import { navigateMarketingJump } from './marketing-jump';

const joinOpen = singleFlights<boolean>();
let latest: { owner: string; settled: Promise<unknown> } | undefined;

/** One owner's opens run one after another. False when the item is no longer on offer to them. */
export function openMarketingItem(item: MarketingContentItem): Promise<boolean> {
  const owner = currentMarketingOwner();
  if (item.channel === 'in_app') {
    markMarketingInboxClicked(item);
    void flushMarketingInboxClicks();
  }
  const isHere = rememberPage();
  return joinOpen(`${owner}:${item.deliveryId}`, () => {
    const earlier = latest?.owner === owner ? latest.settled : Promise.resolve();
    const opening = earlier.then(() => open(item, owner, isHere));
    latest = { owner, settled: opening.catch(() => {}) };
    return opening;
  });
}

// The user may have said no on another device, and the offer may have changed: both are asked again.
async function open(item: MarketingContentItem, owner: string, isHere: () => boolean) {
  const isCurrent = () => owner === currentMarketingOwner();
  if (!isCurrent()) return false;
  const { preferences } = await loadMarketingPreferences();
  if (!isCurrent() || !marketingPreference(preferences, item.channel).enabled) return false;
  const target = await findCurrent(item);
  if (!isCurrent() || !target) return false;
  if (item.channel !== 'in_app') await recordMarketingEvent(target.deliveryId, eventOf(target, 'click'));
  if (isHere()) await navigateMarketingJump(target.jump, owner);
  void queryClient.invalidateQueries({ queryKey: marketingKeys.contentRoot(getUserId()) });
  return isCurrent();
}

async function findCurrent(item: MarketingContentItem) {
  if (item.channel === 'email' || item.channel === 'push') return undefined;
  const offered = item.channel === 'popup' ? [item] : await loadMarketingContent(item.channel);
  return offered.find((each) => each.deliveryId === item.deliveryId && isActive(each));
}

const joinPress = singleFlights<void>();

/** For a tap: tells the user when nothing opens, and never rejects. */
export function openPressedItem(item: MarketingContentItem): Promise<void> {
  const owner = currentMarketingOwner();
  return joinPress(`${owner}:${item.deliveryId}`, async () => {
    const isHere = rememberPage();
    const isOpen = await openMarketingItem(item).catch(() => null);
    if (isOpen || !isHere() || owner !== currentMarketingOwner()) return;
    if (isOpen === null) showErrorToast(appI18n.t('profile:marketing.openError'));
    else showInfoToast(appI18n.t('profile:marketing.gone'));
  });
}
