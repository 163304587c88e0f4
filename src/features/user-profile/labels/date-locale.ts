/*
 * Puts month names and stored days into the app's language by way of a regional tag for each app
 * locale.
 */
import { formatDate } from '@/core/time/format-date';
import type { AppLocale } from '@/i18n';

const DATE_LOCALES: Record<AppLocale, string> = {
  ms: 'ms-MY',
  en: 'en-GB',
  'zh-CN': 'zh-CN',
  th: 'th-TH',
  id: 'id-ID',
  vi: 'vi-VN',
  km: 'km-KH',
};

export const getNativeDatePickerLocale = (locale: AppLocale): string => DATE_LOCALES[locale];

/**
 * The 15th is far enough from either end of a month that no time zone can turn it into a
 * neighbour.
 */
export const getMonthNames = (locale: AppLocale): string[] =>
  Array.from({ length: 12 }, (_, month) =>
    formatDate(new Date(2000, month, 15), getNativeDatePickerLocale(locale), { month: 'long' }),
  );

// A stored day, YYYY-MM-DD, in the words of the app's language.
export function formatStoredDate(date: string, locale: AppLocale): string {
  // Read and shown in UTC alike; with the device's own zone, places west of Greenwich would show
  // the day before.
  const day = new Date(`${date}T00:00Z`);
  if (Number.isNaN(day.getTime())) return date;
  return formatDate(day, getNativeDatePickerLocale(locale), { dateStyle: 'medium', timeZone: 'UTC' });
}
