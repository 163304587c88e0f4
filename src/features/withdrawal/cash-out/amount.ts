import { appInfo } from '@/platform/app-info';

export const PRESET_AMOUNTS = [50, 200, 1000];
/** The texts name both limits, in every language: `notes.minAmountValue` and `errors.amountAboveMaximum`. */
export const MIN_AMOUNT = 50;
const MAX_AMOUNT = 9999;

export const isValidWithdrawAmountInput = (text: string) => /^\d*(\.\d{0,2})?$/.test(text);

/** Where a region writes "0,50", an iPhone's number pad has a comma in place of the point. */
export const withPoint = (text: string, before: string) =>
  appInfo.platform === 'ios' && text.length === before.length + 1 ? text.replace(',', '.') : text;

export const amountValueOf = (text: string) => Number(text) || 0;

export const formatAmountInputValue = (amount: number) => amount.toFixed(Number.isInteger(amount) ? 0 : 2);

/** Cut to whole cents in the text: as a number, 64.1 times 100 falls just short of 6410. */
export const maxWithdrawableOf = (availableAmount: string) =>
  Math.min(Number(availableAmount.replace(/(\.\d\d)\d+$/, '$1')), MAX_AMOUNT);

/** The text as the server takes it, or null for an amount that can't be withdrawn. */
export function amountToSend(text: string, maxWithdrawable: number): string | null {
  const value = amountValueOf(text);
  return value >= MIN_AMOUNT && value <= maxWithdrawable ? text.replace(/^0+|\.$/g, '') : null;
}
