import { type AppLocale, SUPPORTED_LOCALES } from '@orlavo/shared-types/locales';

export { type AppLocale, SUPPORTED_LOCALES };

export const FALLBACK_LOCALE: AppLocale = 'en';

export const isAppLocale = (value: string | null): value is AppLocale =>
  SUPPORTED_LOCALES.some((locale) => locale === value);

// Takes tags as devices write them, such as "ms_MY" or "zh-Hant-HK". Every Chinese reader gets "zh-CN".
export function resolveLocale(tag?: string | null): AppLocale {
  const language = (tag ?? '').trim().replaceAll('_', '-').toLowerCase().split('-', 1)[0];
  return SUPPORTED_LOCALES.find((locale) => locale.split('-', 1)[0] === language) ?? FALLBACK_LOCALE;
}
