/*
 * Checks the arithmetic of the row window on 100 rows of 100 each, where an offset divided by 100
 * gives the row.
 */
import { expect, it } from 'vitest';
import { findRows, moveWindow } from './row-window';

const heights = Array.from({ length: 100 }, () => 100);

it('finds the rows of a stretch, and never none', () => {
  expect(findRows(heights, 250, 500)).toEqual({ first: 2, end: 5 });
  expect(findRows(heights, -500, 100)).toEqual({ first: 0, end: 1 });
  expect(findRows(heights, 99_999, 99_999)).toEqual({ first: 99, end: 100 });
  expect(findRows([], 0, 100)).toEqual({ first: 0, end: 0 });
});

it('moves the window only when it ends too near to what is visible, or far too late', () => {
  const window = moveWindow({ first: 84, end: 100 }, heights, { top: 5000, viewport: 1000 });
  // 1.25 viewports on either side reach from 3750 to 7250, which touches rows 37 to 72.
  expect(window).toEqual({ first: 37, end: 73 });
  expect(moveWindow(window, heights, { top: 4600, viewport: 1000 })).toBe(window);
  // The least margin now begins at 3650, in row 36, which the window lacks.
  expect(moveWindow(window, heights, { top: 4400, viewport: 1000 })).toEqual({ first: 31, end: 67 });
  expect(moveWindow({ first: 0, end: 100 }, heights, { top: 9000, viewport: 1000 })).toEqual({
    first: 77,
    end: 100,
  });
});
