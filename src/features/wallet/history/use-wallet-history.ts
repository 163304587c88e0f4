/*
 * Turns the paged payment history into display items and keeps them fresh while an order is
 * processing. Reloaded pages change the processing key, which starts or ends the polling and, once
 * it becomes empty, has the billing snapshot refreshed. A manual re-check shares the same reload
 * and the same test of whether the user is still here.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { requestAppleIapRecheck, usePaymentPurchaseHistory } from '@/features/billing/public/payments';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { useTranslation } from '@/i18n';
import { getUserId, useAuthStore, useUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { getProcessingKey, toPaymentHistoryItem } from './history-item';
import { pollWhileProcessing, recheckOrder } from './reconciliation';

export function useWalletHistory() {
  const { t } = useTranslation('home');
  const userId = useUserId();
  const avatarUrl = useAuthStore((state) => state.authSession?.user.avatarUrl);
  const { query, refetch } = usePaymentPurchaseHistory();
  const items = useMemo(
    () =>
      query.data?.pages.flatMap((page) =>
        page.items.map((record) => toPaymentHistoryItem(record, avatarUrl)),
      ),
    [query.data, avatarUrl],
  );
  // A string compares by value, so a reload that leaves the same orders processing does not
  // restart the effect below and its count of polls.
  const processingKey = getProcessingKey(items ?? []);

  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  // False after unmounting, and also once another user than the one of this render is signed in.
  const isCurrent = useCallback(() => isOpen.current && getUserId() === userId, [userId]);

  const reload = useCallback(async () => {
    // A failed refetch has to reject: polling then tries again, while a re-check reports the
    // failure.
    const { data } = await refetch({ throwOnError: true });
    return data?.pages.flatMap((page) => page.items) ?? [];
  }, [refetch]);

  useEffect(() => {
    // The returned function is the effect's cleanup, so polling ends on unmount or when the user
    // or key changes.
    if (userId && processingKey) return pollWhileProcessing(reload);
  }, [userId, processingKey, reload]);

  // The last order has settled: its coins may have arrived.
  const lastSeen = useRef({ userId, processingKey });
  // With keys going from "a,b" to "b" to "", only the last step refreshes. A change of user may
  // empty the key too, hence the comparison of users.
  useEffect(() => {
    const before = lastSeen.current;
    lastSeen.current = { userId, processingKey };
    if (userId && userId === before.userId && before.processingKey && !processingKey)
      refreshBillingSnapshot(isCurrent).catch(() => {});
  }, [userId, processingKey, isCurrent]);

  const recheck = useAsyncSingleFlight(async (intentId: string) => {
    if (!userId) return;
    const outcome = await recheckOrder(intentId, {
      request: () => requestAppleIapRecheck(intentId),
      refreshBalance: () => refreshBillingSnapshot(isCurrent),
      reload,
      isCurrent,
    });
    if (outcome) showInfoToast(t(outcome));
  });

  return { query, items, recheck: recheck.run, isRechecking: recheck.isRunning };
}
