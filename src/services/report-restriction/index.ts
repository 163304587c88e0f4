/*
 * Decides whether this device gets the narrowed offer, and narrows lists accordingly. The hook
 * joins a remote switch with the device's manufacturer; its answer is meant for the two filters,
 * which read nothing themselves.
 */
import {
  HUAWEI_REPORT_VISIBILITY_CONFIG_KEY,
  huaweiReportVisibilityConfigSchema,
} from '@orlavo/shared-types/remote-config';
import { deviceDetails } from '@/platform/device-details';
import { AppRemoteConfigError, defineAppRemoteConfig, useAppRemoteConfig } from '@/services/remote-config';

const visibilityConfig = defineAppRemoteConfig(
  HUAWEI_REPORT_VISIBILITY_CONFIG_KEY,
  huaweiReportVisibilityConfigSchema,
);

/**
 * Case and outer blanks don't matter: " HUAWEI " matches, a longer name doesn't, and an unknown
 * manufacturer gives false.
 */
export const isHuaweiDevice = (manufacturer = deviceDetails.manufacturer): boolean =>
  manufacturer?.trim().toLowerCase() === 'huawei';

// Whether this device may offer reports about careers only.
export function useHuaweiReportRestriction(): boolean {
  const { data, error } = useAppRemoteConfig(visibilityConfig);
  // The last value is still there when the entry has been withdrawn.
  const isPublished = !(error instanceof AppRemoteConfigError);
  // False while the first snapshot is still loading. A failed request is no withdrawal, so the
  // last value goes on counting then.
  return isPublished && data?.value.enabled === true && isHuaweiDevice();
}

/**
 * An item without a reportType is dropped too when restricted.
 */
export const filterReportCatalogForDevice = <Item extends { reportType?: string }>(
  items: readonly Item[],
  isRestricted: boolean,
) => (isRestricted ? items.filter(({ reportType }) => reportType === 'career_2026') : items);

export const filterOnboardingInterestsForDevice = <Interest extends string>(
  interests: readonly Interest[],
  isRestricted: boolean,
) => (isRestricted ? interests.filter((interest) => interest === 'career') : interests);
