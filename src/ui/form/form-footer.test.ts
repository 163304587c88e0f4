/*
 * Checks the footer's measures together with the keyboard lift that is worked out from them.
 */
import { expect, it } from 'vitest';
import { getKeyboardLift } from '@/platform/keyboard/lift';
import { layOutFormFooter } from './form-footer';

const KEYBOARD = 300;

// In the first case the padding is 34 + 16 = 50, the lift 80 - 34 = 46, and the page rises 300 -
// 34 = 266.
it.each([
  ['with its own room', { hasFooter: true, height: 80 }, { paddingBottom: 50, lift: 46 }, 266],
  ['with the room its page gives it', { hasFooter: true, height: 80, bottomPadding: 8 }, { lift: 80 }, 300],
  ['that is absent', { hasFooter: false, height: 0 }, { lift: 0 }, 300],
])('lifts a page whose footer stands %s', (_, footer, expected, lift) => {
  const layout = layOutFormFooter({ bottomInset: 34, ...footer });
  expect(layout).toMatchObject(expected);
  expect(getKeyboardLift(KEYBOARD, 1, layout.covered)).toBe(lift);
  expect(getKeyboardLift(0, 0, layout.covered)).toBe(0);
});
