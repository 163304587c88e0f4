/*
 * Describes the birth data sent for a personal fortune and the answer with its scores and texts.
 * The answer is taken only as a success: an errcode other than 0 fails to parse.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { fortuneHeroCopyCodeSchema } from './hero-copy';
import { fortuneYunshiLangSchema } from './unified-fortune';

/**
 * Day and month are checked separately, so 31 February passes. The coordinates may be left out,
 * but city and timezone may not.
 */
export const baziYunshiRequestSchema = z.object({
  name: z.string(),
  /** 1 for a man here, although the chart requests send 0 for him. */
  sex: z.literal([0, 1]),
  year: z.int(),
  month: z.int().min(1).max(12),
  day: z.int().min(1).max(31),
  hours: z.int().min(0).max(23),
  minute: z.int().min(0).max(59),
  latitude: z.number().optional(),
  longitude: z.number().optional(),
  /** That of the birth, not the reader's: a fortune follows the server's day. */
  timezone: z.string(),
  city: z.string(),
  lang: fortuneYunshiLangSchema,
});
export type BaziYunshiRequest = z.infer<typeof baziYunshiRequestSchema>;

/**
 * Scores may come as numbers or as text: "85" becomes 85. Null and an empty text turn into 0,
 * while a missing score is refused.
 */
const scoreSchema = z.coerce.number();

/**
 * A single blank description or lucky entry refuses the whole answer, whereas the name may be
 * text, a number, null or absent.
 */
export const baziYunshiResponseSchema = z.object({
  errcode: z.literal(0),
  errmsg: z.string(),
  heroCopyCode: fortuneHeroCopyCodeSchema.optional(),
  data: z.object({
    base_info: z.object({ name: z.union([z.string(), z.number()]).nullish() }),
    yunshi_info: z.object({
      health_score: scoreSchema,
      career_score: scoreSchema,
      love_score: scoreSchema,
      wealth_score: scoreSchema,
      fortune_score: scoreSchema,
      fortune_description: trimmedText(),
      jixiong_today: trimmedText(),
      lucky_color: trimmedText(),
      lucky_directions: trimmedText(),
      lucky_number: trimmedText(),
      lucky_accessory: trimmedText(),
      lucky_foods: trimmedText(),
      lucky_yi: trimmedText(),
      lucky_ji: trimmedText(),
      health_description: trimmedText(),
      career_description: trimmedText(),
      love_description: trimmedText(),
      wealth_description: trimmedText(),
    }),
  }),
});
