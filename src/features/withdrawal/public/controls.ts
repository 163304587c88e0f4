export { BankLogo } from '../controls/BankLogo';
export { formatWithdrawCurrencyAmount } from '../controls/formats';
export { resolveWithdrawSubmitErrorMessage } from '../controls/submit-errors';
export { WITHDRAWAL_CONFIRM_BADGES, WithdrawalConfirmModal } from '../controls/WithdrawalConfirmModal';
