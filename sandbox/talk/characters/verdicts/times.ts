import { getBeijingDayKey } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { DAY_MS } from '../../../clock';
import { periodKeyOf } from '../../../home/fortunes/write-fortune';
import type { Horizon } from './horizons';

const UNITS = { daily: 'day', weekly: 'week', monthly: 'month', annual: 'year' } as const;

/** The day that stands for a time, now or one step ahead. */
export function dayIn({ period, ahead, year }: Horizon, now: Date): string {
  if (year) return `${year}-01-01`;
  const day = new Date(getBeijingDayKey(now));
  if (period === 'daily') day.setUTCDate(day.getUTCDate() + ahead);
  if (period === 'weekly') day.setUTCDate(day.getUTCDate() + 7 * ahead);
  if (period === 'monthly') day.setUTCMonth(day.getUTCMonth() + ahead, 1);
  if (period === 'annual') day.setUTCFullYear(day.getUTCFullYear() + ahead, 0, 1);
  return day.toISOString().slice(0, 10);
}

export const dayAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY_MS).toISOString().slice(0, 10);

/** The days that are still to come in a time, or in the next seven days. */
export function daysIn(horizon: Horizon | undefined, now: Date): string[] {
  const today = getBeijingDayKey(now);
  const week = [1, 2, 3, 4, 5, 6, 7].map((days) => dayAfter(today, days));
  if (!horizon || horizon.period === 'daily') return week;
  const { period } = horizon;
  const wanted = periodKeyOf(period, dayIn(horizon, now));
  const year = Array.from({ length: 2 * 366 }, (_, days) => dayAfter(today, days + 1));
  const days = year.filter((day) => periodKeyOf(period, day) === wanted);
  return days.length > 0 ? days : week;
}

/** What the language's people write around the day and the month, and `Intl` leaves out. */
const DATE_WORDS: Partial<Record<TranslationLanguage, [RegExp, string]>> = {
  vi: [/, (?=\d)/, ', ngày '],
  km: [/ (\d+) /, ' ទី$1 ខែ'],
};

/** Writes days and months as a language does, and "today" or "next week" inside a sentence. */
export function timeWriter(language: TranslationLanguage) {
  const relative = new Intl.RelativeTimeFormat(language, { numeric: 'auto' });
  const write = (moment: Date, format: Intl.DateTimeFormatOptions) =>
    moment.toLocaleDateString(language, { ...format, calendar: 'gregory', timeZone: 'UTC' });
  return {
    name: ({ ahead, period, year }: Horizon) =>
      year
        ? write(new Date(Date.UTC(year, 5)), { year: 'numeric' })
        : relative.format(ahead, UNITS[period]).toLocaleLowerCase(language),
    writeDay(day: string) {
      const [place, words] = DATE_WORDS[language] ?? ['', ''];
      return write(new Date(day), { weekday: 'long', day: 'numeric', month: 'long' }).replace(place, words);
    },
    writeWeekday: (day: string) => write(new Date(day), { weekday: 'long' }),
    /** From Sunday on. */
    nameWeekday: (weekday: number) => write(new Date(Date.UTC(2026, 0, 4 + weekday)), { weekday: 'long' }),
    writeMonth: (moment: Date) =>
      `${language === 'km' ? 'ខែ' : ''}${write(moment, { month: 'long', year: 'numeric' })}`,
  };
}
