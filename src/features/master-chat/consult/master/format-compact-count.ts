/*
 * Shortens counts to thousands or millions, with '0' for missing, negative or non-finite ones.
 */
import { formatNumber } from '@/core/text/format-number';

/**
 * Largest first, since find takes the first size that fits: 2_000_000 must meet M before K.
 */
const UNITS = [
  [1_000_000, 'M'],
  [1000, 'K'],
] as const;

export function formatCompactCount(value?: number | null): string {
  if (typeof value !== 'number' || !Number.isFinite(value) || value <= 0) return '0';
  const unit = UNITS.find(([size]) => value >= size);
  if (!unit) return formatNumber(value, 0);
  const scaled = value / unit[0];
  return (Number.isInteger(scaled) ? scaled : scaled.toFixed(1)) + unit[1];
}
