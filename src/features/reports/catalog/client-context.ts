/*
 * Describes the client to the report catalog by its version, distribution channel, market and
 * platform. One function works from a given build and the other from the running app, and both put
 * the version through the same fallback.
 */
import {
  type ReportCatalogClientContext,
  type ReportCatalogPlatform,
  type ReportPurchaseMarket,
  reportAppVersionSchema,
} from '@orlavo/shared-types/report-catalog';
import {
  getAppPaymentEnvironment,
  resolveAppDistributionChannel,
} from '@/features/billing/public/environment';
import { appInfo } from '@/platform/app-info';

interface Build {
  appVersion: string | null;
  buildProfile?: string | null;
  market: ReportPurchaseMarket;
  platform: ReportCatalogPlatform;
}

/**
 * A version that the schema refuses, such as '1.4', becomes '0.0.0' instead of throwing.
 */
const exactVersionOf = (version: string | null) => reportAppVersionSchema.catch('0.0.0').parse(version);

export const resolveReportCatalogClientContext = (build: Build): ReportCatalogClientContext => ({
  appVersion: exactVersionOf(build.appVersion),
  distributionChannel: resolveAppDistributionChannel(build),
  market: build.market,
  platform: build.platform,
});

/** Of this device, which sells reports through the same channel as coins. */
export const getReportCatalogClientContext = (): ReportCatalogClientContext => ({
  appVersion: exactVersionOf(appInfo.version),
  ...getAppPaymentEnvironment(),
});
