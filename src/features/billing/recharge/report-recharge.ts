/*
 * Translates the outcome of a submitted recharge into one listener call and, if wanted, a toast.
 * Blocked attempts never reach the listener. For a granted purchase the wallet is taken from the
 * response or fetched, and a failed fetch is reported as a failure of its own. Before each report
 * it is checked that the same sign-in still holds, so nobody sees another account's result.
 */
import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import type { NativePaymentProvider, PaymentPurchaseStatus } from '@orlavo/shared-types/payment';
import { appI18n } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';
import { refreshBillingSnapshot } from '../balance/billing.service';
import type { RechargeFailureReason } from '../purchase/purchase-errors';
import { showRechargeFailureToast } from './recharge-toasts';
import type { RechargeSubmitResult } from './use-recharge-packages-controller';

interface Recharge {
  storeProductId: string;
  price: string;
  /** Null in a store. */
  provider: NativePaymentProvider | null;
}

export interface RechargeSuccess extends Recharge {
  coins: number;
  grantedCoins: number;
  wallet: WalletSnapshot;
}

export interface RechargeFailure extends Recharge {
  reason: RechargeFailureReason;
  purchaseStatus?: PaymentPurchaseStatus | null;
  error?: unknown;
}

export interface RechargeListener {
  onPaymentSuccess: (success: RechargeSuccess) => void;
  onPaymentFailure: (failure: RechargeFailure) => void;
  /** Without it the caller tells the user how the recharge went. */
  showResultToast?: boolean;
}

/** Tells the sheet's caller and the user how a recharge has ended. */
export async function reportRecharge(
  result: RechargeSubmitResult,
  { onPaymentSuccess, onPaymentFailure, showResultToast = true }: RechargeListener,
): Promise<void> {
  if (result.status === 'blocked') {
    const { reason } = result;
    // The other blocked reasons pass without a word. These two are shown even when showResultToast
    // is false, because the listener isn't told of them.
    if (reason === 'store_price_changed' || reason === 'store_price_unavailable')
      showRechargeFailureToast({ reason });
    return;
  }

  const { packageOption, provider, storeProductId, isCurrent } = result;
  const recharge = { storeProductId, provider, price: packageOption.price };
  // The cause serves only to choose the toast's wording. The listener gets the reason, status and
  // error, but not the cause.
  function fail(failure: Omit<RechargeFailure, keyof Recharge>, cause?: unknown) {
    if (!isCurrent() || failure.reason === 'account_changed') return;
    onPaymentFailure({ ...recharge, ...failure });
    if (showResultToast) showRechargeFailureToast({ reason: failure.reason, provider, cause });
  }
  if (result.status === 'failure') {
    const { reason, purchaseStatus, error, cause } = result;
    return fail({ reason, purchaseStatus, error }, cause);
  }

  try {
    const { walletSnapshot, grantedCoins } = result.response;
    // A granted purchase may come back without a wallet, and the listener is promised one, so it
    // is fetched first.
    const wallet = walletSnapshot ?? (await refreshBillingSnapshot(isCurrent)).walletSnapshot;
    // The account can change during that wait. Checking only before it would hand one user's
    // wallet to the next.
    if (!isCurrent()) return;
    if (showResultToast) showInfoToast(appI18n.t('payments.success.rechargeCompleted'));
    onPaymentSuccess({ ...recharge, coins: packageOption.coins, grantedCoins, wallet });
  } catch (error) {
    // The coins were granted by now and only the balance is unknown. The reason says so, and its
    // toast speaks of syncing rather than of a failed payment.
    fail({ reason: 'wallet_refresh_failed', error });
  }
}
