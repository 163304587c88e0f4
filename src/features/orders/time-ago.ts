/*
 * Turns a moment into a short label: a word, minutes, hours or a date, measured against server
 * time unless `now` is given.
 */
import { formatDate } from '@/core/time/format-date';
import { getServerTime } from '@/core/time/server-time';

const WORDS = {
  en: { now: 'now', minutes: 'm', hours: 'h' },
  zh: { now: '刚刚', minutes: '分钟前', hours: '小时前' },
  ms: { now: 'sekarang', minutes: ' min', hours: ' jam' },
};

/**
 * Goes by prefix: `zh-Hant` gives `zh`, and `fr` falls back to `en`.
 */
export const mapLocaleToTimeAgoLocale = (locale: string) =>
  (['zh', 'ms'] as const).find((language) => locale.startsWith(language)) ?? 'en';

/** Minutes or hours within a day, and the date after that. */
export function formatTimeAgo(time: Date, locale: string, now = new Date(getServerTime())): string {
  const language = mapLocaleToTimeAgoLocale(locale);
  // Rounds down, so 119 seconds are 1 minute; a time in the future goes negative and reads as
  // "now".
  const minutes = Math.floor((now.getTime() - time.getTime()) / 60_000);
  if (minutes < 1) return WORDS[language].now;
  if (minutes < 60) return `${minutes}${WORDS[language].minutes}`;
  // 150 minutes give 2 hours.
  if (minutes < 24 * 60) return `${Math.floor(minutes / 60)}${WORDS[language].hours}`;
  const year = time.getFullYear() === now.getFullYear() ? undefined : 'numeric';
  return formatDate(time, language, { year, month: 'short', day: 'numeric' });
}
