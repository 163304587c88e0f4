/*
 * Checks the ledger through its public functions, each test on a fresh store, so that no charge
 * carries over. The first test follows coins out of the two balances and back. The others show
 * that a refund keeps to its own key, and that the audit notices entries which the ledger
 * functions themselves let through.
 */
import { expect, test } from 'vitest';
import { Clock } from '../clock';
import { CHEN, LIN } from '../people/seed';
import { PROFILES } from '../profiles/seed';
import { placeOrder } from '../reports/checkout';
import { Store } from '../store';
import { buyPack } from '../tarot/orders';
import { SMALL_PACK } from '../tarot/shop';
import { audit } from './audit';
import { allEntries, chargeCoins, grantCoins, refundCoins, walletOf } from './ledger';

const newStore = () => new Store(new Clock(undefined, () => {}));
const call = (coins: number) => ({ coins, key: 'call-1', reason: 'call' });

test('spends the coins of the day first, and refunds to where they came from', () => {
  const store = newStore();
  // From 2600 permanent and 80 daily coins, the charge takes all 80 daily ones and 20 permanent
  // ones.
  chargeCoins(store, LIN, call(100));
  expect(walletOf(store, LIN)).toMatchObject({ balancePermanent: 2580, balanceDaily: 0 });
  // Permanent coins return first: 20 of the 30 fill that balance up again, and 10 go to the daily
  // one.
  refundCoins(store, LIN, 'call-1', 30);
  expect(walletOf(store, LIN)).toMatchObject({ balancePermanent: 2600, balanceDaily: 10 });
  // Without an amount, the refund gives back what is left of the 100, here 70, all of it daily.
  refundCoins(store, LIN, 'call-1');
  expect(walletOf(store, LIN)).toMatchObject({ balancePermanent: 2600, balanceDaily: 80 });
  expect(() => chargeCoins(store, CHEN, call(1))).toThrow('Not enough coins.');
  expect(audit(allEntries(store))).toEqual([]);
});

const [profile] = PROFILES;
test.each<[string, (store: Store, idempotencyKey: string) => unknown]>([
  [
    'tarot pack',
    (store, idempotencyKey) =>
      buyPack(store, LIN, { idempotencyKey, packCode: SMALL_PACK.packCode, packVersion: 1 }),
  ],
  [
    'report',
    (store, idempotencyKey) =>
      placeOrder(store, LIN, {
        idempotencyKey,
        reportId: 'love_2026',
        profileIds: [profile?.id ?? ''],
        paymentMethod: 'orlavo-coins',
        clientContext: {
          appVersion: '1.0.0',
          distributionChannel: 'china-android',
          market: 'ROW',
          platform: 'android',
        },
      }),
  ],
])('gives back a call, and not the %s that was bought under its name', (_, buy) => {
  const store = newStore();
  chargeCoins(store, LIN, call(10));
  buy(store, 'call-1');
  // Read after the purchase, so its price doesn't matter: only the 10 coins of the call may come
  // back.
  const { availableCoins } = walletOf(store, LIN);
  refundCoins(store, LIN, 'call-1');
  expect(walletOf(store, LIN).availableCoins).toBe(availableCoins + 10);
});

test.each<[string, (store: Store) => unknown]>([
  ['repeats its key', (store) => chargeCoins(store, LIN, call(10))],
  ['repeats its key', (store) => [grantCoins(store, CHEN, call(5)), grantCoins(store, CHEN, call(5))]],
  ['gives back more', (store) => refundCoins(store, LIN, 'call-1', 11)],
  ['no count of coins', (store) => grantCoins(store, CHEN, call(0.5))],
  ['overdraws', (store) => grantCoins(store, CHEN, call(-5))],
])('the audit finds an entry that %s', (fault, act) => {
  const store = newStore();
  chargeCoins(store, LIN, call(10));
  // The refund of 11 against a charge of 10 leaves the key at +1. The grants go to the other
  // person, whose wallet starts empty, so -5 overdraws it at once.
  act(store);
  expect(audit(allEntries(store)).join()).toContain(fault);
});
