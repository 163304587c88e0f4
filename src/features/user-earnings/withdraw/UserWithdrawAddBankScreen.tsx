/*
 * Sets up the shared add-bank screen for user earnings: it hands over this feature's bank list and
 * create mutation, its own analytics ids, and the route of its withdrawal screen.
 */
import { WithdrawalAddBankScreen } from '@/features/withdrawal/public/add-bank';
import {
  useCreateUserEarningsWithdrawalBankAccount,
  useUserEarningsWithdrawalBanks,
} from './use-user-withdrawal';

export const UserWithdrawAddBankScreen = () => (
  <WithdrawalAddBankScreen
    banksState={useUserEarningsWithdrawalBanks()}
    createBankAccountMutation={useCreateUserEarningsWithdrawalBankAccount()}
    withdrawRoute="/user-withdraw"
    analyticsPrefix="profile.user_withdraw_add_bank"
    confirmAnalyticsPrefix="profile.user_withdraw_confirm_modal"
    translationNamespace="profile"
  />
);
