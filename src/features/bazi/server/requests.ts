/*
 * Builds the request bodies for the chart endpoints, posts them and parses the replies with shared
 * schemas. Birth digits are taken from the text of the birth time, never through a Date, so no
 * time zone can shift them. One family of requests wants numbers and the other padded texts, which
 * is why the digit helper takes the conversion as an argument. The builders throw on unusable
 * birth data, and inside the async fetchers that becomes a rejected promise.
 */
import {
  type BaziLang,
  baziHepanResponseSchema,
  baziJingpanResponseSchema,
  baziJingsuanResponseSchema,
  baziPaipanResponseSchema,
  gongjuLiurishiResponseSchema,
} from '@orlavo/shared-types/bazi';
import { type AppLanguage, languageOf } from '@orlavo/shared-types/locales';
import { getDeviceTimeZone } from '@/core/time/device-time-zone';
import { getOptionalLocationCoordinates } from '@/features/user-profile/public/labels';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import { apiPost, buildApiUrl } from '@/services/api';

export type Pair = readonly [RouteProfile, RouteProfile];

/**
 * Requires an offset but does not capture it. Seconds are refused.
 */
const BIRTH_TIME = /^(\d{4})-(\d\d)-(\d\d)T(\d\d):(\d\d)(?:Z|[+-]\d\d:\d\d)$/;
/**
 * Typed as a full record, so a language added to AppLanguage fails to compile until it is mapped
 * here.
 */
const LANGS: Record<AppLanguage, BaziLang> = {
  en: 'en-us',
  ms: 'ms',
  th: 'th',
  id: 'id',
  vi: 'vi',
  km: 'km',
  zh: 'zh-cn',
};

export const mapLocaleToBaziLang = (locale?: string): BaziLang => LANGS[languageOf(locale) ?? 'zh'];

// The wall clock as written: the offset is neither sent nor applied.
function readDigits({ birthTime }: RouteProfile) {
  // A failed match leaves all parts undefined and a match fills all of them, so testing the year
  // is enough.
  const [, year, month, day, hours, minute] = BIRTH_TIME.exec(birthTime) ?? [];
  if (!year) throw new Error('Profile birthTime must be an ISO 8601 string precise to the minute');
  return { year, month, day, hours, minute };
}

/**
 * For a March birth, prefix 'male_' with Number gives male_month: 3, while prefix 'bazi_' with
 * String gives bazi_month: '03'.
 */
const digitFields = (profile: RouteProfile, prefix: string, write: (digits?: string) => unknown) =>
  Object.fromEntries(
    Object.entries(readDigits(profile)).map(([name, digits]) => [prefix + name, write(digits)]),
  );

/**
 * Any gender other than 'male' is sent as 1.
 */
const sexOf = ({ gender }: RouteProfile) => (gender === 'male' ? 0 : 1);

export const buildBaziJingsuanRequest = (profile: RouteProfile, locale?: string) => ({
  name: profile.name,
  sex: sexOf(profile),
  type: 1,
  compress: 1,
  ...digitFields(profile, '', Number),
  zhen: 2,
  ...getOptionalLocationCoordinates(profile.birthPlace),
  lang: mapLocaleToBaziLang(locale),
});

/**
 * The time zone is that of the device, not of the birth place.
 */
export const buildBaziPaipanRequest = (profile: RouteProfile, locale?: string) => ({
  ...buildBaziJingsuanRequest(profile, locale),
  timezone: getDeviceTimeZone(),
});

/**
 * Keeps the digits as padded texts and sends the address as the city. A blank address throws here,
 * before anything is posted.
 */
export function buildRawBaziBirthFields(profile: RouteProfile) {
  const digits = readDigits(profile);
  const city = profile.birthPlace?.address;
  if (!city?.trim()) throw new Error('Profile birthPlace address is required');
  return { name: profile.name, sex: String(sexOf(profile)), ...digits, city };
}

export const buildLocalizedBaziJingpanRequest = (profile: RouteProfile, locale?: string) => ({
  compress: 1,
  ...buildRawBaziBirthFields(profile),
  type: '1',
  lang: mapLocaleToBaziLang(locale),
});

export const buildBaziJingpanRequest = (profile: RouteProfile) => buildLocalizedBaziJingpanRequest(profile);

/**
 * The plain year and month are the period asked about, and the birth goes under 'bazi_'. For March
 * the period's month is '3', unpadded, while the birth month is '03'.
 */
export function buildGongjuLiurishiRequest(
  profile: RouteProfile,
  year: number,
  month: number,
  locale?: string,
) {
  const { sex, city } = buildRawBaziBirthFields(profile);
  return {
    compress: 1,
    year: String(year),
    month: String(month),
    sort: '1',
    sex,
    bazi_type: '1',
    ...digitFields(profile, 'bazi_', String),
    city,
    lang: mapLocaleToBaziLang(locale),
  };
}

// The two slots follow the order of the pair, whatever the genders.
export const buildBaziHepanRequest = ([first, second]: Pair, locale?: string) => ({
  male_name: first.name,
  male_type: 1,
  ...digitFields(first, 'male_', Number),
  female_name: second.name,
  female_type: 1,
  ...digitFields(second, 'female_', Number),
  compress: 1,
  lang: mapLocaleToBaziLang(locale),
});

/**
 * The reply is not typed here; each fetcher below passes it through its own schema before
 * returning it.
 */
const post = (path: string, body: object) => apiPost(buildApiUrl(path), body);

export const fetchBaziJingsuan = async (profile: RouteProfile, locale?: string) =>
  baziJingsuanResponseSchema.parse(await post('/bazi/jingsuan', buildBaziJingsuanRequest(profile, locale)));

export const fetchBaziPaipan = async (profile: RouteProfile, locale?: string) =>
  baziPaipanResponseSchema.parse(await post('/bazi/paipan', buildBaziPaipanRequest(profile, locale)));

export const fetchBaziJingpan = async (profile: RouteProfile, locale?: string) =>
  baziJingpanResponseSchema.parse(
    await post('/bazi/jingpan', buildLocalizedBaziJingpanRequest(profile, locale)),
  );

export const fetchGongjuLiurishi = async (
  profile: RouteProfile,
  year: number,
  month: number,
  locale?: string,
) =>
  gongjuLiurishiResponseSchema.parse(
    await post('/gongju/liurishi', buildGongjuLiurishiRequest(profile, year, month, locale)),
  );

/**
 * Swapping the pair swaps the male_ and female_ fields, so callers must keep the order they mean.
 */
export const fetchBaziHepan = async (pair: Pair, locale?: string) =>
  baziHepanResponseSchema.parse(await post('/bazi/hepan', buildBaziHepanRequest(pair, locale)));
