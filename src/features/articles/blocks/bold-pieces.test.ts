/*
 * Checks the cutting at bold markers by writing bold pieces in square brackets, so that one string
 * shows both text and weight.
 */
import { expect, it } from 'vitest';
import { splitBoldPieces } from './bold-pieces';

// In the second case the inner star keeps the splitting pattern from matching; the text stays one
// piece, and its two ends make it bold.
it.each([
  ['a **key** and __lock__', 'a [key] and [lock]'],
  ['**a*b**', '[a*b]'],
  ['2 ** 3', '2 ** 3'],
])('reads the markers of %s', (source, shown) => {
  expect(
    splitBoldPieces(source)
      .map(({ text, isBold }) => (isBold ? `[${text}]` : text))
      .join(''),
  ).toBe(shown);
});
