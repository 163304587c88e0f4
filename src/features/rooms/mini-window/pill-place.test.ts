/*
 * Checks the pill's bounds and how it is fitted again when the window turns, with a viewer's pill
 * 114 wide.
 */
import { expect, test } from 'vitest';
import { fitPill, getPillBounds, PILL_WIDTHS } from './pill-place';

const viewer = (width: number, height: number) => getPillBounds({ width, height }, PILL_WIDTHS.viewer.pill);

test('keeps the pill in the window, and at the right edge if it rests there', () => {
  const upright = viewer(390, 844);
  const lying = viewer(844, 390);
  // At the right edge, x goes from 390 - 114 - 16 = 260 to 844 - 114 - 16 = 714, and y is cut from
  // 724 to 390 - 44 - 76 = 270.
  expect(fitPill({ x: upright.maxX, y: upright.maxY }, upright.maxX, lying)).toEqual({ x: 714, y: 270 });
  expect(fitPill({ x: 100, y: 100 }, upright.maxX, lying)).toEqual({ x: 100, y: 100 });
  expect(fitPill({ x: 600, y: 100 }, lying.maxX, upright)).toEqual({ x: 260, y: 100 });
  // Too small for the pill and its margins.
  expect(viewer(120, 150)).toEqual({ minX: 16, maxX: 16, minY: 56, maxY: 56 });
});
