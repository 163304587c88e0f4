/*
 * Reads the live gift catalog of the current locale through the query cache, where each locale has
 * an entry of its own.
 */
import { useQuery } from '@tanstack/react-query';
import { useLocaleStore } from '@/store/locale.store';
import { listLiveGiftCatalog } from './catalog';

const FRESH_MS = 60_000;

export const LIVE_GIFT_CATALOG_QUERY_KEY = ['party', 'live-gifts', 'catalog'] as const;
export const buildLiveGiftCatalogQueryKey = (locale: string) =>
  [...LIVE_GIFT_CATALOG_QUERY_KEY, locale] as const;

export function useLiveGiftCatalog() {
  const locale = useLocaleStore((state) => state.locale);
  const catalog = useQuery({
    queryKey: buildLiveGiftCatalogQueryKey(locale),
    queryFn: () => listLiveGiftCatalog(locale),
    retry: 2,
    staleTime: FRESH_MS,
  });
  // While there is no data, gifts is the one NONE array, so its identity doesn't change between
  // renders.
  return { ...catalog, gifts: catalog.data?.gifts ?? NONE };
}

const NONE: never[] = [];
