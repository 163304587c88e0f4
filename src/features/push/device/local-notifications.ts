/*
 * Puts the app's own notifications into the system tray, hands arrivals and taps to listeners, and
 * takes notifications away again. Each access to the tray waits for the one shared load and gives
 * up quietly if that yields null. What comes out of the tray goes through convert first, so the
 * payload helpers judge it like any other push. Repeats are caught twice: by the keys remembered
 * in memory, and by the list of what the tray still shows, which also covers keys that memory has
 * lost.
 */
import { isRecord } from '@/core/is-record';
import { appInfo } from '@/platform/app-info';
import { loadLocalNotifications } from '@/platform/push/local-notifications';
import type { LocalNotification, LocalNotifications } from '@/platform/push/types';
import {
  type AppPushNotification,
  getDeliveryKey,
  isCallPushData,
  isLiveStartPushNotificationData,
  normalizePushNotificationData,
  type PushData,
} from '../payload/push-data';
import { createRecentKeys } from '../payload/recent-keys';
import { chooseChannel, createChannels } from './channels';

const SELF_PRESENTING_BUILDS: unknown[] = ['com.tirel58.app', 'tech.orlavo.app'];

const presentedKeys = createRecentKeys();
let loading: Promise<LocalNotifications | null> | undefined;

/** Null in a build that has none. Everything here then does nothing. */
export function loadTray() {
  // The promise is kept, not its result, so calls at the same time share one load. A failure is
  // kept as null too, and later calls don't try again.
  loading ??= loadLocalNotifications().catch(() => null);
  return loading;
}

/**
 * Data that is no record becomes an empty one, so the type checks further on find nothing instead
 * of failing.
 */
const convert = ({ identifier, title, body, data, date }: LocalNotification): AppPushNotification => ({
  id: identifier,
  title,
  body,
  data: normalizePushNotificationData(isRecord(data) ? data : null),
  receivedAt: date,
});

export async function configureLocalPushNotifications(): Promise<void> {
  const tray = await loadTray();
  if (!tray) return;
  // A live start has the app's own banner.
  tray.setForegroundHandler((notification) => !isLiveStartPushNotificationData(convert(notification).data));
  await createChannels(tray);
}

/** The tap that launched the app, once. */
export async function getInitialLocalPushNotification(): Promise<AppPushNotification | null> {
  const tray = await loadTray();
  const tapped = await tray?.getLastResponse();
  if (!tray || !tapped) return null;
  // A failure to clear must not cost the caller the tap, which has been read already.
  await tray.clearLastResponse().catch(() => {});
  return convert(tapped);
}

const subscription =
  (event: 'onReceived' | 'onResponse') => (listener: (push: AppPushNotification) => void) => {
    // The listener may be withdrawn before the tray has loaded. The flag then keeps it from being
    // attached at all, as there is no end to call yet.
    let isWanted = true;
    let end: (() => void) | undefined;
    void loadTray().then((tray) => {
      if (isWanted) end = tray?.[event]((notification) => listener(convert(notification)));
    });
    return () => {
      isWanted = false;
      end?.();
    };
  };

export const subscribeToForegroundLocalPushNotifications = subscription('onReceived');
export const subscribeToLocalNotificationResponses = subscription('onResponse');

export const isDomesticAndroidBusinessNotificationSupported = (): boolean =>
  SELF_PRESENTING_BUILDS.includes(appInfo.applicationId);

/** Shows a notification once, however often it is delivered. Answers whether it did. */
export async function presentDomesticAndroidBusinessNotification(
  notification: AppPushNotification,
  canPresent = () => true,
): Promise<boolean> {
  if (!isDomesticAndroidBusinessNotificationSupported() || !canPresent()) return false;
  const tray = await loadTray();
  const key = getDeliveryKey(notification);
  // Nothing is awaited between this check and the claim, so of two copies delivered together only
  // one gets on. The caller is asked before the claim, so a refusal here leaves no key behind.
  if (!tray || !canPresent() || !presentedKeys.claim(key)) return false;
  try {
    // A copy found in the tray keeps its key claimed, so the next one is turned away without
    // reading the tray.
    if ((await tray.listPresented()).some((shown) => getDeliveryKey(convert(shown)) === key)) return false;
    // Reading the tray took time, so the caller is asked once more. The key is released, or a
    // later delivery that may be shown would count as a repeat.
    if (!canPresent()) {
      presentedKeys.release(key);
      return false;
    }
    const { title, body, data } = notification;
    await tray.present({ title, body, data }, chooseChannel(data));
    return true;
  } catch (error) {
    // Nothing was shown, so another delivery may try again.
    presentedKeys.release(key);
    throw error;
  }
}

/**
 * Matches on the unpacked data, so a key inside a wrapper counts as well, and dismisses by the
 * tray's own identifier.
 */
async function dismissWhere(matches: (data: PushData) => boolean) {
  const tray = await loadTray();
  if (!tray) return;
  const shown = (await tray.listPresented()).map(convert);
  await Promise.all(shown.filter(({ data }) => matches(data)).map(({ id }) => tray.dismiss(id)));
}

export const dismissPresentedPushNotifications = (alertKey: string): Promise<void> =>
  dismissWhere((data) => data.alertKey === alertKey);

/** Takes away the notifications of all calls but the one that rings. */
export const reconcilePresentedVoiceConsultationNotifications = (ringingId: string | null): Promise<void> =>
  dismissWhere(
    (data) =>
      isCallPushData(data) && typeof data.invitationId === 'string' && data.invitationId !== ringingId,
  );
