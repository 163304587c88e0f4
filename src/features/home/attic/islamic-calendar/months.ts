/*
 * Does the month arithmetic for a calendar and formats its Hijri and Gregorian date lines.
 * Comparing and shifting both go through one running month count, and the month shown first is
 * held between two fixed limits.
 */
import type { IslamicCalendarDay } from '@orlavo/shared-types/islamic-calendar';

export interface Month {
  year: number;
  month: number;
}

const EARLIEST: Month = { year: 2025, month: 1 };
const LATEST: Month = { year: 2035, month: 12 };
export const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/**
 * January 2025 counts as 2025 * 12 + 0 = 24300 and December 2024 as 24299, so neighbours differ by
 * 1 even across a new year.
 */
const countOf = ({ year, month }: Month) => year * 12 + month - 1;

export const isBeforeMonth = (a: Month, b: Month) => countOf(a) < countOf(b);
export const isAfterMonth = (a: Month, b: Month) => countOf(a) > countOf(b);

export function addMonths(from: Month, months: number): Month {
  const count = countOf(from) + months;
  // One month back from January 2025 gives 24299: the floor is 2024 and the remainder 11 becomes
  // month 12. The result is not held to EARLIEST or LATEST.
  return { year: Math.floor(count / 12), month: (count % 12) + 1 };
}

export function getDefaultMonth(date: Date): Month {
  const month = { year: date.getFullYear(), month: date.getMonth() + 1 };
  if (isBeforeMonth(month, EARLIEST)) return EARLIEST;
  return isAfterMonth(month, LATEST) ? LATEST : month;
}

/**
 * An unknown or absent name is -1 in the list and ends up as 0, Sunday.
 */
export const getWeekdayIndex = (name = '') => Math.max(0, WEEKDAYS.indexOf(name));

export const formatHijriHeroDate = (day: IslamicCalendarDay) =>
  `${day.hijriDay} ${day.hijriMonthName} ${day.hijriYear}`;

export const formatGregorianHeroDate = (day: IslamicCalendarDay) =>
  `${day.gregorianWeekday}, ${day.gregorianDate}`;
