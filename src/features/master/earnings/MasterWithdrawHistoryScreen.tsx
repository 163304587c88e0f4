import { WithdrawalHistoryScreen } from '@/features/withdrawal/public/history';
import { useMasterWithdrawHistory } from '../queries/use-master-withdrawal';

export const MasterWithdrawHistoryScreen = () => (
  <WithdrawalHistoryScreen
    historyState={useMasterWithdrawHistory({ page: 1, pageSize: 20 })}
    translationNamespace="master"
  />
);
