import { useEffect } from 'react';
import { useBillingStore } from '@/store/billing.store';
import { usePaymentPresentationBusy } from '../presentation-lock';
import { readOpenRecharges } from '../store/open-recharges';

let lastRecovery: Promise<unknown> = Promise.resolve();

/** Takes up the open recharges whenever the balance has been read or a payment has left the screen. */
export function useRechargeRecovery(): void {
  const balanceReadAt = useBillingStore((state) => state.lastBootstrapAt);
  const isPaying = usePaymentPresentationBusy();

  useEffect(() => {
    if (!balanceReadAt || isPaying || readOpenRecharges().length === 0) return;
    let isDue = true;
    lastRecovery = lastRecovery
      .then(() => import('../purchase/deliver-open-recharges'))
      .then(({ deliverOpenRecharges }) => (isDue ? deliverOpenRecharges() : undefined))
      // The code didn't load. The recharge stays open.
      .catch(() => {});
    return () => {
      isDue = false;
    };
  }, [balanceReadAt, isPaying]);
}
