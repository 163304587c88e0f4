import { getMessaging } from '@/platform/push/delivery';
import { hasPersonalInformationCollectionConsent } from '@/store/personal-information-consent';
import { createChannels, initializeNotificationChannelLocalization } from './channels';
import { loadTray } from './local-notifications';
import { isMissingService } from './messaging';

let hasBackgroundHandler = false;
let setup: Promise<boolean> | null = null;

/** The system shows what arrives in the background. The service only insists that somebody takes it. */
export function registerPushNotificationBackgroundHandler(): boolean {
  if (!hasPersonalInformationCollectionConsent()) return false;
  if (hasBackgroundHandler) return true;
  try {
    getMessaging().setBackgroundHandler(async () => {});
    hasBackgroundHandler = true;
  } catch (error) {
    if (!isMissingService(error)) throw error;
  }
  return hasBackgroundHandler;
}

async function setUpChannels() {
  const tray = await loadTray();
  if (!tray) return false;
  await createChannels(tray);
  await initializeNotificationChannelLocalization();
  return true;
}

/** Answers whether the device is set up to show notifications. After a failure the next call starts anew. */
export async function initializePushNotificationPlatform(): Promise<boolean> {
  if (!hasPersonalInformationCollectionConsent()) return false;
  setup ??= setUpChannels().catch((error) => {
    setup = null;
    throw error;
  });
  return setup;
}
