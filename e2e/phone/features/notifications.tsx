/*
 * Covers the notification list through its pages, and the local notifications below it without any
 * page. With no system to send one, the second part emits the native event by hand and looks at
 * what a listener gets.
 */
import { jest } from '@jest/globals';
import { expect, onPhone, opens } from '@orlavo/phone';
import { DeviceEventEmitter } from 'react-native';
import { loadLocalNotifications } from '@/platform/push/local-notifications';

opens('/notification-list?category=service');

onPhone('clears the notifications', {}, async ({ open, press, see }) => {
  await open('/notification-list?category=system');
  await see('A new moon tonight');
  await press('profile.notifications.open_clear_all_confirmation');
  await press('profile.notifications.confirm_clear_all');
  await see('No notifications yet');
});

onPhone('says when a notification came', { as: null }, async () => {
  const date = Date.now();
  const receive = jest.fn();
  // The subscription must stand before the event is emitted, or nobody hears it. In the event the
  // date lies beside the request, and the listener has to get it together with the identifier.
  const stop = (await loadLocalNotifications()).onReceived(receive);
  DeviceEventEmitter.emit('onDidReceiveNotification', { date, request: { identifier: 'n', content: {} } });
  stop();
  expect(receive).toHaveBeenCalledWith(expect.objectContaining({ identifier: 'n', date }));
});
