/*
 * Turns a purchase as the store gave it into the proofs that a request carries, with one builder
 * behind both payloads, and finds a transaction id in the token where the purchase has none.
 */
import type {
  AppleIapCredential,
  PaymentProductType,
  VerifyPurchaseRequest,
} from '@orlavo/shared-types/payment';
import type { StorePurchase } from '@/platform/store-purchase';

/**
 * An empty or null proof leaves no key behind, since spreading a falsy value adds nothing.
 */
const proofsOf = (purchase: StorePurchase) => ({
  storeProductId: purchase.productId,
  ...(purchase.transactionId && { transactionId: purchase.transactionId }),
  ...(purchase.originalTransactionId && { originalTransactionId: purchase.originalTransactionId }),
  ...(purchase.purchaseToken && { purchaseToken: purchase.purchaseToken }),
  ...(purchase.appAccountToken && { appAccountToken: purchase.appAccountToken }),
});

export const toAppleIapCredential = (purchase: StorePurchase): AppleIapCredential => proofsOf(purchase);

export const toStorePurchasePayload = (
  purchase: StorePurchase,
  productType: PaymentProductType,
): VerifyPurchaseRequest => ({
  provider: purchase.provider,
  platform: purchase.provider === 'apple' ? 'ios' : 'android',
  productType,
  ...proofsOf(purchase),
});

/** The transaction that one of Apple's signed tokens speaks of. Only the server checks the signature. */
export function readJwsTransactionId(token?: string | null): string | undefined {
  try {
    // `atob` wants plain base64, so the URL-safe letters are swapped back first. A missing token
    // becomes '', on which JSON.parse throws, and so ends as undefined.
    const payload = token?.split('.')[1]?.replaceAll('-', '+').replaceAll('_', '/') ?? '';
    return JSON.parse(atob(payload)).transactionId?.toString();
  } catch {
    return undefined;
  }
}

/**
 * An empty id falls through to the token as well, because of `||`.
 */
export const readNativePurchaseIdentity = ({ productId, transactionId, purchaseToken }: StorePurchase) => ({
  storeProductId: productId,
  transactionId: transactionId || readJwsTransactionId(purchaseToken),
  hasPurchaseToken: Boolean(purchaseToken),
});
