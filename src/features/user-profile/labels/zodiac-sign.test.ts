/*
 * Tries the first and last days of signs, Capricorn's run over the new year, and dates that get no
 * sign because the month or the format is wrong.
 */
import { expect, it } from 'vitest';
import { computeZodiacSignFromBirthDate } from './zodiac-sign';

it.each([
  ['1995-08-24', 'virgo'],
  ['1990-12-22', 'capricorn'],
  ['1991-01-19', 'capricorn'],
  ['1991-01-20', 'aquarius'],
  ['2000-03-20', 'pisces'],
  ['2000-03-21', 'aries'],
  ['2000-04-31', 'taurus'],
  ['2000-13-01', undefined],
  ['2000-00-10', undefined],
  ['1995-08-24T12:00', undefined],
  ['', undefined],
])('gives "%s" the sign %s', (date, sign) => {
  expect(computeZodiacSignFromBirthDate(date)).toBe(sign);
});
