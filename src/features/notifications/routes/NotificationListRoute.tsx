/*
 * Reads the category from the route's search params and passes it to the screen with the
 * notification opener and its running state. Just 'service' and 'system' get through as a filter;
 * another value, or none, becomes undefined.
 */
import { useLocalSearchParams } from 'expo-router';
import { firstParam } from '@/core/route-params';
import { PlaceholderScreen as NotificationsScreen } from '@/ui/PlaceholderScreen';
import { useAsyncSingleFlight } from '@/ui/use-async-single-flight';
import { executeAppBusinessNotificationOpen } from '../services/open-notification';

export function NotificationListRoute() {
  const category = firstParam(useLocalSearchParams().category);
  const opening = useAsyncSingleFlight(executeAppBusinessNotificationOpen);
  return (
    <NotificationsScreen
      filterCategory={category === 'service' || category === 'system' ? category : undefined}
      isOpeningNotification={opening.isRunning}
      onOpenNotification={opening.run}
    />
  );
}
