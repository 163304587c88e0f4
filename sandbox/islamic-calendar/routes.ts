/*
 * Lists the days of one Gregorian month with their Hijri dates, month names and holidays. The
 * query is checked first, `hijriDatesOf` then supplies the days, and the reply carries the
 * supported range beside them.
 */
import { islamicCalendarMonthResponseSchema } from '@orlavo/shared-types/islamic-calendar';
import { z } from 'zod';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { readIn } from '../languages';
import { hijriDatesOf } from './hijri';
import { HOLIDAYS, MONTH_NAMES } from './names';

/**
 * The query schema checks year and month apart. That is enough as long as the range begins in a
 * January and ends in a December: with a start in March 2025, February 2025 would still pass.
 */
const range = { min: { year: 2025, month: 1 }, max: { year: 2035, month: 12 } };
const querySchema = z.object({
  year: z.coerce.number().int().min(range.min.year).max(range.max.year),
  month: z.coerce.number().int().min(1).max(12),
});

export default function islamicCalendarRoutes({ api }: Sandbox) {
  api.get('/islamic-calendar/month', (c) => {
    const query = readQuery(c, querySchema);
    const language = c.req.header('Accept-Language');
    const days = hijriDatesOf(query.year, query.month).map(({ date, year, month, day }) => {
      // Keyed by Hijri month and day without leading zeros, such as "10-1", so a holiday returns
      // in each Hijri year.
      const holiday = HOLIDAYS[`${month}-${day}`];
      return {
        gregorianDate: date.toISOString().slice(0, 10),
        gregorianDay: date.getUTCDate(),
        gregorianWeekday: date.toLocaleDateString('en', { weekday: 'long', timeZone: 'UTC' }),
        hijriDay: day,
        hijriMonthName: MONTH_NAMES[month - 1] ?? '',
        hijriYear: year,
        // The crescent is looked for on the evening of every 29th.
        hasLunarSighting: day === 29,
        hasHoliday: holiday !== undefined,
        holidays: holiday ? [readIn(holiday, language)] : [],
      };
    });
    return reply(c, islamicCalendarMonthResponseSchema, { range, days });
  });
}
