import type { AstrologyProviderLang } from '@orlavo/shared-types/astrology';
import type { ChartLocale } from '../models';
import type { Paths, TextReader } from './provider-value';

const FORTUNE_LANGS = [
  [/^en/i, 'en-us'],
  [/^ms/i, 'ms-my'],
  [/^th/i, 'th'],
  [/^id/i, 'id'],
  [/^vi/i, 'vi'],
  [/^km/i, 'km'],
  [/^zh-(tw|hk|mo)|hant/i, 'zh-tw'],
] as const;

export const mapLocaleToFortuneLang = (locale: ChartLocale) =>
  FORTUNE_LANGS.find(([tag]) => tag.test(locale ?? ''))?.[1] ?? 'zh-cn';

/** The chart provider writes no Malay. */
export function mapLocaleToSupportedAstrologyLang(locale: ChartLocale): AstrologyProviderLang {
  const lang = mapLocaleToFortuneLang(locale);
  return lang === 'ms-my' ? 'en-us' : lang;
}

export const prefersEnglishLocale = (locale: ChartLocale): boolean =>
  !!locale && !locale.toLowerCase().startsWith('zh');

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
