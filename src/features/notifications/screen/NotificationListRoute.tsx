/*
 * Connects the notification list to the router: the category param becomes the screen's filter,
 * and a pressed row's id goes to the opener together with a focus check and a way to navigate.
 */
import { router, useLocalSearchParams, useNavigation } from 'expo-router';
import { firstParam } from '@/core/route-params';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { executeAppBusinessNotificationOpen } from '../opens/app-business-open';
import { NotificationsScreen } from './NotificationsScreen';

export function NotificationListRoute() {
  const category = firstParam(useLocalSearchParams().category);
  const navigation = useNavigation();
  // isFocused is passed uncalled, so the opener can ask at the moment it needs the answer, not at
  // the press.
  const opening = useAsyncSingleFlight((notificationId: string) =>
    executeAppBusinessNotificationOpen(notificationId, navigation.isFocused, (path) =>
      // The message center lies below this list already.
      path === '/notifications' ? router.dismissTo(path) : router.navigate(path),
    ),
  );
  return (
    <NotificationsScreen
      filterCategory={category === 'service' || category === 'system' ? category : undefined}
      isOpeningNotification={opening.isRunning}
      onOpenNotification={opening.run}
    />
  );
}
