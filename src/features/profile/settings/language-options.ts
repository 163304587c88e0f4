/*
 * Pairs the locales on offer with their labels, and finds the label for a locale code.
 */
import { everyLocale } from '@orlavo/shared-types/locales';
import { type AppLocale, FALLBACK_LOCALE } from '@/i18n';

// Each language under the name that its own readers give it.
const LABELS: Record<AppLocale, string> = {
  en: 'English',
  id: 'Bahasa Indonesia',
  km: 'ភាសាខ្មែរ',
  ms: 'Bahasa Melayu',
  th: 'ไทย',
  vi: 'Tiếng Việt',
  'zh-CN': '中文',
};

export const LANGUAGE_OPTIONS = everyLocale(['ms', 'id', 'en', 'zh-CN', 'th', 'vi', 'km']).map((locale) => ({
  locale,
  label: LABELS[locale],
}));

const labelOf = (locale: string) => LANGUAGE_OPTIONS.find((option) => option.locale === locale)?.label;

/**
 * An unknown code gets the label of the fallback locale, and itself only if that has none either.
 */
export const getLanguageLabel = (locale: string): string =>
  labelOf(locale) ?? labelOf(FALLBACK_LOCALE) ?? locale;
