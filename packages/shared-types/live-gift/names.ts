/*
 * Defines in which languages a gift's name is kept and how its translations are recorded. The
 * locale lists are taken from the shared ones, so gift names follow the languages of the app.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { SOURCE_LOCALE, TRANSLATED_LOCALES, WRITTEN_LOCALES } from '../locales';

export const LIVE_GIFT_TARGET_NAME_LOCALES = TRANSLATED_LOCALES;
export const LIVE_GIFT_NAME_LOCALES = WRITTEN_LOCALES;

export const liveGiftNameLocaleSchema = z.enum(LIVE_GIFT_NAME_LOCALES);
export type LiveGiftNameLocale = z.infer<typeof liveGiftNameLocaleSchema>;

/**
 * A record over an enum needs every locale; the partial one below accepts gaps, such as { en:
 * 'Lantern' } alone.
 */
export const liveGiftNameTranslationsSchema = z.record(liveGiftNameLocaleSchema, trimmedText());
export const liveGiftStoredTranslationsSchema = z.partialRecord(liveGiftNameLocaleSchema, trimmedText());

export const liveGiftTranslationMetaSchema = z.object({
  sourceLocale: z.literal(SOURCE_LOCALE),
  /** Of the name from which the translations were made. */
  sourceHash: z.string().regex(/^[0-9a-f]{64}$/),
  provider: z.literal('aliyun'),
  translatedAt: z.coerce.date(),
});
