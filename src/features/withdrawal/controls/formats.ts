export const UNKNOWN_AMOUNT = '--';

const CURRENCY = new Intl.NumberFormat('en-MY', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

export const formatWithdrawCurrencyAmount = (amount: number) => CURRENCY.format(amount);

export const formatMoney = (amount: number, decimals = Number.isInteger(amount) ? 0 : 2) =>
  amount.toLocaleString('en-US', { minimumFractionDigits: decimals, maximumFractionDigits: 2 });

export const getBankInitials = (bankName: string) =>
  bankName
    .trim()
    .split(/\s+/, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('') || 'BK';
