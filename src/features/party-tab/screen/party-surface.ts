/*
 * Decides whether the rooms are withheld from the user. The hook gathers the region and the user's
 * master status, and a pure function judges them together with the build's settings.
 */
import { buildSettings } from '@/core/build-settings';
import { isMainlandChinaRegion } from '@/core/device-region';
import { appInfo } from '@/platform/app-info';
import type { Me } from '@/services/me';
import { useMe } from '@/services/me';

/**
 * A build without a configured id counts as the main product, so nothing is hidden there.
 */
const isMainProduct = ({ googlePlayApplicationId }: Pick<typeof buildSettings, 'googlePlayApplicationId'>) =>
  !googlePlayApplicationId || appInfo.applicationId === googlePlayApplicationId;

/** The app's other editions show rooms in mainland China to approved masters alone. */
export const shouldHidePartySurface = (
  isInMainlandChina: boolean,
  masterStatus: Me['masterStatus'] | undefined,
  settings: Pick<typeof buildSettings, 'googlePlayApplicationId'> = buildSettings,
): boolean => !isMainProduct(settings) && isInMainlandChina && masterStatus !== 'approved';

/**
 * Until the user's data has arrived the status is undefined, which isn't 'approved'. Where the
 * other conditions hold, the rooms therefore start hidden and appear only once approval is known.
 */
export function usePartySurfaceHidden(): boolean {
  const me = useMe();
  return shouldHidePartySurface(isMainlandChinaRegion(), me.data?.masterStatus);
}
