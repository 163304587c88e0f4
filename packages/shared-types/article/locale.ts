import { z } from 'zod';
import { trimmedText } from '../common';
import { SOURCE_LOCALE, SUPPORTED_LOCALES } from '../locales';

export const articleLocaleSchema = z.enum(SUPPORTED_LOCALES);
export type ArticleLocale = z.infer<typeof articleLocaleSchema>;

/** Articles are written in Chinese and translated into the others. */
export const articleSourceLocaleSchema = z.enum([SOURCE_LOCALE]);
export type ArticleSourceLocale = z.infer<typeof articleSourceLocaleSchema>;

export const articleTranslationTargetLocaleSchema = articleLocaleSchema.exclude([SOURCE_LOCALE]);
export type ArticleTranslationTargetLocale = z.infer<typeof articleTranslationTargetLocaleSchema>;

export const articleTranslationFailureSchema = z.object({
  path: trimmedText(),
  sourceLanguage: trimmedText(),
  targetLanguage: articleLocaleSchema,
  reason: trimmedText(),
  provider: trimmedText().optional(),
  failureType: trimmedText().optional(),
  traceId: trimmedText().optional(),
  retryQueued: z.boolean().optional(),
});
export type ArticleTranslationFailure = z.infer<typeof articleTranslationFailureSchema>;
