import { expect, it } from 'vitest';
import { formatCompactCount, formatLiveEarningsAmount } from './number-formats';

it.each([
  [999, '999'],
  [1000, '1k+'],
  [1049, '1k+'],
  [1050, '1.1k+'],
  [9960, '10k+'],
  [1_000_000, '1000k+'],
])('shortens %i to %s', (count, text) => {
  expect(formatCompactCount(count, true)).toBe(text);
});

it('writes earnings as the reader does', () => {
  expect(formatLiveEarningsAmount('1234.5', 'en')).toBe('1,234.50');
  expect(formatLiveEarningsAmount('1234.5', 'id')).toBe('1.234,50');
  expect(formatLiveEarningsAmount('?', 'en')).toBe('0.00');
});
