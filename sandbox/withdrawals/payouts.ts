/*
 * Quotes a withdrawal and carries it out, both through the same checks: a verified owner, an
 * account of their own, then the amount. An obstacle in the amount is only reported by a quote,
 * but makes a withdrawal throw before anything is stored. An accepted one joins the shared list as
 * PENDING_PAYOUT, which freezes its sum. A timer on the store's clock later settles that same
 * object as paid or failed and tells the earner.
 */
import type { CreateWithdrawPreviewRequest, WithdrawPreview } from '@orlavo/shared-types/withdrawal';
import { MINUTE_MS } from '../clock';
import { currentPeriod, isWithin } from '../earnings/periods';
import { message, notify } from '../notifications/notifications';
import { notice } from '../notifications/words';
import { newId } from '../people/people';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { withdrawHomeOf } from './balance';
import { bankAccountsOf, verifiedNameOf } from './bank-accounts';
import { type Earner, ringgit, toSen, type Withdrawal, withdrawals, withdrawalsOf } from './withdrawals';

const PAYOUT_MS = 2 * MINUTE_MS;
/**
 * RM 50.00, and the maximum below is RM 9,999.00. Both limits are themselves allowed.
 */
const MIN_SEN = 5000;
const MAX_SEN = 999_900;
/** Whole, since a fraction would lose the half that is to be rounded up. */
const FEN_PER_RINGGIT = 163;

/**
 * The first code of each pair is for masters, the second for user earnings, where three different
 * faults share WITHDRAW_INVALID_AMOUNT. The routes' clients see these codes, both in quotes and in
 * refusals.
 */
const CODES = {
  account: ['MASTER_WITHDRAW_BANK_ACCOUNT_NOT_FOUND', 'WITHDRAW_BANK_ACCOUNT_NOT_FOUND'],
  fraction: ['MASTER_WITHDRAW_INVALID_AMOUNT', 'WITHDRAW_INVALID_AMOUNT'],
  small: ['MASTER_WITHDRAW_AMOUNT_BELOW_MINIMUM', 'WITHDRAW_INVALID_AMOUNT'],
  large: ['MASTER_WITHDRAW_AMOUNT_ABOVE_MAXIMUM', 'WITHDRAW_INVALID_AMOUNT'],
  balance: ['MASTER_WITHDRAW_INSUFFICIENT_BALANCE', 'WITHDRAW_INSUFFICIENT_MATURE_BALANCE'],
} as const;

const isMaster = ({ source }: Earner) => source === 'MASTER_CONSULTATION';
const codeFor = (earner: Earner, fault: keyof typeof CODES) => CODES[fault][isMaster(earner) ? 0 : 1];

/**
 * Holds for one payout only: payOut clears it as it reads it.
 */
export const bank = shelf(() => ({ nextFailure: null as string | null }));

/**
 * The first obstacle found is the one reported, so the order of the checks decides which code an
 * amount with several faults gets.
 */
function obstacleTo(store: Store, earner: Earner, amount: string): string | null {
  const sen = toSen(amount);
  // Looks at the text, because toSen has already rounded a third decimal away. Even 50.000 is
  // refused.
  if (/\.\d{3}/.test(amount)) return codeFor(earner, 'fraction');
  if (sen < MIN_SEN) return codeFor(earner, 'small');
  if (sen > MAX_SEN) return codeFor(earner, 'large');
  // The available amount leaves out what is maturing, frozen or paid, so the same money can't be
  // withdrawn twice.
  if (sen > toSen(withdrawHomeOf(store, earner).availableAmount)) return codeFor(earner, 'balance');
  const month = currentPeriod(store, 'thisMonth');
  // A pending or paid withdrawal uses up the month's turn, but a failed one doesn't, so the earner
  // can try again. Only masters are held to this limit.
  const hasHadTurn = withdrawalsOf(store, earner).some(
    ({ status, submittedAt }) => status !== 'PAYOUT_FAILED' && isWithin(submittedAt, month),
  );
  return isMaster(earner) && hasHadTurn ? 'MASTER_WITHDRAW_CYCLE_LIMIT_REACHED' : null;
}

