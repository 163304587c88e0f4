const EDGE_WIDTH = 28;
const CLAIM_DISTANCE = 12;
const BACK_DISTANCE = 72;

export interface Swipe {
  startX: number;
  dx: number;
  dy: number;
  numberActiveTouches: number;
}

// A rightward swipe from the screen's left edge, clearly not a diagonal one.
export const isEdgeSwipe = ({ startX, dx, dy, numberActiveTouches }: Swipe): boolean =>
  startX >= 0 &&
  startX <= EDGE_WIDTH &&
  numberActiveTouches <= 1 &&
  dx > CLAIM_DISTANCE &&
  dx > 2 * Math.abs(dy);

export const isBackSwipe = (swipe: Swipe): boolean => isEdgeSwipe(swipe) && swipe.dx >= BACK_DISTANCE;
