/*
 * Prepares articles for the list: groups them into rows, picks a title for the language, and words
 * the category and read count. Rows repeat in threes by index: the first takes its neighbour
 * along, the second is skipped as already placed, the third stands alone, so five articles give
 * rows of 2, 1 and 2. Khmer has its own path, in which a missing or unusable title gives a pending
 * text instead of English.
 */
import type { ArticleTitle } from '@orlavo/shared-types/article';
import { codeKey, SUPPORTED_LOCALES, type Translate } from '@/i18n';
import { hasDisplayValue, hasForeignDynamicText, KHMER_PENDING_CONTENT_TEXT } from '@/i18n/khmer-text';

/** Two, one, two, one, … */
export const buildArticleRows = <Article>(articles: readonly Article[]): Article[][] =>
  articles.flatMap((_, index) =>
    index % 3 === 1 ? [] : [articles.slice(index, index + (index % 3 === 0 ? 2 : 1))],
  );

// A title in Khmer may hold a foreign name, and one made of digits needs no translation.
const isUsableKhmerTitle = (text: string) =>
  hasDisplayValue(text) && (/[\u1780-\u17FF]/.test(text) || !hasForeignDynamicText(text));

export function getLocalizedArticleTitle(title: ArticleTitle, language = 'en'): string {
  // Only the part before the first hyphen is compared, so `zh-HK` matches `zh-CN`. The comparison
  // minds case: `EN` matches no locale and ends at the English title, as does a locale for which
  // the article has no title.
  const [base] = language.split('-');
  if (base === 'km') return title.km && isUsableKhmerTitle(title.km) ? title.km : KHMER_PENDING_CONTENT_TEXT;
  const locale = SUPPORTED_LOCALES.find((each) => each.split('-')[0] === base);
  return (locale && title[locale]) ?? title.en;
}

/**
 * A tag without a translation is shown as it is.
 */
export const getArticleCategoryLabel = (tag: string, t: Translate<'home'>, language?: string): string =>
  t(codeKey('pages.articles.categories', tag), { defaultValue: tag, lng: language });

/**
 * Rounds down at each step, so a count never claims more reads than there are. Below ten thousand
 * one decimal is kept: 1234 / 100 is cut to 12, which gives "1.2k". Millions work alike,
 * 12,345,678 becoming "12.3m", and a zero decimal disappears, as in "1k".
 */
export function formatArticleReadCount(count: number): string {
  const reads = Math.max(0, Math.floor(count));
  if (reads < 1000) return String(reads);
  if (reads < 10_000) return `${Math.floor(reads / 100) / 10}k`;
  return reads < 1_000_000 ? `${Math.floor(reads / 1000)}k` : `${Math.floor(reads / 100_000) / 10}m`;
}
