/*
 * Checks the rules of the term history by adding eight terms in a row.
 */
import { expect, it } from 'vitest';
import { addSearchHistoryTerm, getSearchHistoryTerms } from './search-history';

it('keeps the last five terms, each once, and tells capitals apart', () => {
  // "sun" falls out as the sixth term, the blank is ignored, and " moon " is trimmed and moves the
  // older "moon" to the front.
  for (const term of ['sun', 'moon', 'a', 'b', ' ', 'Moon', 'c', ' moon ']) addSearchHistoryTerm(term);
  expect(getSearchHistoryTerms()).toEqual(['moon', 'c', 'Moon', 'b', 'a']);
});