function ownAccount(store: Store, earner: Earner, id: string) {
  // Called for its refusal alone. It comes first, so somebody unverified is told to verify even if
  // the account doesn't exist either.
  verifiedNameOf(store, earner.personId);
  const account = bankAccountsOf(store, earner.personId).find(({ bankAccountId }) => bankAccountId === id);
  if (!account) throw new Refusal(404, codeFor(earner, 'account'), 'There is no such bank account.');
  return account;
}

export function quote(
  store: Store,
  earner: Earner,
  { amount, bankAccountId }: CreateWithdrawPreviewRequest,
): WithdrawPreview {
  const account = ownAccount(store, earner, bankAccountId);
  const obstacle = obstacleTo(store, earner, amount);
  // Nothing is exchanged for an account at home, so all fields about the rate are null there.
  const abroad = (value: string) => (account.countryCode === 'CN' ? value : null);
  return {
    ...account,
    amount,
    submitCurrency: 'RM',
    feeAmount: '0.00',
    estimatedArrivalText: account.arrivalTimeText,
    frozenBeanAmount: amount,
    beanCurrency: 'OrlavoBean',
    exchangeRate: abroad(ringgit(FEN_PER_RINGGIT)),
    exchangeRateSource: abroad('fixed'),
    exchangeRateAt: abroad(store.clock.iso()),
    exchangeRateExpiresAt: abroad(store.clock.iso(10 * MINUTE_MS)),
    exchangeRuleVersion: abroad('1'),
    roundingRule: abroad('half_up'),
    estimatedReceiveAmount: abroad(ringgit(Math.round((toSen(amount) * FEN_PER_RINGGIT) / 100))),
    receiveCurrency: abroad('CNY'),
    canSubmit: obstacle === null,
    blockReasonCode: obstacle,
    blockReason: obstacle && 'This withdrawal would be refused.',
    quoteAvailability: 'available',
  };
}

function tellEarner(store: Store, { id, personId, sen, failedReason }: Withdrawal) {
  const status = failedReason ? 'failed' : 'succeeded';
  const sum = ringgit(sen);
  const words = failedReason
    ? notice('withdrawalFailed', { sum, reason: failedReason })
    : notice('withdrawalPaid', { sum });
  notify(store, personId, {
    ...message(newId(), store.clock.iso(), words),
    category: 'account',
    type: `withdrawal_${status}`,
    action: { type: 'open_withdraw_history' },
    resource: { type: 'withdrawal', withdrawalId: id, status },
  });
}

function payOut(store: Store, withdrawal: Withdrawal) {
  // Read before it is cleared, so one planned failure strikes one payout and the next goes
  // through.
  const failedReason = store.get(bank).nextFailure;
  store.get(bank).nextFailure = null;
  withdrawal.failedReason = failedReason;
  // Changes the object that is in the shared list, so the next balance sees it: PAID moves the sum
  // from frozen to paid, and PAYOUT_FAILED gives it back.
  withdrawal.status = failedReason ? 'PAYOUT_FAILED' : 'PAID';
  withdrawal.payoutAt = failedReason ? null : store.clock.iso();
  // Last, since the message is worded by the failedReason set above.
  tellEarner(store, withdrawal);
}

/** The amount is frozen at once, and the bank answers a little later. */
export function withdraw(
  store: Store,
  earner: Earner,
  { amount, bankAccountId }: CreateWithdrawPreviewRequest,
) {
  // Kept with the withdrawal, so the history still shows the account after it has been closed.
  const bankAccountSnapshot = ownAccount(store, earner, bankAccountId);
  const obstacle = obstacleTo(store, earner, amount);
  if (obstacle) throw new Refusal(409, obstacle, 'This withdrawal is refused.');
  const withdrawal: Withdrawal = {
    ...earner,
    id: newId(),
    status: 'PENDING_PAYOUT',
    sen: toSen(amount),
    bankAccountSnapshot,
    submittedAt: store.clock.iso(),
    payoutAt: null,
    failedReason: null,
  };
  // Put in front to keep the list newest first. Nothing is awaited between the check of the
  // balance and this line, so two requests can't both pass on the same money.
  store.get(withdrawals).unshift(withdrawal);
  store.clock.after(PAYOUT_MS, () => payOut(store, withdrawal));
  return withdrawal;
}
