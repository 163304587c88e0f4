import { expect, it } from 'vitest';
import { getFirstLuckyValue, resolveLuckyImage } from './lucky-items';

it.each([
  ['Tofu AND kelp', 'Tofu'],
  ['sandwich', 'sandwich'],
  ['红色和金色', '红色'],
  ['和田玉', '和田玉'],
  ['和牛、豆腐', '和牛'],
])('reads %s as %s', (text, first) => {
  expect(getFirstLuckyValue(text)).toBe(first);
});

it.each([' Red  Dates and milk', '红枣、枸杞', 'Táo đỏ'])('finds the picture of %s', (text) => {
  expect(resolveLuckyImage('food', text)).toMatch(/foods\/red-dates\.webp$/);
});
