export { WithdrawalHistoryScreen } from '../history/WithdrawalHistoryScreen';
