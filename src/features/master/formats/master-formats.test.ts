/*
 * Pins the rating text, where 0, NaN and values above 5 read 4.5, and the experience text, where
 * an unlisted band such as "12" comes back without a unit.
 */
import { expect, test } from 'vitest';
import type { Translate } from '@/i18n';
import { formatMasterRating, formatProfessionalExperience } from './master-formats';

test.each([
  [4.25, '4.3'],
  [5, '5.0'],
  [0.04, '0.0'],
  [0, '4.5'],
  [5.01, '4.5'],
  [Number.NaN, '4.5'],
])('a rating of %d reads %s', (rating, text) => {
  expect(formatMasterRating(rating)).toBe(text);
});

test.each([
  [undefined, '0'],
  ['0-1', '<1年'],
  ['7', '7年'],
  ['10+', '10年+'],
  ['12', '12'],
])('an experience of %j reads %j', (band, text) => {
  expect(formatProfessionalExperience(band, (() => '年') as Translate<'party'>)).toBe(text);
});
