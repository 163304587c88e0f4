import {
  fetchProducts,
  finishTransaction,
  getAvailablePurchases,
  getPendingTransactionsIOS,
  initConnection,
  type Purchase,
  purchaseErrorListener,
  purchaseUpdatedListener,
  requestPurchase,
} from 'expo-iap';
import { Platform } from 'react-native';
import { storeError } from './store-error';
import type { AppStore, StoreOrder, StorePurchase } from './types';

export { storeError } from './store-error';
export type { StoreProduct, StorePurchase } from './types';

// The store may drop its connection at any time, and opening one that stands costs nothing.
async function connect() {
  if (!(await initConnection())) throw storeError('init-connection', 'The store is not available');
}

// The library finishes a purchase by its own record of it.
const records = new WeakMap<StorePurchase, Purchase>();

function toStorePurchase(record: Purchase): StorePurchase {
  const purchase: StorePurchase = {
    provider: Platform.OS === 'ios' ? 'apple' : 'google',
    productId: record.productId,
    purchaseToken: record.purchaseToken,
    transactionId: record.transactionId,
  };
  if ('obfuscatedAccountIdAndroid' in record) purchase.appAccountToken = record.obfuscatedAccountIdAndroid;
  if ('appAccountToken' in record) purchase.appAccountToken = record.appAccountToken;
  if ('originalTransactionIdentifierIOS' in record)
    purchase.originalTransactionId = record.originalTransactionIdentifierIOS;
  records.set(purchase, record);
  return purchase;
}

// The outcome comes as an event, not as the answer to the request.
function awaitPurchase({ productId, isSubscription, appAccountToken, signal }: StoreOrder) {
  const listeners: { remove(): void }[] = [];
  return new Promise<Purchase>((resolve, reject) => {
    const fail = (error: { code?: string; message: string }) =>
      reject(storeError(error.code ?? 'unknown', error.message));
    const giveUp = () => reject(storeError('aborted'));
    if (signal?.aborted) return giveUp();
    signal?.addEventListener('abort', giveUp);
    listeners.push(
      { remove: () => signal?.removeEventListener('abort', giveUp) },
      purchaseUpdatedListener((record) => record.productId === productId && resolve(record)),
      purchaseErrorListener(fail),
    );
    const request = {
      apple: { sku: productId, appAccountToken },
      google: { skus: [productId], obfuscatedAccountId: appAccountToken },
    };
    requestPurchase({ request, type: isSubscription ? 'subs' : 'in-app' }).catch(fail);
  }).finally(() => {
    for (const listener of listeners) listener.remove();
  });
}

export const appStore: AppStore = {
  async fetchProducts(skus, isSubscription) {
    await connect();
    const products = await fetchProducts({ skus, type: isSubscription ? 'subs' : 'in-app' });
    return (products ?? []).map(({ id, displayPrice, currency, price }) => ({
      id,
      displayPrice,
      currency,
      price,
    }));
  },
  async buy(order) {
    await connect();
    return toStorePurchase(await awaitPurchase(order));
  },
  async listUnfinished() {
    await connect();
    // Apple leaves what is used up, such as coins, out of the purchases that somebody has.
    const unfinished = Platform.OS === 'ios' ? getPendingTransactionsIOS() : getAvailablePurchases();
    return (await unfinished).map(toStorePurchase);
  },
  async finish(purchase, isSubscription) {
    const record = records.get(purchase);
    if (!record) throw storeError('item-not-owned');
    await connect();
    await finishTransaction({ purchase: record, isConsumable: !isSubscription });
  },
};
