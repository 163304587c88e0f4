import { z } from 'zod';
import { trimmedText } from '../common';

/** The languages that the chart provider writes. */
export const astrologyProviderLangSchema = z.enum(['zh-cn', 'zh-tw', 'en-us', 'ms', 'th', 'id', 'vi', 'km']);
export type AstrologyProviderLang = z.infer<typeof astrologyProviderLangSchema>;

/** A part of an answer that the provider failed to translate. */
export const astrologyTranslationFailureSchema = z.object({
  path: trimmedText(),
  sourceLanguage: trimmedText(),
  targetLanguage: astrologyProviderLangSchema,
  reason: trimmedText(),
  provider: trimmedText().optional(),
  failureType: trimmedText().optional(),
  traceId: trimmedText().optional(),
  retryQueued: z.boolean().optional(),
});
export type AstrologyTranslationFailure = z.infer<typeof astrologyTranslationFailureSchema>;
