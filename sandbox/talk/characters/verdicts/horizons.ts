import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import { words } from '../hearing';

/** The time that a question is about: this one, or the next. */
export interface Horizon {
  period: FortunePeriod;
  ahead: 0 | 1;
  /** Where the year itself was named. */
  year?: number;
}

const HORIZONS: [RegExp, Horizon][] = [
  [words('tomorrow, 明天, 明晚, esok, besok, ngày mai, พรุ่งนี้, ស្អែក'), { period: 'daily', ahead: 1 }],
  [
    words(
      'today, daily, my day, tonight, 今天, 今日, 今晚, hari ini, malam ini, hôm nay, tối nay, วันนี้, คืนนี้, ថ្ងៃនេះ, យប់នេះ',
    ),
    { period: 'daily', ahead: 0 },
  ],
  [
    words(
      'next week, 下周, 下个星期, 下星期, minggu depan, minggu hadapan, tuần sau, tuần tới, สัปดาห์หน้า, อาทิตย์หน้า, សប្ដាហ៍ក្រោយ',
    ),
    { period: 'weekly', ahead: 1 },
  ],
  [
    words(
      'this week, weekly, my week, weekend, 周末, hujung minggu, akhir pekan, cuối tuần, สุดสัปดาห์, ចុងសប្ដាហ៍, 这周, 本周, 这个星期, 这星期, minggu ini, tuần này, สัปดาห์นี้, อาทิตย์นี้, សប្ដាហ៍នេះ',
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

const YEAR = /(?<!\d)20\d\d(?!\d)/;

/** The times that are named, the first of them first. */
export function hearHorizons(message: string): Horizon[] {
  const [year] = message.match(YEAR) ?? [];
  const ofYear = year
    ? [{ place: message.search(YEAR), horizon: { period: 'annual', ahead: 0, year: Number(year) } as const }]
    : [];
  const named = HORIZONS.flatMap(([heard, horizon]) => {
    const place = message.search(heard);
    return place < 0 ? [] : { place, horizon };
  });
  return [...named, ...ofYear].sort((one, other) => one.place - other.place).map(({ horizon }) => horizon);
}

export const hearHorizon = (message: string): Horizon | undefined => hearHorizons(message)[0];

export const withoutHorizons = (message: string) =>
  [...HORIZONS.map(([heard]) => heard), YEAR].reduce((rest, heard) => rest.replace(heard, ''), message);
