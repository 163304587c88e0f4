import { useState } from 'react';
import { type Moments, useMoments } from './moments';

const CLOSING = 0.15;
const OPENING_AT = 0.175;
const OPENING = 0.3;

const ease = (share: number) => {
  'worklet';
  const x = Math.min(Math.max(share, 0), 1);
  return x * x * (3 - 2 * x);
};

/** How far the eyes are open, from 0 to 1, so many seconds after a blink began. */
export function opennessAfter(seconds: number): number {
  'worklet';
  if (seconds < 0 || seconds > OPENING_AT + OPENING) return 1;
  return 1 - ease(seconds / CLOSING) * (1 - ease((seconds - OPENING_AT) / OPENING));
}

/** Blinks at uneven times. `luck`, from 0 to 1, sets the first of them. */
export const useBlinks = (luck: number): Moments => useMoments(2.5 + 2 * luck, 3, 3.5);

/** A random number of a scene's own, drawn when it appears. */
export const useLuck = (): number => useState(Math.random)[0];
