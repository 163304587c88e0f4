/*
 * Binds the shared withdrawal hooks to the user-earnings client, so that screens needn't pass it
 * themselves. The query keys come from the same client's scope.
 */
import {
  createWithdrawalQueryKeys,
  useCreateWithdrawalBankAccount,
  useCreateWithdrawalPreview,
  useCreateWithdrawalRequest,
  useWithdrawalBanks,
  useWithdrawalHistory,
  useWithdrawalHome,
  type WithdrawalHistoryParams,
} from '@/features/withdrawal/public/client';
import { userEarningsWithdrawalClient as client } from './user-withdrawal.service';

/**
 * Exported so that other code can name these cache entries without rebuilding their keys.
 */
export const {
  home: USER_EARNINGS_WITHDRAW_HOME_QUERY_KEY,
  banks: USER_EARNINGS_WITHDRAW_BANKS_QUERY_KEY,
  history: USER_EARNINGS_WITHDRAW_HISTORY_QUERY_KEY,
} = createWithdrawalQueryKeys(client.queryScope);

export const useUserEarningsWithdrawalHome = () => useWithdrawalHome(client);
export const useUserEarningsWithdrawalBanks = () => useWithdrawalBanks(client);
export const useUserEarningsWithdrawalHistory = (params?: WithdrawalHistoryParams) =>
  useWithdrawalHistory(client, params);
/**
 * The three mutations go through the same client as the queries above, so nothing here mixes in
 * another source's routes.
 */
export const useCreateUserEarningsWithdrawalBankAccount = () => useCreateWithdrawalBankAccount(client);
export const useCreateUserEarningsWithdrawalPreview = () => useCreateWithdrawalPreview(client);
export const useCreateUserEarningsWithdrawalRequest = () => useCreateWithdrawalRequest(client);
