import { useEffect, useEffectEvent } from 'react';
import { useBillingStore } from '@/store/billing.store';
import { usePaymentPresentationBusy } from '../presentation-lock';

interface StoreRecovery {
  hasOpenPurchases(): boolean;
  loadDelivery(): Promise<() => Promise<void>>;
}

let lastRecovery: Promise<unknown> = Promise.resolve();

/** Takes up what the store may have been paid for whenever the balance has been read or a payment has left the screen. */
export function useStoreRecovery({ hasOpenPurchases, loadDelivery }: StoreRecovery): void {
  const balanceReadAt = useBillingStore((state) => state.lastBootstrapAt);
  const isPaying = usePaymentPresentationBusy();

  const recover = useEffectEvent(() => {
    if (!hasOpenPurchases()) return;
    let isDue = true;
    lastRecovery = lastRecovery
      .then(loadDelivery)
      .then((deliver) => (isDue ? deliver() : undefined))
      // The code didn't load. The purchases stay open.
      .catch(() => {});
    return () => {
      isDue = false;
    };
  });
  useEffect(() => {
    if (balanceReadAt && !isPaying) return recover();
  }, [balanceReadAt, isPaying]);
}
