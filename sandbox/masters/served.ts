import { DAY_MS, MINUTE_MS } from '../clock';
import { ARIF, LINH, MEI, PUTRI } from '../people/friends';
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

const SEED = [
  ['chen', MEI, 'text', 35, MINUTE_MS],
  ['chen', ARIF, 'voice', 42, DAY_MS],
  ['chen', LINH, 'text', 35, 3 * DAY_MS],
  ['mali', LIN, 'voice', 21, 5 * DAY_MS],
  ['chen', PUTRI, 'voice', 63, 9 * DAY_MS],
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
