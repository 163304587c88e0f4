import { getBeijingDayKey } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { DAY_MS } from '../../../clock';
import { periodKeyOf } from '../../../home/fortunes/write-fortune';
import type { Horizon } from './horizons';

const UNITS = { daily: 'day', weekly: 'week', monthly: 'month', annual: 'year' } as const;

/** The day that stands for a time, now or one step ahead. */
export function dayIn({ period, ahead, year, month }: Horizon, now: Date): string {
  const day = new Date(getBeijingDayKey(now));
  if (month !== undefined) {
    const isOver = month < day.getUTCMonth();
    day.setUTCFullYear(year ?? day.getUTCFullYear() + (isOver ? 1 : ahead), month, 1);
    return day.toISOString().slice(0, 10);
  }
  if (year) return `${year}-01-01`;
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
  if (horizon?.isWeekend) return week.filter((day) => [0, 6].includes(new Date(day).getUTCDay()));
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

/** What stands before a month's or a year's name, so that it reads as a time. */
const TIME_WORDS: Partial<Record<TranslationLanguage, { month: string; year: string }>> = {
  ms: { month: 'bulan ', year: 'tahun ' },
  id: { month: 'bulan ', year: 'tahun ' },
  vi: { month: '', year: 'năm ' },
  th: { month: 'เดือน', year: 'ปี ' },
  km: { month: 'ខែ', year: 'ឆ្នាំ ' },
};

/** Writes days and months as a language does, and "today" or "next week" inside a sentence. */
export function timeWriter(language: TranslationLanguage) {
  const relative = new Intl.RelativeTimeFormat(language, { numeric: 'auto' });
  const write = (moment: Date, format: Intl.DateTimeFormatOptions) =>
    moment.toLocaleDateString(language, { ...format, calendar: 'gregory', timeZone: 'UTC' });
  const before = TIME_WORDS[language] ?? { month: '', year: '' };
  function name({ ahead, period, year, month }: Horizon) {
    const moment = new Date(Date.UTC(year ?? 2026, month ?? 5));
    if (month !== undefined) {
      const named = write(moment, { month: 'long', ...(year ? { year: 'numeric' } : {}) });
      return `${before.month}${language === 'vi' ? named.toLocaleLowerCase(language) : named}`;
    }
    if (year) return `${before.year}${write(moment, { year: 'numeric' })}`;
    if (ahead === 2 && language === 'en') return 'the day after tomorrow';
    return relative.format(ahead, UNITS[period]).toLocaleLowerCase(language);
  }
  return {
    name,
    /** As it stands beside a verb: "next week", but "in June". */
    nameWithin: (horizon: Horizon) =>
      language === 'en' && (horizon.year || horizon.month !== undefined)
        ? `in ${name(horizon)}`
        : name(horizon),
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
