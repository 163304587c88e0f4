import { storedRecord } from '@/store/stored/stored-record';

export const storeOrdersKey = (userId: string) => `reports.store-orders.${userId}`;
export const inWritingKey = (userId: string) => `reports.purchase.in-writing.${userId}`;

const isFilled = (key: (userId: string) => string) =>
  storedRecord({ key, lifetime: 'user', read: (stored) => Array.isArray(stored) && stored.length > 0 }).get;
const hasStoreOrders = isFilled(storeOrdersKey);
const hasReportsInWriting = isFilled(inWritingKey);

/** Asked at every start, so it doesn't load what an order is made of. */
export const hasOpenOrders = (): boolean => hasStoreOrders() || hasReportsInWriting();
