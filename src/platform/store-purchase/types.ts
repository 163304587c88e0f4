export interface StoreProduct {
  id: string;
  /** In the currency and the language of the store's account. */
  displayPrice: string;
  currency?: string | null;
  price?: number | null;
}

/** The store's to hand out again until it is finished. */
export interface StorePurchase {
  provider: 'apple' | 'google';
  productId: string;
  purchaseToken?: string | null;
  transactionId?: string | null;
  originalTransactionId?: string | null;
  appAccountToken?: string | null;
  /** Still to be paid, such as in cash at a shop, which may take days. There is nothing to deliver or to finish yet. */
  isPending?: boolean;
}

export interface StoreOrder {
  productId: string;
  isSubscription: boolean;
  /** Ties the purchase to an order of our server. */
  appAccountToken?: string | null;
  signal?: AbortSignal;
}

/** Failures carry the store's `code`, such as "user-cancelled", "sku-not-found" or "already-owned". */
export interface AppStore {
  /** Leaves out what the store doesn't know. */
  fetchProducts(ids: string[], isSubscription: boolean): Promise<StoreProduct[]>;
  /** Gives what is paid for. Fails with "pending" while the payment is still to come, or a parent's consent. */
  buy(order: StoreOrder): Promise<StorePurchase>;
  listUnfinished(): Promise<StorePurchase[]>;
  finish(purchase: StorePurchase, isSubscription: boolean): Promise<void>;
}
