/*
 * Fits the app's two push interfaces to the browser's line and tray. Both share one socket and one
 * stored address, which serves as token and as registration id. What arrives while the app is
 * active reaches the listeners through `arrivals`, a tap through `taps`, and a tap that nobody
 * heard waits in the store until it is taken.
 */
import { arrivals, getAddress, inFront, openLine } from './browser/line';
import { type TrayEntry, takeLaunchTap, taps } from './browser/tray';
import type { ImPush, Messaging, PushMessage } from './types';

const toMessage = ({ identifier, title, body, data }: TrayEntry): PushMessage => ({
  messageId: identifier,
  notification: { title: title ?? undefined, body: body ?? undefined },
  data: data as PushMessage['data'],
});

export const getMessaging = (): Messaging => ({
  isDeviceRegistered: () => false,
  registerDevice: async () => openLine(),
  getToken: async () => getAddress(),
  async getInitialMessage() {
    // Taking it also removes it, so a second call gives null.
    const entry = takeLaunchTap('messaging');
    return entry && toMessage(entry);
  },
  onMessage: (listener) => arrivals.messaging.add((entry) => listener(toMessage(entry))),
  onOpened: (listener) => taps.messaging.add((entry) => listener(toMessage(entry))),
  onTokenRefresh: () => () => {},
  setBackgroundHandler() {},
});

export const getImPush = (): ImPush | null => ({
  getClientConfig: () => ({ sdkAppId: 0, appKey: '' }),
  consumePendingOpen() {
    const entry = takeLaunchTap('im');
    return entry && JSON.stringify(entry.data);
  },
  registerPush(_sdkAppId, _appKey, onSuccess) {
    // Both interfaces may register in any order: after the first call, `openLine` does nothing.
    openLine();
    onSuccess();
  },
  getRegistrationID: (callback) => callback(getAddress()),
  unRegisterPush: (onSuccess) => onSuccess(),
  disablePostNotificationInForeground(disabled) {
    // This decides only about the tray. An "im" push that arrives while the app is active is still
    // told to its listeners.
    inFront.postsImPushes = !disabled;
  },
  addPushListener: (event, listener) =>
    event === 'notification_clicked'
      ? taps.im.add(({ data }) => listener(JSON.stringify(data)))
      : arrivals.im.add(({ title, body, data }) =>
          listener({ title, desc: body, ext: JSON.stringify(data) }),
        ),
});
