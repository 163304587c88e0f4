/*
 * Talks to the server about a master's withdrawals and fits the answers to the shape that the
 * shared withdrawal feature expects. Bodies and query parameters pass a schema before they are
 * sent, and answers pass one before they are used, so a mismatch rejects the call. The client
 * object at the end gathers these functions for the shared hooks.
 */
import { REQUEST_ID_HEADER } from '@orlavo/shared-types/auth-constants';
import {
  createMasterWithdrawPreviewRequestSchema,
  createMasterWithdrawPreviewResponseSchema,
  createMasterWithdrawRequestResponseSchema,
  createMasterWithdrawRequestSchema,
  getMasterWithdrawHistoryResponseSchema,
  getMasterWithdrawHomeParamsSchema,
  getMasterWithdrawHomeResponseSchema,
  type MasterWithdrawHistoryItem,
  masterWithdrawHistoryQuerySchema,
} from '@orlavo/shared-types/master';
import {
  createWithdrawalBankAccount,
  getWithdrawalBankAccounts,
  getWithdrawalBanks,
  type OwnerId,
  type WithdrawalBody,
  type WithdrawalClient,
  type WithdrawalHistoryItem,
  type WithdrawalHistoryParams,
} from '@/features/withdrawal/public/client';
import { apiGet, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';
import { lenient } from '@/services/api/lenient';

/**
 * Builds the address for one master: the subject 'home' gives `/master/{masterId}/withdraw/home`.
 * An owner that the schema refuses throws here, before a request is made.
 */
function urlOf(owner: OwnerId, subject: string) {
  const { masterId } = getMasterWithdrawHomeParamsSchema.parse({ masterId: owner });
  return buildApiUrl(apiPath`/master/${masterId}/withdraw/${subject}`);
}

export const getMasterWithdrawHome = async (masterId: OwnerId) =>
  lenient(getMasterWithdrawHomeResponseSchema).parse(await apiGet(urlOf(masterId, 'home')));

/**
 * Banks and bank accounts aren't specific to masters, so the shared functions serve as they are.
 */
export const getMasterWithdrawBanks = getWithdrawalBanks;
export const getMasterWithdrawBankAccounts = getWithdrawalBankAccounts;
export const createMasterWithdrawBankAccount = createWithdrawalBankAccount;

export const createMasterWithdrawPreview = async (masterId: OwnerId, body: WithdrawalBody) =>
  createMasterWithdrawPreviewResponseSchema.parse(
    await apiPost(urlOf(masterId, 'preview'), createMasterWithdrawPreviewRequestSchema.parse(body)),
  );

/**
 * `requestId` travels in a header, not in the body. Without one, or with an empty one, no such
 * header is set.
 */
export async function createMasterWithdrawRequest(
  masterId: OwnerId,
  body: WithdrawalBody,
  requestId?: string,
) {
  const answer = await apiPost(urlOf(masterId, 'requests'), createMasterWithdrawRequestSchema.parse(body), {
    headers: requestId ? { [REQUEST_ID_HEADER]: requestId } : undefined,
  });
  // Only the id is passed on. Other fields of the answer end here, so a caller that needs one must
  // have it added to the return value.
  const { withdrawRequestId } = createMasterWithdrawRequestResponseSchema.parse(answer).withdrawRequest;
  return { withdrawRequest: { withdrawRequestId } };
}

/**
 * Drops `frozenBeanAmount` and hands on `internalStatus` under the name `status`. The spread comes
 * first, so a `status` in the row would be replaced by the internal one.
 */
const toWithdrawalHistoryItem = ({
  internalStatus,
  frozenBeanAmount: _,
  ...row
}: MasterWithdrawHistoryItem): WithdrawalHistoryItem => ({ ...row, status: internalStatus });

/**
 * Unlike home, preview and request, the path carries no master id. The page's other fields are
 * kept and only its items are converted.
 */
export async function getMasterWithdrawHistory(params: WithdrawalHistoryParams = {}) {
  const path = withQuery('/master/withdraw/requests', masterWithdrawHistoryQuerySchema.parse(params));
  const { page } = getMasterWithdrawHistoryResponseSchema.parse(await apiGet(buildApiUrl(path)));
  return { page: { ...page, items: page.items.map(toWithdrawalHistoryItem) } };
}

/**
 * `requiresOwnerId` matches the functions for home, preview and request, which take the master id
 * as their first argument. The order of arguments must stay the same here, since the shared code
 * calls them by position.
 */
export const masterWithdrawalClient: WithdrawalClient = {
  source: 'MASTER_CONSULTATION',
  queryScope: ['master', 'withdraw'],
  requiresOwnerId: true,
  getHome: getMasterWithdrawHome,
  getBanks: getMasterWithdrawBanks,
  getBankAccounts: getMasterWithdrawBankAccounts,
  createBankAccount: createMasterWithdrawBankAccount,
  createPreview: createMasterWithdrawPreview,
  createRequest: createMasterWithdrawRequest,
  getHistory: getMasterWithdrawHistory,
};
