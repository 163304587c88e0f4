/*
 * Schemas for a text translation request and its answer, which share one list of languages.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { WRITTEN_LOCALES } from '../locales';

export const translationLanguageSchema = z.enum(WRITTEN_LOCALES);
export type TranslationLanguage = z.infer<typeof translationLanguageSchema>;

/**
 * 'auto' is allowed for the source only; a target or detected language must be a real one.
 */
export const translationSourceLanguageSchema = z.union([translationLanguageSchema, z.literal('auto')]);
export type TranslationSourceLanguage = z.infer<typeof translationSourceLanguageSchema>;

export const translationProviderSchema = z.enum(['azure', 'aliyun']);

export const translateTextRequestSchema = z.object({
  text: trimmedText(1, 5000),
  sourceLanguage: translationSourceLanguageSchema.default('auto'),
  targetLanguage: translationLanguageSchema,
});
/**
 * The input type lets callers omit sourceLanguage; the parsed type below has it filled in.
 */
export type TranslateTextInput = z.input<typeof translateTextRequestSchema>;
export type TranslateTextRequest = z.infer<typeof translateTextRequestSchema>;

/**
 * The refinement trims only to test for blankness, so the text itself keeps its outer spaces.
 */
export const translateTextResponseSchema = z.object({
  translatedText: z.string().refine((text) => text.trim() !== '', 'Translated text is required'),
  targetLanguage: translationLanguageSchema,
  detectedLanguage: translationLanguageSchema.optional(),
  provider: translationProviderSchema,
});
export type TranslateTextResponse = z.infer<typeof translateTextResponseSchema>;
