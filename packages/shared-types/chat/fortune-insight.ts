/*
 * Defines the request and response for questions and a daily sign generated from a fortune. These
 * are plain objects, so unknown keys are dropped instead of refused, unlike in the strict chat
 * schemas.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { fortunePeriodSchema } from '../fortune/unified-fortune';
import { translationLanguageSchema } from '../translation';

/**
 * `businessDate` is checked for its digits and dashes only, not against the calendar. The scores
 * are numbers without a range.
 */
export const fortuneInsightAiRequestSchema = z.object({
  /** Empty while there is no birth profile. */
  profileId: z.string(),
  fortuneMode: z.enum(['zodiac', 'eastern-fortune-telling', 'islamic-calendar']),
  period: fortunePeriodSchema,
  locale: translationLanguageSchema,
  businessDate: z.string().regex(/^[0-9]{4}-[0-9]{2}-[0-9]{2}$/),
  requestId: z.uuid(),
  refreshQuestions: z.boolean(),
  previousQuestions: z.array(z.string()),
  fortune: z.object({
    overallScore: z.number(),
    overallStatus: trimmedText(),
    summary: z.string(),
    metrics: z.object({
      career: z.number(),
      wealth: z.number(),
      love: z.number(),
      health: z.number(),
    }),
  }),
});
export type FortuneInsightAiRequest = z.infer<typeof fortuneInsightAiRequestSchema>;

/**
 * An absent `dailySign` becomes an empty string, so readers needn't handle undefined;
 * `generationId` can still be missing.
 */
export const fortuneInsightAiResponseSchema = z.object({
  generationId: trimmedText().optional(),
  questions: z.array(z.string()),
  dailySign: z.string().default(''),
});
export type FortuneInsightAiResponse = z.infer<typeof fortuneInsightAiResponseSchema>;
