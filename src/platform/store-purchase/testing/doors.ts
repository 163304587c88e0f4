import {
  type StorePurchase,
  sellInStore,
  appStore as storeShelf,
  unfinishedOf,
} from '../../../../sandbox/payments/app-store';
import { STORE_FAILURES } from '../../../../sandbox/payments/app-store.routes';
import type { PayChoice } from '../../../../sandbox/payments/pay-page';
import { WALLET_ANSWERS, walletChoiceSchema } from '../../../../sandbox/payments/wallet-apps.routes';
import { payWalletOrder, wallets } from '../../../../sandbox/payments/wallet-orders';
import type { Store } from '../../../../sandbox/store';
import { appInfo } from '../../app-info';
import { storeError } from '../store-error';
import type { AppStore } from '../types';

// The store and both wallets without their pages: the user chooses at once.

export const ACCOUNT = 'this-device';
export const IN_ANY_CURRENCY = { currency: 'MYR', price: 1 };

type Around = <Answer>(step: string, act: () => Promise<Answer>) => Promise<Answer>;
const doorsOf = (store: Store) => ({
  store,
  choice: 'pay' as PayChoice,
  /** Pays for what the user has cancelled, as their bank's app may do. */
  payAfterwards() {},
  /** Every call goes through it, for a test to break. */
  around: ((_, act) => act()) as Around,
});

export const doors = {} as ReturnType<typeof doorsOf>;
export const openDoors = (store: Store) => void Object.assign(doors, doorsOf(store));

const toPurchase = ({ token, productId, accountToken, isPending }: StorePurchase) => ({
  provider: appInfo.platform === 'ios' ? ('apple' as const) : ('google' as const),
  productId,
  purchaseToken: token,
  transactionId: appInfo.platform === 'ios' ? token : null,
  appAccountToken: accountToken,
  isPending,
});
const listingOf = (id: string) => doors.store.get(storeShelf).listings.get(id);
const unfinished = () => unfinishedOf(doors.store, ACCOUNT);

export { storeError };
export const appStore: AppStore = {
  fetchProducts: (ids) =>
    doors.around('prices', async () =>
      ids.flatMap((id) => listingOf(id) ?? []).map((listing) => ({ ...listing, ...IN_ANY_CURRENCY })),
    ),
  buy: ({ productId, appAccountToken = null }) =>
    doors.around('pay', async () => {
      const listing = listingOf(productId);
      const owned = unfinished().find((one) => one.productId === productId);
      if (owned && appInfo.platform === 'ios') return toPurchase(owned);
      if (owned) throw storeError('already-owned');
      const { choice } = doors;
      if (!listing) throw storeError('sku-not-found');
      const isPending = choice === 'pay-later';
      const order = { account: ACCOUNT, accountToken: appAccountToken, isPending };
      if (choice === 'cancel') doors.payAfterwards = () => void sellInStore(doors.store, listing, order);
      if (choice === 'cancel' || choice === 'fail') throw storeError(STORE_FAILURES[choice]);
      const purchase = sellInStore(doors.store, listing, order);
      if (choice !== 'pay') throw storeError(STORE_FAILURES[choice]);
      return toPurchase(purchase);
    }),
  listUnfinished: () => doors.around('list', async () => unfinished().map(toPurchase)),
  finish: ({ purchaseToken }) =>
    doors.around('finish', async () => {
      const purchase = unfinished().find(({ token }) => token === purchaseToken);
      if (!purchase || purchase.isPending) throw storeError('item-not-owned');
      purchase.isFinished = true;
    }),
};

const pay = (provider: 'alipay' | 'wechat', id: string) =>
  doors.around('pay', async () => {
    const order = doors.store.get(wallets).orders.get(id);
    const choice = walletChoiceSchema.parse(doors.choice);
    const isRefused = choice.startsWith('pay') && !(order && payWalletOrder(doors.store, order));
    return WALLET_ANSWERS[provider][isRefused ? 'fail' : choice];
  });

export const hasWalletModule = () => true;
export const payWithAlipayAsync = (orderString: string) => pay('alipay', orderString);
export const payWithWechatAsync = ({ prepayId }: { prepayId: string }) =>
  pay('wechat', prepayId).then((answer) => ('status' in answer ? answer : null));
