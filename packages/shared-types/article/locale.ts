import { z } from 'zod';
import { trimmedText } from '../common';

export const articleLocaleSchema = z.enum(['en', 'zh-CN', 'ms', 'th', 'id', 'vi', 'km']);
export type ArticleLocale = z.infer<typeof articleLocaleSchema>;

/** Articles are written in Chinese and translated into the others. */
export const articleSourceLocaleSchema = z.enum(['zh-CN']);
export type ArticleSourceLocale = z.infer<typeof articleSourceLocaleSchema>;

export const articleTranslationTargetLocaleSchema = articleLocaleSchema.exclude(['zh-CN']);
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
