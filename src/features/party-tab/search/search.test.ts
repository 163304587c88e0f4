/*
 * Pins the two pure parts of the search: the decision about the next page, and the matching of
 * names.
 */
import { expect, test } from 'vitest';
import { matchesSearch, normalizeSearchText } from './match';
import { decideNextPage } from './next-page';

// In each row 'a' is the cursor already visited. The second row differs from the first only in
// being busy, which shows that waiting comes before fetching.
test.each([
  [{ hasMore: true, cursor: 'b', isBusy: false }, 'fetch'],
  [{ hasMore: true, cursor: 'b', isBusy: true }, 'wait'],
  [{ hasMore: true, cursor: 'a', isBusy: false }, 'stuck'],
  [{ hasMore: true, cursor: null, isBusy: false }, 'stuck'],
  [{ hasMore: false, cursor: null, isBusy: false }, 'done'],
] as const)('goes on from %j: %s', (list, next) => {
  expect(decideNextPage(list, new Set(['a']))).toBe(next);
});

// ' TEA ' becomes 'tea' and is found in 'green tea'. Spaces inside a name stay, so 'T e a' doesn't
// match, and a query of blanks becomes empty and matches nothing.
test('finds a part of a name, but nothing without a query', () => {
  const query = normalizeSearchText(' TEA ');
  expect(matchesSearch(query, null, 'Green Tea')).toBe(true);
  expect(matchesSearch(query, 'T e a', undefined)).toBe(false);
  expect(matchesSearch(normalizeSearchText('  '), 'Tea')).toBe(false);
});
