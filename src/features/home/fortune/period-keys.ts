import { getDayKey } from '@/core/time/day-key';
import { DAY_MS } from '@/core/time/duration';
import type { FortunePeriod } from './fortune-payload';

/** The ISO week of the local date, such as "2026-W53". A week belongs to the year of its Thursday. */
export function getLocalWeekKey(now: Date): string {
  const thursday = new Date(
    Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + 4 - (now.getDay() || 7)),
  );
  const year = thursday.getUTCFullYear();
  const week = Math.floor((thursday.getTime() - Date.UTC(year, 0, 1)) / DAY_MS / 7) + 1;
  return `${year}-W${String(week).padStart(2, '0')}`;
}

const KEY_OF_PERIOD: Record<FortunePeriod, (now: Date) => string> = {
  daily: getDayKey,
  weekly: getLocalWeekKey,
  monthly: (now) => getDayKey(now).slice(0, 7),
  annual: (now) => getDayKey(now).slice(0, 4),
};

export const getCacheKeyForScope = (period: FortunePeriod, now = new Date()) => KEY_OF_PERIOD[period](now);
