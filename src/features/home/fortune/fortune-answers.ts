/*
 * Converts three kinds of server answer into the one payload shape that the fortune screens use.
 * Each parser checks the answer against its schema, builds a heading of name and status, and lets
 * a mapper fill in one payload per period. A malformed answer throws, so no partial fortune gets
 * out. Scores pass through the same clamp on either path.
 */
import { type ZodiacYunshiPeriod, zodiacYunshiResponseSchema } from '@orlavo/shared-types/astrology';
import {
  baziYunshiResponseSchema,
  type UnifiedFortuneYunshiInfo,
  unifiedFortuneYunshiResponseSchema,
} from '@orlavo/shared-types/fortune';
import type { UserProfile } from '@orlavo/shared-types/profile';
import { getUserProfileDisplayName } from '@/features/user-profile/public/labels';
import type { FortuneBundle, FortunePayload } from './fortune-payload';
import { clampScore } from './scores';

/** What an answer says once for all its periods. */
type Heading = Pick<FortunePayload, 'userName' | 'overallStatus' | 'heroCopyCode'>;

/**
 * A name that is absent, not a string or only spaces falls back to the profile's display name, and
 * an empty display name to the plain one. A usable name is returned untrimmed.
 */
const resolveFortuneUserName = (profile: UserProfile, sent?: unknown) =>
  typeof sent === 'string' && sent.trim() ? sent : getUserProfileDisplayName(profile) || profile.name;

/**
 * Serves the daily answer and the unified bundle, whose periods share these fields. The two signs
 * are left empty because this source is not read for them.
 */
const mapUnifiedPeriodFortune = (info: UnifiedFortuneYunshiInfo, heading: Heading): FortunePayload => ({
  ...heading,
  overallScore: clampScore(info.fortune_score),
  summary: info.fortune_description,
  compatibleSign: '',
  cautionarySign: '',
  luckyColor: info.lucky_color,
  luckyDirection: info.lucky_directions,
  luckyNumber: info.lucky_number,
  luckyAccessory: info.lucky_accessory,
  luckyFoods: info.lucky_foods,
  advice: info.lucky_yi,
  avoid: info.lucky_ji,
  metrics: {
    health: clampScore(info.health_score),
    career: clampScore(info.career_score),
    love: clampScore(info.love_score),
    wealth: clampScore(info.wealth_score),
  },
  descriptions: {
    health: info.health_description,
    career: info.career_description,
    love: info.love_description,
    wealth: info.wealth_description,
  },
});

/**
 * The summary is passed separately because its field has a different name in each period, such as
 * dailyFortune and weeklyFortune. Direction, foods, advice and avoid stay empty, and the gem fills
 * the accessory.
 */
const mapZodiacPeriodFortune = (
  period: ZodiacYunshiPeriod,
  summary: string,
  heading: Heading,
): FortunePayload => ({
  ...heading,
  overallScore: clampScore(period.overallScore),
  summary,
  compatibleSign: period.compatibleSign,
  cautionarySign: period.cautionarySign,
  luckyColor: period.luckyColor,
  luckyDirection: '',
  luckyNumber: period.luckyNumber,
  luckyAccessory: period.luckyGem,
  luckyFoods: '',
  advice: '',
  avoid: '',
  metrics: {
    health: clampScore(period.healthScore),
    career: clampScore(period.careerScore),
    love: clampScore(period.loveScore),
    wealth: clampScore(period.wealthScore),
  },
  descriptions: {
    health: period.healthFortune,
    career: period.careerFortune,
    love: period.loveFortune,
    wealth: period.wealthFortune,
  },
});

/**
 * Without a code, or with an empty one, the key is left out of the payload instead of being set to
 * undefined. The given heading is not changed, so it can be reused for other periods.
 */
const withCode = (heading: Heading, heroCopyCode?: string): Heading =>
  heroCopyCode ? { ...heading, heroCopyCode } : heading;

export function parseFortuneResponse(answer: unknown, profile: UserProfile): FortunePayload {
  const { data, heroCopyCode } = baziYunshiResponseSchema.parse(answer);
  const userName = resolveFortuneUserName(profile, data.base_info.name);
  // The day's own status word goes into the heading here, while the unified bundle below leaves it
  // empty.
  const heading = { userName, overallStatus: data.yunshi_info.jixiong_today };
  return mapUnifiedPeriodFortune(data.yunshi_info, withCode(heading, heroCopyCode));
}

export function parseZodiacFortuneResponse(answer: unknown, profile: UserProfile): FortuneBundle {
  // The day is taken out by itself and the rest object carries the three longer periods to the
  // next line.
  const { fortuneType, dailyFortune: day, ...longer } = zodiacYunshiResponseSchema.parse(answer).data;
  const { weeklyFortune: week, monthlyFortune: month, yearlyFortune: year } = longer;
  // No name is passed from this answer, so the profile always provides it. The fortune type stands
  // as the status of all four periods.
  const heading = { userName: resolveFortuneUserName(profile), overallStatus: fortuneType };
  // The day has its own hero copy code. The other three use the bare heading and carry none.
  return {
    daily: mapZodiacPeriodFortune(day, day.dailyFortune, withCode(heading, day.heroCopyCode)),
    weekly: mapZodiacPeriodFortune(week, week.weeklyFortune, heading),
    monthly: mapZodiacPeriodFortune(month, month.monthlyFortune, heading),
    annual: mapZodiacPeriodFortune(year, year.yearlyFortune, heading),
  };
}

export function parseUnifiedFortuneResponse(answer: unknown, profile: UserProfile): FortuneBundle {
  const { data, heroCopyCode } = unifiedFortuneYunshiResponseSchema.parse(answer);
  const { daily, weekly, monthly, annual } = data.periods;
  // An empty status tells readers to find their own word; the widget snapshot, for one, derives it
  // from the score when the status is blank.
  const heading = { userName: resolveFortuneUserName(profile, data.base_info.name), overallStatus: '' };
  // The code sits beside the data, not inside a period, and is given to the day alone.
  return {
    daily: mapUnifiedPeriodFortune(daily.yunshi_info, withCode(heading, heroCopyCode)),
    weekly: mapUnifiedPeriodFortune(weekly.yunshi_info, heading),
    monthly: mapUnifiedPeriodFortune(monthly.yunshi_info, heading),
    annual: mapUnifiedPeriodFortune(annual.yunshi_info, heading),
  };
}
