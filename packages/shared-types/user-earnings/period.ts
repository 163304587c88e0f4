/*
 * Turns 'today', 'thisWeek' or 'thisMonth' into the start and end instants for earnings queries.
 */
import type { UserEarningsRange } from './amount';

export const USER_EARNINGS_RANGE_OPTIONS = ['today', 'thisWeek', 'thisMonth'] as const;
export type UserEarningsRangeOption = (typeof USER_EARNINGS_RANGE_OPTIONS)[number];

/**
 * A fixed offset, with no daylight saving to follow.
 */
const OFFSET_MS = 8 * 3_600_000;

/** Income is counted by the calendar of UTC+8, wherever the device is. Weeks begin on Monday. */
export function buildUserEarningsRange(option: UserEarningsRangeOption, now = new Date()): UserEarningsRange {
  // Shifted so that the UTC getters read the UTC+8 calendar; it is not the real instant.
  const wall = new Date(now.getTime() + OFFSET_MS);
  // Date.UTC carries days and months that are out of range, so month 12 becomes January of the
  // next year. Taking the offset off again gives the real instant.
  const midnight = (day: number, monthsLater = 0) =>
    new Date(
      Date.UTC(wall.getUTCFullYear(), wall.getUTCMonth() + monthsLater, day) - OFFSET_MS,
    ).toISOString();
  if (option === 'thisMonth') return { startAt: midnight(1), endAt: midnight(1, 1) };
  const today = wall.getUTCDate();
  if (option === 'today') return { startAt: midnight(today), endAt: midnight(today + 1) };
  // Sunday is 0 and maps to 6 days back, Monday to 0. On Wednesday 1 May the result is 1 - 2 = -1,
  // which Date.UTC reads as 29 April.
  const monday = today - ((wall.getUTCDay() + 6) % 7);
  return { startAt: midnight(monday), endAt: midnight(monday + 7) };
}
