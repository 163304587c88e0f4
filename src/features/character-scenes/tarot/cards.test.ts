/*
 * Checks the arithmetic of dragging a card: how far it follows, when it lets go, and where its
 * edges stop.
 */
import { expect, it } from 'vitest';
import { followFinger, letsGo, orbitOf, placeCard } from './cards';

const STILL = { x: 0, y: 0, turn: 0 };

it('follows a finger a part of the way, while it goes on floating, until it lets go', () => {
  const taken = orbitOf(0, 3, 1);
  const later = orbitOf(0, 5, 1);
  const drag = followFinger(taken, later, { x: 100, y: 0 });
  // The drag cancels what the orbit did since the card was taken, which leaves 0.58 of the
  // finger's 100 units.
  expect(later.x + drag.x - taken.x).toBeCloseTo(58);
  expect(later.y + drag.y - taken.y).toBeCloseTo(0);
  // (63, 84) is exactly 105 long, and a card lets go only beyond that.
  expect([letsGo({ x: 63, y: 84 }), letsGo({ x: 64, y: 84 })]).toEqual([false, true]);
});

it.each([
  ['a card at the right above the table', 2, { x: 0, y: 900 }, { bottom: 360 }],
  ['a card at the left on the stage', 0, { x: 0, y: 900 }, { bottom: 804 }],
  ['a card away from the side', 1, { x: -900, y: 0 }, { left: 8 }],
])('keeps %s, also while it is lifted', (_, index, drag, edge) => {
  const { left, top, width, height, scale } = placeCard(index, STILL, drag, 1);
  // `placeCard` gives the box before it is magnified. At a scale of 1.06 a card 64 wide reaches
  // 1.92 further on each side, so its `left` is 9.92 when the seen edge is at 8.
  const seen = {
    left: left + (width * (1 - scale)) / 2,
    bottom: top + (height * (1 + scale)) / 2,
  };
  for (const [side, line] of Object.entries(edge)) expect(seen[side as 'left' | 'bottom']).toBeCloseTo(line);
});
