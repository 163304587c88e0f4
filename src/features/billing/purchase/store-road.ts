/*
 * Buys through the platform's store in a fixed order: prepare the product, take the payment, have
 * the server verify it, then finish the purchase and refresh what depends on it. A payment that
 * awaits approval, or that the server hasn't granted, leaves early with its status.
 */
import { isCoinProduct } from '../recharge/recharge-options';
import { toStorePurchasePayload } from '../store/purchase-evidence';
import { fetchNativeProducts, startNativePurchase } from '../store/store-purchases';
import { verifyPurchase } from './payments.service';
import { isPurchaseAwaitingApproval } from './purchase-errors';
import {
  finishPurchase,
  invalidate,
  type PurchaseFlowResult,
  type PurchaseRun,
  RECEIVED,
  recheckApplePrice,
  refreshWallet,
  STALE_AFTER_PURCHASE,
  track,
  trackPending,
} from './purchase-run';

/** The store takes the money, and the server checks the store's proof. */
export async function buyInStore(run: PurchaseRun): Promise<PurchaseFlowResult> {
  const { owner, product } = run;
  if (product.provider === 'apple' && isCoinProduct(product)) await recheckApplePrice(run);
  else await owner.stage('purchase_not_started', () => fetchNativeProducts([product]));

  const purchase = await owner.stage('store_purchase_failed', () =>
    startNativePurchase(product, null, { signal: owner.signal }).catch((error) => {
      // Caught inside the stage, before it would be wrapped as store_purchase_failed, so waiting
      // for approval doesn't count as a failure.
      if (isPurchaseAwaitingApproval(error)) return null;
      throw error;
    }),
  );
  if (!purchase) {
    await trackPending(run, 'received');
    return RECEIVED;
  }
  const result = await owner.stage('purchase_verification_failed', () =>
    verifyPurchase(toStorePurchasePayload(purchase, product.productType)),
  );
  // Returns without finishPurchase, so on this road a purchase is finished only after a grant.
  if (result.purchaseStatus !== 'granted') {
    await trackPending(run, result.purchaseStatus);
    return result;
  }

  await finishPurchase(run, purchase);
  if (result.clientAction === 'refresh_wallet') await refreshWallet(run);
  await track(run, 'purchase_success');
  // These run together, unlike in announceSuccess, and a refresh that fails doesn't stop the
  // others.
  await Promise.all(STALE_AFTER_PURCHASE.map((queryKey) => invalidate(run, queryKey)));
  return result;
}
