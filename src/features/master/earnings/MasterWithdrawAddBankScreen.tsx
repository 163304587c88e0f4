/*
 * Joins the shared add-bank screen to the master's banks and account creation. The hooks are
 * called inside the props, so they run on each render of this component and must stay free of
 * conditions.
 */
import { WithdrawalAddBankScreen } from '@/features/withdrawal/public/add-bank';
import { MastersOnly } from '../MastersOnly';
import { useCreateMasterWithdrawBankAccount, useMasterWithdrawBanks } from './use-master-withdrawal';

export const MasterWithdrawAddBankScreen = () => (
  <MastersOnly>
    <WithdrawalAddBankScreen
      banksState={useMasterWithdrawBanks()}
      createBankAccountMutation={useCreateMasterWithdrawBankAccount()}
      withdrawRoute="/master-withdraw"
      analyticsPrefix="master.master_withdraw_add_bank"
      confirmAnalyticsPrefix="master.master_withdraw_confirm_modal"
      translationNamespace="master"
    />
  </MastersOnly>
);
