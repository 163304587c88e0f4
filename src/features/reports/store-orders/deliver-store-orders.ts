import { mayStillBePaid } from '@/features/billing/public/report-payments';
import { captureAuthGeneration } from '@/services/auth';
import { announceReport } from '../purchase/announce-report';
import { purchaseServices } from '../purchase/purchase-services';
import type { StoreOrder } from './store-orders';

async function deliver({ purchaseId, product, openedAt }: StoreOrder, isCurrent: () => boolean) {
  const { recoverFrozenNativePurchase, confirmPurchase, finalizePurchase, storeOrders, now } =
    purchaseServices;
  const bought = await recoverFrozenNativePurchase(product);
  if (!isCurrent()) return;
  if (!bought) {
    if (!mayStillBePaid(openedAt, now())) storeOrders.close(product);
    return;
  }
  const { storeAction } = await confirmPurchase(purchaseId, bought.confirmation);
  if (!isCurrent()) return;
  void announceReport(purchaseId);
  if (storeAction === 'retain') return;
  await finalizePurchase(bought.purchase, product.productType);
  if (isCurrent()) storeOrders.close(product);
}

/** Brings the reports that this user has paid the store for and hasn't got. What fails stays open for the next time. */
export async function deliverStoreOrders(): Promise<void> {
  const { isCurrent } = captureAuthGeneration();
  for (const order of purchaseServices.storeOrders.list()) await deliver(order, isCurrent).catch(() => {});
}
