/**
 * Reads and changes the calendar fields of a Date, on the UTC clock or on the device's as useUTC
 * says. The copy functions read all the fields, lay the change over them and write the result to a
 * new Date, so the given one stays as it was. holdBack returns the given date itself when it needs
 * no change.
 */
interface DateParts {
  year: number;
  // 0 to 11
  month: number;
  day: number;
  hour: number;
  minute: number;
}

export type Day = Pick<DateParts, 'year' | 'month' | 'day'>;

export function getDateParts(date: Date, useUTC: boolean): DateParts {
  return useUTC
    ? {
        year: date.getUTCFullYear(),
        month: date.getUTCMonth(),
        day: date.getUTCDate(),
        hour: date.getUTCHours(),
        minute: date.getUTCMinutes(),
      }
    : {
        year: date.getFullYear(),
        month: date.getMonth(),
        day: date.getDate(),
        hour: date.getHours(),
        minute: date.getMinutes(),
      };
}

/**
 * Day 0 of the next month is the last day of this one: for 2024 and month 1, day 0 of March is 29
 * February.
 */
export const getDaysInMonth = (year: number, month: number): number =>
  new Date(Date.UTC(year, month + 1, 0)).getUTCDate();

// A day that the new month lacks becomes its last one. The time of day stays.
export function copyDateParts(date: Date, change: Partial<Day>, useUTC: boolean): Date {
  const { year, month, day } = { ...getDateParts(date, useUTC), ...change };
  const lastDay = getDaysInMonth(year, month);
  const copy = new Date(date);
  // Year, month and day are set in one call, with the day already cut. Setting only the month on a
  // 31st could spill into the month after.
  if (useUTC) copy.setUTCFullYear(year, month, Math.min(day, lastDay));
  else copy.setFullYear(year, month, Math.min(day, lastDay));
  return copy;
}

/**
 * The first difference that isn't zero decides, so the same day is not later.
 */
export const isLater = (one: Day, other: Day): boolean =>
  (one.year - other.year || one.month - other.month || one.day - other.day) > 0;

export const holdBack = (date: Date, latest: Day | undefined, useUTC: boolean): Date =>
  latest && isLater(getDateParts(date, useUTC), latest) ? copyDateParts(date, latest, useUTC) : date;

export function copyTimeParts(
  date: Date,
  change: Partial<Pick<DateParts, 'hour' | 'minute'>>,
  useUTC: boolean,
): Date {
  const { hour, minute } = { ...getDateParts(date, useUTC), ...change };
  const copy = new Date(date);
  // Seconds and milliseconds become zero, whatever the date held.
  if (useUTC) copy.setUTCHours(hour, minute, 0, 0);
  else copy.setHours(hour, minute, 0, 0);
  return copy;
}
