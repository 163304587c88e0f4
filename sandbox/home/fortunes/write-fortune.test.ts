import {
  type FortunePeriod,
  type FortuneYunshiLang,
  fortuneYunshiLangSchema,
} from '@orlavo/shared-types/fortune';
import { expect, it } from 'vitest';
import { writeFortune } from './write-fortune';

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

const textsOf = (person: string, period: FortunePeriod, day: string, lang: FortuneYunshiLang) =>
  Object.entries(writeFortune(person, period, day, lang).info).flatMap(([key, text]) =>
    key.endsWith('_description') ? String(text) : [],
  );

it.each(fortuneYunshiLangSchema.options)('says nothing twice to one person in two weeks, in %s', (lang) => {
  for (const person of ['4-18', '9-2', '11-2']) {
    const said = PERIODS.flatMap(([period, days]) =>
      days.flatMap((day) => textsOf(person, period, day, lang)),
    ).flatMap((text) => text.split(/(?<=[.!?。！？។])\s*/u).filter(Boolean));
    expect(said.filter((sentence, index) => said.indexOf(sentence) < index)).toEqual([]);
    expect(said.join()).not.toContain('undefined');
  }
});
