import { mayStillBePaid } from '@/features/billing/public/report-payments';
import { captureAuthGeneration } from '@/services/auth';
import { announceReport } from '../purchase/announce-report';
import { commandAtStore, evidenceFields } from '../purchase/new-command';
import { purchaseServices } from '../purchase/purchase-services';
import type { StoreOrder } from './store-orders';

const { commandsInWriting, keepForLater, storeOrders } = purchaseServices;

async function deliver(userId: string, order: StoreOrder, isCurrent: () => boolean) {
  const { recoverFrozenNativePurchase, confirmPurchase, finalizePurchase, now } = purchaseServices;
  const { purchaseId, product, openedAt } = order;
  const bought = await recoverFrozenNativePurchase(product);
  if (!isCurrent()) return;
  if (!bought) {
    if (!mayStillBePaid(openedAt, now())) storeOrders.close(product);
    return;
  }
  const { storeAction } = await confirmPurchase(purchaseId, bought.confirmation);
  if (!isCurrent()) return;
  keepForLater({ ...commandAtStore(userId, order), ...evidenceFields(bought.confirmation) });
  void announceReport(purchaseId);
  if (storeAction === 'retain') return;
  await finalizePurchase(bought.purchase, product.productType);
  if (isCurrent()) storeOrders.close(product);
}

/** Brings the reports that this user has paid the store for and hasn't got. What fails stays open for the next time. */
export async function deliverStoreOrders(): Promise<void> {
  const { isCurrent, ownerUserId = '' } = captureAuthGeneration();
  // The app may have been closed while it waited for them.
  for (const { purchaseId, isWritten } of commandsInWriting.list())
    if (purchaseId && !isWritten) void announceReport(purchaseId);
  for (const order of storeOrders.list()) await deliver(ownerUserId, order, isCurrent).catch(() => {});
}
