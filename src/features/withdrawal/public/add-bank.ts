export { WITHDRAW_BANK_SHEET_UI_CONFIG } from '../add-bank/bank-form';
export { WithdrawalAddBankScreen } from '../add-bank/WithdrawalAddBankScreen';
