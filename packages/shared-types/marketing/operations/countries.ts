/*
 * Validates the country lists that target banners and marketing tasks, and decides whether a given
 * country is reached. Audience codes are trimmed and upper-cased before they are checked, and the
 * matching function treats its input the same way, so both sides compare in one form. GLOBAL sits
 * among the codes as a value of its own, and exclusions are accepted only beside it.
 */
import { z } from 'zod';
import {
  HOME_BANNER_GLOBAL_AUDIENCE as GLOBAL,
  HOME_BANNER_COUNTRY_CODES,
  homeBannerCountryCodeSchema,
} from '../../home-banner';

/** The limit holds for the list as it was sent. */
export const distinctList = <Item extends z.ZodType>(item: Item, most: number) =>
  z
    .array(item)
    .min(1)
    .max(most)
    .transform((all) => [...new Set(all)]);

export const homeBannerAudienceCodeSchema = z
  .string()
  .trim()
  .toUpperCase()
  .pipe(z.enum([GLOBAL, ...HOME_BANNER_COUNTRY_CODES]));

/**
 * The refinement sees the list after deduplication: [' global ', 'GLOBAL'] has become one code and
 * passes, while ['GLOBAL', 'MY'] still has two and fails.
 */
export const homeBannerTargetCountriesSchema = distinctList(
  homeBannerAudienceCodeSchema,
  HOME_BANNER_COUNTRY_CODES.length,
).refine(
  (codes) => codes.length === 1 || !codes.includes(GLOBAL),
  'GLOBAL cannot be combined with country codes',
);

export const marketingCountryTargetingSchema = z
  .object({
    targetCountries: homeBannerTargetCountriesSchema,
    excludedCountries: distinctList(homeBannerCountryCodeSchema, HOME_BANNER_COUNTRY_CODES.length).optional(),
  })
  .refine(
    ({ targetCountries, excludedCountries }) => !excludedCountries || targetCountries.includes(GLOBAL),
    {
      message: 'Country exclusions require GLOBAL targeting',
      path: ['excludedCountries'],
    },
  );

export function matchesMarketingCountry(
  country: string | null | undefined,
  { targetCountries = [], excludedCountries = [] }: Partial<z.infer<typeof marketingCountryTargetingSchema>>,
): boolean {
  const code = country?.trim().toUpperCase() ?? '';
  const isTargeted =
    targetCountries.length === 0 || targetCountries.includes(GLOBAL) || targetCountries.includes(code);
  // A missing country cannot be excluded: with GLOBAL targeted and MY excluded, undefined gives
  // true, while ' my ' becomes MY and gives false.
  return isTargeted && (!code || !excludedCountries.includes(code));
}
