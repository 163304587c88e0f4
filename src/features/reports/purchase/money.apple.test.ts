import { expect, onTestFinished, test, vi } from 'vitest';
import { storeError } from '@/platform/store-purchase';
import { LIN } from '../../../../sandbox/people/seed';
import { profilesOf } from '../../../../sandbox/profiles/profiles';
import { deliverStoreOrders } from '../store-orders/deliver-store-orders';
import { testMoneyTable, testPaidAfterwards } from './testing/money-table';
import { DELIVERED_ONCE, openShop, type Shop } from './testing/shop';
import { testStories } from './testing/stories';

vi.mock('@/platform/app-info', async (original) => {
  const door = await original<typeof import('@/platform/app-info')>();
  return { ...door, appInfo: { ...door.appInfo, platform: 'ios' } };
});
vi.mock('@/platform/store-purchase', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/platform/wallet-apps', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('./announce-report', () => ({ announceReport: vi.fn() }));

testMoneyTable([
  ['apple', 'apple'],
  ['apple', 'orlavo-coins'],
  ['apple', 'apple', 25],
]);

testPaidAfterwards('apple');

testStories('apple', {
  "Apple's sheet fails, and its unpaid order ends at the server": [
    { buy: 'love_2026', by: 'apple', choice: 'fail' },
    { buy: 'love_2026', by: 'apple', mishap: { route: 'GET /report-purchases/*', status: 503, times: 2 } },
  ],
});

test.each([
  ['is swiped away unpaid', ({ doors }: Shop) => Object.assign(doors, { choice: 'cancel' })],
  ...['prices', 'pay'].map((failing): [string, (shop: Shop) => void] => [
    `never opens, as ${failing} failed`,
    ({ doors }) => {
      doors.around = (step, act) => (step === failing ? Promise.reject(storeError('query-product')) : act());
    },
  ]),
])("a report is sold after Apple's sheet %s, though the server can't hear of it", async (_, prevent) => {
  const shop = await openShop('apple');
  const { choice, around } = shop.doors;
  prevent(shop);
  shop.sandbox.next('POST /report-purchases/cancel', { status: 503 });
  const screen = shop.screen();
  await screen.start(shop.order);
  Object.assign(shop.doors, { choice, around });
  await screen.start(shop.order);
  expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
});

test('a report is sold after Apple has handed out the same one for somebody else, paid for meanwhile', async () => {
  const shop = await openShop('apple');
  const [, friendId = ''] = profilesOf(shop.sandbox.store, LIN).map(({ id }) => id);
  const screen = shop.screen();
  shop.doors.choice = 'cancel';
  await screen.start(shop.order);
  shop.doors.payAfterwards();
  shop.doors.choice = 'pay';
  const order = { ...shop.order, profileIds: [friendId] };
  await screen.start(order);
  expect([shop.messageOf(screen), shop.charges()]).toEqual(['purchase.errors.unknown', 1]);
  await deliverStoreOrders();
  await screen.start(order);
  await shop.wait(60_000);
  expect([shop.statuses(), shop.charges()]).toEqual([['completed', 'cancelled', 'completed'], 2]);
});

test('an order that Apple may still be paid for keeps only its own report from being sold, and for a day', async () => {
  const shop = await openShop('apple');
  const buy = async (order: Partial<typeof shop.order>) => {
    const screen = shop.screen();
    await screen.start({ ...shop.order, ...order });
    return shop.messageOf(screen);
  };
  const byCoins = { paymentMethod: 'orlavo-coins' as const };
  shop.doors.choice = 'fail';
  const PENDING = 'history.status.pendingPayment';
  expect([await buy({}), await buy({ ...byCoins, reportId: 'career_2026' }), await buy(byCoins)]).toEqual([
    PENDING,
    'purchase.status.generating',
    PENDING,
  ]);
  onTestFinished(() => void vi.useRealTimers());
  vi.setSystemTime(Date.now() + 25 * 3_600_000);
  expect([await buy(byCoins), shop.charges()]).toEqual(['purchase.status.generating', 2]);
});
