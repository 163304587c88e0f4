/*
 * Works out the distribution channel, the market and the platform that payments go by. The market
 * comes from the region of the first device locale alone. A build profile is settled next, either
 * the build's own or one that a setting stands for, and together with the platform it gives the
 * channel.
 */
import type {
  ReportCatalogDistributionChannel,
  ReportCatalogPlatform,
  ReportPurchaseMarket,
} from '@orlavo/shared-types/report-catalog';
import { buildSettings } from '@/core/build-settings';
import { appInfo, getDeviceLocales } from '@/platform/app-info';

interface AppPaymentEnvironment {
  distributionChannel: ReportCatalogDistributionChannel;
  market: ReportPurchaseMarket;
  platform: ReportCatalogPlatform;
}

/**
 * The keys are typed as unknown so that a null or missing profile can be looked up too; it just
 * isn't found.
 */
const ANDROID_CHANNELS = new Map<unknown, ReportCatalogDistributionChannel>([
  ['production', 'china-android'],
  ['production-gp', 'google-play'],
  ['production-hw', 'china-android'],
]);

export function resolveAppDistributionChannel(build: {
  buildProfile?: string | null;
  platform: string;
}): ReportCatalogDistributionChannel {
  // The profile is checked before the platform, so an iOS build without a release profile is
  // 'development' and not 'app-store'.
  const channel = ANDROID_CHANNELS.get(build.buildProfile);
  if (!channel) return 'development';
  return build.platform === 'ios' ? 'app-store' : channel;
}

export const resolveAppPaymentMarket = (regionCode?: string | null): ReportPurchaseMarket =>
  regionCode?.trim().toUpperCase() === 'CN' ? 'CN' : 'ROW';

// A development build sells nothing, unless its setting names the release that it is to sell like.
function profileToSellLike(market: ReportPurchaseMarket): string | null {
  const { buildProfile, distributionChannel } = buildSettings;
  // A release profile wins over the setting.
  if (ANDROID_CHANNELS.has(buildProfile)) return buildProfile;
  // On Android, region CN leads through 'production' to 'china-android' and another region to
  // 'google-play'. On iOS both end at 'app-store'.
  if (distributionChannel === 'by-region') return market === 'CN' ? 'production' : 'production-gp';
  if (distributionChannel === 'china-android') return 'production';
  return distributionChannel === 'google-play' ? 'production-gp' : null;
}

export function getAppPaymentEnvironment(): AppPaymentEnvironment {
  const { platform } = appInfo;
  const market = resolveAppPaymentMarket(getDeviceLocales()[0]?.regionCode);
  const buildProfile = profileToSellLike(market);
  return { distributionChannel: resolveAppDistributionChannel({ buildProfile, platform }), market, platform };
}

export const isChinaAndroidDeviceRegion = (): boolean => getAppPaymentEnvironment().market === 'CN';
