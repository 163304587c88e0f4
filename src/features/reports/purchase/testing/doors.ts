import { storeError } from '@/platform/store-purchase/store-error';
import type { AppStore } from '@/platform/store-purchase/types';
import {
  type StorePurchase,
  sellInStore,
  appStore as storeShelf,
  unfinishedOf,
} from '../../../../../sandbox/payments/app-store';
import { payWalletOrder, wallets } from '../../../../../sandbox/payments/wallet-orders';
import type { Store } from '../../../../../sandbox/store';

// The store and both wallets without their pages: the user pays at once, or backs out.

export const ACCOUNT = 'this-device';
export const doors = { store: undefined as unknown as Store, isCancelling: false };

const toPurchase = ({ token, productId, accountToken }: StorePurchase) => ({
  provider: 'google' as const,
  productId,
  purchaseToken: token,
  transactionId: null,
  appAccountToken: accountToken,
});

export { storeError };
export const appStore: AppStore = {
  fetchProducts: async (ids) => ids.flatMap((id) => doors.store.get(storeShelf).listings.get(id) ?? []),
  async buy({ productId, appAccountToken }) {
    const listing = doors.store.get(storeShelf).listings.get(productId);
    if (doors.isCancelling || !listing) throw storeError('user-cancelled');
    return toPurchase(
      sellInStore(doors.store, listing, { account: ACCOUNT, accountToken: appAccountToken ?? null }),
    );
  },
  listUnfinished: async () => unfinishedOf(doors.store, ACCOUNT).map(toPurchase),
  async finish({ purchaseToken }) {
    for (const purchase of unfinishedOf(doors.store, ACCOUNT))
      purchase.isFinished = purchase.token === purchaseToken;
  },
};

function pay(id: string) {
  const order = doors.store.get(wallets).orders.get(id);
  return !doors.isCancelling && order !== undefined && payWalletOrder(doors.store, order);
}

export const hasWalletModule = () => true;
export const payWithAlipayAsync = async (orderString: string) => ({
  resultStatus: pay(orderString) ? '9000' : '6001',
});
export const payWithWechatAsync = async ({ prepayId }: { prepayId: string }) => ({
  status: pay(prepayId) ? 'success' : 'cancelled',
  errCode: null,
});
