/*
 * Shows the first 20 withdrawals of a master in the shared history screen; no further page is
 * asked for here.
 */
import { WithdrawalHistoryScreen } from '@/features/withdrawal/public/history';
import { MastersOnly } from '../MastersOnly';
import { useMasterWithdrawHistory } from './use-master-withdrawal';

export const MasterWithdrawHistoryScreen = () => (
  <MastersOnly>
    <WithdrawalHistoryScreen
      historyState={useMasterWithdrawHistory({ page: 1, pageSize: 20 })}
      translationNamespace="master"
    />
  </MastersOnly>
);
