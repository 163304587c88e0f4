import { type Moments, useMoments } from '../living/moments';

const TURN = 3.6;

/** How far a page has turned, from 0 to 1, so many seconds after it began; 0 when none turns. */
export function pageProgressAfter(seconds: number): number {
  'worklet';
  const progress = seconds / TURN;
  return progress < 0 || progress > 1 ? 0 : progress;
}

export const usePageTurns = (luck: number): Moments => useMoments(5 + 3 * luck, 7, 8);
