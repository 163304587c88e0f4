import type { PaymentProductSummary, PaymentProductType } from '@orlavo/shared-types/payment';
import { getErrorMessage } from '@/core/failure';
import { DAY_MS } from '@/core/time/duration';
import { appInfo } from '@/platform/app-info';
import { appStore, type StoreProduct, type StorePurchase, storeError } from '@/platform/store-purchase';
import { getUserId } from '@/store/auth.store';
import {
  isPurchaseAwaitingApproval,
  isUserCancelledPurchaseError,
  STORE_OUTCOME_UNKNOWN,
} from '../purchase/purchase-errors';
import { closeRecharge, openRecharge } from './open-recharges';
import { readNativePurchaseIdentity } from './purchase-evidence';
import { noteBuyer, noteDelivered, readPurchaseNote } from './purchase-notes';

export const STORE_PROVIDER = appInfo.platform === 'ios' ? 'apple' : 'google';

type Product = Pick<PaymentProductSummary, 'storeProductId' | 'productType'>;

export interface StorePriceList {
  consumables: StoreProduct[];
  subscriptions: StoreProduct[];
}

/** The store answered with a purchase that belongs to another order. The server has to sort it out. */
export class NativePurchaseRecoveryRequiredError extends Error {
  override name = 'NativePurchaseRecoveryRequiredError';

  constructor(readonly purchase: StorePurchase) {
    super('The purchase must be recovered first');
  }
}

/** Leaves out what the store doesn't know, and fails when it knows none of them. */
export async function fetchNativeProducts(products: readonly Product[]): Promise<StorePriceList> {
  function fetchOf(type: PaymentProductType) {
    const ids = products.flatMap((product) => (product.productType === type ? product.storeProductId : []));
    return ids.length > 0 ? appStore.fetchProducts(ids, type === 'subscription') : [];
  }
  const [consumables, subscriptions] = await Promise.all([fetchOf('consumable'), fetchOf('subscription')]);
  if (products.length > 0 && consumables.length + subscriptions.length === 0)
    throw storeError('sku-not-found', 'The store does not know this product');
  return { consumables, subscriptions };
}

export const listAvailableNativePurchases = (): Promise<StorePurchase[]> => appStore.listUnfinished();

// Apple gives the token back in its own capitals.
const tokenOf = (holder: { appAccountToken?: string | null }) =>
  holder.appAccountToken?.toLowerCase() || null;
const proofOf = (purchase: StorePurchase) => purchase.purchaseToken ?? purchase.transactionId ?? undefined;

export interface PurchaseMatch {
  storeProductId: string;
  appAccountToken?: string | null;
  transactionId?: string | null;
  purchaseToken?: string | null;
}

function paidFor(purchase?: StorePurchase): StorePurchase | undefined {
  if (purchase?.isPending) throw storeError('pending', 'The payment is still to come');
  return purchase;
}

/** A proof names its purchase. Without one, the account token does. Fails with "pending" before it is paid for. */
export async function findAvailableNativePurchase(match: PurchaseMatch): Promise<StorePurchase | undefined> {
  const found = (await listAvailableNativePurchases()).find((purchase) => {
    if (purchase.productId !== match.storeProductId) return false;
    if (match.purchaseToken && purchase.purchaseToken === match.purchaseToken) return true;
    if (match.transactionId)
      return readNativePurchaseIdentity(purchase).transactionId === match.transactionId;
    return !match.purchaseToken && tokenOf(purchase) === tokenOf(match);
  });
  return paidFor(found);
}

/** Call it only for what the server has honoured: the store hands it out no more. */
export async function finalizeNativePurchase(
  purchase: StorePurchase,
  productType: PaymentProductType,
): Promise<void> {
  noteDelivered(purchase.productId, proofOf(purchase));
  await appStore.finish(purchase, productType === 'subscription');
  closeRecharge(purchase.productId);
}

