/*
 * Checks that pictures and texts vary with the birth time, and that no text shows traces of its
 * template. The six people share name and gender, so any difference comes from their charts.
 */
import { appLocaleSchema } from '@orlavo/shared-types/common';
import { expect, it } from 'vitest';
import { describeSoulmate, paintSoulmate } from './portrait';

/**
 * The month comes from the year and stays between 1 and 9, so the written zero always gives two
 * digits: 1984 % 9 is 4, which makes 1984-05-17, and 1987 gives 08.
 */
const bornIn = (year: number) =>
  ({ name: 'Mei', gender: 'female', birthTime: `${year}-0${(year % 9) + 1}-17T02:30+08:00` }) as const;
const PEOPLE = [1984, 1987, 1990, 1993, 1996, 1999].map(bornIn);

it('paints different people different soulmates', async () => {
  const pictures = await Promise.all(PEOPLE.map((person) => paintSoulmate(person, 'any')));
  // Pictures may repeat: for one gender there are five elements with four looks, 20 files in all.
  // Four different ones among six people are enough, whereas the texts below must all differ.
  expect(new Set(pictures).size).toBeGreaterThan(3);
});

it.each(appLocaleSchema.options)('writes to each person differently in %s', (locale) => {
  const texts = PEOPLE.map((person) => JSON.stringify(describeSoulmate(person, locale)));
  expect(new Set(texts).size).toBe(PEOPLE.length);
  // Finds a list that was not split, a gap that was not filled, and an empty string, which is what
  // `describeSoulmate` falls back to when an entry is missing.
  for (const text of texts) expect(text).not.toMatch(/\||{{|""/);
});
