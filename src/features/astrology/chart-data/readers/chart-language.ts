/*
 * Decides in which language charts are requested and labelled. Requests need one of the provider's
 * codes, whereas labels and names only choose between English and Chinese, so the two decisions
 * are made separately.
 */
import type { AstrologyProviderLang } from '@orlavo/shared-types/astrology';
import { type AppLanguage, languageOf } from '@orlavo/shared-types/locales';
import type { ChartLocale } from '../models';
import type { Paths, TextReader } from './provider-value';

const FORTUNE_LANGS = {
  en: 'en-us',
  ms: 'ms-my',
  th: 'th',
  id: 'id',
  vi: 'vi',
  km: 'km',
  zh: 'zh-cn',
} as const satisfies Record<AppLanguage, string>;

export function mapLocaleToFortuneLang(locale: ChartLocale) {
  const language = languageOf(locale) ?? 'zh';
  // Traditional script is known by region or by script: 'zh-HK' and 'zh-Hant' both give 'zh-tw',
  // and 'zh-CN' gives 'zh-cn'.
  const isTraditional = language === 'zh' && /^zh-(tw|hk|mo)|hant/i.test(locale ?? '');
  return isTraditional ? 'zh-tw' : FORTUNE_LANGS[language];
}

/** The chart provider writes no Malay. */
export function mapLocaleToSupportedAstrologyLang(locale: ChartLocale): AstrologyProviderLang {
  const lang = mapLocaleToFortuneLang(locale);
  return lang === 'ms-my' ? 'en-us' : lang;
}

/**
 * A missing locale counts as Chinese, and any other language, such as 'th', as English.
 */
export const prefersEnglishLocale = (locale: ChartLocale): boolean =>
  !!locale && !locale.toLowerCase().startsWith('zh');

/**
 * The other language is a fallback for absent fields only: a null or blank text in the preferred
 * one ends the search.
 */
export const readLocalizedValue = (
  value: unknown,
  locale: ChartLocale,
  chinese: Paths,
  english: Paths,
  readText: TextReader,
) => readText(value, prefersEnglishLocale(locale) ? [...english, ...chinese] : [...chinese, ...english]);

export const formatHouseLabel = (house: number, locale: ChartLocale): string =>
  prefersEnglishLocale(locale) ? `House ${house}` : `${house}宫`;

export function formatAspectDirection(code: unknown, locale: ChartLocale): string {
  const isEnglish = prefersEnglishLocale(locale);
  if (code === '1' || code === 'in') return isEnglish ? 'Applying' : '入相';
  if (code === '-1' || code === 'out') return isEnglish ? 'Separating' : '出相';
  return '-';
}
