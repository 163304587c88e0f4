import type { ReportPurchaseSettlementMethod as Method } from '@orlavo/shared-types/report-purchase';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { ApiError } from '@/services/api';
import { CHEN, LIN } from '../../../../../sandbox/people/seed';
import { deliverStoreOrders } from '../../store-orders/deliver-store-orders';
import { type PurchaseServices, purchaseServices } from '../purchase-services';
import { DELIVERED_ONCE, openShop, type Shop } from './shop';

const REQUESTS = [
  'createPurchase',
  'confirmPurchase',
  'getPurchase',
  'getPurchaseByIdempotencyKey',
  'cancelPurchase',
] as const;
const STEPS = [
  ...REQUESTS,
  'startFrozenNativePurchase',
  'finalizePurchase',
  'invokeNativePayment',
  'wait',
] as const;

interface Scene {
  shop: Shop;
  /** The step itself. */
  act(): Promise<unknown>;
  /** Ends the page: the step never returns. */
  die(): Promise<never>;
  afterwards(work: () => unknown): void;
}

export const lost = () => Promise.reject(new ApiError('Network Error', { code: 'ERR_NETWORK' }));

const MISHAPS: [string, readonly (typeof STEPS)[number][], (scene: Scene) => Promise<unknown>][] = [
  ['a request is lost', REQUESTS, lost],
  ['an answer is lost', REQUESTS, ({ act }) => act().then(lost)],
  [
    'the network goes down under an answer',
    REQUESTS,
    async ({ shop, act, afterwards }) => {
      await act();
      shop.sandbox.hold('* /report-purchases**', { cut: true });
      afterwards(() => shop.sandbox.release());
      return lost();
    },
  ],
  [
    'a request arrives after its time-out',
    REQUESTS,
    ({ act, afterwards }) => {
      afterwards(() => act().catch(() => {}));
      return Promise.reject(new ApiError('timeout', { code: 'ECONNABORTED' }));
    },
  ],
  ['the app is reloaded before a step', STEPS, ({ die }) => die()],
  ['the app is reloaded after a step', STEPS, ({ act, die }) => act().then(die)],
  [
    'somebody else signs in and buys',
    STEPS,
    async ({ shop, act, afterwards }) => {
      const answer = await act();
      shop.signIn(CHEN);
      afterwards(async () => {
        shop.sandbox.setCoins(CHEN.phoneNumber, 100);
        expect(await shop.screen().start(shop.orderOf(CHEN))).toMatchObject({
          settlement: { chargedCoins: 68 },
        });
        shop.signIn(LIN);
      });
      return answer;
    },
  ],
];

/** What an order must survive, whichever way it is paid for, and if need be paid for again. */
export function testMoneyTable(attempts: [first: Method, second: Method, hoursLater?: number][]) {
  describe.each(attempts)('a report by %s, and if need be again by %s, %s', (method, retryBy, hoursLater) => {
    test.each(MISHAPS)(
      'is charged once and delivered once when %s, at whichever step',
      async (_, steps, mishap) => {
        onTestFinished(() => void vi.useRealTimers());
        for (let strikesAt = 0; ; strikesAt++) {
          const shop = await openShop(method);
          const later: (() => unknown)[] = [];
          let taken = 0;
          let endPage = () => {};
          const pageEnded = new Promise<'reloaded'>((resolve) => {
            endPage = () => resolve('reloaded');
          });
          const die = () => new Promise<never>(endPage);
          const watched = steps.map((name) => {
            const step = { ...purchaseServices, wait: shop.wait }[name] as (
              ...given: unknown[]
            ) => Promise<unknown>;
            return [
              name,
              (...given: unknown[]) => {
                const act = () => step(...given);
                return taken++ === strikesAt
                  ? mishap({ shop, act, die, afterwards: (work) => later.push(work) })
                  : act();
              },
            ];
          });

          let screen = shop.screen(Object.fromEntries(watched) as Partial<PurchaseServices>);
          if ((await Promise.race([screen.start(shop.order), pageEnded])) === 'reloaded')
            screen = shop.screen();
          const hasStruck = taken > strikesAt;
          const said = shop.messageOf(screen);
          for (const work of later) await work();
          if (shop.charges() > 0) expect(said, `step ${strikesAt}`).not.toBe('purchase.errors.unknown');

          // Every other time the user comes back only after the report has been written.
          if (strikesAt % 2 === 0) await shop.wait(60_000);
          if (hoursLater) vi.setSystemTime(Date.now() + hoursLater * 3_600_000);
          if (!screen.getState().navigatedDocumentId)
            await screen.start({ ...shop.order, paymentMethod: retryBy });
          expect(await shop.accountOf(screen), `step ${strikesAt}`).toEqual(DELIVERED_ONCE);
          if (!hasStruck) return expect(strikesAt).toBeGreaterThan(1);
        }
      },
    );
  });
}

export function testPaidAfterwards(method: 'google' | 'apple') {
  test.each([
    ['the next launch', deliverStoreOrders],
    ['the next press', () => {}],
  ])(
    'a report that is paid for after the sheet was closed comes with %s, and is charged once',
    async (_, launch) => {
      const shop = await openShop(method);
      const buy = async (order: Partial<typeof shop.order>) => {
        const screen = shop.screen();
        await screen.start({ ...shop.order, ...order });
        return screen;
      };
      shop.doors.choice = 'cancel';
      expect(shop.messageOf(await buy({}))).toBe('purchase.userCancelled');
      shop.doors.payAfterwards();
      await launch();
      expect(await shop.accountOf(await buy({ paymentMethod: 'orlavo-coins' }))).toEqual(DELIVERED_ONCE);
    },
  );

  test('a payment that comes too late for the server keeps nobody from buying the report', async () => {
    const shop = await openShop(method);
    shop.doors.choice = 'cancel';
    await shop.screen().start(shop.order);
    shop.doors.payAfterwards();
    const refusal = { code: 'REPORT_PURCHASE_STATUS_CONFLICT', message: 'Too late' };
    shop.sandbox.next('POST /report-purchases/*/confirm', { status: 409, body: refusal });
    const screen = shop.screen();
    await screen.start({ ...shop.order, paymentMethod: 'orlavo-coins' });
    expect(screen.getState().navigatedDocumentId).not.toBeNull();
  });
}
