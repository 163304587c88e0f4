/*
 * Holds the withdrawals of all people in one list and seeds it with past ones for CHEN. Balances,
 * the monthly limit and the history are all worked out by filtering this list, so a withdrawal's
 * status is what decides where its money counts. Sums are whole sen and are converted only on the
 * way in or out.
 */
import type { WithdrawRequest, WithdrawSource } from '@orlavo/shared-types/withdrawal';
import { DAY_MS } from '../clock';
import { CHEN } from '../people/seed';
import { type Store, shelf } from '../store';
import { bankAccountsOf } from './bank-accounts';

/** A person, and which of their two kinds of income is meant. */
export interface Earner {
  personId: string;
  source: WithdrawSource;
}

export interface Withdrawal
  extends Earner,
    Pick<WithdrawRequest, 'status' | 'bankAccountSnapshot' | 'submittedAt'> {
  id: string;
  sen: number;
  /**
   * Null while the payout is pending, and also after it has failed.
   */
  payoutAt: string | null;
  failedReason: string | null;
}

/**
 * Newest first, as the list built from it has to be.
 */
const CHENS = [
  { daysAgo: 33, sen: 30_000, failedReason: null },
  { daysAgo: 64, sen: 15_000, failedReason: 'The receiving bank sent the money back.' },
];

/** The newest first. */
export const withdrawals = shelf((store): Withdrawal[] =>
  bankAccountsOf(store, CHEN.id).flatMap((bankAccountSnapshot, index) => {
    const past = CHENS[index];
    // An account without a counterpart in CHENS gets no past withdrawal.
    if (!past) return [];
    // The paid one was submitted 33 days ago and paid two days later, 31 days ago.
    const { daysAgo, sen, failedReason } = past;
    return {
      id: `past-withdrawal-${index + 1}`,
      personId: CHEN.id,
      source: 'MASTER_CONSULTATION',
      status: failedReason ? 'PAYOUT_FAILED' : 'PAID',
      sen,
      bankAccountSnapshot,
      submittedAt: store.clock.iso(-daysAgo * DAY_MS),
      payoutAt: failedReason ? null : store.clock.iso((2 - daysAgo) * DAY_MS),
      failedReason,
    };
  }),
);

export const withdrawalsOf = (store: Store, earner: Earner) =>
  store
    .get(withdrawals)
    .filter(({ personId, source }) => personId === earner.personId && source === earner.source);

export const ringgit = (sen: number) => (sen / 100).toFixed(2);
/**
 * Rounds because the product may miss a whole number: 1.15 * 100 is 114.99999999999999, which has
 * to become 115.
 */
export const toSen = (amount: number | string) => Math.round(Number(amount) * 100);