/** What this user has paid for under this token, and hasn't got yet. Fails with "pending" before it is paid for. */
export async function findUndeliveredPurchase(product: Product, appAccountToken?: string | null) {
  const { storeProductId, productType } = product;
  const purchase = (await listAvailableNativePurchases()).find((one) => one.productId === storeProductId);
  if (!purchase) return;
  if (proofOf(purchase) === readPurchaseNote('delivered', storeProductId)) {
    await finalizeNativePurchase(purchase, productType);
    return;
  }
  const buyer = readPurchaseNote('buyer', storeProductId);
  if ((buyer && buyer !== getUserId()) || tokenOf(purchase) !== tokenOf({ appAccountToken }))
    throw storeError('already-owned', 'Another purchase of this product is unfinished');
  return paidFor(purchase);
}

/** The store's sheet outlives the app that opened it, a bank may take hours, and an account of the store's be changed. */
export const mayStillBePaid = (openedAt: number, now: number): boolean => now - openedAt <= 7 * DAY_MS;

/** A sheet may fail after it has taken the money. The store's list tells. */
async function findPaidDespite(error: unknown, product: Product, appAccountToken?: string | null) {
  if (isPurchaseAwaitingApproval(error)) throw error;
  const isCancelled = isUserCancelledPurchaseError(error);
  const purchase = await findUndeliveredPurchase(product, appAccountToken).catch((cause) => {
    if (isPurchaseAwaitingApproval(cause)) throw cause;
    throw isCancelled ? error : storeError(STORE_OUTCOME_UNKNOWN, getErrorMessage(error));
  });
  if (purchase) return purchase;
  throw error;
}

interface PurchaseOptions {
  signal?: AbortSignal;
  allowMissingAccountToken?: boolean;
  recoverMismatchedAccountToken?: boolean;
}

/** Shows the store's sheet. At Google, a purchase that was paid and never delivered is given in its place. */
export async function startNativePurchase(
  product: Product,
  appAccountToken?: string | null,
  { signal, allowMissingAccountToken, recoverMismatchedAccountToken }: PurchaseOptions = {},
): Promise<StorePurchase> {
  const buyer = getUserId();
  const undelivered =
    STORE_PROVIDER === 'google' && (await findUndeliveredPurchase(product, appAccountToken));
  if (getUserId() !== buyer) throw storeError('aborted');
  if (undelivered) return undelivered;

  const { storeProductId: productId, productType } = product;
  const isSubscription = productType === 'subscription';
  if (STORE_PROVIDER === 'google') {
    noteBuyer(productId, buyer ?? undefined);
    // What has a token belongs to an order, which follows it by itself.
    if (!isSubscription && !appAccountToken) openRecharge(productId);
  }
  const purchase = await appStore
    .buy({ productId, isSubscription, appAccountToken, signal })
    .catch((error) => {
      if (STORE_PROVIDER !== 'google' || signal?.aborted) throw error;
      return findPaidDespite(error, product, appAccountToken);
    });

  const [asked, given] = [tokenOf({ appAccountToken }), tokenOf(purchase)];
  if (!asked || given === asked || (!given && allowMissingAccountToken)) return purchase;
  if (recoverMismatchedAccountToken) throw new NativePurchaseRecoveryRequiredError(purchase);
  // Apple hands out what is unfinished of a product before it sells it again.
  if (given) throw storeError('already-owned', 'Another purchase of this product is unfinished');
  throw storeError('account-token-mismatch', 'The purchase names no order');
}

let foregroundPurchases = 0;

/** Keeps the recovery away from a purchase that is being made. Gives back its own end. */
export function beginNativePurchaseFlow(): () => void {
  let isOpen = true;
  foregroundPurchases += 1;
  return () => {
    if (isOpen) foregroundPurchases -= 1;
    isOpen = false;
  };
}

export const isNativePurchaseFlowActive = (): boolean => foregroundPurchases > 0;
