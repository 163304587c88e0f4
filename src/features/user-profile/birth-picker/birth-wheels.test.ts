/*
 * Checks the date arithmetic behind the wheels: changes of single fields on both clocks, the limit
 * at the latest day, and the lunar calendar with its leap months. The functions are called
 * directly, without rendering a wheel.
 */
import { afterEach, describe, expect, it, vi } from 'vitest';
import { copyDateParts, copyTimeParts, getDateParts, holdBack } from './date-time-draft';
import { getLunarMonthOptions, lunarToSolar, solarToLunar } from './lunar-calendar';
import { changeLunarMonth, changeLunarYear } from './lunar-selection';
import {
  buildDayOptions,
  buildLunarDayItems,
  buildLunarMonthItems,
  buildLunarYearItems,
  buildMonthOptions,
  getWheelPickerItemValue,
} from './wheels/wheel-items';

// Puts TZ back, so that no test inherits the zone of the one before.
afterEach(() => vi.unstubAllEnvs());

describe.each(['UTC', 'Asia/Shanghai'])('wheels on a device in %s', (zone) => {
  // The first three rows shorten a day that the new month lacks. The 1988 row crosses the start of
  // summer time in China, where work on the local clock would move the UTC time by an hour.
  it.each([
    ['2023-01-31T10:20:30Z', { month: 1 }, '2023-02-28T10:20:30'],
    ['2024-01-31T10:20:30Z', { month: 1 }, '2024-02-29T10:20:30'],
    ['2024-02-29T10:20:30Z', { year: 2023 }, '2023-02-28T10:20:30'],
    ['1988-04-16T02:30:00Z', { day: 17 }, '1988-04-17T02:30:00'],
  ])('turn %s with %o into %s', (start, change, outcome) => {
    vi.stubEnv('TZ', zone);
    expect(copyDateParts(new Date(start), change, true).toISOString()).toContain(outcome);
  });

  it('can also work on the clock of the device', () => {
    vi.stubEnv('TZ', zone);
    const start = new Date(2023, 0, 31, 10, 20, 30);
    // The 31st becomes the 28th of February first; then the hour changes, minute 20 stays and the
    // 30 seconds are dropped.
    const changed = copyTimeParts(copyDateParts(start, { month: 1 }, false), { hour: 8 }, false);
    expect(getDateParts(changed, false)).toEqual({ year: 2023, month: 1, day: 28, hour: 8, minute: 20 });
    expect(changed.getSeconds()).toBe(0);
  });
});

describe('a birth in the future', () => {
  // The eighth day of the last month of the lunar year 2025.
  const latest = { year: 2026, month: 0, day: 26 };
  const lastMonth = { month: 12, isLeapMonth: false, year: 2025 };
  // Each list must end at the limit. January has the value 0, and the lunar year is still 2025
  // because its new year falls after 26 January 2026.
  it.each([
    ['month', buildMonthOptions('en', 2026, latest), '0'],
    ['day', buildDayOptions(2026, 0, false, latest), '26'],
    ['lunar year', buildLunarYearItems(false, latest), '2025'],
    ['lunar month', buildLunarMonthItems(2025, latest), '12'],
    ['lunar day', buildLunarDayItems(lastMonth, latest), '8'],
  ])('is beyond the last %s of the wheel', (_wheel, items, last) => {
    expect(items.map(getWheelPickerItemValue).at(-1)).toBe(last);
  });

  it('becomes today where a wheel would lead to one', () => {
    // The whole day gives way to the limit, while the time stays 10:20.
    const held = holdBack(new Date('2026-12-31T10:20:00Z'), latest, true);
    expect(held.toISOString()).toContain('2026-01-26T10:20');
  });
});

describe('the lunar calendar', () => {
  it.each([
    [
      'an ordinary day',
      { year: 1990, month: 5, day: 12 },
      { year: 1990, month: 4, day: 18, isLeapMonth: false },
    ],
    ['a leap month', { year: 2023, month: 3, day: 22 }, { year: 2023, month: 2, day: 1, isLeapMonth: true }],
    [
      'the day before new year',
      { year: 2024, month: 2, day: 9 },
      { year: 2023, month: 12, day: 30, isLeapMonth: false },
    ],
  ])('knows %s both ways', (_case, solar, lunar) => {
    // Each pair is checked in both directions. Solar months count from 1 here, unlike those of the
    // drafts.
    expect(solarToLunar(solar)).toEqual(lunar);
    expect(lunarToSolar(lunar)).toEqual(solar);
  });

  it('lists a leap month after the month that it repeats', () => {
    // 2020 repeats its fourth month. The slice skips months 1 to 3, and the minus sign marks the
    // leap month.
    expect(
      getLunarMonthOptions(2020)
        .map(({ value }) => value)
        .slice(3, 6),
    ).toEqual(['4', '-4', '5']);
  });

  it('leaves a leap month and a thirtieth day that the new year or month lacks', () => {
    // 2021 has no leap fourth month, so the plain one is taken. Below, the first month of 2020 has
    // 29 days, so day 30 becomes 29.
    const leapMonth = { year: 2020, month: 4, day: 29, isLeapMonth: true };
    expect(changeLunarYear(leapMonth, '2021')).toEqual({ year: 2021, month: 4, day: 29, isLeapMonth: false });
    const lastDay = { year: 2020, month: 2, day: 30, isLeapMonth: false };
    expect(changeLunarMonth(lastDay, '1')).toEqual({ ...lastDay, month: 1, day: 29 });
  });
});
