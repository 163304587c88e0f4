import { lazy, Suspense } from 'react';
import { firstPageFilled } from '@/core/first-page-in-view';
import { keepLoading } from '@/core/keep-loading';
import { useUserId } from '@/store/auth.store';

const LiveReminders = lazy(() =>
  firstPageFilled.then(() => keepLoading(() => import('../live-start/LiveReminders'))),
);

/** Binds the device to the chat service's pushes, and tells of followed hosts who go live. */
export function TimPushLiveReminderCoordinator() {
  const userId = useUserId();
  return <Suspense>{userId ? <LiveReminders key={userId} userId={userId} /> : null}</Suspense>;
}
