import {
  createReportPurchaseRequestSchema,
  type ReportPurchaseSettlementMethod as Method,
} from '@orlavo/shared-types/report-purchase';
import { expect, onTestFinished, test, vi } from 'vitest';
import { paidTurns } from '@/services/paid-turns';
import type { Interception } from '../../../../../sandbox/interceptions';
import type { PayChoice } from '../../../../../sandbox/payments/pay-page';
import { LIN } from '../../../../../sandbox/people/seed';
import { deliverStoreOrders } from '../../store-orders/deliver-store-orders';
import { announceReport } from '../announce-report';
import { isBeingWritten } from '../purchase-rules';
import { type PurchaseServices, purchaseServices } from '../purchase-services';
import { openShop } from './shop';

const REPORTS = ['career_2026', 'love_2026'];
const REQUESTS = [
  'POST /report-purchases',
  'POST /report-purchases/*/confirm',
  'POST /report-purchases/cancel',
  'GET /report-purchases/*',
  'GET /report-purchases/**',
];
const MISHAPS: Interception[] = [
  { loseAnswer: true },
  { cut: true },
  { status: 503 },
  { actFirst: true, status: 500 },
];

interface Press {
  buy: string;
  by: Method;
  /** What the buyer does at the store or in the wallet. */
  choice?: PayChoice;
  /** What the next requests of this kind meet. */
  mishap?: Interception & { route: string; times?: number };
  /** The store can't close the sale. */
  isStoreBusy?: boolean;
  /** The buyer closes the page while the report is written. */
  leaves?: boolean;
  /** Bought with coins at the same moment, in another window. */
  andElsewhere?: string;
}
export type Step = Press | 'launch' | 'a second' | 'a minute' | 'a day';

const buyAll = REPORTS.map((buy): Press => ({ buy, by: 'orlavo-coins' }));
/** Nothing goes wrong any more. An order that may still be paid for stands in the way of its own report for a day. */
const ENDING: Step[] = [
  ...['launch', 'a minute', ...buyAll, 'a minute', 'launch', 'a minute', ...buyAll, 'a minute'],
  ...['a day', 'launch', 'a minute', ...buyAll, 'a minute'],
] as Step[];

/** Lin wants each report once. Whatever happens to her on the way, she gets both in the end, and pays for two. */
export async function play(store: Method, story: Step[]) {
  const shop = await openShop(store);
  shop.sandbox.setCoins(LIN.phoneNumber, 5000);
  const orders = () => shop.sandbox.reportOrdersOf(LIN.phoneNumber);
  const otherWindow = { orderTurns: paidTurns('report', createReportPurchaseRequestSchema) };
  /** Shown to her, or announced. */
  const received = new Set<string>();
  const awaited = new Set<string>();
  vi.mocked(announceReport).mockImplementation(async (purchaseId) => void awaited.add(purchaseId));
  let daysPassed = 0;
  const now = vi
    .spyOn(purchaseServices, 'now')
    .mockImplementation(() => Date.now() + daysPassed * 90_000_000);
  onTestFinished(now.mockRestore);

  async function press({ buy, by, leaves }: Press, services: Partial<PurchaseServices> = {}) {
    if (received.has(buy)) return;
    let isGone = false;
    const screen = shop.screen({
      ...services,
      wait(ms) {
        isGone = leaves === true;
        if (isGone) screen.handleUiUnmount();
        return shop.wait(ms);
      },
    });
    const reached = await screen.start({ ...shop.order, reportId: buy, paymentMethod: by });
    const shownId = screen.getState().navigatedDocumentId;
    if (shownId && !isGone) {
      expect(orders().find(({ reportDocumentId }) => reportDocumentId === shownId)?.reportId).toBe(buy);
      received.add(buy);
    } else if (reached && isGone && isBeingWritten(reached.status)) awaited.add(reached.purchaseId);
  }

  function announce() {
    for (const id of awaited) {
      const order = orders().find(({ purchaseId }) => purchaseId === id);
      if (order?.status === 'paid') continue;
      awaited.delete(id);
      purchaseServices.commandsInWriting.remove(id);
      if (order?.reportDocumentId) received.add(order.reportId);
    }
  }

  async function take(step: Step) {
    if (step === 'a second') return shop.wait(1000);
    if (step === 'a minute') return shop.wait(60_000);
    if (step === 'a day') return void daysPassed++;
    if (step === 'launch') {
      awaited.clear();
      return deliverStoreOrders();
    }
    const { choice = 'pay', mishap, isStoreBusy, andElsewhere } = step;
    shop.doors.choice = choice;
    shop.doors.around = (part, act) =>
      isStoreBusy && part === 'finish' ? Promise.reject(new Error('busy')) : act();
    if (mishap) shop.sandbox.next(mishap.route, mishap);
    await Promise.all([
      press(step),
      andElsewhere && press({ buy: andElsewhere, by: 'orlavo-coins' }, otherWindow),
    ]);
  }

  for (const step of story) {
    await take(step);
    announce();
  }
  shop.sandbox.clear();
  shop.sandbox.payAtShop();
  for (const step of ENDING) {
    await take(step);
    announce();
  }
  const sold = orders().flatMap(({ paidAt, reportId }) => (paidAt ? reportId : []));
  expect({ sold: sold.sort(), received: received.size, charges: shop.charges() }).toEqual({
    sold: REPORTS,
    received: 2,
    charges: 2,
  });
}

/** The same story for the same seed. */
export function makeUp(seed: number, store: 'google' | 'apple'): Step[] {
  let state = seed * 16_807;
  function random() {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  }
  const pick = <One>(all: readonly One[]) => all[Math.floor(random() * all.length)] as One;
  const isSo = (share: number) => random() < share;

  return Array.from({ length: pick([4, 6, 8, 10]) }, () => {
    if (isSo(0.4)) return pick<Step>(['launch', 'launch', 'a second', 'a minute', 'a day']);
    const by = pick<Method>(store === 'apple' ? [store, 'orlavo-coins'] : [store, 'alipay', 'orlavo-coins']);
    const choices: PayChoice[] = ['pay', 'pay-silently', 'cancel', 'fail'];
    return {
      buy: pick(REPORTS),
      by,
      choice: pick(by === 'google' ? [...choices, 'pay-later'] : choices),
      ...(isSo(0.4) && { mishap: { route: pick(REQUESTS), times: pick([1, 2, 4]), ...pick(MISHAPS) } }),
      ...(isSo(0.15) && { isStoreBusy: true }),
      ...(isSo(0.15) && { leaves: true }),
      // An iPhone has one window.
      ...(store === 'google' && isSo(0.3) && { andElsewhere: pick(REPORTS) }),
    };
  });
}

const SEEDS = Array.from({ length: 30 }, (_, index) => index + 1);

export function testStories(store: 'google' | 'apple', causes: Record<string, Step[]>) {
  test.each(Object.entries(causes))('sells each report once when %s', (_, story) => play(store, story));
  test.each(SEEDS)('sells each report once, whatever happens: story %i', (seed) =>
    play(store, makeUp(seed, store)),
  );
}
