/*
 * Keeps the coin balance at hand and runs the detour through the recharge sheet. `offer` stores
 * what to do next and opens the sheet; a successful payment writes the new wallet, closes the
 * sheet and then does it. Closing the sheet without paying drops the stored step.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import type { RechargeSuccess } from '@/features/billing/public/recharge-sheet';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';

export type Recharge = ReturnType<typeof useRecharge>;

/** The balance, and the way round by the recharge sheet when it is too low. */
export function useRecharge() {
  const balance = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  const [visible, setVisible] = useState(false);
  const [priceCoins, setPriceCoins] = useState<number>();
  const followUp = useRef<(() => void) | null>(null);
  // Runs on each focus of the screen. A failed refresh is swallowed, so it never disturbs the
  // page.
  useFocusEffect(useCallback(() => void refreshBillingSnapshot().catch(() => {}), []));

  function close() {
    followUp.current = null;
    setVisible(false);
  }

  return {
    balance,
    offer(afterwards: () => void, price?: number) {
      followUp.current = afterwards;
      setPriceCoins(price);
      setVisible(true);
    },
    sheet: {
      visible,
      priceCoins,
      analyticsContext: 'master-chat.consult.recharge',
      onClose: close,
      onPaymentFailure() {},
      onPaymentSuccess({ wallet }: RechargeSuccess) {
        // Taken before `close`, which empties the ref. It runs last, when the new wallet is
        // already in the store.
        const afterwards = followUp.current;
        updateBillingWalletSnapshot(wallet);
        close();
        afterwards?.();
      },
    },
  };
}
