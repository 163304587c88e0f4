import { useUserId } from '@/store/auth.store';
import { PushWatch } from '../received/PushWatch';

/** Refreshes what a push concerns, and opens what was tapped. */
export function PushNotificationCoordinator() {
  const userId = useUserId();
  return userId ? <PushWatch key={userId} userId={userId} /> : null;
}
