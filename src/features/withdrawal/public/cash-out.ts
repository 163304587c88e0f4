export { WithdrawalScreen } from '../cash-out/WithdrawalScreen';
