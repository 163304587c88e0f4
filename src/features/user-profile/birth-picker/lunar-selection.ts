/*
 * Turns a date into a lunar selection and applies the moves of single wheels to it. The results
 * pass through withDayInMonth, since a new year or month may be shorter than the old one.
 */
import { getDateParts } from './date-time-draft';
import {
  getLunarMonthDayOptions,
  getLunarMonthOptions,
  type LunarDate,
  lunarMonthKeyToValue,
  parseLunarMonthValue,
  solarToLunar,
} from './lunar-calendar';
import { clampYear } from './year-range';

/**
 * Day 30 becomes 29 in a month of 29 days; a shorter day stays.
 */
const withDayInMonth = (selection: LunarDate): LunarDate => ({
  ...selection,
  day: Math.min(selection.day, getLunarMonthDayOptions(selection).length),
});

// A date outside the calendar shows the first day of its year.
export function buildLunarSelectionFromDate(date: Date, useUTC: boolean): LunarDate {
  const { year, month, day } = getDateParts(date, useUTC);
  const lunar = solarToLunar({ year, month: month + 1, day }) ?? {
    year,
    month: 1,
    day: 1,
    isLeapMonth: false,
  };
  // The day is cut last, because another year can change the length of the month.
  return withDayInMonth({ ...lunar, year: clampYear(lunar.year) });
}

// The same month, leap or not; without it the plain month of that number.
export function changeLunarYear(selection: LunarDate, value: string): LunarDate {
  const year = clampYear(Number(value));
  const months = getLunarMonthOptions(year).map(({ key }) => key);
  // From the leap fourth month of 2020 to 2021, "-4" isn't found and the plain 4 is taken.
  const key =
    months.find((month) => lunarMonthKeyToValue(month) === lunarMonthKeyToValue(selection)) ??
    months.find(({ month, isLeapMonth }) => month === selection.month && !isLeapMonth) ??
    months[0];
  return withDayInMonth({ ...selection, year, ...key });
}

export function changeLunarMonth(selection: LunarDate, value: string): LunarDate {
  const key = parseLunarMonthValue(value);
  // A text that names no month leaves the selection unchanged.
  return key ? withDayInMonth({ ...selection, ...key }) : selection;
}

export const changeLunarDay = (selection: LunarDate, value: string): LunarDate =>
  withDayInMonth({ ...selection, day: Number(value) });
