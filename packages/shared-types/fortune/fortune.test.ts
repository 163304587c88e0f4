/*
 * Runs tables of records against the schemas for headline codes, sign fortunes, profile fortunes
 * and chart requests. A record holds a name, a schema, an input and what should come of it:
 * accepted, refused, the expected issues, or under gives the parsed value. Larger inputs come from
 * small builders that fill in a valid answer, so that a record spells out just the part it is
 * about.
 */
import { describe } from 'vitest';
import {
  astrologyTransitRequestSchema,
  zodiacYunshiRequestSchema,
  zodiacYunshiResponseSchema,
} from '../astrology';
import { checkRecords } from '../testing/check-records';
import {
  fortuneHeroCopyCodeSchema,
  unifiedFortuneYunshiRequestSchema,
  unifiedFortuneYunshiResponseSchema,
} from '.';

/**
 * Three records expect this same message, because one regular expression checks band, dot and
 * variant together and can't tell which of them was wrong.
 */
const wrongCode = { issues: [['', 'heroCopyCode must be {bandId}.{0|1|2}'] as [string, string]] };

describe('headlines', () => {
  checkRecords([
    ['a headline', fortuneHeroCopyCodeSchema, 'r76_80.1', 'accepted'],
    ['a fourth variant', fortuneHeroCopyCodeSchema, 'r76_80.3', wrongCode],
    ['an unknown band', fortuneHeroCopyCodeSchema, 'below59.0', wrongCode],
    ['a space before', fortuneHeroCopyCodeSchema, ' r76_80.1', wrongCode],
  ]);
});

describe('the fortune of a sign', () => {
  const period = {
    compatibleSign: 'Leo',
    cautionarySign: 'Virgo',
    luckyColor: 'Red',
    luckyNumber: '7',
    luckyGem: 'Ruby',
    overallScore: 78,
    loveScore: 0,
    careerScore: 1,
    moodScore: 2,
    socialScore: 3,
    wealthScore: 4,
    healthScore: 5,
    loveFortune: 'Good',
    careerFortune: 'Good',
    wealthFortune: 'Good',
    healthFortune: 'Good',
  };
  // The overrides are spread last, so { overallScore: 'high' } replaces the valid 78 while the
  // weekly, monthly and yearly parts stay as they are. A refusal then comes from the daily part.
  const answer = (daily: object) => ({
    errcode: 0,
    errmsg: 'ok',
    data: {
      fortuneType: 'Calm',
      dailyFortune: { ...period, dailyFortune: 'Today', ...daily },
      weeklyFortune: { ...period, weeklyFortune: 'This week' },
      monthlyFortune: { ...period, monthlyFortune: 'This month' },
      yearlyFortune: { ...period, yearlyFortune: 'This year' },
    },
  });
  // The first record compares with answer({}): the text '78' must come out as the number 78, and
  // mood must be gone. The headline 'best.1' is refused here, whereas the answer for a profile
  // lets it pass.
  checkRecords([
    [
      'scores may be texts, unknown fields go',
      zodiacYunshiResponseSchema,
      answer({ overallScore: '78', loveScore: '', mood: 'x' }),
      { gives: answer({}) },
    ],
    ['a score in words', zodiacYunshiResponseSchema, answer({ overallScore: 'high' }), 'refused'],
    ['an unknown headline', zodiacYunshiResponseSchema, answer({ heroCopyCode: 'best.1' }), 'refused'],
    [
      'a request',
      zodiacYunshiRequestSchema,
      { month: 5, day: 1 },
      { gives: { month: 5, day: 1, lang: 'zh-cn' } },
    ],
    ['a month in words', zodiacYunshiRequestSchema, { month: '5', day: 1 }, 'refused'],
  ]);
});

describe('the fortune of a profile', () => {
  const texts = [
    'fortune_description',
    'love_description',
    'career_description',
    'wealth_description',
    'health_description',
    'lucky_yi',
    'lucky_ji',
    'lucky_color',
    'lucky_number',
    'lucky_accessory',
    'lucky_directions',
    'lucky_foods',
  ];
  const scores = ['fortune_score', 'love_score', 'wealth_score', 'career_score', 'health_score'];
  // Scores sit on the upper bound of 100, which still passes; the record with love_score 101 goes
  // one over it.
  const info = Object.fromEntries([...texts.map((name) => [name, '']), ...scores.map((name) => [name, 100])]);
  // Spreading more last lets it replace a field, such as love_score, or add one the schema doesn't
  // know, such as mood.
  const period = (name: string, more = {}) => ({
    period: name,
    periodKey: '2026',
    yunshi_info: { ...info, ...more },
  });
  // Takes a whole period for the weekly place, so a record can put period('daily') there: its
  // fields are valid, but its name doesn't fit the place.
  const answer = (weekly: object) => ({
    errcode: 0,
    errmsg: 'ok',
    heroCopyCode: 'best.1',
    data: {
      base_info: { profileId: 'p1', name: null },
      periods: { daily: period('daily'), weekly, monthly: period('monthly'), annual: period('annual') },
    },
  });
  checkRecords([
    ['empty texts', unifiedFortuneYunshiResponseSchema, answer(period('weekly')), 'accepted'],
    [
      'a score above 100',
      unifiedFortuneYunshiResponseSchema,
      answer(period('weekly', { love_score: 101 })),
      'refused',
    ],
    ['another period', unifiedFortuneYunshiResponseSchema, answer(period('daily')), 'refused'],
    [
      'an unknown field',
      unifiedFortuneYunshiResponseSchema,
      answer(period('weekly', { mood: 1 })),
      'refused',
    ],
    [
      'a request of the app',
      unifiedFortuneYunshiRequestSchema,
      { profileId: 'p1' },
      { gives: { profileId: 'p1', lang: 'zh-cn' } },
    ],
    [
      'a request that is both',
      unifiedFortuneYunshiRequestSchema,
      { profileId: 'p1', external_user_id: 'u1' },
      'refused',
    ],
  ]);
});

describe('chart requests', () => {
  const moment = {
    sex: 0,
    year: 1990,
    month: 5,
    day: 1,
    hours: 8,
    target_year: 2026,
    target_month: 1,
    target_day: 1,
  };
  // What moment leaves out is filled in: minute 0, target_hours 12, target_minute 0 and compress
  // 1.
  checkRecords([
    [
      'a transit at noon',
      astrologyTransitRequestSchema,
      moment,
      { gives: { ...moment, minute: 0, target_hours: 12, target_minute: 0, compress: 1 } },
    ],
  ]);
});
