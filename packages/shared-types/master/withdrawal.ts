/*
 * Describes the messages of a master's withdrawal: home, preview, request, history, banks and bank
 * accounts. Much is taken from the shared withdrawal schemas, partly under a second name, so a
 * change there also changes the messages here. A request record holds the rate, the fee and the
 * bank account as snapshots, while a history row holds a shorter selection. Responses wrap their
 * payload under one named key, except the reply to a new bank account, which is empty.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText, utcDateTimeSchema } from '../common';
import {
  createWithdrawPreviewRequestSchema,
  nonNegativeAmountSchema,
  positiveAmountSchema,
  withdrawBankAccountSchema,
  withdrawBankAccountSnapshotSchema,
  withdrawBankCountrySchema,
  withdrawHistoryQuerySchema,
  withdrawHomeSchema,
  withdrawPreviewSchema,
  withdrawSourceSchema,
} from '../withdrawal';

// Statuses and reasons are open: screens know "Completed" and "Failed" and show the rest as under way.
const statusSchema = trimmedText();
/**
 * The key must be present even when there is no code: null passes, a missing key does not.
 */
const failedReasonCodeSchema = trimmedText().nullable();

export const getMasterWithdrawHomeParamsSchema = z.object({ masterId: trimmedText() });

/** Masters may be told less than users with earnings. */
export const masterWithdrawHomeSchema = withdrawHomeSchema
  .partial()
  .required({ availableAmount: true, bankAccounts: true });
/**
 * Only availableAmount and bankAccounts are sure to be present here. The order of the schema's
 * calls matters: partial loosens every field, then required tightens these two again; the other
 * way round, partial would undo required.
 */
export type MasterWithdrawHome = z.infer<typeof masterWithdrawHomeSchema>;

export const getMasterWithdrawHomeResponseSchema = z.object({ home: masterWithdrawHomeSchema });
export type GetMasterWithdrawHomeResponse = z.infer<typeof getMasterWithdrawHomeResponseSchema>;

/**
 * Preview and submission share one body schema, so a body that passed for the preview also passes
 * for the request.
 */
export const createMasterWithdrawPreviewRequestSchema = createWithdrawPreviewRequestSchema;
export const createMasterWithdrawRequestSchema = createWithdrawPreviewRequestSchema;

export const masterWithdrawPreviewSchema = withdrawPreviewSchema;
export const createMasterWithdrawPreviewResponseSchema = z.object({ preview: masterWithdrawPreviewSchema });
export type CreateMasterWithdrawPreviewResponse = z.infer<typeof createMasterWithdrawPreviewResponseSchema>;

/**
 * The rate, fee rule and receive fields must be sent even when null, while the payout fields may
 * be left out altogether. The fee uses nonNegativeAmountSchema where the other amounts use
 * positiveAmountSchema. Parsing does not hide a failure reason: with canShowFailedReason false the
 * text still comes through, so a screen has to look at the flag first.
 */
export const masterWithdrawRequestSchema = z.object({
  withdrawRequestId: trimmedText(),
  withdrawSource: withdrawSourceSchema.optional(),
  submittedAt: utcDateTimeSchema,
  internalStatus: statusSchema,
  userVisibleStatus: statusSchema,
  amount: positiveAmountSchema,
  submitCurrency: trimmedText(),
  frozenBeanAmountSnapshot: positiveAmountSchema,
  beanCurrencySnapshot: trimmedText(),
  exchangeRateSnapshot: positiveAmountSchema.nullable(),
  exchangeRateSource: trimmedText().nullable(),
  exchangeRateAt: utcDateTimeSchema.nullable(),
  exchangeRateExpiresAt: utcDateTimeSchema.nullable(),
  exchangeRuleVersion: trimmedText().nullable(),
  roundingRule: trimmedText().nullable(),
  feeAmountSnapshot: nonNegativeAmountSchema,
  feeRuleVersion: trimmedText().nullable(),
  estimatedReceiveAmountSnapshot: positiveAmountSchema.nullable(),
  receiveCurrencySnapshot: trimmedText().nullable(),
  bankAccountSnapshot: withdrawBankAccountSnapshotSchema,
  failedReason: trimmedText().nullable(),
  failedReasonCode: failedReasonCodeSchema,
  canShowFailedReason: z.boolean(),
  payoutAt: utcDateTimeSchema.nullish(),
  payoutReferenceNo: trimmedText().nullish(),
  payoutRemark: trimmedText().nullish(),
  payoutProofUrl: z.url().nullish(),
});
export type MasterWithdrawRequest = z.infer<typeof masterWithdrawRequestSchema>;

