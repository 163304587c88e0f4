import { Suspense } from 'react';
import { onceTokenSettled } from '@/services/auth';
import { useUserId } from '@/store/auth.store';
import { LiveReminders } from '../live-start/LiveReminders';

const Reminders = onceTokenSettled(LiveReminders);

/** Binds the device to the chat service's pushes, and tells of followed hosts who go live. */
export function TimPushLiveReminderCoordinator() {
  const userId = useUserId();
  return <Suspense>{userId ? <Reminders key={userId} userId={userId} /> : null}</Suspense>;
}
