export * from '../hooks/use-user-withdrawal';
export { userEarningsWithdrawalClient } from '../services/user-withdrawal.service';
