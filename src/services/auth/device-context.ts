import type { AuthDeviceContext } from '@orlavo/shared-types/auth';
import { getInitialLocale } from '@/i18n/stored-locale';
import { appInfo, getDeviceLocales } from '@/platform/app-info';
import { newUuid } from '@/platform/ids';
import { secureStore } from '@/platform/secure-store';
import { getStoredPushNotificationToken } from '@/store/push-preferences';

const DEVICE_ID_KEY = 'auth.device-context.device-id';

// Describes this device to the server with every sign-in, account link and token refresh.
export async function getAuthDeviceContext(): Promise<AuthDeviceContext> {
  const regionCode = getDeviceLocales()[0]?.regionCode?.trim();
  return {
    deviceId: getDeviceId(),
    platform: appInfo.platform,
    locale: getInitialLocale(),
    ...(regionCode && /^[a-z]{2}$/i.test(regionCode) && { regionCode: regionCode.toUpperCase() }),
    ...(appInfo.applicationId && { appId: appInfo.applicationId }),
    appVersion: appInfo.version?.trim() || 'unknown',
    buildVersion: appInfo.buildNumber?.trim() || 'unknown',
    fcmToken: getStoredPushNotificationToken(),
  };
}

// Lasts as long as the credential store keeps it, across sign-outs.
function getDeviceId(): string {
  const stored = secureStore.get(DEVICE_ID_KEY);
  if (stored) return stored;
  const deviceId = `device-${newUuid()}`;
  secureStore.set(DEVICE_ID_KEY, deviceId);
  return deviceId;
}
