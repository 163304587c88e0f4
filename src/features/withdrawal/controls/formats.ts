/*
 * Formats amounts with two decimals and shortens bank names to initials.
 */
import { formatMoney } from '@/core/text/format-number';

export const UNKNOWN_AMOUNT = '--';

export const formatWithdrawCurrencyAmount = (amount: number) => formatMoney(amount, 2);

/**
 * 'first city bank' gives 'FC'; a blank name gives 'BK'.
 */
export const getBankInitials = (bankName: string) =>
  bankName
    .trim()
    .split(/\s+/, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('') || 'BK';
