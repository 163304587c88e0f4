/*
 * Turns incomes and service prices into display text, with a placeholder where a value is not
 * known.
 */
import { formatNumber } from '@/core/text/format-number';
import { formatOrlavocoinAmount } from '@/features/master/public/formats';
import { UNKNOWN_NUMBER } from '../parts/number-formats';

/** Takes a number or a decimal text, and nothing while the server hasn't told. */
export function formatIncomeAmount(amount: number | string | undefined): string {
  // Only undefined counts as unknown. A text that is no number becomes 0, '12.5' is shown with two
  // decimals and '12' with none.
  if (amount === undefined) return UNKNOWN_NUMBER;
  const value = Number.isFinite(Number(amount)) ? Number(amount) : 0;
  const digits = Number.isInteger(value) ? 0 : 2;
  return formatNumber(value, 'en', { minimumFractionDigits: digits, maximumFractionDigits: digits });
}

export const formatManagedServicePrice = (price: number | null | undefined, unit: string) =>
  `${formatOrlavocoinAmount(price) ?? '--'} ${unit}`;
