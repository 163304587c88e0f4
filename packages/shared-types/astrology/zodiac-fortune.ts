import { z } from 'zod';
import { numberLikeSchema, trimmedText } from '../common';
import { fortuneHeroCopyCodeSchema } from '../fortune/hero-copy';
import { astrologyProviderLangSchema, astrologyTranslationFailureSchema } from './language';

export const zodiacFortunePeriodSchema = z.enum(['daily', 'weekly', 'monthly', 'annual']);
export type ZodiacFortunePeriod = z.infer<typeof zodiacFortunePeriodSchema>;

export const zodiacYunshiRequestSchema = z.object({
  month: z.int().min(1).max(12),
  day: z.int().min(1).max(31),
  lang: astrologyProviderLangSchema.default('zh-cn'),
  period: zodiacFortunePeriodSchema.optional(),
});
export type ZodiacYunshiRequest = z.infer<typeof zodiacYunshiRequestSchema>;

export const zodiacYunshiPeriodSchema = z.object({
  compatibleSign: trimmedText(),
  cautionarySign: trimmedText(),
  luckyColor: trimmedText(),
  luckyNumber: trimmedText(),
  luckyGem: trimmedText(),
  overallScore: numberLikeSchema,
  loveScore: numberLikeSchema,
  careerScore: numberLikeSchema,
  moodScore: numberLikeSchema,
  socialScore: numberLikeSchema,
  wealthScore: numberLikeSchema,
  healthScore: numberLikeSchema,
  loveFortune: trimmedText(),
  careerFortune: trimmedText(),
  wealthFortune: trimmedText(),
  healthFortune: trimmedText(),
});
export type ZodiacYunshiPeriod = z.infer<typeof zodiacYunshiPeriodSchema>;

export const zodiacYunshiResponseSchema = z.object({
  errcode: z.literal(0),
  errmsg: trimmedText(),
  notice: trimmedText().optional(),
  translationFailures: z.array(astrologyTranslationFailureSchema).optional(),
  data: z.object({
    fortuneType: trimmedText(),
    dailyFortune: zodiacYunshiPeriodSchema.extend({
      dailyFortune: trimmedText(),
      heroCopyCode: fortuneHeroCopyCodeSchema.optional(),
    }),
    weeklyFortune: zodiacYunshiPeriodSchema.extend({ weeklyFortune: trimmedText() }),
    monthlyFortune: zodiacYunshiPeriodSchema.extend({ monthlyFortune: trimmedText() }),
    yearlyFortune: zodiacYunshiPeriodSchema.extend({ yearlyFortune: trimmedText() }),
  }),
});
export type ZodiacYunshiResponse = z.infer<typeof zodiacYunshiResponseSchema>;
