/*
 * Picks the one message a user sees when a recharge fails. Two reasons stay silent, a few are
 * shown as calm notices because the purchase may still be settled or repeated, and the rest become
 * error toasts. For those the underlying cause is looked at before the general reason, since it
 * can say more precisely what went wrong.
 */
import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import { appI18n, type TextKey } from '@/i18n';
import { NotStoredError } from '@/platform/key-value-store';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import {
  isGooglePlayProductQueryInternalError,
  isGooglePlaySkuNotFoundError,
  isStoreOutcomeUnknownError,
  type RechargeFailureReason,
} from '../purchase/purchase-errors';
import { STORE_PROVIDER } from '../store/store-purchases';

/**
 * Reasons listed here get an info toast and never reach errorKeyOf, so their cause has no
 * influence on the text.
 */
const NOTICES: Partial<Record<RechargeFailureReason, TextKey>> = {
  pending: 'payments.pending.restoreLater',
  unfinished_purchase: 'payments.pending.previousPurchase',
  store_price_changed: 'payments.errors.storePriceChanged',
};

/**
 * The keys cover both native providers and both stores, so that a provider, or STORE_PROVIDER in
 * its place, can be used as the index.
 */
const NOT_PAID = {
  alipay: 'payments.errors.nativePaymentFailedAlipay',
  wechat: 'payments.errors.nativePaymentFailedWechat',
  apple: 'payments.errors.storePurchaseFailedApple',
  google: 'payments.errors.storePurchaseFailedGoogle',
} as const;

const NOT_VERIFIED = {
  apple: 'payments.errors.purchaseVerificationFailedApple',
  google: 'payments.errors.purchaseVerificationFailedGoogle',
} as const;

interface Failure {
  reason: RechargeFailureReason;
  provider?: NativePaymentProvider | null;
  cause?: unknown;
}

function errorKeyOf({ reason, provider, cause }: Failure): TextKey {
  // Stands before the checks of the cause, so this reason keeps its own text whatever was thrown.
  if (reason === 'store_price_unavailable') return 'payments.errors.storePriceUnavailable';
  // From here a recognised cause beats the reason: store_purchase_failed caused by an unknown SKU
  // reads as productUnavailable, not as a failed payment.
  if (cause instanceof NotStoredError) return 'notStored';
  if (isGooglePlayProductQueryInternalError(cause)) return 'payments.errors.malaysiaStoreAccountRequired';
  if (isGooglePlaySkuNotFoundError(cause)) return 'payments.errors.productUnavailable';
  // The store may have taken the money, so the text speaks of verification and not of a failed
  // purchase.
  if (isStoreOutcomeUnknownError(cause)) return NOT_VERIFIED[STORE_PROVIDER];
  // Built per call because one entry depends on the provider. A null provider means a store, and
  // then STORE_PROVIDER names which one.
  const keys: Partial<Record<RechargeFailureReason, TextKey>> = {
    purchase_not_started: 'payments.errors.purchaseNotStarted',
    store_purchase_failed: NOT_PAID[provider ?? STORE_PROVIDER],
    purchase_verification_failed: NOT_VERIFIED[STORE_PROVIDER],
    purchase_result_sync_failed: 'payments.errors.purchaseResultSyncFailed',
    wallet_refresh_failed: 'payments.errors.purchaseResultSyncFailed',
  };
  // Catches each reason without an entry above, so a newly added reason still gets a text.
  return keys[reason] ?? 'payments.errors.purchaseUnknown';
}

/** Says why a recharge brought no coins, unless the user knows: they cancelled it, or signed out. */
export function showRechargeFailureToast(failure: Failure): void {
  if (failure.reason === 'user_cancelled' || failure.reason === 'account_changed') return;
  const notice = NOTICES[failure.reason];
  if (notice) showInfoToast(appI18n.t(notice));
  else showErrorToast(appI18n.t(errorKeyOf(failure)));
}
