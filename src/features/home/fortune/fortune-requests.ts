/*
 * Turns a profile into the bodies of the fortune requests. Both builders read the birth time
 * through one parser, so an unreadable time throws before anything is sent.
 */
import type { ZodiacYunshiRequest } from '@orlavo/shared-types/astrology';
import type { BaziYunshiRequest } from '@orlavo/shared-types/fortune';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { getOptionalLocationCoordinates } from '@/features/user-profile/public/labels';
import type { FortuneLang, FortunePeriod } from './fortune-payload';

/**
 * "1990-05-01T08:30+08:00" fits. With seconds, as in "08:30:00+08:00", it doesn't.
 */
const BIRTH_TIME = /^(\d{4})-(\d{2})-(\d{2})T(\d{2}):(\d{2})(Z|[+-]\d{2}:\d{2})$/;

/** The wall clock at birth, as it stands. */
function readBirthTime({ birthTime }: UserProfile) {
  const [, year, month, day, hours, minute, offset] = BIRTH_TIME.exec(birthTime) ?? [];
  // The offset is the last group and can't be empty in a match, so without it nothing has matched.
  if (!offset) throw new Error('Profile birthTime must be an ISO 8601 string precise to the minute');
  return {
    year: Number(year),
    month: Number(month),
    day: Number(day),
    hours: Number(hours),
    minute: Number(minute),
    timezone: offset === 'Z' ? '+00:00' : offset,
  };
}

export function buildBaziYunshiPayload(profile: UserProfile, lang: FortuneLang): BaziYunshiRequest {
  const { timezone, ...clock } = readBirthTime(profile);
  return {
    name: profile.name,
    sex: profile.gender === 'male' ? 1 : 0,
    ...clock,
    ...getOptionalLocationCoordinates(profile.birthPlace),
    timezone,
    city: profile.birthPlace.address,
    lang,
  };
}

export function buildZodiacYunshiPayload(
  profile: UserProfile,
  lang: FortuneLang,
  period?: FortunePeriod,
): ZodiacYunshiRequest {
  const { month, day } = readBirthTime(profile);
  // Without a period the key is left out of the body, not set to undefined.
  return { month, day, lang, ...(period && { period }) };
}
