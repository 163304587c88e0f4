import { reportCatalogListResponseSchema } from '@orlavo/shared-types/report-catalog';
import { useQuery } from '@tanstack/react-query';
import { apiGet, buildApiUrl } from '@/services/api';
import { useLocaleStore } from '@/store/locale.store';

export const REPORT_CATALOG_QUERY_KEY = ['report-catalog'];

export function useReportCatalog() {
  const locale = useLocaleStore((state) => state.locale);
  return useQuery({
    queryKey: [...REPORT_CATALOG_QUERY_KEY, locale],
    queryFn: async () =>
      reportCatalogListResponseSchema.parse(await apiGet(buildApiUrl(`/reports/catalog?locale=${locale}`))),
    staleTime: 300_000,
    refetchOnMount: 'always',
  });
}
