/*
 * Buys a report through the store, or finds a purchase of it that is still unfinished there, and
 * pairs it with the confirmation that proves it. Both ways start from the order's frozen product
 * and end in `confirm`, which shapes the evidence by provider. The order's account token ties the
 * purchase to it: it goes into the purchase, helps to find it again, and is copied into the
 * confirmation.
 */
import type { PaymentProductSummary, PaymentProductType } from '@orlavo/shared-types/payment';
import { appInfo } from '@/platform/app-info';
import type { StorePurchase } from '@/platform/store-purchase';
import { logPayment } from '../log';
import {
  readJwsTransactionId,
  readNativePurchaseIdentity,
  toStorePurchasePayload,
} from './purchase-evidence';
import {
  fetchNativeProducts,
  findAvailableNativePurchase,
  type PurchaseMatch,
  STORE_PROVIDER,
  startNativePurchase,
} from './store-purchases';

/** A report's order fixes its store product: the recharge catalogue has no say. */
interface FrozenProduct {
  storeProductId: string;
  productType: PaymentProductType;
  appAccountToken: string;
}

interface AppleProofs {
  transactionId?: string;
  originalTransactionId?: string;
  purchaseToken?: string;
  receiptPayload?: string;
}

type ReportPurchaseConfirmation = FrozenProduct &
  (
    | { provider: 'google'; platform: 'android'; purchaseToken: string }
    | ({ provider: 'apple'; platform: 'ios' } & AppleProofs)
  );

interface FrozenPurchaseResult {
  purchase: StorePurchase;
  confirmation: ReportPurchaseConfirmation;
}

/**
 * The store calls take a catalogue entry, so the frozen product is dressed up as one. Coins, price
 * and duration stay null: a report grants no coins, and its order already fixes the rest.
 */
const toFrozenReportProduct = ({ storeProductId, productType }: FrozenProduct): PaymentProductSummary => ({
  productKey: storeProductId,
  provider: STORE_PROVIDER,
  platform: appInfo.platform,
  storeProductId,
  productType,
  benefitType: 'report',
  status: 'active',
  coins: null,
  entitlementCode: null,
  durationUnit: null,
  durationCount: null,
  priceSnapshot: null,
  metadata: null,
});

/**
 * The account token comes from the order, not from the purchase: Apple may return it in other
 * capitals, and the confirmation should carry the order's own spelling.
 */
function confirm(
  purchase: StorePurchase,
  { productType, appAccountToken }: FrozenProduct,
): FrozenPurchaseResult {
  const evidence = toStorePurchasePayload(purchase, productType);
  const { provider, storeProductId, purchaseToken } = evidence;
  if (provider === 'apple') {
    // The evidence holds a transaction id only if the purchase does. This adds the one inside the
    // signed token when there is none.
    const { transactionId } = readNativePurchaseIdentity(purchase);
    const proofs = { ...evidence, ...(transactionId && { transactionId }) };
    return { purchase, confirmation: { ...proofs, provider, platform: 'ios', appAccountToken } };
  }
  // For Google the token is the proof, so a purchase without one can't be confirmed, even though
  // it may have been paid.
  if (!purchaseToken) throw new Error('Google report purchase evidence is missing a purchase token');
  return {
    purchase,
    confirmation: {
      provider,
      platform: 'android',
      storeProductId,
      productType,
      purchaseToken,
      appAccountToken,
    },
  };
}

/** Until `onSheet` is called, nothing can have been paid. */
export async function startFrozenReportNativePurchase(
  frozen: FrozenProduct,
  onSheet?: () => void,
): Promise<FrozenPurchaseResult> {
  // The products are fetched before `onSheet`, because a product that the store doesn't know fails
  // there. The caller then still knows that nothing was paid.
  const product = toFrozenReportProduct(frozen);
  await fetchNativeProducts([product]);
  onSheet?.();
  return confirm(await startNativePurchase(product, frozen.appAccountToken), frozen);
}

export async function recoverFrozenReportNativePurchase(
  frozen: FrozenProduct & Pick<PurchaseMatch, 'transactionId' | 'purchaseToken'>,
): Promise<FrozenPurchaseResult | undefined> {
  // Gives undefined when nothing matches, but throws "pending" for a match that is still unpaid.
  const purchase = await findAvailableNativePurchase(frozen);
  if (!purchase) return;
  const { storeProductId, transactionId, hasPurchaseToken } = readNativePurchaseIdentity(purchase);
  const hasTransactionId = Boolean(transactionId);
  logPayment('[iap] recover:matched', { storeProductId, hasTransactionId, hasPurchaseToken });
  return confirm(purchase, frozen);
}

export function readReportIapTransactionId(
  confirmation: { provider: string } & AppleProofs,
): string | undefined {
  const { provider, transactionId, originalTransactionId, purchaseToken } = confirmation;
  if (provider === 'google') return purchaseToken;
  // `??` passes over null and undefined alone, so an empty transaction id would be returned as it
  // is.
  return transactionId ?? originalTransactionId ?? readJwsTransactionId(purchaseToken);
}
