import {
  type ReportCatalogClientContext,
  reportAppVersionSchema,
  reportCatalogDistributionChannelSchema,
  reportCatalogListResponseSchema,
} from '@orlavo/shared-types/report-catalog';
import { useQuery } from '@tanstack/react-query';
import { buildSettings } from '@/core/build-settings';
import { isMainlandChinaRegion } from '@/core/device-region';
import { getErrorStatus } from '@/core/failure';
import { appInfo } from '@/platform/app-info';
import { apiGet, buildApiUrl } from '@/services/api';
import { useLocaleStore } from '@/store/locale.store';

export const REPORT_CATALOG_QUERY_KEY = ['report-catalog'];
const POLICY = 'device-v1';

function getReportCatalogClientContext(): Omit<ReportCatalogClientContext, 'paymentCapabilityPolicy'> {
  const { platform, version } = appInfo;
  const channel = reportCatalogDistributionChannelSchema
    .catch('development')
    .parse(buildSettings.distributionChannel);
  return {
    appVersion: reportAppVersionSchema.catch('0.0.0').parse(version),
    distributionChannel: platform === 'ios' && channel !== 'development' ? 'app-store' : channel,
    market: isMainlandChinaRegion() ? 'CN' : 'ROW',
    platform,
  };
}

async function loadReportCatalog(query: Record<string, string>) {
  const ask = (fields: Record<string, string>) =>
    apiGet(buildApiUrl(`/reports/catalog?${new URLSearchParams(fields)}`));
  const answer = await ask({ ...query, paymentCapabilityPolicy: POLICY }).catch((error: unknown) => {
    // An older server refuses the policy.
    const status = getErrorStatus(error);
    if (status === 400 || status === 422) return ask(query);
    throw error;
  });
  return reportCatalogListResponseSchema.parse(answer);
}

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
    queryFn: () => loadReportCatalog({ locale, ...context }),
    staleTime: 300_000,
    refetchOnMount: 'always',
  });
}
