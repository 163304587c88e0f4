import { expect, it } from 'vitest';
import { isolateText } from './isolate-text';

const MARYAM = '\u200E\u2068مريم\u2069';

it.each([
  ['an ordinary name', 'Lin 林 🌙', 'Lin 林 🌙'],
  ['marks that turn what follows', '\u202Enil\u2069\u2067', 'nil'],
  ['a name that runs from right to left', 'مريم', MARYAM],
  ['one that is isolated in its own way', '\u2068مريم\u2069', MARYAM],
  ['one that is isolated already', `${MARYAM} Rose x3`, `${MARYAM} Rose x3`],
])('keeps the words around %s in their order', (_, name, isolated) => {
  expect(isolateText(name)).toBe(isolated);
});
