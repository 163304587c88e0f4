import type { MarketingContentChannel } from '@orlavo/shared-types/marketing';
import { useQuery } from '@tanstack/react-query';
import { useIsOffline } from '@/platform/network-state';
import { useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import {
  activeMarketingItems,
  loadMarketingContent,
  loadMarketingPreferences,
  marketingPreference,
} from './marketing.service';

const REFETCH_MS = 60_000;

export const contentRoot = (userId: string | null | undefined) => ['marketing', userId, 'content'];

export function useMarketingPreferences() {
  const userId = useUserId();
  return useQuery({
    queryKey: ['marketing', userId, 'preferences'],
    queryFn: loadMarketingPreferences,
    enabled: Boolean(userId),
    refetchOnMount: 'always',
  });
}

/** Offers may have been withdrawn, so only what was fetched for this caller, and while online, is shown. */
export function useMarketingContent(channel: MarketingContentChannel, enabled = true, isInView = true) {
  const userId = useUserId();
  const locale = useLocaleStore((state) => state.locale);
  const isOffline = useIsOffline();
  const isWanted = marketingPreference(useMarketingPreferences().data, channel).enabled && enabled;
  const query = useQuery({
    queryKey: [...contentRoot(userId), channel, locale, isOffline],
    queryFn: () => loadMarketingContent(channel),
    enabled: Boolean(userId) && isWanted && !isOffline,
    staleTime: 0,
    refetchOnMount: 'always',
    refetchInterval: isInView && REFETCH_MS,
  });
  const fresh = !isOffline && query.isSuccess && query.isFetchedAfterMount;
  return { fresh, data: fresh && isWanted ? activeMarketingItems(query.data) : [] };
}
