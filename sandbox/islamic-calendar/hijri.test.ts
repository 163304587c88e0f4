/*
 * Checks the computed Hijri dates against six known days: starts of Ramadan and Syawal, and the
 * tenth of Zulhijjah.
 */
import { expect, it } from 'vitest';
import { hijriDatesOf } from './hijri';

it.each([
  ['2023-04-22', 1444, 10, 1],
  ['2024-03-12', 1445, 9, 1],
  ['2024-06-17', 1445, 12, 10],
  ['2025-03-02', 1446, 9, 1],
  ['2025-03-31', 1446, 10, 1],
  ['2025-06-07', 1446, 12, 10],
])('keeps the holiday of %s on the day on which Malaysia kept it', (text, year, month, day) => {
  // Text with only a date is read as midnight in UTC, the form in which `hijriDatesOf` gives its
  // days.
  const date = new Date(text);
  expect(hijriDatesOf(date.getUTCFullYear(), date.getUTCMonth() + 1)).toContainEqual({
    date,
    year,
    month,
    day,
  });
});
