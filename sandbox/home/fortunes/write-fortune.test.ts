/*
 * Checks written fortunes for the seeded profiles: no repeated sentences within two weeks, the
 * same thought in each language, scores that react to the birth, and totals that agree with their
 * parts. `textsOf` reduces a fortune to its descriptions, which the first two tests compare as
 * text or as positions in the source lists. The last two tests read only scores, in English, since
 * the language has no part in them.
 */
import {
  type FortunePeriod,
  type FortuneYunshiLang,
  fortunePeriodSchema,
  fortuneYunshiLangSchema,
} from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { expect, it } from 'vitest';
import { PROFILES } from '../../profiles/seed';
import { LANGUAGES } from '../../talk/characters/languages';
import { OUTLOOKS } from './outlooks';
import { type Birth, fortuneOf } from './write-fortune';

/**
 * Runs from 2026-12-26 to 2027-01-08, because `Date.UTC` carries day 39 of December over into
 * January. The days thus cross the end of a week, a month and a year, where the turns of the lines
 * could clash.
 */
const FORTNIGHT = Array.from({ length: 14 }, (_, date) =>
  new Date(Date.UTC(2026, 11, 26 + date)).toISOString().slice(0, 10),
);
/** Two of each, side by side. */
const PERIODS: [FortunePeriod, string[]][] = [
  ['daily', FORTNIGHT],
  ['weekly', ['2026-12-26', '2027-01-02']],
  ['monthly', ['2026-12-26', '2027-01-02']],
  ['annual', ['2026-12-26', '2027-01-02']],
];

/**
 * Keeps the order of the keys in `info`, which is the same for each language, so texts can be
 * compared by index.
 */
const textsOf = (birth: Birth, period: FortunePeriod, day: string, lang: FortuneYunshiLang) =>
  Object.entries(fortuneOf(birth, period, day, lang).info).flatMap(([key, text]) =>
    key.endsWith('_description') ? String(text) : [],
  );

it.each(fortuneYunshiLangSchema.options)('says nothing twice to one person in two weeks, in %s', (lang) => {
  for (const birth of PROFILES) {
    // Gathers the sentences of all four periods together, so a weekly line may not reappear in a
    // daily text either. The split looks behind for the closing mark and needs no space after it,
    // which Chinese does not write.
    const said = PERIODS.flatMap(([period, days]) =>
      days.flatMap((day) => textsOf(birth, period, day, lang)),
    ).flatMap((text) => text.split(/(?<=[.!?。！？។])\s*/u).filter(Boolean));
    // `indexOf` finds the first occurrence, so a later index marks a repeat. Comparing with an
    // empty list makes a failure print the repeated sentences.
    expect(said.filter((sentence, index) => said.indexOf(sentence) < index)).toEqual([]);
    // `textsOf` passes values through `String`, so a missing text would show up as this word.
    expect(said.join()).not.toContain('undefined');
  }
});

/**
 * Pairs the language code of a fortune with the key of its word lists. zh-tw is left out, as it
 * draws on the same lines as zh-CN.
 */
const LANGS = { 'en-us': 'en', 'zh-cn': 'zh-CN', ms: 'ms', id: 'id', th: 'th', vi: 'vi', km: 'km' } as const;
/** Every line that a fortune can say: the same thought has the same place in each language. */
const linesIn = (language: TranslationLanguage) =>
  [OUTLOOKS[language], LANGUAGES[language].subjects]
    .flatMap((all) => JSON.stringify(all).match(/"(?:[^"\\]|\\.)*"(?!:)/g) ?? [])
    .map((line) => String(JSON.parse(line)));

it('says the same in every language', () => {
  for (const period of fortunePeriodSchema.options) {
    const [english, ...others] = Object.entries(LANGS).map(([lang, language]) => {
      // `linesIn` reads the quoted strings from the JSON text and skips those followed by a colon,
      // which are keys. The values stay in order, so an index stands for a thought and not for a
      // wording.
      const lines = linesIn(language);
      const texts = PROFILES.flatMap((birth) =>
        textsOf(birth, period, '2026-12-26', lang as FortuneYunshiLang),
      );
      // `endsWith` is needed because the general description is an opening followed by an insight:
      // its index is that of the insight. The area descriptions are whole lines.
      return texts.map((text) => lines.findIndex((line) => text.endsWith(line)));
    });
    for (const other of others) expect(other).toEqual(english);
  }
});

it('follows the minute and the place of a birth', () => {
  const [lin] = PROFILES;
  if (!lin) throw new Error('Nobody was born');
  // Stays with daily fortunes, since those of longer periods depend on the month and day of birth
  // alone. Fourteen scores are compared at once because two births may well share the score of a
  // single day.
  const scoresOf = (changes: Partial<Birth>) =>
    FORTNIGHT.map((day) => fortuneOf({ ...lin, ...changes }, 'daily', day, 'en-us').info.fortune_score);
  const own = scoresOf({});
  expect(scoresOf({ birthTime: '1996-04-18T07:31+08:00' })).not.toEqual(own);
  // Replaces the whole place, coordinates included, so `personIn` falls back to the address.
  expect(scoresOf({ birthPlace: { address: 'Ipoh' } })).not.toEqual(own);
});

it('scores the whole by its parts, and a year by its months', () => {
  const [lin] = PROFILES;
  if (!lin) throw new Error('Nobody was born');
  const mean = (scores: number[]) => scores.reduce((sum, score) => sum + score, 0) / scores.length;
  for (const period of fortunePeriodSchema.options) {
    const { info } = fortuneOf(lin, period, '2026-12-26', 'en-us');
    const parts = [info.love_score, info.career_score, info.wealth_score, info.health_score];
    // Half a point leaves room for rounding: parts with a mean of 70.75 may give a whole of 71.
    expect(Math.abs(info.fortune_score - mean(parts))).toBeLessThanOrEqual(0.5);
  }
  const months = Array.from({ length: 12 }, (_, index) => `2026-${String(index + 1).padStart(2, '0')}-01`);
  const loveIn = (period: FortunePeriod, day: string) => fortuneOf(lin, period, day, 'en-us').info.love_score;
  // The twelve monthly scores are averaged first and rounded once, at the end.
  expect(loveIn('annual', '2026-12-26')).toBe(Math.round(mean(months.map((day) => loveIn('monthly', day)))));
});
