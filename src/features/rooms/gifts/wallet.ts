/*
 * Copies the coin balance from a paid answer into the billing store, or starts a refresh of the
 * whole billing snapshot.
 */
import type { LiveGiftRemainingBalance, SendGiftResponse } from '@orlavo/shared-types/live-gift';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { updateBillingWalletSnapshot, useBillingStore } from '@/store/billing.store';

/** Shows what a paid answer says is left. */
export function updateWalletFromBalance(balance: LiveGiftRemainingBalance): void {
  const { balanceTotal, balanceDaily, balancePermanent } = balance;
  // The balance carries no grant time, so the one already held is written back; without bootstrap
  // data it is null.
  const nextGrantAt = useBillingStore.getState().bootstrapData?.walletSnapshot.nextGrantAt ?? null;
  updateBillingWalletSnapshot({ availableCoins: balanceTotal, balanceDaily, balancePermanent, nextGrantAt });
}

export const syncLiveGiftWallet = ({ remainingBalance }: SendGiftResponse): void =>
  updateWalletFromBalance(remainingBalance);

/**
 * Callers can't wait for it, and a failure is dropped.
 */
export const refreshWallet = (): void => void refreshBillingSnapshot().catch(() => {});
