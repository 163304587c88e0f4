import {
  createReportPurchaseRequestSchema,
  reportStoreProductShape,
} from '@orlavo/shared-types/report-purchase';
import { z } from 'zod';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import { storeOrdersKey } from './has-open-orders';

const storeProductSchema = z.object(reportStoreProductShape);
type StoreProduct = z.infer<typeof storeProductSchema>;

const orderSchema = z.object({
  purchaseId: z.string(),
  request: createReportPurchaseRequestSchema,
  product: storeProductSchema,
  openedAt: z.number(),
  /**
   * Its buyer has closed the sheet. It may be paid for all the same: in their bank's app, or at Apple's, once an expired
   * card has been replaced.
   */
  isCancelled: z.boolean().optional(),
});
export type StoreOrder = z.infer<typeof orderSchema>;

const record = storedRecord({
  key: storeOrdersKey,
  lifetime: 'user',
  read: listOf(orderSchema),
});

const isFor =
  ({ storeProductId, appAccountToken }: StoreProduct) =>
  ({ product }: StoreOrder) =>
    product.storeProductId === storeProductId && product.appAccountToken === appAccountToken;

/**
 * The reports for which this user has opened the store's sheet, until what it sold is finished. A command lives for a
 * day; a payment in cash may take longer.
 */
export const storeOrders = {
  list: record.get,
  /** To be called before the store's sheet opens. Throws where the device can't store it. */
  open(order: StoreOrder): void {
    const others = record.get().filter(({ purchaseId }) => purchaseId !== order.purchaseId);
    record.setForSure([...others, order]);
  },
  /** From now on it stands in no other order's way. */
  cancel(purchaseId: string): void {
    record.update((orders) =>
      orders.map((order) => (order.purchaseId === purchaseId ? { ...order, isCancelled: true } : order)),
    );
  },
  close(product: StoreProduct): void {
    const isIt = isFor(product);
    if (record.get().some(isIt)) record.update((orders) => orders.filter((order) => !isIt(order)));
  },
};
