/*
 * Finds the times that a message names, in several languages at once. Spans, relative words and
 * years, weekdays and months are searched separately, and each hit keeps its place in the message.
 * Sorting by place then gives the order in which they were named, and the first of them is usually
 * taken as what the question is about. The same patterns serve to cut the times out of a message.
 */
import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import { words } from '../word-lists';
import { NAMED_DAYS } from './named-days';
import { NAMED_MONTHS } from './named-months';
import { hearSpan, SPANS } from './spans';

/** The time that a question is about: this one, or one ahead. */
export interface Horizon {
  period: FortunePeriod;
  /**
   * Steps of the period from now: 1 is tomorrow for daily and next week for weekly. Beside a named
   * month it counts years.
   */
  ahead: number;
  /**
   * Makes timesIn split the week into its Saturday and Sunday, without those that are over.
   */
  isWeekend?: true;
  /** How many of them are meant, as in "the next three months". */
  count?: number;
  /** Where the year itself was named. */
  year?: number;
  /** Where the month itself was named, from 0. */
  month?: number;
  /** Where the day of the week was named, from Sunday on. */
  weekday?: number;
  /** Where it is one certain day, such as "2027-01-02". */
  day?: string;
}

/**
 * The order matters where one phrase holds another. 下周末 also holds 下周 at the same place, and the
 * entry that stands first here wins the tie.
 */
const HORIZONS: [RegExp, Horizon][] = [
  [words('day after tomorrow, 后天, lusa, ngày kia, ngày mốt, มะรืน, ខានស្អែក'), { period: 'daily', ahead: 2 }],
  [
    words('(?<!day after )tomorrow, 明天, 明晚, esok, besok, ngày mai, พรุ่งนี้, ស្អែក'),
    { period: 'daily', ahead: 1 },
  ],
  [
    words(
      'today, daily, my day(?! master), tonight, 今天, 今日, 今晚, hari ini, malam ini, hôm nay, tối nay, วันนี้, คืนนี้, ថ្ងៃនេះ, យប់នេះ',
    ),
    { period: 'daily', ahead: 0 },
  ],
  [
    words(
      'next weekend, 下周末, 下个周末, hujung minggu depan, akhir pekan depan, cuối tuần sau, สุดสัปดาห์หน้า, ចុងសប្ដាហ៍ក្រោយ',
    ),
    { period: 'weekly', ahead: 1, isWeekend: true },
  ],
  [
    words(
      'next week, 下周, 下个星期, 下星期, minggu depan, minggu hadapan, tuần sau, tuần tới, สัปดาห์หน้า, อาทิตย์หน้า, សប្ដាហ៍ក្រោយ',
    ),
    { period: 'weekly', ahead: 1 },
  ],
  [
    words('weekend, 周末, hujung minggu, akhir pekan*, cuối tuần, สุดสัปดาห์, ចុងសប្ដាហ៍'),
    { period: 'weekly', ahead: 0, isWeekend: true },
  ],
  [
    words(
      'this week, weekly, my week, 这周, 本周, 这个星期, 这星期, minggu ini, tuần này, สัปดาห์นี้, อาทิตย์นี้, សប្ដាហ៍នេះ',
    ),
    { period: 'weekly', ahead: 0 },
  ],
  [
    words('next month, 下个月, 下月, bulan depan, bulan hadapan, tháng sau, tháng tới, เดือนหน้า, ខែក្រោយ'),
    { period: 'monthly', ahead: 1 },
  ],
  [
    words('this month, monthly, my month, 这个月, 本月, bulan ini, tháng này, เดือนนี้, ខែនេះ'),
    { period: 'monthly', ahead: 0 },
  ],
  [
    words('next year, 明年, tahun depan, tahun hadapan, năm sau, năm tới, sang năm, ปีหน้า, ឆ្នាំក្រោយ'),
    { period: 'annual', ahead: 1 },
  ],
  [
    words('this year, annual, yearly, my year, 今年, tahun ini, năm nay, ปีนี้, ឆ្នាំនេះ'),
    { period: 'annual', ahead: 0 },
  ],
];

/** "We met in May" asks for no fortune of May. */
const PAST = words(
  'born, birthday, met, was, were, since, started, ago, last, 出生, 生日, 生的, 认识的, 去年, 上次, lahir, lalu, kemarin, berkenalan, kenal, sinh, quen nhau, năm ngoái, vừa rồi, เกิด, รู้จักกัน, ปีที่แล้ว, កើត, ស្គាល់គ្នា, មុន',
);
const THIS_YEAR = { period: 'annual', ahead: 0 } as const;
/**
 * Four digits from 2000 to 2099 with no digit on either side, so 12027 holds no year.
 */
const YEAR = /(?<!\d)20\d\d(?!\d)/;

/** The times that are named, the first of them first. */
export function hearHorizons(message: string): Horizon[] {
  const [yearNamed] = message.match(YEAR) ?? [];
  const year = yearNamed ? { year: Number(yearNamed) } : {};
  const placed = HORIZONS.map(([heard, horizon]) => ({ place: message.search(heard), horizon }));
  const years = [...placed, { place: message.search(YEAR), horizon: { ...THIS_YEAR, ...year } }];
  // Lets "next year" reach a month named beside it: "March next year" becomes month 2 with ahead
  // 1. Without such words it is 0, and dayIn moves a month that is over to the next year by
  // itself.
  const ahead = years.find(({ place, horizon }) => place >= 0 && horizon.period === 'annual')?.horizon.ahead;
  const months = (PAST.test(message) ? [] : NAMED_MONTHS)
    .map((heard, month) => ({
      place: message.search(heard),
      horizon: { period: 'monthly', ahead: ahead ?? 0, month, ...year } as const,
    }))
    .filter(({ place }) => place >= 0);
  // In "March 2028", the year only says which March.
  const named = years.filter(
    ({ place, horizon }) => place >= 0 && (months.length === 0 || horizon.period !== 'annual'),
  );
  // The index in NAMED_DAYS is the weekday, so Monday is 1. No date is settled here; timesIn finds
  // the coming one.
  const days = (PAST.test(message) ? [] : NAMED_DAYS)
    .map((heard, weekday) => ({
      place: message.search(heard),
      horizon: { period: 'daily', ahead: 0, weekday } as const,
    }))
    .filter(({ place }) => place >= 0);
  const span = hearSpan(message);
  // The count is kept as one horizon, which timesIn later opens into single days, months or years.
  const spans = span
    ? [{ place: span.place, horizon: { ahead: 0, period: span.period, count: span.count } }]
    : [];
  // The sort is stable, so at the same place a span comes before a relative word, and that before
  // a weekday or a month.
  return [...spans, ...named, ...days, ...months]
    .sort((one, other) => one.place - other.place)
    .map(({ horizon }) => horizon);
}

/**
 * Undefined where no time is named, so each caller settles its own default.
 */
export const hearHorizon = (message: string): Horizon | undefined => hearHorizons(message)[0];

/**
 * Longer phrases have to go first: if 下周 were cut before 下周末, a stray 末 would be left over.
 */
export const withoutHorizons = (message: string) =>
  [...SPANS, ...HORIZONS.map(([heard]) => heard), ...NAMED_DAYS, ...NAMED_MONTHS, YEAR].reduce(
    (rest, heard) => rest.replace(heard, ''),
    message,
  );
