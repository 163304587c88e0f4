import { expect, it } from 'vitest';
import { isolateText } from './isolate-text';

it.each([
  ['an ordinary name', 'Lin 林 🌙', 'Lin 林 🌙'],
  ['marks that turn what follows', '\u202Enil\u2069\u2067', 'nil'],
  ['a name that runs from right to left', 'مريم', '\u2068مريم\u2069'],
  ['one that is isolated already', '\u2068مريم\u2069', '\u2068مريم\u2069'],
])('keeps the words around %s in their order', (_, name, isolated) => {
  expect(isolateText(name)).toBe(isolated);
});
