import type { AppLocale } from '@/i18n';

// Thai dates count the years of the common calendar here, as the wheels do.
const DATE_LOCALES: Record<AppLocale, string> = {
  ms: 'ms-MY',
  en: 'en-GB',
  'zh-CN': 'zh-CN',
  th: 'th-TH-u-ca-gregory',
  id: 'id-ID',
  vi: 'vi-VN',
  km: 'km-KH',
};

export const getNativeDatePickerLocale = (locale: AppLocale): string => DATE_LOCALES[locale];

// Browsers have no Khmer names of their own.
const KHMER_MONTHS = [
  'មករា',
  'កុម្ភៈ',
  'មីនា',
  'មេសា',
  'ឧសភា',
  'មិថុនា',
  'កក្កដា',
  'សីហា',
  'កញ្ញា',
  'តុលា',
  'វិច្ឆិកា',
  'ធ្នូ',
];

export function getMonthNames(locale: AppLocale): string[] {
  if (locale === 'km') return KHMER_MONTHS;
  const { format } = new Intl.DateTimeFormat(getNativeDatePickerLocale(locale), { month: 'long' });
  return KHMER_MONTHS.map((_, month) => format(new Date(2000, month, 1)));
}

// A stored day, YYYY-MM-DD, in the words of the app's language.
export function formatStoredDate(date: string, locale: AppLocale): string {
  const day = new Date(`${date}T00:00Z`);
  if (Number.isNaN(day.getTime())) return date;
  if (locale === 'km') {
    return `${day.getUTCDate()} ${KHMER_MONTHS[day.getUTCMonth()]} ${day.getUTCFullYear()}`;
  }
  return new Intl.DateTimeFormat(getNativeDatePickerLocale(locale), {
    dateStyle: 'medium',
    timeZone: 'UTC',
  }).format(day);
}
