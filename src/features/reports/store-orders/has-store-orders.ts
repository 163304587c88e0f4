import { storedRecord } from '@/store/stored/stored-record';

export const storeOrdersKey = (userId: string) => `reports.store-orders.${userId}`;

/** Asked at every start, so it doesn't load what an order is made of. */
export const hasStoreOrders = storedRecord({
  key: storeOrdersKey,
  lifetime: 'user',
  read: (stored) => Array.isArray(stored) && stored.length > 0,
}).get;
