import { useEffect } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { keyValueStore } from '@/platform/key-value-store';
import { useUserId } from '@/store/auth.store';
import { REPORT_TASKS_KEY } from '../gifts/orders/report-tasks-key';

/** Goes on with the reports that an earlier run has left. Those of this run are in hand where gifts are sent. */
export function TencentGiftResultReportCoordinator() {
  const userId = useUserId();
  useEffect(() => {
    const isWaiting = userId && keyValueStore.keys().some((key) => key.startsWith(REPORT_TASKS_KEY));
    if (isWaiting) void keepLoading(() => import('../gifts/orders/gift-reports'));
  }, [userId]);
  return null;
}
