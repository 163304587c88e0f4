/*
 * Converts between solar and lunar dates with tyme4ts, and lists the months of a lunar year and
 * the days of a lunar month. Keys tell a leap month by a flag; the library and the wheel values
 * tell it by a negative number, so 4 is the fourth month and -4 its repeat. Dates that can't be
 * converted give undefined instead of an error.
 */
import { LunarDay, LunarMonth, LunarYear, SolarDay } from 'tyme4ts';

export interface LunarMonthKey {
  // 1 to 12
  month: number;
  // The month is the second one of its number in the year.
  isLeapMonth: boolean;
}

export interface LunarDate extends LunarMonthKey {
  year: number;
  day: number;
}

interface SolarDate {
  year: number;
  // 1 to 12
  month: number;
  day: number;
}

interface LunarMonthOption {
  key: LunarMonthKey;
  value: string;
}

const signed = ({ month, isLeapMonth }: LunarMonthKey): number => (isLeapMonth ? -month : month);

// The calendar refuses dates that it doesn't have.
function orNone<T>(convert: () => T): T | undefined {
  try {
    return convert();
  } catch {
    return undefined;
  }
}

export const solarToLunar = ({ year, month, day }: SolarDate): LunarDate | undefined =>
  orNone(() => {
    const lunarDay = SolarDay.fromYmd(year, month, day).getLunarDay();
    // The year is that of the lunar month, which can lag behind the solar one: 9 February 2024
    // belongs to lunar 2023.
    const lunarMonth = lunarDay.getLunarMonth();
    return {
      year: lunarMonth.getYear(),
      month: lunarMonth.getMonth(),
      isLeapMonth: lunarMonth.isLeap(),
      day: lunarDay.getDay(),
    };
  });

export const lunarToSolar = (date: LunarDate): SolarDate | undefined =>
  orNone(() => {
    const solarDay = LunarDay.fromYmd(date.year, signed(date), date.day).getSolarDay();
    return { year: solarDay.getYear(), month: solarDay.getMonth(), day: solarDay.getDay() };
  });

export const lunarMonthKeyToValue = (key: LunarMonthKey): string => String(signed(key));

/**
 * Reverses lunarMonthKeyToValue: "-4" gives month 4 with the leap flag, while "0", "13" and "1.5"
 * give undefined.
 */
export function parseLunarMonthValue(value: string): LunarMonthKey | undefined {
  const number = Number(value);
  const month = Math.abs(number);
  return Number.isInteger(number) && month >= 1 && month <= 12
    ? { month, isLeapMonth: number < 0 }
    : undefined;
}

export const getLunarMonthOptions = (year: number): LunarMonthOption[] =>
  LunarYear.fromYear(year)
    .getMonths()
    .map((lunarMonth) => {
      const key = { month: lunarMonth.getMonth(), isLeapMonth: lunarMonth.isLeap() };
      return { key, value: lunarMonthKeyToValue(key) };
    });

export function getLunarMonthDayOptions({ year, ...key }: LunarMonthKey & { year: number }): string[] {
  // A month that the library refuses counts as 30 days, the longest a lunar month gets, so the
  // list is never empty.
  const length = orNone(() => LunarMonth.fromYm(year, signed(key)).getDayCount()) ?? 30;
  return Array.from({ length }, (_, index) => String(index + 1));
}
