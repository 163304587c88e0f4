/*
 * Pins down the article list's labels and rows: which title a language gets, how a language maps
 * to an article locale, how read counts are shortened and how articles are grouped.
 */
import { expect, it, vi } from 'vitest';
import { normalizeArticleLocale } from '../server/article-locale';
import { buildArticleRows, formatArticleReadCount, getLocalizedArticleTitle } from './article-labels';

// Puts the locales module in the place of the whole i18n entry, which is enough for
// `SUPPORTED_LOCALES`.
vi.mock('@/i18n', () => import('@/i18n/locales'));

/**
 * Written out instead of imported, so changing the fallback's wording fails these cases.
 */
const PENDING = 'មាតិកាកំពុងបកប្រែ';

// `zh-HK` finds the `zh-CN` title by its first part. A Khmer title in Latin letters alone is
// refused, while digits, or a foreign name beside Khmer letters, pass.
it.each([
  ['th', undefined, 'A'],
  ['zh-HK', undefined, '甲'],
  ['EN', undefined, 'A'],
  ['km', undefined, PENDING],
  ['km', 'ABC', PENDING],
  ['km', '123', '123'],
  ['km-KH', 'ផ្កាយ ORLAVO', 'ផ្កាយ ORLAVO'],
])('chooses the title for %s when the Khmer one is %s', (language, km, shown) => {
  expect(getLocalizedArticleTitle({ en: 'A', 'zh-CN': '甲', ms: 'B', km }, language)).toBe(shown);
});

// Case and region don't matter, a longer code such as `kmr` still counts, and everything unknown
// becomes English.
it('finds the article locale by how the language begins', () => {
  expect(['ZH-tw', 'id-ID', 'kmr', 'fr', undefined].map(normalizeArticleLocale)).toEqual([
    'zh-CN',
    'id',
    'km',
    'en',
    'en',
  ]);
});

// The values sit at the edges of the steps: 1099 stays "1k" and 999,999 stays "999k". Negative
// counts show as 0.
it('never rounds a read count up', () => {
  const counts = [-5, 999, 1099, 1234, 9999, 10_000, 999_999, 1_000_000, 12_345_678];
  expect(counts.map(formatArticleReadCount).join(' ')).toBe('0 999 1k 1.2k 9.9k 10k 999k 1m 12.3m');
});

// The last row would have room for two but takes what is left.
it('sets two articles in a row, then one', () => {
  expect(buildArticleRows([1, 2, 3, 4])).toEqual([[1, 2], [3], [4]]);
});
