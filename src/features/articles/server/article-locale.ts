/*
 * Maps a language tag to the first supported locale with the same two leading letters, otherwise
 * to "en".
 */
import { type ArticleLocale, articleLocaleSchema } from '@orlavo/shared-types/article';

export const normalizeArticleLocale = (language?: string): ArticleLocale =>
  articleLocaleSchema.options.find((locale) => language?.toLowerCase().startsWith(locale.slice(0, 2))) ??
  'en';
