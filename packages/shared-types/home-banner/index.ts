import { z } from 'zod';
import { trimmedText } from '../common';
import { translationLanguageSchema } from '../translation';

export const homeBannerLocalizedTitleResponseSchema = z.object({
  bannerId: trimmedText(1, 100),
  locale: translationLanguageSchema,
  title: trimmedText(1, 500),
  /** The title isn't in the language that was asked for. */
  fallback: z.boolean(),
});
export type HomeBannerLocalizedTitleResponse = z.infer<typeof homeBannerLocalizedTitleResponseSchema>;
