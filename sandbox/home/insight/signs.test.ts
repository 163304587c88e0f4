/*
 * Checks, for each supported locale, that one profile gets 31 different signs on the 31 days of
 * July 2026.
 */
import { SUPPORTED_LOCALES } from '@orlavo/shared-types/locales';
import { expect, it } from 'vitest';
import { signFor } from './signs';

it.each(SUPPORTED_LOCALES)('gives another sign on each day of a month, in %s', (locale) => {
  const month = Array.from({ length: 31 }, (_, date) => `2026-07-${String(date + 1).padStart(2, '0')}`);
  expect(new Set(month.map((day) => signFor('lin', day, locale))).size).toBe(31);
});
