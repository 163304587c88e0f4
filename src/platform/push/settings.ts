import { Linking, Platform } from 'react-native';
import { appInfo } from '../app-info';
import type { NotificationSettings } from './types';

const ANDROID_8 = 26;
const ANDROID_13 = 33;
const isSince = (version: number) => typeof Platform.Version !== 'number' || Platform.Version >= version;
const hasRuntimePermission = isSince(ANDROID_13);

const loadSystem = () => import('expo-notifications');

export const notificationSettings: NotificationSettings = {
  hasRuntimePermission,
  async areEnabled() {
    try {
      return (await (await loadSystem()).getPermissionsAsync()).granted;
    } catch {
      // Older systems allow notifications until they are switched off.
      return !hasRuntimePermission;
    }
  },
  requestPermission: async () => (await (await loadSystem()).requestPermissionsAsync()).granted,
  async open() {
    // Before, its page for one app asks for another name, and closes at once.
    if (!isSince(ANDROID_8)) return Linking.openSettings();
    const app = { key: 'android.provider.extra.APP_PACKAGE', value: appInfo.applicationId ?? '' };
    try {
      await Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [app]);
    } catch {
      await Linking.openSettings();
    }
  },
  async getApnsToken() {
    if (Platform.OS !== 'ios') return null;
    return (await (await loadSystem()).getDevicePushTokenAsync()).data;
  },
  async setChannelNames(names) {
    const system = await loadSystem();
    // Of a channel that exists, the system takes the new name and keeps the rest as it is.
    for (const { id, importance } of await system.getNotificationChannelsAsync()) {
      const name = names[id];
      if (name) await system.setNotificationChannelAsync(id, { name, importance });
    }
  },
};
