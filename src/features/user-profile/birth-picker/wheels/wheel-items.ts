/*
 * Builds the rows of the solar, lunar and time wheels, as values with their labels. The lists that
 * take a latest day pass through one filter, which asks for the first day that a row stands for
 * and drops the row if that day is later. Lunar rows are converted to solar days for this. Months
 * count from 0 in a Day, but from 1 in a lunar date.
 */
import { twoDigits } from '@/core/time/duration';
import type { AppLocale } from '@/i18n';
import { getMonthNames } from '../../labels/date-locale';
import { type Day, getDaysInMonth, isLater } from '../date-time-draft';
import {
  getLunarMonthDayOptions,
  getLunarMonthOptions,
  type LunarDate,
  lunarToSolar,
  parseLunarMonthValue,
} from '../lunar-calendar';
import { formatLunarDayCn, formatLunarMonthCn } from '../lunar-labels';
import { YEARS } from '../year-range';

// A text that is its own label, or a value with its label.
export type WheelItem = string | { value: string; label: string };

export const getWheelPickerItemValue = (item: WheelItem): string =>
  typeof item === 'string' ? item : item.value;
export const getWheelPickerItemLabel = (item: WheelItem): string =>
  typeof item === 'string' ? item : item.label;

// Without what begins later.
const until = (latest: Day | undefined, items: WheelItem[], beginOf: (value: string) => Day | undefined) =>
  items.filter((item) => {
    // Without a latest day, or for a row whose beginning can't be worked out, begin is undefined
    // and the row stays.
    const begin = latest && beginOf(getWheelPickerItemValue(item));
    return !begin || !isLater(begin, latest);
  });

const countFrom = (first: number, length: number) => Array.from({ length }, (_, index) => first + index);

// In Chinese every number carries its unit.
const withUnit = (values: readonly string[], isChinese: boolean, unit: string): WheelItem[] =>
  isChinese ? values.map((value) => ({ value, label: `${Number(value)}${unit}` })) : [...values];

/**
 * Takes no latest day, as YEARS already ends with the current year.
 */
export const buildYearOptions = (isChinese: boolean): WheelItem[] => withUnit(YEARS, isChinese, '年');

export const buildDayOptions = (year: number, month: number, isChinese: boolean, latest?: Day): WheelItem[] =>
  until(latest, withUnit(countFrom(1, getDaysInMonth(year, month)).map(String), isChinese, '日'), (day) => ({
    year,
    month,
    day: Number(day),
  }));

/**
 * The unit's label drops a leading zero but the value keeps it: '05' is shown as 5时.
 */
export const buildHourOptions = (isChinese: boolean): WheelItem[] =>
  withUnit(countFrom(0, 24).map(twoDigits), isChinese, '时');

export const buildMinuteOptions = (isChinese: boolean): WheelItem[] =>
  withUnit(countFrom(0, 60).map(twoDigits), isChinese, '分');

/**
 * With a latest day of 17 May 2024, June has the value '5' and begins after it, so it is dropped.
 * May begins on the 1st and stays, though it isn't over.
 */
export const buildMonthOptions = (locale: AppLocale, year: number, latest?: Day): WheelItem[] =>
  until(
    latest,
    getMonthNames(locale).map((name, month) => ({
      value: String(month),
      label: locale === 'zh-CN' ? `${month + 1}月` : name,
    })),
    (month) => ({ year, month: Number(month), day: 1 }),
  );

/**
 * lunarToSolar counts months from 1 and Day from 0, so February comes as 2 and leaves as 1. A date
 * without a solar day gives undefined, which keeps its row.
 */
const toDay = (date: LunarDate): Day | undefined => {
  const solar = lunarToSolar(date);
  return solar && { ...solar, month: solar.month - 1 };
};

/**
 * A lunar year begins with its new year, not on 1 January. With a latest day of 5 February 2024
 * the row 2024 is dropped, since that lunar year began on 10 February.
 */
export const buildLunarYearItems = (isChinese: boolean, latest?: Day): WheelItem[] =>
  until(latest, buildYearOptions(isChinese), (year) =>
    toDay({ year: Number(year), month: 1, isLeapMonth: false, day: 1 }),
  );

export const buildLunarMonthItems = (year: number, latest?: Day): WheelItem[] =>
  until(
    latest,
    getLunarMonthOptions(year).map(({ key, value }) => ({
      value,
      label: formatLunarMonthCn(key.month, key.isLeapMonth),
    })),
    (value) => {
      // The key holds the leap flag too, so a leap month and the ordinary month of the same number
      // are each judged by their own first day.
      const key = parseLunarMonthValue(value);
      return key && toDay({ year, ...key, day: 1 });
    },
  );

export const buildLunarDayItems = (month: Omit<LunarDate, 'day'>, latest?: Day): WheelItem[] =>
  until(
    latest,
    getLunarMonthDayOptions(month).map((value) => ({ value, label: formatLunarDayCn(Number(value)) })),
    (day) => toDay({ ...month, day: Number(day) }),
  );
