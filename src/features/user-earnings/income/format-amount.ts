/*
 * Formats amount strings for a locale with at most one decimal.
 */
import { formatNumber } from '@/core/text/format-number';

/**
 * '12' asks for no decimals and '12.5' for exactly one. Text that isn't a finite number gives '0'.
 */
export function formatUserEarningsAmount(amount: string, locale: string): string {
  const coins = Number(amount);
  if (!Number.isFinite(coins)) return '0';
  return formatNumber(coins, locale, {
    minimumFractionDigits: Number.isInteger(coins) ? 0 : 1,
    maximumFractionDigits: 1,
  });
}

export const formatKnownAmount = (amount: string | null | undefined, locale: string) =>
  amount ? formatUserEarningsAmount(amount, locale) : '--';
