import { getServerDayKey } from '@/core/time/day-key';
import { DAY_MS } from '@/core/time/duration';
import type { FortunePeriod } from './fortune-payload';

/** The ISO week of a date, such as "2026-W53". A week belongs to the year of its Thursday. */
function getWeekKey(date: string): string {
  const day = new Date(date);
  const thursday = new Date(day.getTime() + (4 - (day.getUTCDay() || 7)) * DAY_MS);
  const year = thursday.getUTCFullYear();
  const week = Math.floor((thursday.getTime() - Date.UTC(year, 0, 1)) / DAY_MS / 7) + 1;
  return `${year}-W${String(week).padStart(2, '0')}`;
}

const KEY_OF_PERIOD: Record<FortunePeriod, (date: string) => string> = {
  daily: (date) => date,
  weekly: getWeekKey,
  monthly: (date) => date.slice(0, 7),
  annual: (date) => date.slice(0, 4),
};

/** The server writes a new fortune when its own day begins, wherever the device is and whatever its clock says. */
export const getCacheKeyForScope = (period: FortunePeriod, now = new Date()) =>
  KEY_OF_PERIOD[period](getServerDayKey(now.getTime()));
