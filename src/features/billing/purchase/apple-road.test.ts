/*
 * Runs `purchaseCoins` for an Apple product against a fake store and a fake server, and checks how
 * it ends and in which order it talks to both. The fakes read their behaviour from `world` and
 * write each noted step to `calls`. A row of the table changes a few fields of the usual world,
 * then names the expected status or error code and the expected list of steps. `calls` and the
 * cached prices are set afresh before each case, and `world` at its start.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import type { StoreOrder, StorePurchase } from '@/platform/store-purchase/types';
import { signInAs } from '@/store/testing/device';
import { getNativeRechargePriceQueryKey } from '../catalog/recharge-price.service';
import { productOf } from '../testing/products';
import { purchaseCoins } from './purchase-coins';

const PRODUCTS = ['a', 'b'].map((id) => productOf(id, { provider: 'apple', platform: 'ios' }));
/**
 * Serves both as the price that the user has seen and as the base of the store's answer, so a case
 * with `price: 2` makes the two differ.
 */
const SEEN = { displayPrice: '$1', currency: 'USD', price: 1 };

const usual = () => ({
  price: 1,
  unfinished: [] as StorePurchase[],
  outcome: 'fulfilled',
  // Runs while the sheet is open. What it returns is laid over `bought`, and what it throws
  // becomes the failure of `buy`.
  inSheet: (_order: StoreOrder): Partial<StorePurchase> => ({}),
  expectedPrice: SEEN as typeof SEEN | undefined,
});
let world = usual();
let calls: string[] = [];

const bought: StorePurchase = { provider: 'apple', productId: 'a', transactionId: '1' };
const answering = <Answer>(call: string, answer: Answer) => {
  calls.push(call);
  return Promise.resolve(answer);
};
/**
 * Lets the client finish the purchase just for `fulfilled`; with `processing` the store has to
 * retain it, so no `finish` may show up in `calls`.
 */
const verdict = () => ({
  outcome: world.outcome,
  storeAction: world.outcome === 'fulfilled' ? 'finish' : 'retain',
  clientReference: '0',
});

vi.mock('@/platform/app-info', async (original) => ({ ...(await original()), appInfo: { platform: 'ios' } }));
vi.mock('@/core/analytics', () => ({ trackAnalyticsEvent: async () => {} }));
vi.mock('@/platform/wallet-apps', () => ({}));
vi.mock('../log', () => ({ logPayment() {}, logFailure: () => () => {} }));
vi.mock('@/platform/store-purchase', () => ({
  appStore: {
    // The ids are joined by a bare comma, so a look at one product is noted as `price a` and a
    // look at both as `price a,b`.
    fetchProducts: (ids: string[]) =>
      answering(
        `price ${ids}`,
        ids.map((id) => ({ ...SEEN, id, price: world.price })),
      ),
    // Leaves no trace in `calls`, so the expected lists don't show when the app looks for
    // unfinished purchases.
    listUnfinished: async () => world.unfinished,
    // `inSheet` runs before `answering` notes the step. A sheet that throws therefore leaves no
    // `buy` in the list, and a sign-out puts `aborted true` ahead of it.
    buy: async (order: StoreOrder) => answering('buy', { ...bought, ...world.inSheet(order) }),
    // Takes an earlier purchase off the list. For a new one the list is empty, `pop` gives
    // undefined, and just the step is noted.
    finish: () => answering('finish', world.unfinished.pop()),
  },
}));
vi.mock('../balance/billing.service', () => ({ refreshBillingSnapshot: () => answering('wallet', {}) }));
vi.mock('./payments.service', () => ({
  listPaymentProducts: async () => ({ products: PRODUCTS }),
  createAppleIapIntent: () => answering('intent', { intentId: 'i', appAccountToken: 'token' }),
  confirmAppleIapIntent: () => answering('confirm', verdict()),
  // Noted under the outcome itself, so `pending`, `cancelled` and `timeout` in the expected lists
  // are reports to the server.
  recordAppleIapIntentOutcome: (_: string, report: { clientOutcome: string }) =>
    answering(report.clientOutcome, {}),
  recoverAppleIap: () => answering('recover', { results: [verdict()] }),
}));

beforeEach(() => {
  calls = [];
  signInAs('lin');
  const consumables = PRODUCTS.map(({ storeProductId: id }) => ({ id, ...SEEN }));
  // Puts the seen prices into the cache, so a `price` step in `calls` means that the store was
  // really asked.
  queryClient.setQueryData(getNativeRechargePriceQueryKey('ios', PRODUCTS), {
    consumables,
    subscriptions: [],
  });
});

const failing = (message: string, code?: string) => () => {
  throw Object.assign(new Error(message), { code });
};
/**
 * The signal must be aborted as soon as the account is gone, while the sheet is still open. The
 * purchase itself goes through, yet no `confirm` may follow for the wrong account.
 */
function signOut({ signal }: StoreOrder) {
  signInAs(null);
  calls.push(`aborted ${signal?.aborted}`);
  return {};
}

test.each<[string, Partial<typeof world>, string, string]>([
  ['all is well', {}, 'granted', 'price a, intent, buy, confirm, finish, wallet'],
  ['the server needs time', { outcome: 'processing' }, 'received', 'price a, intent, buy, confirm, pending'],
  ['the price has changed', { price: 2 }, 'store_price_changed', 'price a, price a,b'],
  ['no price was shown', { expectedPrice: undefined }, 'store_price_unavailable', 'price a,b'],
  [
    'the user cancels',
    { inSheet: failing('', 'user-cancelled') },
    'store_purchase_failed',
    'price a, intent, cancelled',
  ],
  [
    'a parent has to agree first',
    { inSheet: failing('', 'pending') },
    'received',
    'price a, intent, pending',
  ],
  [
    'the store is late',
    { inSheet: failing('Timed-Out') },
    'store_purchase_failed',
    'price a, intent, timeout',
  ],
  ['the user signs out', { inSheet: signOut }, 'account_changed', 'price a, intent, aborted true, buy'],
  ['an earlier one waits', { unfinished: [bought], outcome: 'processing' }, 'received', 'recover'],
  [
    'an earlier one is settled',
    { unfinished: [bought] },
    'granted',
    'recover, finish, price a, intent, buy, confirm, finish, wallet',
  ],
  [
    'the store gives another',
    { inSheet: () => ({ appAccountToken: 'old' }) },
    'received',
    'price a, intent, buy, pending, recover, finish',
  ],
])('when %s', async (_, changes, end, expectedCalls) => {
  world = { ...usual(), ...changes };
  // Brings both endings down to one string: the status of a purchase that resolves, or the code of
  // one that rejects.
  const result = await purchaseCoins({ storeProductId: 'a', expectedPrice: world.expectedPrice }).then(
    ({ purchaseStatus }) => purchaseStatus,
    ({ code }) => code,
  );
  expect(result).toBe(end);
  // Polls because some steps run on after the result is out, such as `recover, finish` when the
  // store gives another purchase.
  await expect.poll(() => calls.join(', ')).toBe(expectedCalls);
});
