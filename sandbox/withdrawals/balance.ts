/*
 * Works out what an earner can withdraw, afresh on each call and in whole sen. Credits come from
 * gifts or from consultations, depending on the earner's source. Frozen and paid withdrawals are
 * then taken off, and what has yet to mature is held back. A new withdrawal is checked against the
 * available amount that comes out here.
 */
import type { WithdrawHome } from '@orlavo/shared-types/withdrawal';
import { DAY_MS } from '../clock';
import { giftIncomesOf } from '../earnings/gift-income';
import { ownMaster } from '../masters/masters';
import { servedBy } from '../masters/served';
import type { Store } from '../store';
import { bankAccountsOf } from './bank-accounts';
import { type Earner, ringgit, toSen, type Withdrawal, withdrawalsOf } from './withdrawals';

const MATURITY_DAYS = 21;

const sumOf = (entries: { sen: number }[]) => entries.reduce((sum, { sen }) => sum + sen, 0);
/**
 * Drops trailing zeros, unlike ringgit: 6150 sen gives 61.5, not 61.50.
 */
const beans = (sen: number) => String(sen / 100);

function creditsOf(store: Store, { personId, source }: Earner) {
  const credit = (coins: number, at: string) => ({
    sen: toSen(coins),
    maturesAt: Date.parse(at) + MATURITY_DAYS * DAY_MS,
  });
  return source === 'USER_EARNINGS'
    ? giftIncomesOf(store, personId).map(({ amount, occurredAt }) => credit(amount, occurredAt))
    : servedBy(store, ownMaster(store, personId)).map(({ income, completedAt }) =>
        credit(income, completedAt),
      );
}

/** No balance is stored: it is what was earned, less what is paid out or on its way. A coin earned is worth RM 1. */
export function withdrawHomeOf(store: Store, earner: Earner): WithdrawHome {
  const credits = creditsOf(store, earner);
  // A credit that matures at this very moment already counts as mature.
  const maturing = credits.filter(({ maturesAt }) => maturesAt > store.clock.now());
  // A failed payout is in neither sum below, so its money is back in the balance without a refund
  // step.
  const withdrawn = (wanted: Withdrawal['status']) =>
    sumOf(withdrawalsOf(store, earner).filter(({ status }) => status === wanted));
  const frozen = withdrawn('PENDING_PAYOUT');
  const paid = withdrawn('PAID');
  // With 100,000 sen earned, 20,000 frozen and 30,000 paid, 50,000 are held. If 10,000 of the
  // credits are still maturing, 40,000 can be withdrawn.
  const held = sumOf(credits) - frozen - paid;
  const pending = sumOf(maturing);
  // The last entry is the next to mature only as long as the credits come newest first.
  const next = maturing.at(-1);
  return {
    availableAmount: ringgit(held - pending),
    frozenAmount: ringgit(frozen),
    pendingMaturityAmount: ringgit(pending),
    displayCurrency: 'RM',
    availableBeanBalance: beans(held),
    withdrawableBeanBalance: beans(held - pending),
    frozenBeanBalance: beans(frozen),
    lifetimeDebitedBeanAmount: beans(paid),
    pendingMaturityBeanBalance: beans(pending),
    beanCurrency: 'OrlavoBean',
    bankAccounts: bankAccountsOf(store, earner.personId),
    quoteRequired: false,
    incomeMaturityDays: MATURITY_DAYS,
    nextMaturityAt: next ? new Date(next.maturesAt).toISOString() : null,
  };
}
