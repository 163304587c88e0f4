import { createReportPurchaseRequestSchema } from '@orlavo/shared-types/report-purchase';
import { expect, test, vi } from 'vitest';
import { paidTurns } from '@/services/paid-turns';
import { purchaseServices } from './purchase-services';
import { DELIVERED_ONCE, openShop } from './testing/shop';
import { testStories } from './testing/stories';

vi.mock('@/platform/window-lock', () => import('@/platform/window-lock/testing/windows'));
vi.mock('@/platform/store-purchase', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/platform/wallet-apps', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('./announce-report', () => ({ announceReport: vi.fn() }));

test.each([
  ['orlavo-coins', 'is written later', false],
  ['orlavo-coins', 'is there at once', true],
  ['new-user-benefit', 'is written later', false],
] as const)(
  'a report by %s that %s is bought once when Confirm is pressed in two windows',
  async (method, _, isThereAtOnce) => {
    const shop = await openShop(method);
    // What one window stores, the other one sees a little later.
    let isInStep = false;
    const first = shop.screen({
      async createPurchase(request) {
        const snapshot = await purchaseServices.createPurchase(request);
        isInStep = true;
        if (!isThereAtOnce) return snapshot;
        await shop.wait(60_000);
        return purchaseServices.createPurchase(request);
      },
    });
    const second = shop.screen({
      readPendingCommand: (...given) => (isInStep ? purchaseServices.readPendingCommand(...given) : null),
    });
    await Promise.all([first, second].map((screen) => screen.start(shop.order)));
    for (const screen of [first, second]) expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
  },
);

test('a report that is confirmed while another window orders one is held to the price from then on', async () => {
  const shop = await openShop('orlavo-coins');
  const isPriceOfFirst = async () => shop.statuses().length === 0;
  const orders = [shop.order, { ...shop.order, reportId: 'career_2026' }];
  await Promise.all(orders.map((order) => shop.screen().start(order, isPriceOfFirst)));
  expect(shop.charges()).toBe(1);
});

test('a report whose order is unknown in one window, and delivered in another, is the same when asked for again', async () => {
  const shop = await openShop('orlavo-coins');
  const openWindow = (changes: Parameters<typeof shop.screen>[0] = {}) =>
    shop.screen({ orderTurns: paidTurns('report', createReportPurchaseRequestSchema), ...changes });
  const lost = () => Promise.reject(new Error('no answer'));
  let isDown = true;
  const first = openWindow({
    createPurchase: (request) =>
      purchaseServices.createPurchase(request).then((answer) => (isDown ? lost() : answer)),
    cancelPurchase: (request) => (isDown ? lost() : purchaseServices.cancelPurchase(request)),
  });
  await first.start(shop.order);
  isDown = false;
  for (const window of [openWindow(), first]) {
    await window.start(shop.order);
    expect(await shop.accountOf(window)).toEqual(DELIVERED_ONCE);
  }
});

test('a report that one window gets while another one asks about it in vain isn’t sold to that one again', async () => {
  const shop = await openShop('orlavo-coins');
  let tellAsked = () => {};
  const asked = new Promise<void>((resolve) => {
    tellAsked = resolve;
  });
  const first = shop.screen({ wait: (ms) => asked.then(() => shop.wait(ms)) });
  const followed = first.start(shop.order);
  await expect.poll(shop.charges).toBe(1);
  let isDown = true;
  const second = shop.screen({
    async cancelPurchase(request) {
      if (!isDown) return purchaseServices.cancelPurchase(request);
      tellAsked();
      await followed;
      throw new Error('no answer');
    },
  });
  await second.start(shop.order);
  expect([shop.charges(), shop.messageOf(second)]).toEqual([1, 'purchase.unconfirmed']);
  isDown = false;
  await second.start(shop.order);
  expect(await shop.accountOf(second)).toEqual(DELIVERED_ONCE);
});

const [LOVE, CAREER] = ['love_2026', 'career_2026'];
const NO_ANSWER = { route: 'GET /report-purchases/*', status: 503 };

const byCoins = { by: 'orlavo-coins' } as const;

testStories('google', {
  'the answer is lost while the first is written': [{ buy: LOVE, ...byCoins, mishap: NO_ANSWER }],
  'the same happens after Google has refused a payment for the first': [
    { buy: LOVE, by: 'google', choice: 'fail' },
    { buy: LOVE, ...byCoins, mishap: NO_ANSWER },
    { buy: CAREER, ...byCoins },
    { buy: LOVE, ...byCoins },
  ],
  'Google is slow to close the sale of the first': [
    { buy: LOVE, by: 'google', isStoreBusy: true },
    { buy: CAREER, ...byCoins },
  ],
  'two windows buy the second at once while the first is written': [
    { buy: LOVE, ...byCoins, leaves: true },
    { buy: CAREER, ...byCoins, andElsewhere: CAREER },
  ],
});
