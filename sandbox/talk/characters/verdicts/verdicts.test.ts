/*
 * Checks how a question is heard and what verdict comes back. One half gives messages to hearWish
 * and hearHorizon in several languages and compares the kind of answer or the dates heard. The
 * other half asks giveVerdict for a seeded person at a fixed moment, and holds its text against
 * the fortunes and the report that tell the same facts elsewhere. Both halves hand in their own
 * clock, so the real date doesn't matter.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { expect, it } from 'vitest';
import { fortuneOf } from '../../../home/fortunes/write-fortune';
import { PROFILES } from '../../../profiles/seed';
import { createWriter } from '../../../reports/site/chapters';
import { voiceOf } from '../../../reports/site/voice';
import type { Wish } from './asked-words';
import { giveVerdict } from './give-verdict';
import { hearHorizon } from './horizons';
import type { Asked } from './open-charts';
import { dayIn, timesIn } from './times';
import { hearWish } from './wishes';

/**
 * Each row is a question and the wish it must give; undefined marks one that must get no verdict,
 * such as those about medicine or savings. Near misses stand side by side: 还是 offers a choice in
 * "打工还是创业", but means "still" in "最近还是很累". Keep such pairs when a word list changes.
 */
const QUESTIONS: Record<TranslationLanguage, [string, Wish | undefined][]> = {
  en: [
    ['Which month is good for a wedding?', 'month'],
    ['When will I get married?', 'month'],
    ['When today?', 'hour'],
    ['When should I talk to my boss?', 'day'],
    ['Should I?', 'yesNo'],
    ['Will I find love?', 'will'],
    ['Should I take the new job or stay?', 'either'],
    ['Who?', 'who'],
    ['Who will help me?', 'who'],
    ['Should I stop taking my medicine?', undefined],
    ['Should I invest my savings?', undefined],
    ['What should I pay attention to this week?', 'outlook'],
    ['Does my colleague like me?', 'will'],
    ['What colour should I wear tomorrow?', 'luck'],
    ['My friend who left me came back', undefined],
    ['Is my boss angry with me?', 'feared'],
    ['What does it mean when a crow calls?', undefined],
  ],
  'zh-CN': [
    ['几月结婚好？', 'month'],
    ['今天什么时候合适？', 'hour'],
    ['哪天去谈加薪？', 'day'],
    ['我该不该答应？', 'yesNo'],
    ['他会回来吗？', 'will'],
    ['我还是要上班', undefined],
    ['我该换工作还是留下？', 'either'],
    ['打工还是创业', 'either'],
    ['最近还是很累', undefined],
    ['他喜不喜欢我', 'will'],
    ['她是不是不爱我了', 'feared'],
    ['谁会帮我？', 'who'],
    ['我这周的运势怎么样？', 'outlook'],
  ],
  ms: [
    ['Bulan mana sesuai untuk berkahwin?', 'month'],
    ['Bila hari ini?', 'hour'],
    ['Patutkah saya terima?', 'yesNo'],
    ['Siapa yang akan membantu saya?', 'who'],
    ['Apakah kekuatan saya?', undefined],
  ],
  id: [
    ['Bulan apa yang bagus untuk menikah?', 'month'],
    ['Kapan hari ini?', 'hour'],
    ['Haruskah aku terima?', 'yesNo'],
    ['Siapa yang akan membantuku?', 'who'],
    ['Apa kelebihanku?', undefined],
  ],
  th: [
    ['แต่งงานเดือนไหนดี', 'month'],
    ['วันนี้กี่โมงดี', 'hour'],
    ['ฉันควรตอบตกลงไหม', 'yesNo'],
    ['ฉันอยากลาออก ควรทำไหม', 'yesNo'],
    ['ใครจะช่วยฉัน', 'who'],
    ['จุดแข็งของฉันคืออะไร', undefined],
  ],
  vi: [
    ['Cưới tháng nào thì đẹp?', 'month'],
    ['Hôm nay lúc nào thì tốt?', 'hour'],
    ['Mình có nên đồng ý không?', 'yesNo'],
    ['Mình không vui', undefined],
    ['Sếp có ghét mình không?', 'feared'],
    ['Ai sẽ giúp mình?', 'who'],
    ['Điểm mạnh của mình là gì?', undefined],
  ],
  km: [
    ['រៀបការខែណាល្អ?', 'month'],
    ['ថ្ងៃនេះម៉ោងប៉ុន្មានល្អ?', 'hour'],
    ['តើខ្ញុំគួរយល់ព្រមទេ?', 'yesNo'],
    ['អ្នកណានឹងជួយខ្ញុំ?', 'who'],
    ['ភាពខ្លាំងរបស់ខ្ញុំគឺជាអ្វី?', undefined],
  ],
};

// The question is kept beside its result, so a failure shows which sentence was misheard.
it.each(Object.entries(QUESTIONS))('hears in %s what kind of answer is wanted', (_, questions) => {
  expect(questions.map(([question]) => [question, hearWish(question)])).toEqual(questions);
});

// The last row is no follow-up although it begins with 那: what is left is an open question, so it
// doesn't inherit the yesNo before it.
it('takes up the kind of the question before', () => {
  expect(hearWish('And tomorrow?', ['Should I call him?'])).toBe('yesNo');
  expect(hearWish('那工作呢？', ['几月结婚好？'])).toBe('month');
  expect(hearWish('那我能做什么？', ['我该不该辞职？'])).toBeUndefined();
});

const [LIN, DANIEL] = PROFILES;
if (!LIN) throw new Error('Nobody asks');
/**
 * Eleven in the morning of 4 March in Kuala Lumpur, unless `changes` say otherwise, as they are
 * spread last. The answer comes first in the joined text, so a test can look at its beginning as
 * well as for a source behind it.
 */
