/*
 * Checks where the menu lands and how high it is, by changing one base case a little at a time.
 */
import { expect, it } from 'vitest';
import { placeFloatingMenu } from './floating-menu-placement';

/**
 * The full height is 5 * 40 + 2 * 8 = 216. Above the anchor, the top is 500 - 8 - 216 = 276.
 */
const FIVE_OPTIONS = {
  window: { width: 390, height: 632 },
  optionCount: 5,
  itemHeight: 40,
  verticalPadding: 8,
  verticalOffset: 8,
  screenMargin: 12,
  width: 153,
  minHeight: 120,
  placement: 'auto' as const,
  anchor: { x: 40, y: 500, width: 120, height: 32 },
  origin: { x: 0, y: 0 },
};

// `toMatchObject` compares just the fields listed. At the right edge, left is 390 - 153 - 12 =
// 225; with an origin of 24, top is 400 - 8 - 216 - 24 = 152.
it.each([
  ['above an anchor that stands low', {}, { top: 276, height: 216, left: 40, isScrollable: false }],
  [
    'below an anchor that stands high',
    { anchor: { x: 380, y: 100, width: 10, height: 32 } },
    { top: 140, height: 216, left: 225 },
  ],
  [
    'above when it must, as high as the room there allows',
    { placement: 'above' as const, anchor: { x: 0, y: 170, width: 10, height: 32 } },
    { top: 12, height: 150, left: 12, isScrollable: true },
  ],
  ["by the caller's own top edge", { anchorY: 400, origin: { x: 0, y: 24 } }, { top: 152, height: 216 }],
  ['no higher than its bound', { maxHeight: 100 }, { top: 392, height: 100, isScrollable: true }],
])('places the menu %s', (_, change, expected) => {
  expect(placeFloatingMenu({ ...FIVE_OPTIONS, ...change })).toMatchObject(expected);
});
