/*
 * Gathers the queries behind the master center into one object with values, a failure and a retry.
 * Queries keep their own caches; this hook refetches them when the screen gains focus and reports
 * a failure only where there is nothing to show.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { useCurrentMaster, useMasterCenterStats, useMasterIncome } from '@/features/master/public/queries';
import { useMasterWithdrawHome } from '@/features/master/public/withdrawal';
import { useMessageCenter } from '@/features/message-center/public/messages';
import { useUserEarningsOverview } from '@/features/user-earnings/public/overview';
import { useMe } from '@/services/me';
import { useBillingStore } from '@/store/billing.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';

export function useMasterCenterData() {
  const me = useMe();
  const current = useCurrentMaster();
  const masterId = current.master?.id;
  const counts = useMasterCenterStats();
  const today = useMasterIncome(masterId);
  const withdrawal = useMasterWithdrawHome(masterId);
  const earnings = useUserEarningsOverview();
  const messages = useMessageCenter();
  const lacksCoins = useBillingStore((state) => !state.bootstrapData && state.bootstrapStatus === 'error');

  useFocusEffect(
    useCallback(() => {
      // With cancelRefetch false, a fetch already under way is joined and not restarted, for
      // instance the first load on mount.
      for (const refetch of [messages.refetch, counts.refetch]) void refetch({ cancelRefetch: false });
    }, [messages.refetch, counts.refetch]),
  );
  useFocusEffect(
    useCallback(() => {
      // Without an id none of the three is refetched. When the id arrives the callback changes,
      // and the focus effect runs again on a screen that is still focused.
      if (!masterId) return;
      for (const refetch of [today.refetch, withdrawal.refetch, earnings.refetch])
        void refetch({ cancelRefetch: false });
    }, [masterId, today.refetch, withdrawal.refetch, earnings.refetch]),
  );

  // A refresh that fails leaves what was shown, and needs no notice.
  const failed = [
    { ...me, value: me.data },
    { ...current, value: current.master },
    { ...counts, value: counts.stats },
    { ...today, value: today.income },
    { ...withdrawal, value: withdrawal.home },
    { ...earnings, value: earnings.overview },
  ].filter(({ value, error }) => error && !value);
  // Only what is lacking is fetched again. allSettled waits for each attempt, so one rejection
  // doesn't end the retry early.
  const retry = useAsyncSingleFlight(() =>
    Promise.allSettled([...failed.map(({ refetch }) => refetch()), lacksCoins && refreshBillingSnapshot()]),
  );

  // If only the coins are lacking, failure is still an object but its error is undefined, so test
  // failure itself and not its error.
  return {
    me: me.data,
    hasMeFailed: me.isError && !me.data,
    master: current.master,
    isMasterKnown: current.master !== null || !(current.isLoading || current.error),
    stats: counts.stats,
    unreadMessages: messages.data?.totalUnreadCount ?? 0,
    income: {
      consultation: { total: withdrawal.home?.availableBeanBalance, today: today.income?.todayAmount },
      live: { total: earnings.overview?.lifetimeIncomeAmount, today: earnings.overview?.todayIncomeAmount },
    },
    failure: failed.length > 0 || lacksCoins ? { error: failed[0]?.error } : null,
    retry,
  };
}

export type MasterCenterData = ReturnType<typeof useMasterCenterData>;
