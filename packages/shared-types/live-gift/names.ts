import { z } from 'zod';
import { trimmedText } from '../common';

/** Names are written in Chinese and translated into the others. */
const SOURCE_LOCALE = 'zh-CN';
export const LIVE_GIFT_TARGET_NAME_LOCALES = ['en', 'ms', 'th', 'id', 'vi', 'km'] as const;
export const LIVE_GIFT_NAME_LOCALES = [SOURCE_LOCALE, ...LIVE_GIFT_TARGET_NAME_LOCALES] as const;

export const liveGiftNameLocaleSchema = z.enum(LIVE_GIFT_NAME_LOCALES);
export type LiveGiftNameLocale = z.infer<typeof liveGiftNameLocaleSchema>;

export const liveGiftNameTranslationsSchema = z.record(liveGiftNameLocaleSchema, trimmedText());
export const liveGiftStoredTranslationsSchema = z.partialRecord(liveGiftNameLocaleSchema, trimmedText());

export const liveGiftTranslationMetaSchema = z.object({
  sourceLocale: z.literal(SOURCE_LOCALE),
  /** Of the name from which the translations were made. */
  sourceHash: z.string().regex(/^[0-9a-f]{64}$/),
  provider: z.literal('aliyun'),
  translatedAt: z.coerce.date(),
});
