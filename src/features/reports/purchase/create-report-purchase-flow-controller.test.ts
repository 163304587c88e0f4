import type { ReportPurchaseSnapshot } from '@orlavo/shared-types/report-purchase';
import { expect, test, vi } from 'vitest';
import { LIN } from '../../../../sandbox/people/seed';
import { isPurchaseStillSubmitting } from './describe-purchase';
import { purchaseServices } from './purchase-services';
import { listReportPurchaseHistory } from './report-purchases.service';
import { DELIVERED_ONCE, openShop } from './testing/shop';

vi.mock('@/platform/store-purchase', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/platform/wallet-apps', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('./announce-report', () => ({ announceReport: vi.fn() }));

const CAREER = { reportId: 'career_2026' };

test('tries four times to finish at the store, shows no document until it has, and finishes after a restart', async () => {
  const shop = await openShop('google');
  const finalizePurchase = vi.fn().mockRejectedValue(new Error('The store is busy'));
  const wait = vi.fn(shop.wait);
  async function confirmPurchase(...given: Parameters<typeof purchaseServices.confirmPurchase>) {
    await purchaseServices.confirmPurchase(...given);
    await shop.wait(60_000);
    return purchaseServices.confirmPurchase(...given);
  }
  const screen = shop.screen({ finalizePurchase, confirmPurchase, wait });
  await screen.start(shop.order);
  expect([finalizePurchase.mock.calls.length, wait.mock.calls]).toEqual([4, [[1500], [1500]]]);
  expect([shop.slot()?.finishPending, screen.getState().navigatedDocumentId]).toEqual([true, null]);

  const restarted = shop.screen();
  await restarted.restore();
  expect(await shop.accountOf(restarted)).toEqual(DELIVERED_ONCE);
});

test('opens no earlier report in place of the one that is asked for now', async () => {
  const shop = await openShop('google');
  await shop.screen({ finalizePurchase: () => Promise.reject(new Error('Busy')) }).start(shop.order);
  await shop.wait(60_000);
  const screen = shop.screen();
  const opened = new Set<string | null>();
  screen.subscribe(({ navigatedDocumentId }) => void opened.add(navigatedDocumentId));
  await screen.start({ ...shop.order, ...CAREER });
  expect([...opened]).toEqual([null, shop.sandbox.reportOrdersOf(LIN.phoneNumber)[1]?.reportDocumentId]);
});

test('leaves a purchase at the store for as long as the server says to retain it', async () => {
  const shop = await openShop('google');
  shop.sandbox.steerNextReportOrder({ retainsStorePurchase: true });
  const finishedAt: unknown[] = [];
  await shop
    .screen({ finalizePurchase: async () => void finishedAt.push(...shop.statuses()) })
    .start(shop.order);
  expect(finishedAt).toEqual(['completed']);
});

test('sends kept evidence again on request, and stops waiting to finish an order that was never paid', async () => {
  const shop = await openShop('google');
  const screen = shop.screen();
  shop.sandbox.next('POST /report-purchases/*/confirm', { status: 500, times: 2 });
  await screen.start(shop.order);
  await screen.confirmPending();
  expect([shop.messageOf(screen), shop.count('POST /report-purchases/cancel')]).toEqual([
    'purchase.unconfirmed',
    0,
  ]);
  shop.sandbox.endUnpaidReportOrders('expired');
  expect(await screen.start(shop.order)).toMatchObject({ status: 'expired' });
});

test('says of no order that it has failed while the coins may be gone, whatever code the fault carries', async () => {
  const shop = await openShop('orlavo-coins');
  const refreshBillingSnapshot = vi.fn().mockResolvedValue(null);
  const screen = shop.screen({ refreshBillingSnapshot });
  const fault = { status: 503, body: { code: 'REPORT_PURCHASE_SERVICE_UNAVAILABLE', message: 'Later.' } };
  shop.sandbox.next('POST /report-purchases', { ...fault, actFirst: true });
  shop.sandbox.next('POST /report-purchases/cancel', fault);
  await screen.start(shop.order);
  expect([shop.messageOf(screen), refreshBillingSnapshot.mock.calls.length]).toEqual([
    'purchase.unconfirmed',
    1,
  ]);

  await screen.start(shop.order);
  expect(await shop.accountOf(screen)).toEqual(DELIVERED_ONCE);
});

test('opens the wallet once, reads twice, and is not sold again while the order is protected', async () => {
  const shop = await openShop('alipay');
  const invokeNativePayment = vi.fn().mockResolvedValue('client_success');
  const getPurchase = vi.fn(purchaseServices.getPurchase);
  const screen = shop.screen({ invokeNativePayment, getPurchase });
  expect(await screen.start(shop.order)).toMatchObject({ status: 'pending_payment' });
  expect([invokeNativePayment.mock.calls.length, getPurchase.mock.calls.length]).toEqual([1, 2]);

  shop.sandbox.protectUnpaidReportOrders();
  expect(await screen.start({ ...shop.order, ...CAREER })).toBeNull();
  expect([screen.getState().origin, shop.messageOf(screen)]).toEqual([
    'protected_restore',
    'history.status.pendingPayment',
  ]);
  shop.sandbox.protectUnpaidReportOrders(false);
  await screen.start({ ...shop.order, ...CAREER, paymentMethod: 'orlavo-coins' });
  expect(shop.statuses()[0]).toBe('cancelled');
  expect(screen.getState().purchase).toMatchObject(CAREER);
});

test('cancels nothing once the wallet was opened, and lets a stuck purchase be tried again', async () => {
  const shop = await openShop('wechat');
  const screen = shop.screen({ invokeNativePayment: vi.fn().mockResolvedValue('client_unknown') });
  shop.sandbox.next('GET /report-purchases/*', { status: 503 });
  await screen.start(shop.order);
  expect(shop.statuses()).toEqual(['pending_payment']);

  shop.sandbox.next('GET /report-purchases/*', { status: 503 });
  await screen.start({ ...shop.order, paymentMethod: 'orlavo-coins' });
  expect([screen.getState().purchase?.status, isPurchaseStillSubmitting(screen.getState())]).toEqual([
    'paid',
    false,
  ]);
});

test('a late poll of one screen leaves the command of another alone', async () => {
  const shop = await openShop('google');
  let wakeFirst = () => {};
  const wait = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        wakeFirst = resolve;
      }),
  );
  const first = shop.screen({ wait }).start({ ...shop.order, paymentMethod: 'orlavo-coins' });
  await expect.poll(() => wait.mock.calls.length).toBeGreaterThan(0);

  const second = shop.screen({
    async createPurchase(request) {
      await shop.wait(60_000);
      wakeFirst();
      expect(await first).toMatchObject({ status: 'completed' });
      return purchaseServices.createPurchase(request);
    },
  });
  await second.start({ ...shop.order, ...CAREER });
  expect(second.getState()).toMatchObject({ purchase: CAREER, navigatedDocumentId: expect.any(String) });
});

