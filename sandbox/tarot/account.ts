import type { TarotCreditPack, TarotPackOrderStatus } from '@orlavo/shared-types/tarot';
import { DAY_MS } from '../clock';
import { newId } from '../people/people';
import { LIN, NURUL } from '../people/seed';
import { type Store, shelf } from '../store';
import { MIDDLE_PACK, SMALL_PACK } from './shop';

/** One reading that was begun, and what it was taken from. */
export interface Reading {
  operationId: string;
  /** The day whose allowance it took, or the purchase. None, where the quota isn't enforced. */
  source?: string;
  status: 'reserved' | 'committed' | 'released' | 'expired';
  /** What it was reserved for, and until when. The talk's own readings wait as long as their question. */
  terms?: { question: string; endsAt: number };
}

export interface Purchase {
  id: string;
  key: string;
  pack: TarotCreditPack;
  status: TarotPackOrderStatus;
  createdAt: string;
}

export interface Account {
  readings: Reading[];
  purchases: Purchase[];
}

function boughtEarlier(store: Store, pack: TarotCreditPack, daysAgo: number, used: number): Account {
  const id = newId();
  return {
    purchases: [{ id, key: id, pack, status: 'completed', createdAt: store.clock.iso(-daysAgo * DAY_MS) }],
    readings: Array.from({ length: used }, () => ({ operationId: newId(), source: id, status: 'committed' })),
  };
}

const accounts = shelf(
  (store) =>
    new Map<string, Account>([
      [LIN.id, boughtEarlier(store, SMALL_PACK, 19, 3)],
      [NURUL.id, boughtEarlier(store, MIDDLE_PACK, 4, 2)],
    ]),
);

/** Somebody's readings and purchases as they stand now. */
export function accountOf(store: Store, personId: string): Account {
  const account = store.get(accounts).get(personId) ?? { readings: [], purchases: [] };
  store.get(accounts).set(personId, account);
  for (const reading of account.readings) {
    const isOverdue = reading.terms && reading.terms.endsAt <= store.clock.now();
    if (reading.status === 'reserved' && isOverdue) reading.status = 'expired';
  }
  return account;
}

export const countReadings = ({ readings }: Account, source: string, status: Reading['status']) =>
  readings.filter((reading) => reading.source === source && reading.status === status).length;

/** The packs that were paid for, the oldest first, with what is left of each. */
export function grantsOf(store: Store, account: Account) {
  return account.purchases
    .filter(({ status }) => status === 'completed')
    .map((purchase) => {
      const { creditQuantity, expiresInDays } = purchase.pack;
      const endsAt = expiresInDays === null ? null : Date.parse(purchase.createdAt) + expiresInDays * DAY_MS;
      const reserved = countReadings(account, purchase.id, 'reserved');
      const consumed = countReadings(account, purchase.id, 'committed');
      const hasExpired = endsAt !== null && endsAt <= store.clock.now();
      const available = hasExpired ? 0 : creditQuantity - reserved - consumed;
      return { ...purchase, endsAt, reserved, consumed, available };
    });
}
