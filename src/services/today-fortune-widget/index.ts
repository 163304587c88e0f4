import { getServerDayKey } from '@/core/time/day-key';

export const TODAY_FORTUNE_WIDGET_STORAGE_KEY = 'today_fortune_widget_snapshot';

// What a widget on the phone's home screen shows of the user's day.
export interface TodayFortuneWidgetSnapshot {
  schemaVersion: 1;
  state: 'pendingProfile' | 'pendingFortune' | 'ready';
  profileId: string | null;
  // The server's date, as its fortunes have it, such as "2026-04-08".
  dayKey: string;
  locale: string;
  fortuneMode: 'zodiac' | 'eastern-fortune-telling';
  overallScore: number | null;
  loveScore: number | null;
  wealthScore: number | null;
  careerScore: number | null;
  healthScore: number | null;
  status: string | null;
  summary: string | null;
  updatedAt: string;
}

// The app has no such widget yet. A release that brings one takes the snapshot here, and answers true.
export async function syncTodayFortuneWidgetSnapshot(
  _snapshot: TodayFortuneWidgetSnapshot,
): Promise<boolean> {
  return false;
}

export function buildPendingWidgetSnapshot(locale?: string, now = new Date()): TodayFortuneWidgetSnapshot {
  return {
    schemaVersion: 1,
    state: 'pendingProfile',
    profileId: null,
    dayKey: getServerDayKey(now.getTime()),
    locale: locale || 'en',
    fortuneMode: locale?.toLowerCase().startsWith('zh') ? 'eastern-fortune-telling' : 'zodiac',
    overallScore: null,
    loveScore: null,
    wealthScore: null,
    careerScore: null,
    healthScore: null,
    status: null,
    summary: null,
    updatedAt: now.toISOString(),
  };
}

// Leaves nothing of a user's fortune on the home screen.
export const clearTodayFortuneWidgetSnapshot = (locale?: string, now?: Date): Promise<boolean> =>
  syncTodayFortuneWidgetSnapshot(buildPendingWidgetSnapshot(locale, now));