export const createMasterWithdrawRequestResponseSchema = z.object({
  withdrawRequest: masterWithdrawRequestSchema,
});
export type CreateMasterWithdrawRequestResponse = z.infer<typeof createMasterWithdrawRequestResponseSchema>;

export const masterWithdrawHistoryQuerySchema = withdrawHistoryQuerySchema;

/**
 * Some names differ from those of the full request: createdAt stands beside submittedAt there, and
 * frozenBeanAmount beside frozenBeanAmountSnapshot. Code that turns one into the other has to map
 * them.
 */
export const masterWithdrawHistoryItemSchema = z.object({
  withdrawRequestId: trimmedText(),
  bankName: trimmedText(),
  logoUrl: z.url().nullable(),
  accountNumberMasked: trimmedText(),
  createdAt: utcDateTimeSchema,
  internalStatus: statusSchema,
  userVisibleStatus: statusSchema,
  amount: positiveAmountSchema,
  submitCurrency: trimmedText(),
  frozenBeanAmount: positiveAmountSchema,
  failedReason: trimmedText().nullable(),
  failedReasonCode: failedReasonCodeSchema,
  canShowFailedReason: z.boolean(),
});
export type MasterWithdrawHistoryItem = z.infer<typeof masterWithdrawHistoryItemSchema>;

/**
 * Paged by page number, unlike the master list, which uses an offset. The sender sets hasMore
 * itself; it is not worked out from page, pageSize and total.
 */
export const masterWithdrawHistoryPageSchema = z.object({
  items: z.array(masterWithdrawHistoryItemSchema),
  page: positiveIntSchema,
  pageSize: positiveIntSchema,
  total: countSchema,
  hasMore: z.boolean(),
});
export type MasterWithdrawHistoryPage = z.infer<typeof masterWithdrawHistoryPageSchema>;

/**
 * The outer page is the whole page object and the inner one its number, so the number is read as
 * page.page.
 */
export const getMasterWithdrawHistoryResponseSchema = z.object({ page: masterWithdrawHistoryPageSchema });
export type GetMasterWithdrawHistoryResponse = z.infer<typeof getMasterWithdrawHistoryResponseSchema>;

// Banks and their accounts serve masters and users alike.

export const withdrawBankSchema = z.object({
  bankCode: trimmedText(),
  bankName: trimmedText(),
  countryCode: withdrawBankCountrySchema,
  logoUrl: z.url().nullish(),
  sortOrder: z.number().optional(),
  isEnabled: z.boolean().optional(),
});
/**
 * Neither sortOrder nor isEnabled has a default: left out, they stay undefined, and a test for a
 * falsy isEnabled would treat such a bank as disabled.
 */
export type WithdrawBank = z.infer<typeof withdrawBankSchema>;

export const getMasterWithdrawBanksResponseSchema = z.object({ banks: z.array(withdrawBankSchema) });
export type GetMasterWithdrawBanksResponse = z.infer<typeof getMasterWithdrawBanksResponseSchema>;

export const getMasterWithdrawBankAccountsResponseSchema = z.object({
  bankAccounts: z.array(withdrawBankAccountSchema),
});
export type GetMasterWithdrawBankAccountsResponse = z.infer<
  typeof getMasterWithdrawBankAccountsResponseSchema
>;

/**
 * All six fields are required. Bank code, bank name and country are each checked alone, not
 * against one another. The account number is sent here as accountNumber, while a history row
 * carries accountNumberMasked.
 */
export const createMasterWithdrawBankAccountRequestSchema = z.object({
  bankCode: trimmedText(),
  bankName: trimmedText(),
  countryCode: withdrawBankCountrySchema,
  accountHolderName: trimmedText(),
  accountNumber: trimmedText(),
  mobileNumber: trimmedText(),
});
export type CreateMasterWithdrawBankAccountRequest = z.infer<
  typeof createMasterWithdrawBankAccountRequestSchema
>;

/** The new account is read with the list. */
export const createMasterWithdrawBankAccountResponseSchema = z.object({});
