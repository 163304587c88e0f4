import {
  createReportPurchaseRequestSchema,
  reportStoreProductShape,
} from '@orlavo/shared-types/report-purchase';
import { z } from 'zod';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import { storeOrdersKey } from './has-store-orders';

const storeProductSchema = z.object(reportStoreProductShape);
type StoreProduct = z.infer<typeof storeProductSchema>;

const orderSchema = z.object({
  purchaseId: z.string(),
  request: createReportPurchaseRequestSchema,
  product: storeProductSchema,
  openedAt: z.number(),
});
export type StoreOrder = z.infer<typeof orderSchema>;

const record = storedRecord({
  key: storeOrdersKey,
  lifetime: 'user',
  read: listOf(orderSchema),
});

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
  close({ storeProductId, appAccountToken }: StoreProduct): void {
    const isOther = ({ product }: StoreOrder) =>
      product.storeProductId !== storeProductId || product.appAccountToken !== appAccountToken;
    if (!record.get().every(isOther)) record.update((orders) => orders.filter(isOther));
  },
};
