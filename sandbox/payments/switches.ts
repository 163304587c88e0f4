import type { PaymentHistoryReconciliation, PaymentPurchaseHistoryItem } from '@orlavo/shared-types/payment';
import type { Sandbox } from '../domain';
import { knownPerson } from '../people/people';
import { appStore, payPendingPurchases, type StoreCall } from './app-store';
import { issueIntent } from './apple-intents';
import { charges } from './charges';
import { addRecharge, grantRecharge, nextVerdict, productSoldBy, recharges } from './recharges';
import { wallets } from './wallet-orders';

type SeededPurchase = Partial<Omit<PaymentPurchaseHistoryItem, 'reconciliation'>> & {
  reconciliation?: Pick<PaymentHistoryReconciliation, 'status'> & { canRecheck?: boolean };
};

export default function paymentSwitches({ store }: Sandbox) {
  return {
    /** The money that the store and the two wallets have taken, and kept. */
    paymentsMade: () => [...store.get(charges).values()],
    /** The store fails when it is next asked for prices, for unfinished purchases, or to finish one. */
    failNextInStore: (call: StoreCall, times = 1) => void store.get(appStore).failuresLeft.set(call, times),
    /** Pays for what somebody chose to pay at a shop. */
    payAtShop: () => payPendingPurchases(store),
    withdrawFromStore: (productId: string) => void store.get(appStore).listings.delete(productId),
    /** The server hears nothing of what is paid with a wallet, until the notices are released. */
    holdWalletNotices() {
      store.get(wallets).heldNotices ??= [];
    },
    releaseWalletNotices() {
      const { heldNotices } = store.get(wallets);
      store.get(wallets).heldNotices = null;
      for (const notify of heldNotices ?? []) notify();
    },
    /** The next recharge that is paid waits for `settlePurchases` ("received"), or is refunded ("rejected"). */
    answerNextRecharge(verdict: 'received' | 'rejected') {
      store.get(nextVerdict).verdict = verdict;
    },
    /** Grants every recharge that is paid and waits. */
    settlePurchases() {
      for (const recharge of store.get(recharges))
        if (recharge.proof || recharge.reconciliation) grantRecharge(store, recharge);
    },
    /** Adds a line to a history, and moves no coins: `seedPurchase(phone, { reconciliation: { status: 'processing' } })`. */
    seedPurchase(phoneNumber: string, { reconciliation, ...fields }: SeededPurchase = {}) {
      const { id } = knownPerson(store, phoneNumber);
      const provider = fields.provider ?? (reconciliation ? 'apple' : 'google');
      const product = productSoldBy(provider, `coins_${fields.coins ?? 300}`);
      if (!product) throw new Error(`No package has ${fields.coins} coins`);
      const recharge = addRecharge(store, id, provider, product, fields);
      if (reconciliation) {
        const { intentId } = issueIntent(store, id, product).answer;
        recharge.reconciliation = { intentId, canRecheck: true, ...reconciliation };
      }
      return recharge;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof paymentSwitches> {}
}
