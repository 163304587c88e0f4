import { useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';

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

export interface Blinks {
  startedAt: SharedValue<number>;
  // To be called on every step of the clock.
  step: (time: number) => void;
}

/** Blinks at uneven times. `luck`, from 0 to 1, sets the first of them. */
export function useBlinks(luck: number): Blinks {
  const startedAt = useSharedValue(-10);
  const nextAt = useSharedValue(2.5 + 2 * luck);
  const step = (time: number) => {
    'worklet';
    if (time < nextAt.value) return;
    startedAt.value = time;
    nextAt.value = time + 3 + 3.5 * Math.random();
  };
  return { startedAt, step };
}

/** A random number of a scene's own, drawn when it appears. */
export const useLuck = (): number => useState(Math.random)[0];
