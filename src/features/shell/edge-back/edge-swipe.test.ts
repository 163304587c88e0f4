import { expect, it } from 'vitest';
import { isBackSwipe, isEdgeSwipe } from './edge-swipe';

it.each([
  { startX: 20, dx: 80, dy: 10, claimed: true, goesBack: true },
  { startX: 30, dx: 80, dy: 10, claimed: false, goesBack: false },
  { startX: 20, dx: 60, dy: 0, claimed: true, goesBack: false },
  { startX: 20, dx: 40, dy: 25, claimed: false, goesBack: false },
  { startX: 20, dx: 80, dy: 10, numberActiveTouches: 2, claimed: false, goesBack: false },
])('%j', ({ claimed, goesBack, ...swipe }) => {
  expect(isEdgeSwipe({ numberActiveTouches: 1, ...swipe })).toBe(claimed);
  expect(isBackSwipe({ numberActiveTouches: 1, ...swipe })).toBe(goesBack);
});
