/*
 * Keeps two push settings together as one JSON record in the secure store. Nothing is cached: each
 * getter reads the record anew, and each change merges its field into what was just read, so a new
 * token leaves the prompt mark alone.
 */
import { secureStore } from '@/platform/secure-store';

export const PUSH_PREFERENCES_KEY = 'push-notifications.preferences';

interface PushPreferences {
  fcmToken: string | null;
  hasPromptedForPermission: boolean;
}

function read(): PushPreferences {
  try {
    // A missing record reads as an empty one. Broken JSON, or a stored null, throws here and ends
    // in the same defaults.
    const { fcmToken, hasPromptedForPermission } = JSON.parse(secureStore.get(PUSH_PREFERENCES_KEY) ?? '{}');
    return {
      fcmToken: typeof fcmToken === 'string' && fcmToken ? fcmToken : null,
      hasPromptedForPermission: hasPromptedForPermission === true,
    };
  } catch {
    return { fcmToken: null, hasPromptedForPermission: false };
  }
}

const change = (fields: Partial<PushPreferences>) =>
  secureStore.set(PUSH_PREFERENCES_KEY, JSON.stringify({ ...read(), ...fields }));

export const getStoredPushNotificationToken = (): string | null => read().fcmToken;
export const storePushNotificationToken = (fcmToken: string): void => change({ fcmToken });

export const hasPromptedForPushPermission = (): boolean => read().hasPromptedForPermission;
export const markPushPermissionPrompted = (): void => change({ hasPromptedForPermission: true });
