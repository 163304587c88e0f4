/*
 * Describes the fortune of a profile as it is asked for and answered. A request takes one of two
 * shapes, the app's short one or the full one with charts for the provider, and one union accepts
 * both. The answer holds four periods built from one period schema, each tied to its own name.
 * Nearly all objects are strict, so a field that is added on one side has to be added here before
 * it can pass.
 */
import { z } from 'zod';
import { astrologyProviderLangSchema } from '../astrology/language';
import { zodiacFortunePeriodSchema } from '../astrology/zodiac-fortune';
import { numberLikeSchema, offsetDateTimeSchema, trimmedText } from '../common';

export const fortunePeriodSchema = zodiacFortunePeriodSchema;
export type FortunePeriod = z.infer<typeof fortunePeriodSchema>;

export const fortuneYunshiLangSchema = astrologyProviderLangSchema;
export type FortuneYunshiLang = z.infer<typeof fortuneYunshiLangSchema>;

/**
 * Both ends are included: 0 and 100 pass, 101 is refused.
 */
const scoreSchema = numberLikeSchema.min(0).max(100);
/**
 * May be empty, so a text the provider has nothing for still has to be present as a key but needs
 * no content. It also serves lucky_number, which is therefore a text and not a number.
 */
const descriptionSchema = trimmedText(0, 5000);

export const unifiedFortuneYunshiInfoSchema = z.strictObject({
  fortune_score: scoreSchema,
  fortune_description: descriptionSchema,
  love_score: scoreSchema,
  wealth_score: scoreSchema,
  career_score: scoreSchema,
  health_score: scoreSchema,
  love_description: descriptionSchema,
  career_description: descriptionSchema,
  wealth_description: descriptionSchema,
  health_description: descriptionSchema,
  lucky_yi: descriptionSchema,
  lucky_ji: descriptionSchema,
  lucky_color: descriptionSchema,
  lucky_number: descriptionSchema,
  lucky_accessory: descriptionSchema,
  lucky_directions: descriptionSchema,
  lucky_foods: descriptionSchema,
});
export type UnifiedFortuneYunshiInfo = z.infer<typeof unifiedFortuneYunshiInfoSchema>;

/**
 * Strictness keeps this shape apart from the provider's: a request with both profileId and
 * external_user_id is refused by both. A missing lang becomes 'zh-cn', so parsed requests have
 * one.
 */
const appRequestSchema = z.strictObject({
  profileId: trimmedText(),
  lang: fortuneYunshiLangSchema.default('zh-cn'),
  targetDate: offsetDateTimeSchema.optional(),
});

/**
 * Charts pass with whatever keys they hold; only their being objects is checked here.
 */
const chartSchema = z.record(z.string(), z.unknown());
const nameSchema = z.union([z.string(), z.number()]);

/** What the server asks of the fortune provider. */
const providerRequestSchema = z.strictObject({
  agent_id: numberLikeSchema.int().positive().optional(),
  external_user_id: trimmedText(),
  conversation_id: trimmedText(),
  locale: trimmedText(),
  target_date: offsetDateTimeSchema,
  time_zone: trimmedText(),
  profile: z.looseObject({ name: nameSchema.optional() }),
  charts: z.strictObject({
    bazi_natal: chartSchema,
    bazi_daily: chartSchema,
    zodiac_natal: chartSchema,
    zodiac_transit: chartSchema,
  }),
  timeout: numberLikeSchema.int().positive().optional(),
});

/**
 * Members are tried in order and the first that fits wins. Since each requires a key that the
 * other refuses, the order doesn't change the outcome.
 */
export const unifiedFortuneYunshiRequestSchema = z.union([appRequestSchema, providerRequestSchema]);
export type UnifiedFortuneYunshiRequest = z.infer<typeof unifiedFortuneYunshiRequestSchema>;

/**
 * The general form, which takes any period name. The response narrows it for each place, so a
 * daily fortune under weekly is refused even though it fits this schema.
 */
export const unifiedFortuneYunshiPeriodSchema = z.strictObject({
  period: fortunePeriodSchema,
  periodKey: trimmedText(),
  yunshi_info: unifiedFortuneYunshiInfoSchema,
});
export type UnifiedFortuneYunshiPeriod = z.infer<typeof unifiedFortuneYunshiPeriodSchema>;

/**
 * Parses successful answers only: another errcode fails on the literal 0. The heroCopyCode is
 * checked as plain text and not against the bands, so 'best.1' passes here and fails only when it
 * is parsed as a headline code.
 */
export const unifiedFortuneYunshiResponseSchema = z.strictObject({
  errcode: z.literal(0),
  errmsg: trimmedText(),
  heroCopyCode: trimmedText().optional(),
  data: z.strictObject({
    base_info: z.strictObject({ profileId: trimmedText(), name: nameSchema.nullish() }),
    periods: z.strictObject({
      daily: unifiedFortuneYunshiPeriodSchema.extend({ period: z.literal('daily') }),
      weekly: unifiedFortuneYunshiPeriodSchema.extend({ period: z.literal('weekly') }),
      monthly: unifiedFortuneYunshiPeriodSchema.extend({ period: z.literal('monthly') }),
      annual: unifiedFortuneYunshiPeriodSchema.extend({ period: z.literal('annual') }),
    }),
  }),
});
export type UnifiedFortuneYunshiResponse = z.infer<typeof unifiedFortuneYunshiResponseSchema>;
