/*
 * Connects the shared withdrawal feature to the routes for user earnings. The functions parse what
 * they send and what they receive, then reshape answers into the form which the shared client
 * expects. The object at the end gathers them, together with the shared functions for banks and
 * bank accounts, and is what the hooks use.
 */
import { REQUEST_ID_HEADER } from '@orlavo/shared-types/auth-constants';
import {
  createWithdrawPreviewRequestSchema,
  createWithdrawRequestSchema,
  type WithdrawRequest,
  withdrawHistoryPageSchema,
  withdrawHistoryQuerySchema,
  withdrawHomeSchema,
  withdrawPreviewSchema,
  withdrawRequestSchema,
} from '@orlavo/shared-types/withdrawal';
import {
  createWithdrawalBankAccount,
  getWithdrawalBankAccounts,
  getWithdrawalBanks,
  type WithdrawalBody,
  type WithdrawalClient,
  type WithdrawalHistoryItem,
  type WithdrawalHistoryParams,
} from '@/features/withdrawal/public/client';
import { apiGet, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';
import { lenient } from '@/services/api/lenient';

const urlOf = (path: string) => buildApiUrl(`/me/user-earnings/withdraw${path}`);

export const getUserEarningsWithdrawalHome = async () => ({
  home: lenient(withdrawHomeSchema).parse(await apiGet(urlOf('/home'))),
});

/**
 * The shared client expects the preview under a `preview` key, so the bare answer is wrapped.
 */
export async function createUserEarningsWithdrawalPreview(body: WithdrawalBody) {
  const answer = await apiPost(urlOf('/preview'), createWithdrawPreviewRequestSchema.parse(body));
  return { preview: withdrawPreviewSchema.parse(answer) };
}

/**
 * The request id travels as a header and not in the body; without one, no extra header is set. A
 * caller that repeats a request can pass the same id again.
 */
export async function createUserEarningsWithdrawalRequest(body: WithdrawalBody, requestId?: string) {
  const answer = await apiPost(urlOf('/requests'), createWithdrawRequestSchema.parse(body), {
    headers: requestId ? { [REQUEST_ID_HEADER]: requestId } : undefined,
  });
  // The whole answer has to fit the schema, though only its id is handed on.
  return { withdrawRequest: { withdrawRequestId: withdrawRequestSchema.parse(answer).withdrawRequestId } };
}

export const getUserEarningsWithdrawalRequest = async (withdrawRequestId: string) =>
  withdrawRequestSchema.parse(await apiGet(urlOf(apiPath`/requests/${withdrawRequestId}`)));

/**
 * Flattens the bank account snapshot into the history item and renames some fields, such as
 * `submittedAt` to `createdAt`. The reason may be shown only when there is one: null or an empty
 * text gives false.
 */
const toWithdrawalHistoryItem = ({
  bankAccountSnapshot: account,
  ...request
}: WithdrawRequest): WithdrawalHistoryItem => ({
  withdrawRequestId: request.withdrawRequestId,
  bankName: account.bankName,
  logoUrl: account.logoUrl,
  accountNumberMasked: account.accountNumberMasked,
  createdAt: request.submittedAt,
  status: request.status,
  userVisibleStatus: request.userVisibleStatus,
  amount: request.amount,
  submitCurrency: request.submitCurrency,
  failedReason: request.payoutFailedReason,
  failedReasonCode: null,
  canShowFailedReason: Boolean(request.payoutFailedReason),
});

/**
 * Without params the schema parses an empty object. Only the items are mapped; the page's other
 * fields pass through as they came.
 */
export async function getUserEarningsWithdrawalHistory(params: WithdrawalHistoryParams = {}) {
  const path = withQuery('/requests', withdrawHistoryQuerySchema.parse(params));
  const page = lenient(withdrawHistoryPageSchema).parse(await apiGet(urlOf(path)));
  return { page: { ...page, items: page.items.map(toWithdrawalHistoryItem) } };
}

export const userEarningsWithdrawalClient: WithdrawalClient = {
  source: 'USER_EARNINGS',
  queryScope: ['user-earnings', 'withdraw'],
  requiresOwnerId: false,
  getHome: getUserEarningsWithdrawalHome,
  getBanks: getWithdrawalBanks,
  getBankAccounts: getWithdrawalBankAccounts,
  createBankAccount: createWithdrawalBankAccount,
  // The shared interface passes a first argument that these routes have no use for, so it is
  // dropped here and in the next entry.
  createPreview: (_, body) => createUserEarningsWithdrawalPreview(body),
  createRequest: (_, body, requestId) => createUserEarningsWithdrawalRequest(body, requestId),
  getHistory: getUserEarningsWithdrawalHistory,
};
