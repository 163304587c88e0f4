/*
 * Keeps the report catalog in the query cache, by locale and device. Both hooks build the same
 * options, so a forced fetch fills the entry that mounted screens are watching.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useLocaleStore } from '@/store/locale.store';
import { getReportCatalogClientContext } from './client-context';
import { loadReportCatalog } from './report-catalog.service';

export const REPORT_CATALOG_QUERY_KEY = ['report-catalog'];
const POLICY = 'device-v1';

/**
 * The key has to list whatever the request depends on, or answers to different requests would
 * share one entry.
 */
function useCatalogQuery() {
  const locale = useLocaleStore((state) => state.locale);
  const context = getReportCatalogClientContext();
  const { platform, distributionChannel, market, appVersion } = context;
  return queryOptions({
    queryKey: [
      ...REPORT_CATALOG_QUERY_KEY,
      locale,
      platform,
      distributionChannel,
      market,
      appVersion,
      POLICY,
    ],
    queryFn: () => loadReportCatalog(locale, { ...context, paymentCapabilityPolicy: POLICY }),
    staleTime: 300_000,
  });
}

/**
 * Asks again at each mount, even within the five minutes of `staleTime`; cached data is shown
 * meanwhile.
 */
export const useReportCatalog = () => useQuery({ ...useCatalogQuery(), refetchOnMount: 'always' });

/** Gives a way to ask anew what is on offer. Whatever screen shows the catalog then shows that. */
export function useFreshReportCatalog() {
  const queryClient = useQueryClient();
  const query = useCatalogQuery();
  // The promise rejects when the request fails, so the caller has to handle that.
  return () => queryClient.fetchQuery({ ...query, staleTime: 0 });
}
