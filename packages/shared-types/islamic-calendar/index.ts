/*
 * Describes one month of a calendar that shows Gregorian and Hijri dates side by side, together
 * with the span of months that can be asked for. The response nests the day records, and the
 * inferred types follow the schemas.
 */
import { z } from 'zod';
import { trimmedText } from '../common';

const monthSchema = z.object({ year: z.int(), month: z.int().min(1).max(12) });

/**
 * A Hijri month has at most 30 days, hence the lower limit on hijriDay.
 */
export const islamicCalendarDaySchema = z.object({
  gregorianDate: z.string().regex(/^[0-9]{4}-[0-9]{2}-[0-9]{2}$/),
  gregorianDay: z.int().min(1).max(31),
  /** In English, "Sunday" to "Saturday". */
  gregorianWeekday: trimmedText(),
  hijriDay: z.int().min(1).max(30),
  hijriMonthName: trimmedText(),
  hijriYear: z.int(),
  hasLunarSighting: z.boolean(),
  hasHoliday: z.boolean(),
  holidays: z.array(trimmedText()),
});
export type IslamicCalendarDay = z.infer<typeof islamicCalendarDaySchema>;

export const islamicCalendarMonthResponseSchema = z.object({
  /** The first and the last month that there are. */
  range: z.object({ min: monthSchema, max: monthSchema }),
  days: z.array(islamicCalendarDaySchema),
});
export type IslamicCalendarMonthResponse = z.infer<typeof islamicCalendarMonthResponseSchema>;
