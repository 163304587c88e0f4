/*
 * Hears a length of time ahead, such as "within three months", and gives its count, period and
 * place. The tables of number and unit words are built into the patterns and then used again to
 * look up what matched.
 */
import type { FortunePeriod } from '@orlavo/shared-types/fortune';

/** How many times are meant by "the next three months", and of which kind. */
export interface Span {
  period: FortunePeriod;
  count: number;
}

/** The longer words first, where one begins like another. */
const COUNTS: [string, number][] = [
  ['half|半|setengah|nửa|ครึ่ง|កន្លះ', 0.5],
  ['two|couple|两|二|dua|hai|สอง|ពីរ', 2],
  ['three|few|三|几|tiga|beberapa|ba|vài|mấy|สาม|ไม่กี่|បី', 3],
  ['four|四|empat|bốn|สี่|បួន', 4],
  ['six|六|enam|sáu|หก|ប្រាំមួយ', 6],
  ['five|五|lima|năm|ห้า|ប្រាំ', 5],
  ['ten|十|sepuluh|mười|สิบ|ដប់', 10],
  ['one|an?|一|satu|se|một|หนึ่ง|មួយ', 1],
];
const UNITS: [string, FortunePeriod][] = [
  ['days?|天|hari|ngày|วัน|ថ្ងៃ', 'daily'],
  ['weeks?|周|个?星期|minggu|tuần|สัปดาห์|อาทิตย์|សប្[ដត]ាហ៍', 'weekly'],
  ['months?|个月|bulan|tháng|เดือน|ខែ', 'monthly'],
  ['years?|年|tahun|năm|ปี|ឆ្នាំ', 'annual'],
];
const anyOf = (heard: [string, unknown][]) => heard.map(([words]) => words).join('|');

/**
 * Holds the only two capturing groups, count and unit, which hearSpan takes by position; a further
 * one would shift them. The lookbehind keeps 2027年 from being heard as 27 years.
 */
const LENGTH = `((?<!\\d)\\d{1,2}|${anyOf(COUNTS)})(?: an?| of)?\\s*(${anyOf(UNITS)})(?!\\p{Script=Latin})`;
const BEFORE =
  '(?:within|in|over|during)(?: the)?(?: next| coming)?|next|未来|接下来|今后|dalam(?: masa| waktu| tempoh)?|trong(?: vòng)?|ภายใน|ใน|อีก|ក្នុង(?:រយៈពេល)?';
const AFTER = '之?内|以内|之?后|lagi|ke depan|akan datang|mendatang|tới|nữa|ข้างหน้า|ទៀត';
/**
 * Rules out spans that look back, such as "dalam 3 bulan terakhir".
 */
const PAST = 'ago|terakhir|lalu|lepas|qua|trước|ที่ผ่านมา|មុន|ចុងក្រោយ';

export const SPANS = [
  new RegExp(`(?<!\\p{Script=Latin})(?:${BEFORE})\\s*${LENGTH}(?!\\s*(?:${PAST}))`, 'iu'),
  new RegExp(`(?<!\\p{Script=Latin})${LENGTH}\\s*(?:${AFTER})`, 'iu'),
];

/**
 * The group makes both anchors hold for every alternative, so only a whole word matches.
 */
const find = <Value>(heard: [string, Value][], word: string) =>
  heard.find(([words]) => new RegExp(`^(?:${words})$`, 'iu').test(word))?.[1];

/** "Within three months", "半年内", and where it stands. */
export function hearSpan(message: string): (Span & { place: number }) | undefined {
  const found = SPANS.map((heard) => heard.exec(message)).find((match) => match !== null);
  if (!found) return undefined;
  const [, length = '', unit = ''] = found;
  // Digits are read first, then number words; a 0 falls through to 1.
  const count = Number(length) || find(COUNTS, length) || 1;
  const period = find(UNITS, unit) ?? 'daily';
  const place = found.index;
  // A year is read month by month, and a week day by day.
  if (period === 'annual' && count <= 1) return { place, period: 'monthly', count: 12 * count };
  // Two weeks become 14 days and 半年 becomes 6 months, while two years stay annual.
  return period === 'weekly' ? { place, period: 'daily', count: 7 * count } : { place, period, count };
}
