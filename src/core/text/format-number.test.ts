import { expect, test } from 'vitest';
import { formatCoins, formatMoney } from './format-number';

test.each([
  [formatCoins(1280), '1,280'],
  [formatCoins(1280, 2), '1,280.00'],
  [formatCoins(12.5), '12.5'],
  // Nobody has told the balance yet.
  [formatCoins(undefined), '--'],
  [formatMoney(1280), '1,280'],
  [formatMoney(12.5), '12.50'],
])('%s is written as %s', (written, text) => {
  expect(written).toBe(text);
});
