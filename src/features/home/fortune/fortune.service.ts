/*
 * Asks the server for fortunes. Each fetch maps the locale to a language, posts a body and hands
 * the answer, with the profile, to the parser of that route. Nothing is cached or caught here: a
 * failure rejects, and the store turns it into request state.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { apiPost, buildApiUrl } from '@/services/api';
import {
  parseFortuneResponse,
  parseUnifiedFortuneResponse,
  parseZodiacFortuneResponse,
} from './fortune-answers';
import { type FortunePeriod, mapLocaleToFortuneLang } from './fortune-payload';
import { buildBaziYunshiPayload, buildZodiacYunshiPayload } from './fortune-requests';

/** Today's fortune, from the whole birth data. */
export async function fetchBaziDailyFortune(profile: UserProfile, locale?: string) {
  const body = buildBaziYunshiPayload(profile, mapLocaleToFortuneLang(locale));
  return parseFortuneResponse(await apiPost(buildApiUrl('/bazi/yunshi'), body), profile);
}

/** All four periods, from the birthday. */
export async function fetchZodiacFortuneBundle(
  profile: UserProfile,
  locale?: string,
  period?: FortunePeriod,
) {
  // Even when a period is named, the result has all four. The store then takes over only the one
  // it asked for.
  const body = buildZodiacYunshiPayload(profile, mapLocaleToFortuneLang(locale), period);
  return parseZodiacFortuneResponse(await apiPost(buildApiUrl('/zhanbu/yunshi'), body), profile);
}

/** All four periods, from the profile as the server keeps it. */
export async function fetchUnifiedFortuneBundle(profile: UserProfile, locale?: string) {
  // No birth time is parsed here, so an unreadable one doesn't stop this call.
  const body = { profileId: profile.id, lang: mapLocaleToFortuneLang(locale) };
  return parseUnifiedFortuneResponse(await apiPost(buildApiUrl('/fortune/yunshi'), body), profile);
}

/**
 * Bypasses the store, so a second call posts again.
 */
export const fetchDailyFortune = async (profile: UserProfile, locale?: string) =>
  (await fetchUnifiedFortuneBundle(profile, locale)).daily;

export const fetchZodiacFortune = (profile: UserProfile, locale?: string) =>
  fetchZodiacFortuneBundle(profile, locale);
