/*
 * Gets the push token and passes on what the messaging service reports, on devices with or without
 * that service. All access goes through withMessaging, which creates the instance at first use and
 * keeps it. Once an error shows that the service is missing, isDisabled stays set, and later calls
 * get null or an unsubscribe that does nothing.
 */
import { getMessaging } from '@/platform/push/delivery';
import type { Messaging, PushMessage } from '@/platform/push/types';
import { storePushNotificationToken } from '@/store/push-preferences';
import { type AppPushNotification, normalizePushNotificationData, textOrNull } from '../payload/push-data';
import { ensurePushNotificationPermission } from './permission';

type Listener = (message: PushMessage) => void;

let instance: Messaging | null = null;
// Many phones in mainland China have no such service. The app goes on without it.
let isDisabled = false;

export const isMissingService = (error: unknown): boolean =>
  error instanceof Error && error.message.includes('MISSING_INSTANCEID_SERVICE');

/**
 * Its null result lets it serve as a catch handler: a missing service reads as no token or no
 * message, while other errors go on to the caller.
 */
function disableOrThrow(error: unknown): null {
  if (!isMissingService(error)) throw error;
  isDisabled = true;
  return null;
}

/**
 * The try catches only what is thrown at once. A promise that act returns rejects later, outside
 * of it, so the async callers attach disableOrThrow to their own calls.
 */
function withMessaging<Result>(act: (messaging: Messaging) => Result): Result | null {
  if (isDisabled) return null;
  try {
    instance ??= getMessaging();
    return act(instance);
  } catch (error) {
    return disableOrThrow(error);
  }
}

/**
 * Callers get a function to call in any case, also without the service.
 */
const subscribe = (listen: (messaging: Messaging) => () => void) => withMessaging(listen) ?? (() => {});

export async function ensurePushNotificationToken(): Promise<string | null> {
  if (!(await ensurePushNotificationPermission())) return null;
  return withMessaging(async (messaging) => {
    // Registration has to be finished before the token is asked for.
    if (!messaging.isDeviceRegistered()) await messaging.registerDevice();
    const token = await messaging.getToken().catch(disableOrThrow);
    if (token) storePushNotificationToken(token);
    return token;
  });
}

export const getInitialPushNotification = async (): Promise<PushMessage | null> =>
  withMessaging((messaging) => messaging.getInitialMessage().catch(disableOrThrow));

export const subscribeToForegroundPushMessages = (listener: Listener) =>
  subscribe((messaging) => messaging.onMessage(listener));

export const subscribeToNotificationOpenedApp = (listener: Listener) =>
  subscribe((messaging) => messaging.onOpened(listener));

export const subscribeToPushTokenRefresh = (listener?: (token: string) => unknown) =>
  subscribe((messaging) =>
    messaging.onTokenRefresh(async (token) => {
      try {
        // Stored before the listener runs, so a listener that fails doesn't lose the token.
        storePushNotificationToken(token);
        await listener?.(token);
      } catch {
        // The next token must still arrive.
      }
    }),
  );

export function toAppPushNotificationFromFirebaseMessage(message: PushMessage): AppPushNotification {
  const data = normalizePushNotificationData(message.data);
  return {
    id: message.messageId ?? textOrNull(data.notificationId) ?? `firebase:${Date.now()}`,
    title: message.notification?.title ?? textOrNull(data.title),
    body: message.notification?.body ?? textOrNull(data.body),
    data,
    receivedAt: Date.now(),
  };
}
