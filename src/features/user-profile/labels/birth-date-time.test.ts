/*
 * Checks the birth date helpers where time zones, missing input and calendar edges could bend the
 * result: the round trip of a picked time, the start value of the wheels, and the age on and
 * around a birthday.
 */
import { afterEach, expect, it, vi } from 'vitest';
import {
  calculateAgeFromBirthDate,
  formatBirthTime,
  formatDateValue,
  formatTimeValue,
  isAdultBirthDate,
  parseBirthDateTime,
} from './birth-date-time';

afterEach(() => vi.unstubAllEnvs());

// In Shanghai the clocks went from 02:00 to 03:00 that night, elsewhere they didn't.
it.each(['UTC', 'Asia/Shanghai'])('keeps every hour of birth on a device in %s', (zone) => {
  vi.stubEnv('TZ', zone);
  const picked = parseBirthDateTime('1988-04-17', '02:30');
  expect(formatBirthTime(formatDateValue(picked), formatTimeValue(picked))).toBe('1988-04-17T02:30+00:00');
});

it.each([
  ['', '', '2000-01-01T12:00'],
  ['', '08:00', '2000-01-01T12:00'],
  ['1990-05-12', '', '1990-05-12T12:00'],
])('starts the wheels for "%s" and "%s" at %s', (date, time, start) => {
  expect(parseBirthDateTime(date, time).toISOString()).toContain(start);
});

it.each([
  ['2008-05-12', 18, true],
  ['2008-05-13', 17, false],
  ['2008-06-01T08:00+00:00', 17, false],
  ['2007-02-30', 19, true],
  ['1990-13-01', null, false],
  ['', null, false],
])('knows the age of somebody born on "%s"', (date, age, isAdult) => {
  // Months count from 0 here, so today is 12 May 2026: a birth on 2008-05-12 gives 18 on the
  // birthday itself, and one a day later still gives 17.
  const now = new Date(2026, 4, 12);
  expect(calculateAgeFromBirthDate(date, now)).toBe(age);
  expect(isAdultBirthDate(date, now)).toBe(isAdult);
});