test('a screen that has gone confirms what the store was paid, and then stops', async () => {
  const shop = await openShop('google');
  const screen = shop.screen({
    startFrozenNativePurchase(product) {
      screen.handleUiUnmount();
      return purchaseServices.startFrozenNativePurchase(product);
    },
  });
  expect(await screen.start(shop.order)).toMatchObject({ status: 'paid' });
  expect([screen.getState().purchase?.status, shop.slot()?.finishPending]).toEqual([
    'pending_payment',
    false,
  ]);
});

test("opens Apple's sheet once for an order, and takes the purchase when it turns up", async () => {
  const shop = await openShop('apple');
  const startFrozenNativePurchase = vi.fn(async (_product: object, onSheet?: () => void) => {
    onSheet?.();
    throw new Error('The store gave no answer');
  });
  const recoverFrozenNativePurchase = vi.fn();
  const confirmPurchase = vi.fn(
    async (id: string): Promise<ReportPurchaseSnapshot> => ({
      ...(await purchaseServices.getPurchase(id)),
      status: 'completed',
      reportDocumentId: 'd',
      nextAction: { type: 'none' },
    }),
  );
  const open = () =>
    shop.screen({
      startFrozenNativePurchase,
      recoverFrozenNativePurchase,
      confirmPurchase,
      finalizePurchase: vi.fn(),
    });
  for (const screen of [open(), open()]) {
    await screen.start(shop.order);
    expect(screen.getState()).toMatchObject({ purchase: { status: 'pending_payment' }, errorCode: null });
  }
  recoverFrozenNativePurchase.mockImplementation(async ({ transactionId: _, ...product }) => ({
    purchase: {},
    confirmation: { ...product, provider: 'apple', platform: 'ios', transactionId: '7' },
  }));
  const screen = open();
  await screen.start(shop.order);
  expect([
    startFrozenNativePurchase.mock.calls.length,
    screen.getState().navigatedDocumentId,
    shop.slot(),
  ]).toEqual([1, 'd', null]);
});

test('asks for the balance anew when the answer to an order is lost', async () => {
  const shop = await openShop('orlavo-coins');
  const balances: number[] = [];
  const refreshBillingSnapshot = async () => balances.push(shop.sandbox.coinsOf(LIN.phoneNumber));
  const paid = shop.sandbox.coinsOf(LIN.phoneNumber) - 68;
  shop.sandbox.next('POST /report-purchases', { loseAnswer: true });
  await shop.screen({ refreshBillingSnapshot }).start(shop.order);
  expect(balances).toEqual([paid]);
});

test.each([
  ['The report is being rewritten.', 'The report is being rewritten.'],
  [undefined, 'purchase.errors.unknown'],
])('says of a refusal that it does not know: %s', async (message, said) => {
  const shop = await openShop('orlavo-coins');
  shop.sandbox.next('POST /report-purchases', { status: 409, body: { code: 'REPORT_PAUSED', message } });
  const screen = shop.screen();
  await screen.start(shop.order);
  expect(shop.messageOf(screen)).toBe(said);
});

test('refreshes the wallet once for a purchase, and pages through the history of an older server', async () => {
  const shop = await openShop('orlavo-coins');
  const refreshBillingSnapshot = vi.fn().mockRejectedValue(new Error('Down'));
  const screen = shop.screen({ refreshBillingSnapshot });
  await screen.start(shop.order);
  await screen.start({ ...shop.order, ...CAREER });
  expect(refreshBillingSnapshot).toHaveBeenCalledTimes(2);

  const newest = await listReportPurchaseHistory({ limit: 1 });
  expect(newest).toMatchObject({
    items: [{ ...CAREER, profileSummaries: [{ name: 'Lin Yue' }] }],
    hasMore: true,
  });
  shop.sandbox.sellReportsLikeAnOlderServer();
  const older = await listReportPurchaseHistory({ limit: 1, cursor: newest.nextCursor ?? undefined });
  expect(older).toMatchObject({ items: [{ reportId: 'love_2026' }], hasMore: false });
});
