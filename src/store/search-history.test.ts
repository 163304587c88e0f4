/*
 * Takes one history through blanks, repeats, its limit and a change of user.
 */
import { expect, it } from 'vitest';
import { searchHistory } from './search-history';
import { signInAs } from './testing/device';

it('keeps the last five terms, each once, and tells capitals apart', () => {
  const history = searchHistory({ key: 'test.search-history', maxTerms: 5 });
  signInAs('lin');
  // Before the last term it holds c, Moon, b, a, moon; ' moon ' is trimmed and moves to the front.
  for (const term of ['sun', 'moon', 'a', 'b', ' ', 'Moon', 'c', ' moon ']) history.add(term);
  expect(history.get()).toEqual(['moon', 'c', 'Moon', 'b', 'a']);
  signInAs('chen');
  expect(history.get()).toEqual([]);
});
