/*
 * Binds the shared withdrawal hooks to the master's client, so screens needn't know of it. Home,
 * preview and request take a master id, which may be undefined while the record loads.
 */
import {
  type OwnerId,
  useCreateWithdrawalBankAccount,
  useCreateWithdrawalPreview,
  useCreateWithdrawalRequest,
  useWithdrawalBankAccounts,
  useWithdrawalBanks,
  useWithdrawalHistory,
  useWithdrawalHome,
  type WithdrawalHistoryParams,
} from '@/features/withdrawal/public/client';
import { masterWithdrawalClient as client } from './master-withdrawal.service';

export const useMasterWithdrawHome = (masterId?: OwnerId) => useWithdrawalHome(client, masterId);
export const useMasterWithdrawBanks = () => useWithdrawalBanks(client);
export const useMasterWithdrawBankAccounts = () => useWithdrawalBankAccounts(client);
export const useMasterWithdrawHistory = (params?: WithdrawalHistoryParams) =>
  useWithdrawalHistory(client, params);
/**
 * Takes no master id, like the hooks for banks, accounts and history: their requests aren't
 * addressed to one master.
 */
export const useCreateMasterWithdrawBankAccount = () => useCreateWithdrawalBankAccount(client);
export const useCreateMasterWithdrawPreview = (masterId?: OwnerId) =>
  useCreateWithdrawalPreview(client, masterId);
export const useCreateMasterWithdrawRequest = (masterId?: OwnerId) =>
  useCreateWithdrawalRequest(client, masterId);
