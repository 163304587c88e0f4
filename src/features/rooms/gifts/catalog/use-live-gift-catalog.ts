/*
 * Loads the live gift catalogue through React Query, cached per locale. The hook reads it for a
 * component, and the plain function asks again from outside React; both use the same key, so for
 * one locale they share one cache entry.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { useLocaleStore } from '@/store/locale.store';
import { listLiveGiftCatalog } from './catalog';

const FRESH_MS = 60_000;

export const LIVE_GIFT_CATALOG_QUERY_KEY = ['party', 'live-gifts', 'catalog'] as const;
export const buildLiveGiftCatalogQueryKey = (locale: string) =>
  [...LIVE_GIFT_CATALOG_QUERY_KEY, locale] as const;

const catalogQuery = (locale: string) =>
  queryOptions({
    queryKey: buildLiveGiftCatalogQueryKey(locale),
    queryFn: () => listLiveGiftCatalog(locale),
  });

/** Asks anew. What is on the screen shows the answer too. */
export const fetchGiftCatalog = () =>
  queryClient.fetchQuery({ ...catalogQuery(useLocaleStore.getState().locale), retry: false, staleTime: 0 });

export function useLiveGiftCatalog() {
  const locale = useLocaleStore((state) => state.locale);
  const catalog = useQuery({ ...catalogQuery(locale), retry: 2, staleTime: FRESH_MS });
  return { ...catalog, gifts: catalog.data?.gifts ?? NONE };
}

/**
 * One shared array, so `gifts` keeps its identity between renders while there is no data.
 */
const NONE: never[] = [];
