/*
 * Reads the banks and bank accounts for withdrawals and adds an account, checking the server's
 * answers against shared schemas. The three calls go through one helper, which tries the plain
 * path first and the /master path second.
 */
import {
  type CreateMasterWithdrawBankAccountRequest,
  createMasterWithdrawBankAccountRequestSchema,
  createMasterWithdrawBankAccountResponseSchema,
  getMasterWithdrawBankAccountsResponseSchema,
  getMasterWithdrawBanksResponseSchema,
} from '@orlavo/shared-types/master';
import { getErrorStatus } from '@/core/failure';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

// An older server has these under /master only.
async function withLegacyBankEndpointFallback(suffix: string, send: (url: string) => Promise<unknown>) {
  try {
    return await send(buildApiUrl(`/withdraw/${suffix}`));
  } catch (error) {
    const status = getErrorStatus(error);
    // Just a missing route or method leads to the second try. A 500, or an error without a status,
    // is rethrown, so a POST with an unclear result isn't sent again here.
    if (status !== 404 && status !== 405) throw error;
    return send(buildApiUrl(`/master/withdraw/${suffix}`));
  }
}

export const getWithdrawalBanks = async () =>
  lenient(getMasterWithdrawBanksResponseSchema).parse(await withLegacyBankEndpointFallback('banks', apiGet));

export const getWithdrawalBankAccounts = async () =>
  lenient(getMasterWithdrawBankAccountsResponseSchema).parse(
    await withLegacyBankEndpointFallback('bank-accounts', apiGet),
  );

export async function createWithdrawalBankAccount(account: CreateMasterWithdrawBankAccountRequest) {
  // Parsed before sending: an invalid account throws without any request, and both paths get the
  // same body.
  const body = createMasterWithdrawBankAccountRequestSchema.parse(account);
  return createMasterWithdrawBankAccountResponseSchema.parse(
    await withLegacyBankEndpointFallback('bank-accounts', (url) => apiPost(url, body)),
  );
}
