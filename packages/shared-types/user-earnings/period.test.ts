/*
 * Pins the range borders in UTC+8, where local midnight is 16:00 UTC on the day before.
 */
import { expect, test } from 'vitest';
import { buildUserEarningsRange } from './period';

// One second separates the two middle May rows: 15:59:59Z is still Sunday there, 16:00:00Z is
// already Monday.
test.each([
  ['today', '2024-05-15T03:00:00Z', '2024-05-14', '2024-05-15'],
  ['thisWeek', '2024-05-19T15:59:59Z', '2024-05-12', '2024-05-19'],
  ['thisWeek', '2024-05-19T16:00:00Z', '2024-05-19', '2024-05-26'],
  ['thisWeek', '2024-05-01T03:00:00Z', '2024-04-28', '2024-05-05'],
  ['thisMonth', '2024-12-31T20:00:00Z', '2024-12-31', '2025-01-31'],
] as const)('%s at %s', (option, now, start, end) => {
  expect(buildUserEarningsRange(option, new Date(now))).toEqual({
    startAt: `${start}T16:00:00.000Z`,
    endAt: `${end}T16:00:00.000Z`,
  });
});
