export * from '../queries/use-master-withdrawal';
export { masterWithdrawalClient } from '../services/master-withdrawal.service';
