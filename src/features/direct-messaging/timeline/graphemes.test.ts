/*
 * Checks the fallback splitter against known counts and against splitGraphemes, which uses the
 * engine's segmenter where there is one.
 */
import { expect, test } from 'vitest';
import { splitGraphemes, splitGraphemesFallback } from './graphemes';

test.each([
  ['', 0],
  ['🇲🇾🇹', 2],
  ['👨‍👩‍👧', 1],
  ['1\uFE0F\u20E3', 1],
  ['e\u0301a', 2],
  ['\r\n', 1],
  ['👍🏽', 1],
])('%j has %i characters, with and without a segmenter', (text, count) => {
  expect(splitGraphemesFallback(text)).toHaveLength(count);
  expect(splitGraphemesFallback(text)).toEqual(splitGraphemes(text));
});
