/*
 * Finds the zodiac sign for a YYYY-MM-DD date by turning month and day into one number and looking
 * up the range that holds it.
 */
import type { UserMeZodiacSign } from '@orlavo/shared-types/profile';

// Each sign with its first day, then its last one, as month * 100 + day.
const SIGNS: readonly (readonly [UserMeZodiacSign, number, number])[] = [
  ['aries', 321, 419],
  ['taurus', 420, 520],
  ['gemini', 521, 621],
  ['cancer', 622, 722],
  ['leo', 723, 822],
  ['virgo', 823, 922],
  ['libra', 923, 1023],
  ['scorpio', 1024, 1122],
  ['sagittarius', 1123, 1221],
  ['capricorn', 1222, 119],
  ['aquarius', 120, 218],
  ['pisces', 219, 320],
];

export function computeZodiacSignFromBirthDate(date: string): UserMeZodiacSign | undefined {
  // A text that doesn't match leads to NaN, which falls in no range, so the result is undefined.
  const [, month, day] = date.match(/^\d{4}-(\d{2})-(\d{2})$/) ?? [];
  const position = Number(month) * 100 + Number(day);
  // Each range is split at the month's end so that Capricorn can cross the new year: 1225 lies in
  // 1222 to 1299, and 110 lies in 100 to 119.
  const isIn = (from: number, to: number) =>
    (position >= from && position < (Math.floor(from / 100) + 1) * 100) ||
    (position <= to && position >= Math.floor(to / 100) * 100);
  return SIGNS.find(([, from, to]) => isIn(from, to))?.[0];
}
