import type { ReportPurchaseSettlementMethod as Method } from '@orlavo/shared-types/report-purchase';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { appI18n } from '@/i18n';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { LIN } from '../../../../sandbox/people/seed';
import { deliverStoreOrders } from '../store-orders/deliver-store-orders';
import { announceReport } from './announce-report';
import { purchaseServices } from './purchase-services';
import { lost, testMoneyTable, testPaidAfterwards } from './testing/money-table';
import { DELIVERED_ONCE, openShop } from './testing/shop';

vi.mock('@/platform/store-purchase', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/platform/wallet-apps', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('./announce-report', () => ({ announceReport: vi.fn() }));

const METHODS: Method[] = ['orlavo-coins', 'new-user-benefit', 'google', 'alipay', 'wechat'];

// Whoever comes back may choose the coins this time.
testMoneyTable([
  ...METHODS.map((method): [Method, Method] => [method, method]),
  ['google', 'orlavo-coins'],
  ['alipay', 'orlavo-coins'],
  ...METHODS.map((method): [Method, Method, number] => [method, method, 25]),
]);

testPaidAfterwards('google');

describe.each(METHODS)('a report by %s', (method) => {
  test('is bought once by a double tap', async () => {
    const shop = await openShop(method);
    const screen = shop.screen();
    const [first, second] = await Promise.all([screen.start(shop.order), screen.start(shop.order)]);
    expect(first).toBe(second);
    expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
  });

  test('costs nothing on a full device, and its buyer is told why', async () => {
    const shop = await openShop(method);
    const screen = shop.screen();
    fillDevice();
    expect(await screen.start(shop.order)).toBeNull();
    expect([shop.messageOf(screen), shop.statuses()]).toEqual([appI18n.t('common:notStored'), []]);
  });

  test('costs nothing when it is refused, and can be bought afterwards', async () => {
    const shop = await openShop(method);
    const screen = shop.screen();
    shop.sandbox.refuseNextReportOrder('REPORT_PRODUCT_UNAVAILABLE');
    expect(await screen.start(shop.order)).toBeNull();
    expect([shop.messageOf(screen), shop.charges(), shop.slot()]).toEqual([
      'purchase.errors.REPORT_PRODUCT_UNAVAILABLE',
      0,
      null,
    ]);
    await screen.start(shop.order);
    expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
  });
});

test.each<Method>(['google', 'alipay', 'wechat'])('backing out of %s cancels the order', async (method) => {
  const shop = await openShop(method);
  const screen = shop.screen();
  shop.doors.choice = 'cancel';
  await screen.start(shop.order);
  expect([shop.messageOf(screen), shop.statuses(), shop.slot()]).toEqual([
    'purchase.userCancelled',
    ['cancelled'],
    null,
  ]);
});

test.each<Method>(['google', 'alipay', 'wechat'])(
  'a report is delivered when %s takes the money and does not say so',
  async (method) => {
    const shop = await openShop(method);
    const screen = shop.screen();
    shop.doors.choice = 'pay-silently';
    await screen.start(shop.order);
    expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
  },
);

test('a report is not called failed while the store may have the money and cannot be asked', async () => {
  const shop = await openShop('google');
  const screen = shop.screen();
  const { around } = shop.doors;
  shop.doors.choice = 'pay-silently';
  shop.doors.around = (_, act) => (shop.charges() > 0 ? lost() : act());
  await screen.start(shop.order);
  expect([shop.messageOf(screen), shop.statuses()]).toEqual(['purchase.unconfirmed', ['pending_payment']]);
  const byCoins = { ...shop.order, paymentMethod: 'orlavo-coins' as const };
  await screen.start(byCoins);
  expect([shop.messageOf(screen), shop.charges()]).toEqual(['purchase.unconfirmed', 1]);
  shop.doors.around = around;
  await screen.start(byCoins);
  expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
});

test.each<Method>(['orlavo-coins', 'new-user-benefit'])(
  'a report by %s that fails costs nothing',
  async (method) => {
    const shop = await openShop(method);
    const screen = shop.screen();
    shop.sandbox.steerNextReportOrder({ failsAt: 'generation_failed' });
    await screen.start(shop.order);
    expect([shop.messageOf(screen), shop.charges()]).toEqual(['purchase.status.generationFailed', 0]);
    await screen.start(shop.order);
    expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
  },
);

test.each<Method>(['alipay', 'wechat'])(
  'a report by %s is not sold again while the notice of its payment is late',
  async (method) => {
    const shop = await openShop(method);
    const screen = shop.screen();
    shop.sandbox.holdWalletNotices();
    await screen.start(shop.order);
    await screen.start(shop.order);
    expect([shop.messageOf(screen), shop.charges()]).toEqual(['history.status.pendingPayment', 1]);
    shop.sandbox.releaseWalletNotices();
    await screen.start(shop.order);
    expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
  },
);

function passDays() {
  const now = vi.spyOn(purchaseServices, 'now').mockReturnValue(Date.now() + 3 * 86_400_000);
  onTestFinished(now.mockRestore);
}

test.each(['pending_payment', 'expired'] as const)(
  'the next launch delivers what the store was paid for days ago, though its order is %s, and the report sells again',
  async (status) => {
    const shop = await openShop('google');
    await shop.screen({ confirmPurchase: lost }).start(shop.order);
    if (status === 'expired') shop.sandbox.endUnpaidReportOrders('expired');
    expect(shop.statuses()).toEqual([status]);

    passDays();
    await deliverStoreOrders();
    const purchaseId = shop.sandbox.reportOrdersOf(LIN.phoneNumber)[0]?.purchaseId ?? '';
    expect(announceReport).toHaveBeenCalledWith(purchaseId);
    await shop.wait(60_000);
    purchaseServices.commandsInWriting.remove(purchaseId);
    // The first press finds what has been delivered.
    for (const bought of [1, 2]) {
      await shop.screen().start(shop.order);
      await shop.wait(60_000);
      expect([shop.statuses(), shop.charges()]).toEqual([Array(bought).fill('completed'), bought]);
    }
  },
);

test.each(METHODS)(
  'a report by %s that is still being written keeps no other from being bought, and isn’t sold again itself',
  async (method) => {
    const shop = await openShop(method);
    const wait = vi.fn(() => new Promise<void>(() => {}));
    shop.sandbox.steerNextReportOrder({ startMs: 600_000 });
    void shop.screen({ wait }).start(shop.order);
    await expect.poll(() => wait.mock.calls.length).toBe(1);
    void shop
      .screen({ wait })
      .start({ ...shop.order, reportId: 'career_2026', paymentMethod: 'orlavo-coins' });
    await expect.poll(() => wait.mock.calls.length).toBe(2);
    expect(shop.statuses()).toEqual(['paid', 'paid']);
    expect(announceReport).toHaveBeenCalledWith(shop.sandbox.reportOrdersOf(LIN.phoneNumber)[0]?.purchaseId);

    const restarted = shop.screen();
    await restarted.start({ ...shop.order, paymentMethod: 'orlavo-coins' });
    expect([shop.charges(), restarted.getState().navigatedDocumentId]).toEqual([
      2,
      shop.sandbox.reportOrdersOf(LIN.phoneNumber)[0]?.reportDocumentId,
    ]);
  },
);

test('a report to be paid for in cash keeps no other from being bought, isn’t sold twice, and comes when it is paid', async () => {
  const shop = await openShop('google');
  const byCoins = { ...shop.order, paymentMethod: 'orlavo-coins' as const };
  shop.doors.choice = 'pay-later';
  async function buy(order: typeof shop.order) {
    const screen = shop.screen();
    await screen.start(order);
    return shop.messageOf(screen);
  }
  const PENDING = 'history.status.pendingPayment';
  expect([await buy(shop.order), await buy(byCoins)]).toEqual([PENDING, PENDING]);
  expect(await buy({ ...byCoins, reportId: 'career_2026' })).toBe('purchase.status.generating');
  await shop
    .screen({ createPurchase: lost, cancelPurchase: lost })
    .start({ ...shop.order, reportId: 'wealth_2026' });
  expect(await buy(byCoins)).toBe(PENDING);
  passDays();
  await deliverStoreOrders();
  expect([await buy(byCoins), shop.statuses()]).toEqual([PENDING, ['pending_payment', 'generating']]);

  shop.sandbox.payAtShop();
  await deliverStoreOrders();
  await shop.wait(60_000);
  expect([shop.statuses(), shop.charges()]).toEqual([['completed', 'completed'], 2]);
});
