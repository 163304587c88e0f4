import {
  type FortunePeriod,
  type FortuneYunshiLang,
  fortuneYunshiLangSchema,
} from '@orlavo/shared-types/fortune';
import { expect, it } from 'vitest';
import { writeFortune } from './write-fortune';

const PERIODS: FortunePeriod[] = ['daily', 'weekly', 'monthly', 'annual'];

const textsOf = (person: string, period: FortunePeriod, day: string, lang: FortuneYunshiLang) =>
  Object.entries(writeFortune(person, period, day, lang).info).flatMap(([key, text]) =>
    key.endsWith('_description') ? String(text) : [],
  );

it.each(fortuneYunshiLangSchema.options)('never says the same twice side by side, in %s', (lang) => {
  for (const person of ['4-18', '9-2']) {
    // Over the end of a week, a month and a year.
    for (let date = 26; date < 40; date += 1) {
      const [day = '', next = ''] = [date, date + 1].map((each) =>
        new Date(Date.UTC(2026, 11, each)).toISOString().slice(0, 10),
      );
      const shown = PERIODS.flatMap((period) => textsOf(person, period, day, lang));
      const all = [...shown, ...textsOf(person, 'daily', next, lang)];
      expect(all.filter((text) => !text || text.includes('undefined'))).toEqual([]);
      expect(new Set(all).size).toBe(all.length);
    }
  }
});
