/*
 * Lists the languages on offer and finds the label for a locale code. The type doesn't ask for
 * every AppLocale, so a new locale must be added by hand.
 */
import { type AppLocale, FALLBACK_LOCALE } from '@/i18n';

// Each language under the name that its own readers give it.
export const LANGUAGE_OPTIONS: readonly { locale: AppLocale; label: string }[] = [
  { locale: 'ms', label: 'Bahasa Melayu' },
  { locale: 'id', label: 'Bahasa Indonesia' },
  { locale: 'en', label: 'English' },
  { locale: 'zh-CN', label: '中文' },
  { locale: 'th', label: 'ไทย' },
  { locale: 'vi', label: 'Tiếng Việt' },
  { locale: 'km', label: 'ភាសាខ្មែរ' },
];

const labelOf = (locale: string) => LANGUAGE_OPTIONS.find((option) => option.locale === locale)?.label;

/**
 * An unlisted code gets the fallback locale's label, or comes back as it is if that isn't listed
 * either.
 */
export const getLanguageLabel = (locale: string): string =>
  labelOf(locale) ?? labelOf(FALLBACK_LOCALE) ?? locale;