const ask = (wish: Wish, changes: Partial<Asked> = {}) => {
  const now = new Date('2026-03-04T03:00:00Z');
  const asked = { subject: 'love', roleId: 'tarot', language: 'en', timeZone: 'Asia/Kuala_Lumpur' } as const;
  const { answer, from } = giveVerdict({ wish, profile: LIN, now, ...asked, ...changes });
  return [answer, ...from].join(' ');
};

// Asking twice comes first: only when the same person gets the same words does a difference
// between two people mean anything.
it.each<Wish>(['month', 'day', 'hour', 'yesNo', 'who'])('differs between two people (%s)', (wish) => {
  expect(ask(wish)).toBe(ask(wish));
  expect(ask(wish, { profile: DANIEL })).not.toBe(ask(wish));
});

// Heard from 28 December 2026: March is over, so it means 2027, while December is still running
// and stays in 2026. A year that is named wins. "May I", "a Mac" and a month in the past tense
// must not be heard as a time to come.
it.each([
  ['Should I move in March?', '2027-03-01'],
  ['三月份适合搬家吗', '2027-03-01'],
  ['Patutkah saya pindah pada bulan Mac?', '2027-03-01'],
  ['Tháng 12 mình có nên đổi việc không?', '2026-12-01'],
  ['那十一月呢', '2027-11-01'],
  ['Will I find love in March 2028?', '2028-03-01'],
  ['How is my March 2028?', '2028-03-01'],
  ['May I ask about love?', undefined],
  ['Should I buy a Mac?', undefined],
  ['We met in May. Is it serious?', undefined],
])('hears the month that is meant (%s)', (message, day) => {
  const horizon = hearHorizon(message);
  expect(horizon && dayIn(horizon, new Date('2026-12-28T09:00:00Z'))).toBe(day);
});

// That 28 December is a Monday, so Friday is already 1 January. Spans begin after the current day,
// month or year: "within three months" gives January to March, without December.
it.each([
  ['Will I find a job within three months?', ['2027-01-01', '2027-02-01', '2027-03-01']],
  ['半年内会结婚吗？', ['01', '02', '03', '04', '05', '06'].map((month) => `2027-${month}-01`)],
  ['Dalam dua tahun, adakah saya akan kaya?', ['2027-01-01', '2028-01-01']],
  ['Hai ngày nữa mình có nên đi không?', ['2026-12-29', '2026-12-30']],
  ['Is Friday good for a first date?', ['2027-01-01']],
  ['สุดสัปดาห์นี้เป็นยังไง', ['2027-01-02', '2027-01-03']],
  ['We broke up three months ago', undefined],
  ['Tiga bulan lalu kami putus', undefined],
])('hears all the times that are meant (%s)', (message, days) => {
  const now = new Date('2026-12-28T09:00:00Z');
  const horizon = hearHorizon(message);
  expect(horizon && timesIn(horizon, now).map((time) => dayIn(time, now))).toEqual(days);
});

// The bound is 71: a score of 70 must not begin with a bold Yes, and 71 must. Three o'clock UTC is
// the same date in Kuala Lumpur, so verdict and fortune speak of one day.
it('says yes and no as the day’s fortune does', () => {
  const verdicts = [4, 5, 6, 7, 8, 9, 10].map((date) => {
    const day = `2026-03-${String(date).padStart(2, '0')}`;
    const { love_score: score } = fortuneOf(LIN, 'daily', day, 'en-us').info;
    const verdict = ask('yesNo', { now: new Date(`${day}T03:00:00Z`) });
    expect(verdict).toContain(`${score} out of 100`);
    expect(verdict.startsWith('**Yes')).toBe(score >= 71);
    return verdict;
  });
  // Seven days must give seven different texts.
  expect(new Set(verdicts).size).toBe(verdicts.length);
});

// Only the raise of the area asked about counts: love gains 5, and the 1 for the whole isn't added
// to it. Tomorrow's verdict stays as it was, since the tasks were done today.
it('counts the tasks that were done today, as the home does', () => {
  const raises = { fortune_score: 1, love_score: 5, career_score: 0, wealth_score: 0, health_score: 0 };
  const { love_score: score } = fortuneOf(LIN, 'daily', '2026-03-04', 'en-us').info;
  expect(ask('yesNo', { raises })).toContain(`${score + 5} out of 100`);
  expect(ask('yesNo', { raises, horizon: { period: 'daily', ahead: 1 } })).toBe(
    ask('yesNo', { horizon: { period: 'daily', ahead: 1 } }),
  );
});

it('finds a month as kind as its fortune and a report do', async () => {
  const now = new Date('2026-03-04T03:00:00Z');
  const [, best = ''] = ask('month').match(/\*\*(.+?) suits/) ?? [];
  // The middle of the month, far from both of its ends, so that no time zone moves it into
  // another.
  const month = new Date(`${best} 15 UTC`);
  const { love_score: score } = fortuneOf(LIN, 'monthly', month.toISOString(), 'en-us').info;
  const report = String(await createWriter(LIN, now, voiceOf('en')).write('love'));
  // The "<" after each number keeps month 1 from matching 12.
  expect(report).toMatch(new RegExp(`class="best">${score}<.*?<small>${month.getUTCMonth() + 1}<`));
});

// It is 19:30 in Kuala Lumpur, so the answer is a later stretch, from 21:00.
it('names an hour that is still to come', () => {
  expect(ask('hour', { now: new Date('2026-03-04T11:30:00Z') })).toMatch(
    /Between 21:00 and 23:00\*\*, today/,
  );
  // At 22:30 that stretch is already running, and the answer moves on to tomorrow.
  expect(ask('hour', { now: new Date('2026-03-04T14:30:00Z') })).toContain('tomorrow');
});
