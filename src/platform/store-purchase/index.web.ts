import { newUuid } from '../ids';
import { keyValueStore } from '../key-value-store';
import { paymentSiteUrl, showPaymentPage } from './payment-page.web';
import { storeError } from './store-error';
import type { AppStore, StoreProduct, StorePurchase } from './types';

export { storeError } from './store-error';
export type { StoreProduct, StorePurchase } from './types';

const ACCOUNT_KEY = 'store-purchase.account';

// Like a phone, a browser has one account at the store, whoever is signed in to the app.
function storeAccount(): string {
  const account = keyValueStore.get(ACCOUNT_KEY) ?? newUuid();
  keyValueStore.set(ACCOUNT_KEY, account);
  return account;
}

async function askStore<Answer>(
  path: string,
  query: Record<string, string>,
  method = 'GET',
): Promise<Answer> {
  const response = await fetch(paymentSiteUrl(`/store/${path}`, query), { method }).catch(() => {
    throw storeError('network-error');
  });
  const answer = await response.json();
  if (!response.ok) throw storeError(answer.code, answer.message);
  return answer;
}

// Pages of the web site play the store here.
export const appStore: AppStore = {
  fetchProducts: (ids) => askStore<StoreProduct[]>('products', { ids: ids.join() }),
  async buy({ productId, appAccountToken, signal }) {
    const query = { account: storeAccount(), productId, accountToken: appAccountToken ?? '' };
    const answer = await showPaymentPage<{ purchase?: StorePurchase; code?: string }>(
      paymentSiteUrl('/store/buy', query),
      signal,
    );
    if (answer?.purchase) return answer.purchase;
    throw storeError(answer?.code ?? (signal?.aborted ? 'aborted' : 'user-cancelled'));
  },
  listUnfinished: () => askStore<StorePurchase[]>('purchases', { account: storeAccount() }),
  finish: ({ purchaseToken }) => askStore('finish', { token: purchaseToken ?? '' }, 'POST'),
};
