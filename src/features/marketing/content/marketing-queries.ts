/*
 * Reads marketing preferences and content through the query cache and hands out only what may be
 * shown at this moment. Preferences come first, as content isn't requested until they have loaded
 * and leave the channel on. Each request is tied to the sign-in that began it, and the resulting
 * list is cut down again as its items expire.
 */
import type { MarketingContentChannel, MarketingContentItem } from '@orlavo/shared-types/marketing';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { systemClock } from '@/core/time/clock';
import { useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { loadMarketingContent, loadMarketingPreferences } from './marketing.service';
import { marketingKeys } from './marketing-keys';
import {
  activeMarketingItems,
  expiryOf,
  isMarketingContentFresh,
  marketingPreference,
} from './marketing-rules';
import { accountChanged, currentMarketingOwner, useMarketingOwner } from './owner';
import { getMarketingNetworkEpoch, subscribeMarketingNetwork, useMarketingOnline } from './reachability';

const REFETCH_MS = 60_000;
/**
 * One shared array: a new one on each render would rerun the effect and memo in useUnexpired.
 */
const NONE: MarketingContentItem[] = [];

/**
 * An answer that arrives after the sign-in has changed is thrown away as an error, so it can't be
 * cached as the former user's data.
 */
async function ownedBy<Answer>(owner: string, request: Promise<Answer>) {
  const answer = await request;
  if (currentMarketingOwner() !== owner) throw accountChanged();
  return answer;
}

export function useMarketingPreferences() {
  const userId = useUserId();
  const owner = useMarketingOwner();
  return useQuery({
    queryKey: marketingKeys.preferences(userId),
    queryFn: () => ownedBy(owner, loadMarketingPreferences()),
    enabled: Boolean(userId),
    staleTime: 0,
    refetchOnMount: 'always',
  });
}

/** Offers may have been withdrawn, so only what was fetched for this caller, and while online, is shown. */
export function useMarketingContent(channel: MarketingContentChannel, enabled = true) {
  const userId = useUserId();
  const owner = useMarketingOwner();
  const locale = useLocaleStore((state) => state.locale);
  const online = useMarketingOnline();
  const epoch = useSyncExternalStore(subscribeMarketingNetwork, getMarketingNetworkEpoch);
  const choices = useMarketingPreferences();
  const isWanted =
    enabled && choices.isSuccess && marketingPreference(choices.data.preferences, channel).enabled;
  // The epoch comes last in the key: a change of network starts an empty entry, yet filters by
  // contentRoot still match it.
  const query = useQuery({
    queryKey: [...marketingKeys.content(userId, channel, locale), epoch],
    queryFn: async () => activeMarketingItems(await ownedBy(owner, loadMarketingContent(channel))),
    enabled: Boolean(userId) && isWanted && online,
    staleTime: 0,
    refetchOnMount: 'always',
    refetchInterval: enabled && REFETCH_MS,
  });
  const { status, fetchStatus, isFetchedAfterMount: fetchedAfterMount } = query;
  const fresh = isMarketingContentFresh({ online, status, fetchStatus, fetchedAfterMount });
  return { ...query, fresh, data: useUnexpired((fresh && isWanted && query.data) || NONE) };
}

function useUnexpired(items: MarketingContentItem[]) {
  const [clock, setClock] = useState(Date.now);
  useEffect(() => {
    // With the clock at 1000 and expiries of 900, 1500 and 4000, the timer is set for 1500, and
    // the new clock then leads to 4000. If nothing is left to expire the minimum is Infinity, and
    // no timer is set.
    const next = Math.min(...items.map(expiryOf).filter((time) => time > clock));
    if (Number.isFinite(next)) return systemClock.at(next, () => setClock(Date.now()));
  }, [items, clock]);
  // The clock state stands still between timers, so a list that comes later is measured by the
  // present time.
  return useMemo(() => activeMarketingItems(items, Math.max(clock, Date.now())), [items, clock]);
}
