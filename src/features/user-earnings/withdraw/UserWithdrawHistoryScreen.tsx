/*
 * Shows the shared withdrawal history filled with user earnings, asking for the first page of 20
 * requests.
 */
import { WithdrawalHistoryScreen } from '@/features/withdrawal/public/history';
import { useUserEarningsWithdrawalHistory } from './use-user-withdrawal';

export const UserWithdrawHistoryScreen = () => (
  <WithdrawalHistoryScreen
    historyState={useUserEarningsWithdrawalHistory({ page: 1, pageSize: 20 })}
    translationNamespace="profile"
  />
);
