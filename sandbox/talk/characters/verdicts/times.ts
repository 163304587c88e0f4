import { getBeijingDayKey } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { DAY_MS } from '../../../clock';
import { periodKeyOf } from '../../../home/fortunes/write-fortune';
import type { Horizon } from './horizons';

const UNITS = { daily: 'day', weekly: 'week', monthly: 'month', annual: 'year' } as const;

/** The day that stands for a time, now or one step ahead. */
export function dayIn({ period, ahead, year, month, day: chosen }: Horizon, now: Date): string {
  if (chosen) return chosen;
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
  if (horizon?.day) return [horizon.day];
  if (!horizon || horizon.period === 'daily') return week;
  const { period } = horizon;
  const wanted = periodKeyOf(period, dayIn(horizon, now));
  const year = Array.from({ length: 2 * 366 }, (_, days) => dayAfter(today, days + 1));
  const days = year.filter((day) => periodKeyOf(period, day) === wanted);
  return days.length > 0 ? days : week;
}

/** The next Friday, the days of a weekend, or each of "the next three months": what is one time for the calendar is itself. */
export function timesIn(horizon: Horizon, now: Date): Horizon[] {
  const { period, ahead, count = 0, isWeekend, weekday } = horizon;
  const today = getBeijingDayKey(now);
  const nameDay = (day: string): Horizon => ({
    period: 'daily',
    ahead: (Date.parse(day) - Date.parse(today)) / DAY_MS,
    day,
  });
  if (weekday !== undefined)
    return [nameDay(dayAfter(today, 1 + ((weekday - new Date(today).getUTCDay() + 6) % 7)))];
  if (isWeekend) {
    const saturday = dayAfter(periodKeyOf('weekly', today), 7 * ahead + 5);
    return [saturday, dayAfter(saturday, 1)].filter((day) => day >= today).map(nameDay);
  }
  const steps = Array.from({ length: count }, (_, step) => step + 1);
  if (steps.length === 0) return [horizon];
  if (period === 'daily') return steps.map((days) => nameDay(dayAfter(today, days)));
  return steps.map((step) => {
    const [year, month] = dayIn({ period, ahead: step }, now).split('-').map(Number);
    if (period === 'annual' || !month) return { period, ahead: 0, year };
    // Only a month that is a year away needs its year.
    return { period, ahead: 0, month: month - 1, ...(step < 12 ? {} : { year }) };
  });
}

/** What the language's people write around the day and the month, and `Intl` leaves out. */
const DATE_WORDS: Partial<Record<TranslationLanguage, [RegExp, string]>> = {
  vi: [/, (?=\d)/, ', ngày '],
  km: [/ (\d+) /, ' ទី$1 ខែ'],
};

/** What stands before the name of a day, a month or a year, so that it reads as a time. */
const TIME_WORDS: Partial<Record<TranslationLanguage, { day: string; month: string; year: string }>> = {
  ms: { day: 'hari ', month: 'bulan ', year: 'tahun ' },
  id: { day: 'hari ', month: 'bulan ', year: 'tahun ' },
  vi: { day: '', month: '', year: 'năm ' },
  th: { day: '', month: 'เดือน', year: 'ปี ' },
  km: { day: 'ថ្ងៃ', month: 'ខែ', year: 'ឆ្នាំ ' },
};

/** Writes days and months as a language does, and "today" or "next week" inside a sentence. */
export function timeWriter(language: TranslationLanguage) {
  const relative = new Intl.RelativeTimeFormat(language, { numeric: 'auto' });
  const write = (moment: Date, format: Intl.DateTimeFormatOptions) =>
    moment.toLocaleDateString(language, { ...format, calendar: 'gregory', timeZone: 'UTC' });
  const before = TIME_WORDS[language] ?? { day: '', month: '', year: '' };
  const writeDay = (day: string) => {
    const [place, words] = DATE_WORDS[language] ?? ['', ''];
    return write(new Date(day), { weekday: 'long', day: 'numeric', month: 'long' }).replace(place, words);
  };
  function name({ ahead, period, year, month, day }: Horizon) {
    if (day) return `${before.day}${writeDay(day)}`;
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
    /** As it stands beside a verb: "next week", but "in June" and "on Sunday". */
    nameWithin(horizon: Horizon) {
      if (language !== 'en') return name(horizon);
      if (horizon.day) return `on ${name(horizon)}`;
      return horizon.year || horizon.month !== undefined ? `in ${name(horizon)}` : name(horizon);
    },
    writeDay,
    writeWeekday: (day: string) => write(new Date(day), { weekday: 'long' }),
    /** From Sunday on. */
    nameWeekday: (weekday: number) => write(new Date(Date.UTC(2026, 0, 4 + weekday)), { weekday: 'long' }),
    writeMonth: (moment: Date) =>
      `${language === 'km' ? 'ខែ' : ''}${write(moment, { month: 'long', year: 'numeric' })}`,
  };
}
