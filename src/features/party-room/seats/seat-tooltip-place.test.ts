/*
 * Checks that a single action ignores the column, and that the arrow makes up for the box's shift.
 */
import { expect, test } from 'vitest';
import { placeSeatTooltip } from './seat-tooltip-place';

test.each([
  [1, 'left', 100, -27],
  [2, 'left', 164, 0],
  [2, 'center', 164, -59],
  [3, 'right', 240, -194],
] as const)('%i actions under a seat on the %s', (count, placement, width, left) => {
  // For one action the arrow stands at 15 + 27 = 42.
  expect(placeSeatTooltip(count, placement)).toEqual({ width, left, arrowLeft: 15 - left });
});
