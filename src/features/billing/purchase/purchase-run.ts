/*
 * Holds what the purchase roads share: the shapes of a request and a result, and the small steps
 * around a payment. A PurchaseRun is passed whole to a step, which takes from it what it needs.
 * The analytics and refresh steps go through owner.attempt, so their failures are logged and the
 * purchase goes on, while a changed account still rejects.
 */
import type {
  NativePaymentOrderStatusResponse,
  NativePaymentProvider,
  PaymentProductSummary,
  VerifyPurchaseResponse,
} from '@orlavo/shared-types/payment';
import { trackAnalyticsEvent } from '@/core/analytics';
import { getErrorMessage } from '@/core/failure';
import { queryClient } from '@/core/query-client';
import type { StorePurchase } from '@/platform/store-purchase';
import { refreshBillingSnapshot } from '../balance/billing.service';
import {
  PAYMENT_ENTITLEMENTS_QUERY_KEY,
  PAYMENT_PRODUCTS_QUERY_KEY,
  PAYMENT_PURCHASE_HISTORY_QUERY_KEY,
} from '../catalog/query-keys';
import { type PriceQuote, revalidateAppleRechargePrice } from '../catalog/recharge-price.service';
import { logPayment } from '../log';
import { finalizeNativePurchase } from '../store/store-purchases';
import type { PurchaseOwner } from './purchase-owner';

export interface PurchaseRequest {
  storeProductId: string;
  /** Asks for the product of that id which is paid with a wallet. */
  provider?: NativePaymentProvider;
  expectedPrice?: PriceQuote;
}

/** Only a `purchaseStatus` of "granted" has brought coins. */
export type PurchaseFlowResult = (VerifyPurchaseResponse | NativePaymentOrderStatusResponse) & {
  /** False when an unfinished purchase of the product stood in the way. */
  storePurchaseStarted?: boolean;
};

/** The payment may still come, or be honoured. */
export const RECEIVED: VerifyPurchaseResponse = {
  purchaseStatus: 'received',
  walletSnapshot: null,
  grantedCoins: 0,
  activeEntitlements: [],
  idempotentReplay: false,
  clientAction: 'none',
};

/** One purchase, from the moment its product is known. Below are the steps that its three roads share. */
export interface PurchaseRun {
  owner: PurchaseOwner;
  request: PurchaseRequest;
  product: PaymentProductSummary;
  catalog: PaymentProductSummary[];
}

export const STALE_AFTER_PURCHASE = [
  PAYMENT_PRODUCTS_QUERY_KEY,
  PAYMENT_ENTITLEMENTS_QUERY_KEY,
  PAYMENT_PURCHASE_HISTORY_QUERY_KEY,
];

/**
 * The second part of the key only names the step in the log.
 */
export const invalidate = ({ owner }: PurchaseRun, queryKey: readonly string[]) =>
  owner.attempt(`invalidate_${queryKey[1]}`, () => queryClient.invalidateQueries({ queryKey }));

/**
 * The extra fields are spread last, so a key among them replaces the product's own.
 */
export const track = ({ owner, product }: PurchaseRun, event: string, fields = {}) =>
  owner.attempt(`${event}_analytics`, () =>
    trackAnalyticsEvent(event, {
      storeProductId: product.storeProductId,
      productType: product.productType,
      ...fields,
    }),
  );

export const trackPending = (run: PurchaseRun, status: string | null) =>
  track(run, 'purchase_pending', { purchaseStatus: status ?? 'pending' });

/**
 * Waits for one refresh before it starts the next, and an account change in between stops the
 * rest.
 */
export async function announceSuccess(run: PurchaseRun): Promise<void> {
  await track(run, 'purchase_success');
  for (const queryKey of STALE_AFTER_PURCHASE) await invalidate(run, queryKey);
}

/**
 * In the store road this runs after the grant, so a failed refresh is only logged and can't turn a
 * paid purchase into a failure. The name is a log label here, not a thrown code.
 */
export const refreshWallet = ({ owner }: PurchaseRun) =>
  owner.attempt('purchase_result_sync_failed', () => refreshBillingSnapshot(owner.isCurrent));

/**
 * Uses owned and not stage, so an error from the price check arrives as it was thrown, without a
 * stage's code around it.
 */
export const recheckApplePrice = ({ owner, catalog, request }: PurchaseRun) =>
  owner.owned(() =>
    revalidateAppleRechargePrice(queryClient, catalog, request.storeProductId, request.expectedPrice),
  );

/**
 * A cleanup that rejects is logged and swallowed. It isn't tied to the owner, so no account check
 * is made around it.
 */
export const finishPurchase = (
  { product: { storeProductId, productType } }: PurchaseRun,
  purchase: StorePurchase,
) =>
  finalizeNativePurchase(purchase, productType).catch((error) =>
    logPayment('[iap] finishTransaction:cleanup_failed', {
      storeProductId,
      productType,
      message: getErrorMessage(error),
    }),
  );
