/*
 * Keeps each store's completed consultations, newest first for any one master, and derives counts
 * and income from them. The shelf starts from a seeded history dated back from the store's clock;
 * recordServed adds to it, and the readers filter it afresh on each call, so no totals need
 * updating after a new order.
 */
import { DAY_MS, MINUTE_MS } from '../clock';
import { ARIF, LINH, MEI, PLOY, PUTRI } from '../people/friends';
import { LIN } from '../people/seed';
import { type Store, shelf } from '../store';
import type { Master } from './master';

/** A consultation that was completed: its customer may review it, and its master has earned from it. */
export interface Served {
  orderId: string;
  masterId: string;
  customerId: string;
  kind: 'text' | 'voice';
  /** Of a text consultation. */
  sessionId: string | null;
  income: number;
  completedAt: string;
}

// Enough of Chen's past for pages to turn, and for income that has matured.
const CHENS_EARLIER = [0, 1, 2, 3, 4, 5, 6, 7].flatMap((round) =>
  [MEI, ARIF, LINH, PUTRI, PLOY].map((customer, index) => {
    // Round 0 gives MEI, LINH and PLOY text at 35, ARIF voice at 42 and PUTRI voice at 70; the
    // next round swaps the kinds.
    const [kind, income] =
      (round + index) % 2 ? (['voice', 28 + 14 * index] as const) : (['text', 35] as const);
    // Ages climb from 10 to 95 days without overlap between rounds, so these rows stay newest
    // first.
    return ['chen', customer, kind, income, (10 + round * 11 + index * 2) * DAY_MS] as const;
  }),
);

const SEED = [
  ['chen', MEI, 'text', 35, MINUTE_MS],
  ['chen', ARIF, 'voice', 42, DAY_MS],
  ['chen', LINH, 'text', 35, 3 * DAY_MS],
  ['mali', LIN, 'voice', 21, 5 * DAY_MS],
  ['chen', PUTRI, 'voice', 63, 9 * DAY_MS],
  ...CHENS_EARLIER,
  ['aisyah', LIN, 'text', 28, 40 * DAY_MS],
] as const;

/** The newest first. */
export const served = shelf((store): Served[] =>
  SEED.map(([masterId, customer, kind, income, agoMs], index) => ({
    orderId: `past-order-${index + 1}`,
    masterId,
    customerId: customer.id,
    kind,
    sessionId: null,
    income,
    completedAt: store.clock.iso(-agoMs),
  })),
);

export function recordServed(store: Store, order: Omit<Served, 'completedAt'>) {
  // Added at the front, because the list is kept newest first.
  store.get(served).unshift({ ...order, completedAt: store.clock.iso() });
}

export const servedBy = (store: Store, { id }: Master) =>
  store.get(served).filter(({ masterId }) => masterId === id);

export const incomeOf = (orders: Served[]) => orders.reduce((sum, { income }) => sum + income, 0);

export function orderCountsOf(store: Store, master: Master) {
  const count = (wanted: Served['kind']) =>
    servedBy(store, master).filter(({ kind }) => kind === wanted).length;
  const text = master.past.textOrders + count('text');
  const voice = master.past.voiceOrders + count('voice');
  return { text, voice, all: text + voice };
}
