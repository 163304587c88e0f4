import { onAndroid, opens } from '@orlavo/android';

opens('/notification-list?category=service');

onAndroid('clears the notifications', {}, async ({ open, press, see }) => {
  await open('/notification-list?category=system');
  await see('A new moon tonight');
  await press('profile.notifications.open_clear_all_confirmation');
  await press('profile.notifications.confirm_clear_all');
  await see('No notifications yet');
});
