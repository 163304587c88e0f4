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
  // Apple hands out only what is paid for.
  if (Platform.OS === 'android' && record.purchaseState !== 'purchased') purchase.isPending = true;
  if ('obfuscatedAccountIdAndroid' in record) purchase.appAccountToken = record.obfuscatedAccountIdAndroid;
  if ('appAccountToken' in record) purchase.appAccountToken = record.appAccountToken;
  if ('originalTransactionIdentifierIOS' in record)
    purchase.originalTransactionId = record.originalTransactionIdentifierIOS;
  records.set(purchase, record);
  return purchase;
}

const OUTCOME_MAY_BE_LATE_MS = 2000;

// The outcome comes as an event, with the answer to the request, or not at all.
function awaitPurchase({ productId, isSubscription, appAccountToken, signal }: StoreOrder) {
  const ends: (() => void)[] = [];
  return new Promise<Purchase>((resolve, reject) => {
    const fail = ({ code = 'unknown', message }: { code?: string; message: string }) =>
      reject(storeError(code === 'deferred-payment' ? 'pending' : code, message));
    const giveUp = () => reject(storeError('aborted'));
    if (signal?.aborted) return giveUp();
    signal?.addEventListener('abort', giveUp);
    function take(record: Purchase) {
      if (record.productId === productId) resolve(record);
    }
    const subscriptions = [
      // An earlier order may be paid for while the sheet of this one is open.
      purchaseUpdatedListener((record) => {
        const { appAccountToken: given } = toStorePurchase(record);
        if (!given || !appAccountToken || given.toLowerCase() === appAccountToken.toLowerCase()) take(record);
      }),
    ];
    // Apple's refusals all come with the answer, and a failed lookup of prices is told there as well.
    if (Platform.OS === 'android') subscriptions.push(purchaseErrorListener(fail));
    ends.push(
      () => signal?.removeEventListener('abort', giveUp),
      ...subscriptions.map((subscription) => () => subscription.remove()),
    );
    const request = {
      apple: { sku: productId, appAccountToken },
      google: { skus: [productId], obfuscatedAccountId: appAccountToken },
    };
    requestPurchase({ request, type: isSubscription ? 'subs' : 'in-app' }).then((answer) => {
      for (const record of [answer ?? []].flat()) take(record);
      const silence = setTimeout(fail, OUTCOME_MAY_BE_LATE_MS, { message: 'The store gave no outcome' });
      ends.push(() => clearTimeout(silence));
    }, fail);
  }).finally(() => {
    for (const end of ends) end();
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
    const purchase = toStorePurchase(await awaitPurchase(order));
    if (purchase.isPending) throw storeError('pending', 'The payment is still to come');
    return purchase;
  },
  async listUnfinished() {
    await connect();
    // Apple leaves what is used up, such as coins, out of the purchases that somebody has.
    const unfinished = Platform.OS === 'ios' ? getPendingTransactionsIOS() : getAvailablePurchases();
    return (await unfinished).map(toStorePurchase);
  },
  async finish(purchase, isSubscription) {
    const record = records.get(purchase);
    if (!record || purchase.isPending) throw storeError('item-not-owned');
    await connect();
    await finishTransaction({ purchase: record, isConsumable: !isSubscription });
    // Google may refuse to use it up, and the library says "done" all the same.
    if (Platform.OS === 'ios' || isSubscription) return;
    const unfinished = await getAvailablePurchases();
    if (unfinished.some(({ purchaseToken }) => purchaseToken === record.purchaseToken))
      throw storeError('service-error', 'The store still has the purchase');
  },
};
