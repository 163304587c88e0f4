import { notificationSettings } from '@/platform/push/settings';
import { hasPromptedForPushPermission, markPushPermissionPrompted } from '@/store/push-preferences';

export const openAndroidNotificationSettings = (): Promise<void> => notificationSettings.open();

// For developers, who send this device a push by hand. Apple gives the token without a permission.
export const ensureApnsPushNotificationToken = (): Promise<string | null> =>
  notificationSettings.getApnsToken();

// Whoever asks while the system's prompt is open waits for its answer.
let prompt: Promise<boolean> | null = null;
let hasAsked = false;

/** The system has asked the user since the app started. */
export const hasSystemAsked = (): boolean => hasAsked;

/** Prompts once in an installation, whatever the answer. */
export async function ensurePushNotificationPermission(): Promise<boolean> {
  if (await notificationSettings.areEnabled()) return true;
  if (!notificationSettings.hasRuntimePermission || hasPromptedForPushPermission()) return prompt ?? false;
  markPushPermissionPrompted();
  hasAsked = true;
  prompt = notificationSettings.requestPermission().finally(() => {
    prompt = null;
  });
  return prompt;
}
