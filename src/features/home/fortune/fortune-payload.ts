/*
 * Defines the one shape a fortune takes in the app, the languages it can be asked for in and the
 * call that serves it. The payload type is inferred from the zod schema, so a field changed there
 * changes the type as well. The store and the service both map a locale through the same function
 * here, so an answer is filed under the language it was asked in.
 */
import {
  type FortunePeriod,
  type FortuneYunshiLang,
  fortuneYunshiLangSchema,
} from '@orlavo/shared-types/fortune';
import type { AppLocale } from '@orlavo/shared-types/locales';
import { z } from 'zod';
import type { FortuneMode } from '@/store/fortune-mode.store';

export type { FortunePeriod };
export const FORTUNE_PERIODS = ['daily', 'weekly', 'monthly', 'annual'] as const satisfies FortunePeriod[];

export const fortuneLangSchema = fortuneYunshiLangSchema;
export type FortuneLang = FortuneYunshiLang;

/** The call that feeds a fortune. */
export type FortuneSource = 'bazi-daily' | 'zodiac-bundle' | 'unified-bundle';

/**
 * Metrics and descriptions share these four keys, so each number has its text under the same name.
 */
const byDimension = <Value extends z.ZodType>(value: Value) =>
  z.object({ health: value, career: value, love: value, wealth: value });

export const fortunePayloadSchema = z.object({
  userName: z.string(),
  overallScore: z.number(),
  summary: z.string(),
  heroCopyCode: z.string().optional(),
  overallStatus: z.string(),
  compatibleSign: z.string(),
  cautionarySign: z.string(),
  luckyColor: z.string(),
  luckyDirection: z.string(),
  luckyNumber: z.string(),
  luckyAccessory: z.string(),
  luckyFoods: z.string(),
  advice: z.string(),
  avoid: z.string(),
  metrics: byDimension(z.number()),
  descriptions: byDimension(z.string()),
});

/** The fortune of one period for one birth profile, whichever call it came from. */
export type FortunePayload = z.infer<typeof fortunePayloadSchema>;
export type FortuneMetrics = FortunePayload['metrics'];
export type FortuneBundle = Record<FortunePeriod, FortunePayload>;

/**
 * Looked up by prefix: "en-GB" starts with "en" and gives "en-us", and so does a locale that no
 * prefix fits. The key type makes an app locale without an entry a compile error.
 */
const LANGS: Record<Lowercase<AppLocale> | 'zh-tw' | 'zh-hk', FortuneLang> = {
  'zh-cn': 'zh-cn',
  'zh-tw': 'zh-tw',
  'zh-hk': 'zh-tw',
  en: 'en-us',
  ms: 'ms',
  th: 'th',
  id: 'id',
  vi: 'vi',
  km: 'km',
};

/** The languages of the fortunes' server. That of the charts has others (`chart-language.ts`). */
export const mapLocaleToFortuneLang = (locale?: string | null): FortuneLang =>
  Object.entries(LANGS).find(([prefix]) => locale?.toLowerCase().startsWith(prefix))?.[1] ?? 'en-us';

/**
 * This never answers "unified-bundle": the store names that source itself.
 */
export const resolveFortuneSource = (mode: FortuneMode, period: FortunePeriod): FortuneSource =>
  mode === 'eastern-fortune-telling' && period === 'daily' ? 'bazi-daily' : 'zodiac-bundle';
