import { lazy, Suspense } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { tokenSettled } from '@/services/auth';
import { useUserId } from '@/store/auth.store';

const LiveReminders = lazy(() =>
  tokenSettled().then(() => keepLoading(() => import('../live-start/LiveReminders'))),
);

/** Binds the device to the chat service's pushes, and tells of followed hosts who go live. */
export function TimPushLiveReminderCoordinator() {
  const userId = useUserId();
  return <Suspense>{userId ? <LiveReminders key={userId} userId={userId} /> : null}</Suspense>;
}
