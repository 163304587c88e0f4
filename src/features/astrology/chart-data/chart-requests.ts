import type {
  AstrologyBasePerson,
  AstrologyCompositeRequest,
  AstrologyNatalRequest,
  AstrologyTransitRequest,
} from '@orlavo/shared-types/astrology';
import { isRecord } from '@/core/is-record';
import { getDeviceTimeZone } from '@/core/time/device-time-zone';
import { getOptionalLocationCoordinates } from '@/features/user-profile/public/labels';
import { apiPost, buildApiUrl } from '@/services/api';
import type { ChartLocale, ChartPair, ChartProfile } from './models';
import { hasPositions } from './readers/chart-answer';
import { mapLocaleToSupportedAstrologyLang } from './readers/chart-language';
import { readPath } from './readers/provider-value';

const PROVIDER_OPTIONS = { houseSystem: 'P', additionalObjects: '1,2,7', orbModel: '2' };
const FAILED = 'Astrology chart request failed';
const BIRTH_TIME_TO_THE_MINUTE = /^\d{4}-\d\d-\d\dT\d\d:\d\d(Z|[+-]\d\d:\d\d)$/;

export const getProfileTimeZone = ({ birthPlace }: ChartProfile): string =>
  birthPlace.timezone?.trim() || getDeviceTimeZone();

/** The provider takes the time as the clock showed it, and the name of the zone in place of an offset. */
export function buildCompositePerson(profile: ChartProfile): AstrologyBasePerson {
  const digits = (start: number, end: number) => Number(profile.birthTime.slice(start, end));
  return {
    name: profile.name,
    sex: profile.gender === 'male' ? 0 : 1,
    year: digits(0, 4),
    month: digits(5, 7),
    day: digits(8, 10),
    hours: digits(11, 13),
    minute: digits(14, 16),
    ...getOptionalLocationCoordinates(profile.birthPlace),
    timezone: getProfileTimeZone(profile),
    city: profile.birthPlace.address,
  };
}

export function buildNatalRequest(profile: ChartProfile, locale: ChartLocale): AstrologyNatalRequest {
  if (!BIRTH_TIME_TO_THE_MINUTE.test(profile.birthTime)) {
    throw new Error('Profile birthTime must be an ISO 8601 string precise to the minute');
  }
  return {
    ...buildCompositePerson(profile),
    lang: mapLocaleToSupportedAstrologyLang(locale),
    ...PROVIDER_OPTIONS,
    type: 1,
    compress: 1,
  };
}

export const buildPairChartRequest = ([a, b]: ChartPair, locale: ChartLocale): AstrologyCompositeRequest => ({
  personA: buildCompositePerson(a),
  personB: buildCompositePerson(b),
  lang: mapLocaleToSupportedAstrologyLang(locale),
  ...PROVIDER_OPTIONS,
  compress: 1,
});

/** The body of all five timed charts. The target is sent as the device's clock shows it, without a zone. */
export const buildTransitRequest = (
  profile: ChartProfile,
  locale: ChartLocale,
  target: Date,
): AstrologyTransitRequest => ({
  ...buildCompositePerson(profile),
  lang: mapLocaleToSupportedAstrologyLang(locale),
  target_year: target.getFullYear(),
  target_month: target.getMonth() + 1,
  target_day: target.getDate(),
  target_hours: target.getHours(),
  target_minute: target.getMinutes(),
  ...PROVIDER_OPTIONS,
  compress: 1,
});

export {
  buildTransitRequest as buildLunarReturnRequest,
  buildTransitRequest as buildProgressedRequest,
  buildTransitRequest as buildSolarArcRequest,
  buildTransitRequest as buildSolarReturnRequest,
};

/** A birth place that was typed, not chosen, is only a name, and the provider knows none by it. */
export class UnknownBirthPlace extends Error {}

const isPlaced = (person: object) => 'latitude' in person;

/** The provider reports a failed calculation inside a successful answer, or sends one that places nothing. */
export async function requestChart(path: string, body: object, signal?: AbortSignal): Promise<unknown> {
  const answer = await apiPost(buildApiUrl(path), body, { signal });
  const errcode = readPath(answer, 'errcode');
  const hasFailed = typeof errcode === 'number' && errcode !== 0;
  const people = 'personA' in body ? Object.values(body).filter(isRecord) : [body];
  if (hasFailed && !people.every(isPlaced)) throw new UnknownBirthPlace(FAILED);
  if (hasFailed || !hasPositions(answer)) throw new Error(FAILED);
  return answer;
}
