import { formatNumber } from '@/core/text/format-number';

// 1049 reads "1k+", 1050 "1.1k+".
export function formatCompactCount(count: number, withPlus: boolean): string {
  if (!(count >= 1000)) return String(count);
  return `${Math.round(count / 100) / 10}k${withPlus ? '+' : ''}`;
}

export function formatLiveEarningsAmount(amount: string, locale: string): string {
  const value = Number(amount);
  if (!Number.isFinite(value)) return '0.00';
  return formatNumber(value, locale, { minimumFractionDigits: 2, maximumFractionDigits: 2 });
}

// Stands for a number that the server hasn't told.
export const UNKNOWN_NUMBER = '–';
