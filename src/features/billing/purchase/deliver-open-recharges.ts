/*
 * Goes through the recharges noted as open on the device and tries to bring their coins. For each
 * one it asks the store for an undelivered purchase, lets the server verify it, then updates the
 * wallet, finishes the purchase and tells the user. One owner watches the account through the
 * whole run.
 */
import { queryClient } from '@/core/query-client';
import { getServerTime } from '@/core/time/server-time';
import { appI18n } from '@/i18n';
import { updateBillingWalletSnapshot } from '@/store/billing.store';
import { showInfoToast } from '@/store/toast.store';
import { refreshBillingSnapshot } from '../balance/billing.service';
import { PAYMENT_PURCHASE_HISTORY_QUERY_KEY } from '../catalog/query-keys';
import { logFailure } from '../log';
import { closeRecharge, readOpenRecharges } from '../store/open-recharges';
import { toStorePurchasePayload } from '../store/purchase-evidence';
import { finalizeNativePurchase, findUndeliveredPurchase, mayStillBePaid } from '../store/store-purchases';
import { verifyPurchase } from './payments.service';
import { type PurchaseOwner, watchPurchaseOwner } from './purchase-owner';

async function deliver(owner: PurchaseOwner, storeProductId: string, openedAt: number) {
  const purchase = await owner.owned(() =>
    findUndeliveredPurchase({ storeProductId, productType: 'consumable' }),
  );
  if (!purchase) {
    // Without a purchase, the note is dropped once a payment can no longer come. Server time
    // decides, so a wrong device clock can't end the wait early.
    if (!mayStillBePaid(openedAt, getServerTime())) closeRecharge(storeProductId);
    return;
  }
  const { purchaseStatus, walletSnapshot } = await owner.owned(() =>
    verifyPurchase(toStorePurchasePayload(purchase, 'consumable')),
  );
  // Leaves the purchase unfinished at the store, so a later run can find and verify it again.
  if (purchaseStatus !== 'granted') return;

  if (walletSnapshot) updateBillingWalletSnapshot(walletSnapshot);
  // Comes after the grant: a consumable finished earlier could no longer be found if verification
  // failed.
  await owner.attempt('finish_recovered', () => finalizeNativePurchase(purchase, 'consumable'));
  await owner.attempt('purchase_result_sync_failed', () => refreshBillingSnapshot(owner.isCurrent));
  void queryClient.invalidateQueries({ queryKey: PAYMENT_PURCHASE_HISTORY_QUERY_KEY });
  showInfoToast(appI18n.t('payments.success.rechargeCompleted'));
}

/** Brings the coins that this user has paid Google for and hasn't got. What fails stays open for the next time. */
export async function deliverOpenRecharges(): Promise<void> {
  const owner = watchPurchaseOwner();
  // Takes one product at a time and catches its failure, so the next ones still get their turn and
  // `owner.end()` is reached.
  for (const [storeProductId, openedAt] of readOpenRecharges())
    await deliver(owner, storeProductId, openedAt).catch(logFailure('recharge_recovery'));
  owner.end();
}
