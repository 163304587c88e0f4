export { WithdrawalAddBankScreen } from '../add-bank/WithdrawalAddBankScreen';
