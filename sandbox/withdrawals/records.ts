/*
 * Turns a stored withdrawal into the shapes that the contracts ask for, from the plain record to
 * the master's history row and the full master record, which build on one another. Where two
 * sources share a field name, the one spread or written later wins, so the order of the lines
 * matters.
 */
import type { MasterWithdrawHistoryItem, MasterWithdrawRequest } from '@orlavo/shared-types/master';
import type { WithdrawPreview, WithdrawRequest } from '@orlavo/shared-types/withdrawal';
import { ringgit, type Withdrawal } from './withdrawals';

const SHOWN_AS = { PENDING_PAYOUT: 'Processing', PAID: 'Completed', PAYOUT_FAILED: 'Failed' } as const;

/**
 * The reference number is made of the digits of payoutAt: 2030-01-02T03:04:05.000Z gives
 * PO20300102030405000. It stays null until the money is paid.
 */
export const recordOf = (withdrawal: Withdrawal): WithdrawRequest => ({
  ...withdrawal,
  withdrawRequestId: withdrawal.id,
  withdrawSource: withdrawal.source,
  userVisibleStatus: SHOWN_AS[withdrawal.status],
  amount: ringgit(withdrawal.sen),
  submitCurrency: 'RM',
  payoutReferenceNo: withdrawal.payoutAt && `PO${withdrawal.payoutAt.replace(/\D/g, '')}`,
  payoutRemark: null,
  payoutFailedReason: withdrawal.failedReason,
});

/**
 * The account goes first, since its createdAt tells when the account was added and has to give way
 * to the time of the withdrawal.
 */
export const historyRowOf = (withdrawal: Withdrawal): MasterWithdrawHistoryItem => ({
  ...withdrawal.bankAccountSnapshot,
  ...recordOf(withdrawal),
  createdAt: withdrawal.submittedAt,
  internalStatus: withdrawal.status,
  frozenBeanAmount: ringgit(withdrawal.sen),
  failedReason: withdrawal.failedReason,
  failedReasonCode: withdrawal.failedReason && 'BANK_REJECTED',
  canShowFailedReason: withdrawal.failedReason !== null,
});

export const masterRecordOf = (withdrawal: Withdrawal, preview: WithdrawPreview): MasterWithdrawRequest => ({
  ...preview,
  ...recordOf(withdrawal),
  ...historyRowOf(withdrawal),
  frozenBeanAmountSnapshot: preview.frozenBeanAmount,
  beanCurrencySnapshot: preview.beanCurrency,
  exchangeRateSnapshot: preview.exchangeRate,
  feeAmountSnapshot: preview.feeAmount,
  feeRuleVersion: null,
  estimatedReceiveAmountSnapshot: preview.estimatedReceiveAmount,
  receiveCurrencySnapshot: preview.receiveCurrency,
});
