export * from '../hooks/use-user-withdrawal';
export {
  getUserEarningsWithdrawalRequest,
  userEarningsWithdrawalClient,
} from '../services/user-withdrawal.service';
