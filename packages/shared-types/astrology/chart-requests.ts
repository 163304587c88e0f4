import { z } from 'zod';
import { astrologyProviderLangSchema } from './language';

export const astrologyBasePersonSchema = z.object({
  name: z.string().optional(),
  sex: z.union([z.number(), z.string()]),
  year: z.number(),
  month: z.number(),
  day: z.number(),
  hours: z.number(),
  minute: z.number().default(0),
  longitude: z.number().optional(),
  latitude: z.number().optional(),
  timezone: z.string().optional(),
  city: z.string().optional(),
});
export type AstrologyBasePerson = z.infer<typeof astrologyBasePersonSchema>;

const chartOptionsShape = {
  houseSystem: z.string().optional(),
  additionalObjects: z.string().optional(),
  orbModel: z.string().optional(),
  compress: z.number().default(1),
};

export const astrologyNatalRequestSchema = astrologyBasePersonSchema.extend({
  type: z.number().default(1),
  lang: astrologyProviderLangSchema.optional(),
  ...chartOptionsShape,
});
export type AstrologyNatalRequest = z.infer<typeof astrologyNatalRequestSchema>;

export const astrologyTransitRequestSchema = astrologyBasePersonSchema.extend({
  lang: astrologyProviderLangSchema.optional(),
  target_year: z.number(),
  target_month: z.number(),
  target_day: z.number(),
  target_hours: z.number().default(12),
  target_minute: z.number().default(0),
  ...chartOptionsShape,
});
export type AstrologyTransitRequest = z.infer<typeof astrologyTransitRequestSchema>;

export const astrologyCompositeRequestSchema = z.object({
  personA: astrologyBasePersonSchema,
  personB: astrologyBasePersonSchema,
  lang: astrologyProviderLangSchema.optional(),
  ...chartOptionsShape,
});
export type AstrologyCompositeRequest = z.infer<typeof astrologyCompositeRequestSchema>;
