import { useQuery } from '@tanstack/react-query';
import { useLocaleStore } from '@/store/locale.store';
import { getReportCatalogClientContext } from './client-context';
import { loadReportCatalog } from './report-catalog.service';

export const REPORT_CATALOG_QUERY_KEY = ['report-catalog'];
const POLICY = 'device-v1';

export function useReportCatalog() {
  const locale = useLocaleStore((state) => state.locale);
  const context = getReportCatalogClientContext();
  const { platform, distributionChannel, market, appVersion } = context;
  return useQuery({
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
    refetchOnMount: 'always',
  });
}
