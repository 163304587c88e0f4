/*
 * Keeps everybody's recharges in one list on the store and takes each from pending to granted. A
 * recharge starts as pending_payment unless the caller's fields say otherwise, and coins move only
 * when grantRecharge settles it. Callers get the stored object itself, so a later grant changes
 * the line that the history shows. A verdict left in nextVerdict serves one takeVerdict and is
 * then gone.
 */
import type { PaymentProvider, PaymentPurchaseHistoryItem } from '@orlavo/shared-types/payment';
import { DAY_MS } from '../clock';
import { newId } from '../people/people';
import { LIN } from '../people/seed';
import { type Store, shelf } from '../store';
import { grantCoins } from '../wallet/ledger';
import { type CoinProduct, coinProduct } from './catalog';

/** A line of somebody's purchase history. */
export interface Recharge extends PaymentPurchaseHistoryItem {
  personId: string;
  /** What the store or the wallet knows it by. */
  proof?: string;
}

export const productSoldBy = (provider: PaymentProvider, name: string) =>
  coinProduct(provider === 'alipay' || provider === 'wechat' ? 'cn-provider' : provider, name);

function newRecharge(
  personId: string,
  provider: PaymentProvider,
  product: CoinProduct,
  at: string,
): Recharge {
  const { platform, storeProductId, productKey, coins, priceSnapshot } = product;
  // The purchase id is R, the date without dashes and eight hexadecimal digits in capitals: a
  // purchase on 2026-03-02 starts with R20260302.
  return {
    personId,
    purchaseId: `R${at.slice(0, 10).replaceAll('-', '')}${newId().slice(0, 8).toUpperCase()}`,
    provider,
    platform,
    storeProductId,
    productKey,
    purchaseType: 'consumable',
    status: 'pending_payment',
    coins,
    priceLabel: priceSnapshot.displayPrice,
    purchasedAt: at,
    grantedAt: null,
  };
}

const LINS_PAST = [
  { coins: 300, daysAgo: 64, status: 'granted' },
  { coins: 60, daysAgo: 41, status: 'refunded' },
  { coins: 1280, daysAgo: 23, status: 'granted' },
  { coins: 1280, daysAgo: 5, status: 'granted' },
] as const;

/** The oldest first. */
export const recharges = shelf((store) =>
  LINS_PAST.flatMap(({ coins, daysAgo, status }): Recharge[] => {
    const [product, at] = [coinProduct('google', `coins_${coins}`), store.clock.iso(-daysAgo * DAY_MS)];
    // The spread starts as pending, so status and grantedAt must come after it. A package that the
    // catalogue lacks drops its line instead of failing.
    return product ? [{ ...newRecharge(LIN.id, 'google', product, at), status, grantedAt: at }] : [];
  }),
);

/** How the server takes the next proof of a payment, if not by granting its coins. */
export const nextVerdict = shelf((): { verdict?: 'received' | 'rejected' } => ({}));

export function takeVerdict(store: Store) {
  // The verdict is read out before it is cleared, so the next call gets undefined.
  const { verdict } = store.get(nextVerdict);
  store.get(nextVerdict).verdict = undefined;
  return verdict;
}

export function addRecharge(
  store: Store,
  personId: string,
  provider: PaymentProvider,
  product: CoinProduct,
  fields: Partial<Recharge> = {},
): Recharge {
  // The fields come last and win over the product's values, which lets a seeded line choose its
  // own status, coins or dates.
  const recharge = { ...newRecharge(personId, provider, product, store.clock.iso()), ...fields };
  store.get(recharges).push(recharge);
  return recharge;
}

export const rechargeByProof = (store: Store, proof: string) =>
  store.get(recharges).find((recharge) => recharge.proof === proof);

/** Gives the coins, once. Answers whether that was now. */
export function grantRecharge(store: Store, recharge: Recharge): boolean {
  // A second grant of the same recharge, or one of a refunded recharge, stops here and moves no
  // coins.
  if (recharge.status !== 'pending_payment') return false;
  const { personId, coins, purchaseId } = recharge;
  Object.assign(recharge, { status: 'granted', grantedAt: store.clock.iso(), reconciliation: undefined });
  grantCoins(store, { id: personId }, { coins, key: purchaseId, reason: 'recharge' });
  return true;
}
