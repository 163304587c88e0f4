import { expect, it } from 'vitest';
import { hasVisibleText } from './visible-text';

it('tells a name from what only looks empty', () => {
  expect([' ', '\u200B\u200D', '\u3164', '\u2800 \uFE0F', '\u00AD\u202E'].filter(hasVisibleText)).toEqual([]);
  expect(['\u200BAnn', '妈', 'น้ำ', 'ស្រី', '🌙'].every(hasVisibleText)).toBe(true);
});
