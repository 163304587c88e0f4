/*
 * Renders nothing and keeps the billing store in step with the sign-in. While somebody is signed
 * in, watchBilling loads the wallet; a stored snapshot may name the next grant, at which the
 * wallet is read again. Each read also gives useStoreRecovery an occasion to deliver recharges
 * that are still open.
 */
import { useEffect } from 'react';
import { whenNetworkIsBack } from '@/core/follow-network';
import { watchReset } from '@/core/time/day-key';
import { subscribeAppActivity } from '@/platform/app-state';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { clearBillingState, useBillingStore } from '@/store/billing.store';
import { refreshBillingSnapshot } from '../balance/billing.service';
import { watchBilling } from '../balance/watch-billing';
import { readOpenRecharges } from '../store/open-recharges';
import { useStoreRecovery } from './use-store-recovery';

const RECHARGES = {
  hasOpenPurchases: () => readOpenRecharges().length > 0,
  loadDelivery: async () => (await import('../purchase/deliver-open-recharges')).deliverOpenRecharges,
};

export function BillingBootstrapCoordinator(): null {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  const userId = useUserId();
  const completionEventId = useAuthStore((state) => state.completionEventId);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new sign-in, also of the same user, starts over
  useEffect(() => {
    if (!isAuthenticated) return clearBillingState();
    const { setBootstrapLoading, setBootstrapError } = useBillingStore.getState();
    // The returned stop function is the effect's cleanup, so the old watch ends before one for the
    // next sign-in begins.
    return watchBilling({
      refresh: refreshBillingSnapshot,
      setLoading: setBootstrapLoading,
      setError: setBootstrapError,
      subscribeAppActivity,
      whenNetworkIsBack,
    });
  }, [isAuthenticated, userId, completionEventId]);

  const nextGrantAt = useBillingStore((state) => state.bootstrapData?.walletSnapshot.nextGrantAt);
  useEffect(() => {
    // A fresh snapshot with a new time runs this effect again, so one grant arranges the next. A
    // failed refresh is dropped without an error in the store.
    if (nextGrantAt) return watchReset(nextGrantAt, () => refreshBillingSnapshot().catch(() => {}));
  }, [nextGrantAt]);

  useStoreRecovery(RECHARGES);

  return null;
}
