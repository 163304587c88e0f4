/*
 * Describes the banners of the home screen, their translated titles, and the requests that list
 * them or record a click. A banner is parsed in two steps: the base schema checks that an internal
 * jump has a path, and the item schema then clears the path of banners that don't jump. Countries
 * are checked against a fixed list after trimming and upper-casing.
 */
import { z } from 'zod';
import { trimmedText } from '../common';
import { translationLanguageSchema } from '../translation';

export const homeBannerIdSchema = trimmedText(1, 100);
export const homeBannerTitleSchema = trimmedText(1, 50);
export const homeBannerLocalizedTitleSchema = trimmedText(1, 500);
export const homeBannerJumpTypeSchema = z.enum(['none', 'internal']);

export const homeBannerLocalizedTitleResponseSchema = z.object({
  bannerId: homeBannerIdSchema,
  locale: translationLanguageSchema,
  title: homeBannerLocalizedTitleSchema,
  /** The title isn't in the language that was asked for. */
  fallback: z.boolean(),
});
export type HomeBannerLocalizedTitleResponse = z.infer<typeof homeBannerLocalizedTitleResponseSchema>;

export const homeBannerLocalizedTitleQuerySchema = z.object({ locale: translationLanguageSchema });

/**
 * A list with more banners is refused, not cut, so the sender has to choose the three beforehand.
 */
export const HOME_BANNER_VISIBLE_LIMIT = 3;
/**
 * Can't be mistaken for a country, as the codes below have two letters.
 */
export const HOME_BANNER_GLOBAL_AUDIENCE = 'GLOBAL';
/**
 * Splits at every single whitespace character, line breaks included. Indenting the lines or
 * doubling a space would put empty entries into the list, and an empty country would then be
 * accepted.
 */
export const HOME_BANNER_COUNTRY_CODES =
  `AD AE AF AG AI AL AM AO AQ AR AS AT AU AW AX AZ BA BB BD BE BF BG BH BI BJ BL BM BN BO BQ BR BS
BT BV BW BY BZ CA CC CD CF CG CH CI CK CL CM CN CO CR CU CV CW CX CY CZ DE DJ DK DM DO DZ EC EE
EG EH ER ES ET FI FJ FK FM FO FR GA GB GD GE GF GG GH GI GL GM GN GP GQ GR GS GT GU GW GY HK HM
HN HR HT HU ID IE IL IM IN IO IQ IR IS IT JE JM JO JP KE KG KH KI KM KN KP KR KW KY KZ LA LB LC
LI LK LR LS LT LU LV LY MA MC MD ME MF MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW MX MY MZ NA
NC NE NF NG NI NL NO NP NR NU NZ OM PA PE PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW
SA SB SC SD SE SG SH SI SJ SK SL SM SN SO SR SS ST SV SX SY SZ TC TD TF TG TH TJ TK TL TM TN TO
TR TT TV TW TZ UA UG UM US UY UZ VA VC VE VG VI VN VU WF WS YE YT ZA ZM ZW`.split(/\s/);
/**
 * Cleans up before comparing, so ' my ' is accepted and comes out as 'MY'.
 */
export const homeBannerCountryCodeSchema = z
  .string()
  .trim()
  .toUpperCase()
  .pipe(z.enum(HOME_BANNER_COUNTRY_CODES));

export const homeBannerJumpPathSchema = trimmedText(1, 300);
/**
 * An empty path becomes null, while null and undefined skip the transform and stay as they are.
 * Readers then have no empty text to handle.
 */
export const nullableHomeBannerJumpPathSchema = trimmedText(0, 300)
  .transform((path) => path || null)
  .nullish();

interface BannerJump {
  jumpType?: z.infer<typeof homeBannerJumpTypeSchema>;
  jumpPath?: string | null;
}

/**
 * Adds its issue at jumpPath, so a form can show it beside that field. Other jump types pass with
 * or without a path.
 */
export function requireInternalJumpPath({ jumpType, jumpPath }: BannerJump, context: z.RefinementCtx) {
  if (jumpType !== 'internal' || jumpPath) return;
  const message = 'jumpPath is required when jumpType is internal';
  context.addIssue({ code: 'custom', path: ['jumpPath'], message });
}

/**
 * Keeps the path for internal jumps only: type 'none' with '/x' gives null. A missing path becomes
 * null too, so the key is present in the result.
 */
export const normalizeJumpPath = <Banner extends BannerJump>(banner: Banner) => ({
  ...banner,
  jumpPath: (banner.jumpType === 'internal' && banner.jumpPath) || null,
});

export const baseHomeBannerItemSchema = z
  .object({
    bannerId: homeBannerIdSchema,
    title: homeBannerTitleSchema,
    coverImageUrl: z.url(),
    jumpType: homeBannerJumpTypeSchema,
    jumpPath: nullableHomeBannerJumpPathSchema,
    isTargeted: z.boolean().optional(),
  })
  .superRefine(requireInternalJumpPath);

/**
 * The transform runs only on a banner that passed the check, so it can't hide an internal jump
 * without a path by turning it into null.
 */
export const homeBannerItemSchema = baseHomeBannerItemSchema.transform(normalizeJumpPath);
export type HomeBanner = z.infer<typeof homeBannerItemSchema>;

export const homeBannerListResponseSchema = z.object({
  items: z.array(homeBannerItemSchema).max(HOME_BANNER_VISIBLE_LIMIT),
});
export const homeBannerClickResponseSchema = z.object({ recorded: z.boolean() });
export const homeBannerListQuerySchema = z.object({ country: homeBannerCountryCodeSchema.optional() });
export const homeBannerClickRequestSchema = z.object({ bannerId: homeBannerIdSchema });
