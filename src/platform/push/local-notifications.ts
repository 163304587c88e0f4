/*
 * Wraps the system's notifications in the app's own interface. The native library is imported only
 * on loading, and the object returned closes over it. Whatever the system hands back, be it
 * received, tapped or listed, passes through `convert`, so that callers see one flat shape.
 */
import type { Notification } from 'expo-notifications';
import type { LocalNotification, LocalNotifications } from './types';

const convert = ({ date, request: { identifier, content } }: Notification): LocalNotification => ({
  identifier,
  date,
  title: content.title,
  body: content.body,
  data: content.data,
});

/**
 * Turns the library's subscription object into the plain function that callers use to unsubscribe.
 */
const endOf = (subscription: { remove(): void }) => () => subscription.remove();

/** Rejects in a build without the native module. */
export async function loadLocalNotifications(): Promise<LocalNotifications> {
  const system = await import('expo-notifications');
  const { DEFAULT, HIGH, MAX } = system.AndroidImportance;
  // The library's importances are read after the import, so this table can't stand at the top of
  // the module.
  const importances = { default: DEFAULT, high: HIGH, max: MAX };
  return {
    onReceived: (listener) =>
      endOf(system.addNotificationReceivedListener((each) => listener(convert(each)))),
    onResponse: (listener) =>
      endOf(
        system.addNotificationResponseReceivedListener(({ notification }) => listener(convert(notification))),
      ),
    async getLastResponse() {
      const response = system.getLastNotificationResponse();
      return response && convert(response.notification);
    },
    clearLastResponse: async () => system.clearLastNotificationResponse(),
    listPresented: async () => (await system.getPresentedNotificationsAsync()).map(convert),
    dismiss: system.dismissNotificationAsync,
    // A trigger with nothing but a channel has no time in it, so the notification is shown at
    // once.
    async present(content, channelId) {
      await system.scheduleNotificationAsync({
        content: { ...content, sound: 'default' },
        trigger: { channelId },
      });
    },
    async setChannel({ id, importance, ...channel }) {
      await system.setNotificationChannelAsync(id, { ...channel, importance: importances[importance] });
    },
    setForegroundHandler: (isShown) =>
      system.setNotificationHandler({
        // The system asks this for each notification that comes while the app is in front. One
        // answer sets all four, so a sound never comes without its banner.
        async handleNotification(notification) {
          const shown = isShown(convert(notification));
          return {
            shouldPlaySound: shown,
            shouldSetBadge: shown,
            shouldShowBanner: shown,
            shouldShowList: shown,
          };
        },
      }),
  };
}
