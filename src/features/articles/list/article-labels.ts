import type { ArticleTitle } from '@orlavo/shared-types/article';
import { codeKey, resolveLocale, type Translate } from '@/i18n';
import { isUsableKhmerDynamicText, KHMER_PENDING_CONTENT_TEXT } from '@/i18n/khmer-text';

/** Two, one, two, one, … */
export const buildArticleRows = <Article>(articles: readonly Article[]): Article[][] =>
  articles.flatMap((_, index) =>
    index % 3 === 1 ? [] : [articles.slice(index, index + (index % 3 === 0 ? 2 : 1))],
  );

export function getLocalizedArticleTitle(title: ArticleTitle, language = 'en'): string {
  const locale = resolveLocale(language);
  if (locale !== 'km') return title[locale] ?? title.en;
  return title.km && isUsableKhmerDynamicText(title.km) ? title.km : KHMER_PENDING_CONTENT_TEXT;
}

export const getArticleCategoryLabel = (tag: string, t: Translate<'home'>): string =>
  t(codeKey('pages.articles.categories', tag), { defaultValue: tag });

export function formatArticleReadCount(count: number): string {
  const reads = Math.max(0, Math.floor(count));
  if (reads < 1000) return String(reads);
  if (reads < 10_000) return `${Math.floor(reads / 100) / 10}k`;
  return reads < 1_000_000 ? `${Math.floor(reads / 1000)}k` : `${Math.floor(reads / 100_000) / 10}m`;
}
