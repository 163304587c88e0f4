import { z } from 'zod';

/** Bands of the 0 to 100 score. Each has three headlines for the home screen. */
export const fortuneScoreBandIdSchema = z.enum([
  'below60',
  'r60_65',
  'r66_70',
  'r71_75',
  'r76_80',
  'r81_85',
  'r86_90',
  'r91_95',
  'r96_100',
]);
export type FortuneScoreBandId = z.infer<typeof fortuneScoreBandIdSchema>;

export const fortuneHeroVariantSchema = z.union([z.literal(0), z.literal(1), z.literal(2)]);
export type FortuneHeroVariant = z.infer<typeof fortuneHeroVariantSchema>;

/** A band and the number of its headline, such as "r76_80.1". */
export const fortuneHeroCopyCodeSchema = z
  .string()
  .regex(
    new RegExp(`^(?:${fortuneScoreBandIdSchema.options.join('|')})\\.[012]$`),
    'heroCopyCode must be {bandId}.{0|1|2}',
  );
