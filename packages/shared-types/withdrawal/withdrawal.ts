/*
 * Describes the withdrawal exchange from start to end: the home screen's balances, a preview of an
 * amount to one bank account, the stored request, and the paged history of such requests. Amounts
 * stay decimal text throughout, built on the two schemas of amount.ts, and the bank account
 * appears in full on the home screen but as a snapshot inside a request. These objects drop
 * unknown keys instead of refusing them. They check fields one by one, so agreement between fields
 * is up to the code that fills them.
 */
import { z } from 'zod';
import { countSchema, numberLikeSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import { nonNegativeAmountSchema, positiveAmountSchema } from './amount';
import { withdrawBankAccountSchema, withdrawBankAccountSnapshotSchema } from './bank-accounts';

export const withdrawBusinessErrorCodeSchema = z.enum([
  'WITHDRAW_SERVICE_UNAVAILABLE',
  'IDENTITY_VERIFICATION_REQUIRED',
  'WITHDRAW_BANK_ACCOUNT_NAME_MISMATCH',
  'WITHDRAW_INVALID_AMOUNT',
  'WITHDRAW_INSUFFICIENT_MATURE_BALANCE',
  'WITHDRAW_BANK_ACCOUNT_NOT_FOUND',
  'WITHDRAW_REQUEST_NOT_FOUND',
]);
export type WithdrawBusinessErrorCode = z.infer<typeof withdrawBusinessErrorCodeSchema>;

/**
 * The code is one of the listed values, while status is free text and may be left out.
 */
export const withdrawBusinessErrorResponseSchema = z.object({
  code: withdrawBusinessErrorCodeSchema,
  message: trimmedText(),
  status: trimmedText().optional(),
});
export type WithdrawBusinessErrorResponse = z.infer<typeof withdrawBusinessErrorResponseSchema>;

export const withdrawSourceSchema = z.enum(['MASTER_CONSULTATION', 'USER_EARNINGS']);
export type WithdrawSource = z.infer<typeof withdrawSourceSchema>;

export const withdrawCycleTypeSchema = z.enum(['calendar_month', 'calendar_day']);
export type WithdrawCycleType = z.infer<typeof withdrawCycleTypeSchema>;

/**
 * withdrawableBeanBalance may be missing, so readers must allow for undefined. nextMaturityAt must
 * be present, with null where there is no date to give.
 */
export const withdrawHomeSchema = z.object({
  availableAmount: nonNegativeAmountSchema,
  frozenAmount: nonNegativeAmountSchema,
  displayCurrency: trimmedText(),
  availableBeanBalance: nonNegativeAmountSchema,
  withdrawableBeanBalance: nonNegativeAmountSchema.optional(),
  frozenBeanBalance: nonNegativeAmountSchema,
  lifetimeDebitedBeanAmount: nonNegativeAmountSchema,
  beanCurrency: trimmedText(),
  bankAccounts: z.array(withdrawBankAccountSchema),
  quoteRequired: z.boolean(),
  pendingMaturityAmount: nonNegativeAmountSchema,
  pendingMaturityBeanBalance: nonNegativeAmountSchema,
  incomeMaturityDays: positiveIntSchema,
  nextMaturityAt: utcDateTimeSchema.nullable(),
});
export type WithdrawHome = z.infer<typeof withdrawHomeSchema>;

export const createWithdrawPreviewRequestSchema = z.object({
  amount: positiveAmountSchema,
  bankAccountId: trimmedText(),
});
export type CreateWithdrawPreviewRequest = z.infer<typeof createWithdrawPreviewRequestSchema>;
/**
 * The same schema object under a second name: a field added for the preview is at once required of
 * the real request too.
 */
export const createWithdrawRequestSchema = createWithdrawPreviewRequestSchema;

/**
 * The exchange fields, the estimated receipt and the block reasons may be null, but their keys
 * must be there. An estimated receipt of "0" is refused, so an unknown one has to be null; a fee
 * of "0" is fine. The schema accepts any mix of canSubmit, blockReasonCode and quoteAvailability.
 */
export const withdrawPreviewSchema = z.object({
  amount: positiveAmountSchema,
  submitCurrency: trimmedText(),
  bankAccountId: trimmedText(),
  bankName: trimmedText(),
  accountNumberMasked: trimmedText(),
  feeAmount: nonNegativeAmountSchema,
  estimatedArrivalText: trimmedText(),
  frozenBeanAmount: positiveAmountSchema,
  beanCurrency: trimmedText(),
  exchangeRate: positiveAmountSchema.nullable(),
  exchangeRateSource: trimmedText().nullable(),
  exchangeRateAt: utcDateTimeSchema.nullable(),
  exchangeRateExpiresAt: utcDateTimeSchema.nullable(),
  exchangeRuleVersion: trimmedText().nullable(),
  roundingRule: trimmedText().nullable(),
  estimatedReceiveAmount: positiveAmountSchema.nullable(),
  receiveCurrency: trimmedText().nullable(),
  canSubmit: z.boolean(),
  blockReasonCode: trimmedText().nullable(),
  blockReason: trimmedText().nullable(),
  quoteAvailability: z.enum(['available', 'unavailable']),
});
export type WithdrawPreview = z.infer<typeof withdrawPreviewSchema>;

/**
 * Carries two statuses, one with payout codes and one with words for the user, and doesn't check
 * that they match. The payout fields are null until there is something to say, and their keys are
 * still required; payoutProofUrl alone may also be absent.
 */
export const withdrawRequestSchema = z.object({
  withdrawRequestId: trimmedText(),
  withdrawSource: withdrawSourceSchema,
  status: z.enum(['PENDING_PAYOUT', 'PAID', 'PAYOUT_FAILED']),
  userVisibleStatus: z.enum(['Processing', 'Completed', 'Failed']),
  amount: positiveAmountSchema,
  submitCurrency: trimmedText(),
  bankAccountSnapshot: withdrawBankAccountSnapshotSchema,
  submittedAt: utcDateTimeSchema,
  payoutAt: utcDateTimeSchema.nullable(),
  payoutReferenceNo: trimmedText().nullable(),
  payoutRemark: trimmedText().nullable(),
  payoutFailedReason: trimmedText().nullable(),
  payoutProofUrl: z.url().nullish(),
});
export type WithdrawRequest = z.infer<typeof withdrawRequestSchema>;

/**
 * An empty query gives page 1 with 20 items. Pages count from 1, so "0" is refused, and so is a
 * pageSize of 51.
 */
export const withdrawHistoryQuerySchema = z.object({
  page: numberLikeSchema.int().min(1).default(1),
  pageSize: numberLikeSchema.int().min(1).max(50).default(20),
});
export type WithdrawHistoryQuery = z.infer<typeof withdrawHistoryQuerySchema>;

export const withdrawHistoryPageSchema = z.object({
  items: z.array(withdrawRequestSchema),
  page: positiveIntSchema,
  pageSize: positiveIntSchema,
  total: countSchema,
  hasMore: z.boolean(),
});
export type WithdrawHistoryPage = z.infer<typeof withdrawHistoryPageSchema>;
