/*
 * Plays the system's notifications in a browser, with the stored tray in the system's place. What
 * is presented here goes on the "local" road, so that a tap on it reaches the listeners of
 * `onResponse`.
 */
import { createListeners } from '@/core/listeners';
import { newUuid } from '../ids';
import { inFront } from './browser/line';
import { addToTray, listTray, removeFromTray, takeLaunchTap, taps } from './browser/tray';
import type { LocalNotification, LocalNotifications } from './types';

const received = createListeners<[LocalNotification]>();

export const loadLocalNotifications = async (): Promise<LocalNotifications> => ({
  onReceived: received.add,
  onResponse: taps.local.add,
  // Reading already removes the stored tap, which leaves `clearLastResponse` nothing to do.
  getLastResponse: async () => takeLaunchTap('local'),
  async clearLastResponse() {},
  listPresented: async () => listTray(),
  dismiss: async (identifier) => removeFromTray(identifier),
  async present(content) {
    const notification = { ...content, identifier: newUuid(), date: Date.now() };
    // The handler decides only about the tray; listeners of `onReceived` are told either way.
    if (inFront.isShown(notification)) addToTray({ ...notification, road: 'local' });
    received.tell(notification);
  },
  async setChannel() {},
  setForegroundHandler(isShown) {
    inFront.isShown = isShown;
  },
});
