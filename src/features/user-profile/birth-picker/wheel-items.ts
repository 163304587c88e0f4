/*
 * Builds the rows of the wheels. A row's value is the text by which it is selected and reported,
 * and its label is what the user reads; a plain string serves as both. Numeric rows get a unit in
 * Chinese only, while lunar months and days have Chinese labels in every language.
 */
import { twoDigits } from '@/core/duration';
import type { AppLocale } from '@/i18n';
import { getMonthNames } from '../utils/date-locale';
import { getDaysInMonth } from './date-time-draft';
import { getLunarMonthDayOptions, getLunarMonthOptions, type LunarMonthKey } from './lunar-calendar';
import { formatLunarDayCn, formatLunarMonthCn } from './lunar-labels';
import { YEARS } from './year-range';

// A text that is its own label, or a value with its label.
export type WheelItem = string | { value: string; label: string };

export const getWheelPickerItemValue = (item: WheelItem): string =>
  typeof item === 'string' ? item : item.value;
export const getWheelPickerItemLabel = (item: WheelItem): string =>
  typeof item === 'string' ? item : item.label;

const countFrom = (first: number, length: number) => Array.from({ length }, (_, index) => first + index);

// In Chinese every number carries its unit.
const withUnit = (values: readonly string[], isChinese: boolean, unit: string): WheelItem[] =>
  isChinese ? values.map((value) => ({ value, label: `${Number(value)}${unit}` })) : [...values];

export const buildYearOptions = (isChinese: boolean): WheelItem[] => withUnit(YEARS, isChinese, '年');

/**
 * The month counts from 0: 2024 and 1 give the rows "1" to "29".
 */
export const buildDayOptions = (year: number, month: number, isChinese: boolean): WheelItem[] =>
  withUnit(countFrom(1, getDaysInMonth(year, month)).map(String), isChinese, '日');

/**
 * Values keep two digits, but Number drops the leading zero from the Chinese label: "08" reads 8时.
 */
export const buildHourOptions = (isChinese: boolean): WheelItem[] =>
  withUnit(countFrom(0, 24).map(twoDigits), isChinese, '时');

export const buildMinuteOptions = (isChinese: boolean): WheelItem[] =>
  withUnit(countFrom(0, 60).map(twoDigits), isChinese, '分');

/**
 * The value counts from 0 and the label from 1, so January is "0" and reads 1月 in Chinese.
 */
export const buildMonthOptions = (locale: AppLocale): WheelItem[] =>
  getMonthNames(locale).map((name, month) => ({
    value: String(month),
    label: locale === 'zh-CN' ? `${month + 1}月` : name,
  }));

/**
 * A leap month has a negative value, such as "-4", which keeps it apart from the plain month
 * beside it.
 */
export const buildLunarMonthItems = (year: number): WheelItem[] =>
  getLunarMonthOptions(year).map(({ key, value }) => ({
    value,
    label: formatLunarMonthCn(key.month, key.isLeapMonth),
  }));

export const buildLunarDayItems = (month: LunarMonthKey & { year: number }): WheelItem[] =>
  getLunarMonthDayOptions(month).map((value) => ({ value, label: formatLunarDayCn(Number(value)) }));
