import { lazy, Suspense } from 'react';
import { firstPageFilled } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';
import { useUserId } from '@/store/auth.store';

const PushWatch = lazy(() => firstPageFilled.then(() => keepLoading(() => import('../received/PushWatch'))));

/** Refreshes what a push concerns, and opens what was tapped. */
export function PushNotificationCoordinator() {
  const userId = useUserId();
  return <Suspense>{userId ? <PushWatch key={userId} userId={userId} /> : null}</Suspense>;
}
