/*
 * Pins how counts are shortened, with rounding checked just below and above each step.
 */
import { expect, it } from 'vitest';
import { formatCompactCount } from './number-formats';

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
