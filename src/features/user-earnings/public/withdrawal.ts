export * from '../withdraw/use-user-withdrawal';
export {
  getUserEarningsWithdrawalRequest,
  userEarningsWithdrawalClient,
} from '../withdraw/user-withdrawal.service';
