/*
 * Pins the shortened forms of counts, from missing and negative ones up to millions.
 */
import { expect, test } from 'vitest';
import { formatCompactCount } from './format-compact-count';

test('shortens large counts', () => {
  const counts = [undefined, -5, 999, 1500, 2000, 12_345, 2_000_000];
  expect(counts.map(formatCompactCount)).toEqual(['0', '0', '999', '1.5K', '2K', '12.3K', '2M']);
});
