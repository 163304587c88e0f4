/*
 * Answers three fortune requests, each in its own shape, from the same writer. A route first
 * settles who the fortune is for: birth data from the body, a bare birthday, or one of the
 * caller's saved profiles. It then calls writerFor once, which fixes the day and the language and
 * returns a function that writes one period at a time. The routes differ mainly in how they rename
 * and nest what that function returns. The count of untranslated fortunes in the store is the only
 * state changed here.
 */
import { zodiacYunshiRequestSchema, zodiacYunshiResponseSchema } from '@orlavo/shared-types/astrology';
import {
  baziYunshiRequestSchema,
  baziYunshiResponseSchema,
  type FortunePeriod,
  type FortuneYunshiLang,
  getBeijingDayKey,
  resolveFortuneHeroCopyCode,
  unifiedFortuneYunshiRequestSchema,
  unifiedFortuneYunshiResponseSchema,
} from '@orlavo/shared-types/fortune';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { profilesOf } from '../profiles/profiles';
import { Refusal } from '../refusal';
import { fortuneScripts } from './fortunes/scripts';
import { periodKeyOf, personIn, writeFortune } from './fortunes/write-fortune';

const OK = { errcode: 0, errmsg: 'ok' } as const;

export default function fortuneRoutes({ api, store, signedIn }: Sandbox) {
  /** Writes the fortunes of one answer. */
  function writerFor(personFor: (period: FortunePeriod) => string, lang: FortuneYunshiLang) {
    // Taken once for each answer, so that all its periods are written for the same Beijing day
    // even if the clock moves on meanwhile.
    const day = getBeijingDayKey(new Date(store.clock.now()));
    const scripts = store.get(fortuneScripts);
    // The count goes down by one for each call of writerFor, not for each period. With 2 left, the
    // next two answers carry the placeholder in every period they write, and the third is normal.
    // A request refused before writerFor is called uses up nothing.
    const isUntranslated = scripts.untranslated > 0;
    if (isUntranslated) scripts.untranslated -= 1;
    return (period: FortunePeriod) => {
      const person = personFor(period);
      const fortune = writeFortune(person, period, day, lang);
      if (isUntranslated) fortune.info.fortune_description = 'Đang dịch...';
      const code = { overallScore: fortune.info.fortune_score, requestHash: person, beijingDayKey: day };
      return {
        ...fortune,
        periodKey: periodKeyOf(period, day),
        heroCopyCode: resolveFortuneHeroCopyCode(code),
      };
    };
  }

  api.post('/bazi/yunshi', async (c) => {
    signedIn(c);
    const asked = await read(c, baziYunshiRequestSchema);
    const { name, lang, city, latitude, longitude } = asked;
    // The parts are joined unpadded, as in "1990 4 18 7 30". Together with the place they form
    // what personIn takes, just as it takes a saved profile in /fortune/yunshi.
    const birth = {
      birthTime: [asked.year, asked.month, asked.day, asked.hours, asked.minute].join(' '),
      birthPlace: { address: city, latitude, longitude },
    };
    // This answer covers the day alone, so the writer is called once and its verdict moves into
    // jixiong_today.
    const { info, verdict, heroCopyCode } = writerFor((period) => personIn(period, birth), lang)('daily');
    const data = { base_info: { name }, yunshi_info: { ...info, jixiong_today: verdict } };
    return reply(c, baziYunshiResponseSchema, { ...OK, heroCopyCode, data });
  });

  api.post('/zhanbu/yunshi', async (c) => {
    signedIn(c);
    const { month, day, lang, period = 'daily' } = await read(c, zodiacYunshiRequestSchema);
    // The birthday stands for the person in every period, month first, such as "4-18". Two users
    // born on the same date therefore get the same person, and with it the same requestHash.
    const write = writerFor(() => `${month}-${day}`, lang);
    // Some scores fill two fields: the mood repeats the overall score, and the social score
    // repeats the one for love.
    function describe(each: FortunePeriod) {
      const { info, compatibleSign, cautionarySign } = write(each);
      return {
        compatibleSign,
        cautionarySign,
        luckyColor: info.lucky_color,
        luckyNumber: info.lucky_number,
        luckyGem: info.lucky_accessory,
        overallScore: info.fortune_score,
        moodScore: info.fortune_score,
        socialScore: info.love_score,
        loveScore: info.love_score,
        careerScore: info.career_score,
        wealthScore: info.wealth_score,
        healthScore: info.health_score,
        loveFortune: info.love_description,
        careerFortune: info.career_description,
        wealthFortune: info.wealth_description,
        healthFortune: info.health_description,
      };
    }
    // Each use writes the fortune anew. When period is daily, the day is written four times: for
    // the verdict, the scores, the summary and the hero code. They only match as long as
    // writeFortune gives the same result for the same arguments.
    const summary = (each: FortunePeriod) => write(each).info.fortune_description;
    return reply(c, zodiacYunshiResponseSchema, {
      ...OK,
      data: {
        fortuneType: write(period).verdict,
        dailyFortune: {
          ...describe('daily'),
          dailyFortune: summary('daily'),
          heroCopyCode: write('daily').heroCopyCode,
        },
        weeklyFortune: { ...describe('weekly'), weeklyFortune: summary('weekly') },
        monthlyFortune: { ...describe('monthly'), monthlyFortune: summary('monthly') },
        yearlyFortune: { ...describe('annual'), yearlyFortune: summary('annual') },
      },
    });
  });

  api.post('/fortune/yunshi', async (c) => {
    const own = profilesOf(store, signedIn(c));
    const request = await read(c, unifiedFortuneYunshiRequestSchema);
    // A request without a profileId gives false and an id that isn't among the caller's own
    // profiles gives undefined, so both end in the same 404.
    const profile = 'profileId' in request && own.find(({ id }) => id === request.profileId);
    if (!profile) throw new Refusal(404, 'PROFILE_NOT_FOUND', 'There is no such profile.');
    const write = writerFor((period) => personIn(period, profile), request.lang);
    // The type parameter keeps the literal, so describe('daily') has a period of type 'daily'
    // instead of the whole union.
    function describe<Period extends FortunePeriod>(period: Period) {
      const { periodKey, info } = write(period);
      return { period, periodKey, yunshi_info: info };
    }
    return reply(c, unifiedFortuneYunshiResponseSchema, {
      ...OK,
      heroCopyCode: write('daily').heroCopyCode,
      data: {
        base_info: { profileId: profile.id, name: profile.name },
        periods: {
          daily: describe('daily'),
          weekly: describe('weekly'),
          monthly: describe('monthly'),
          annual: describe('annual'),
        },
      },
    });
  });
}
