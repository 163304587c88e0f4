/*
 * Holds the plain rules behind the add-bank form: which banks to offer and how much of a number to
 * show.
 */
import type { WithdrawBank } from '@orlavo/shared-types/master';
import type { WithdrawBankCountry } from '@orlavo/shared-types/withdrawal';

export const WITHDRAW_BANK_SHEET_UI_CONFIG: Record<WithdrawBankCountry, { showFooterHint?: boolean }> = {
  MY: {},
  CN: { showFooterHint: true },
};

export interface AccountTexts {
  accountHolderName: string;
  accountNumber: string;
  mobileNumber: string;
}

/**
 * Filtering makes a new array, so the sort leaves the caller's list alone. A missing isEnabled
 * counts as enabled, a missing sortOrder as 0.
 */
export const banksOfCountry = (banks: WithdrawBank[], country: WithdrawBankCountry) =>
  banks
    .filter(({ countryCode, isEnabled }) => countryCode === country && isEnabled !== false)
    .sort((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0));

/**
 * "1234567890" gives "•••• 7890", and blank text gives an empty string.
 */
export function maskConfirmAccountNumber(text: string): string {
  const tail = text.trim().slice(-4);
  return tail && `•••• ${tail}`;
}

export function maskConfirmMobileNumber(text: string): string {
  const number = text.trim();
  const head = number.slice(0, 6).trim();
  const tail = number.slice(-4);
  return head === tail ? number : `${head} ••••  ${tail}`;
}
