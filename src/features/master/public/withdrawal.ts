export { masterWithdrawalClient } from '../earnings/master-withdrawal.service';
export * from '../earnings/use-master-withdrawal';
