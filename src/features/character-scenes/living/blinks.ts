import { useState } from 'react';
import { type Moments, useMoments } from './moments';
import { BLINK } from './openness';

/** Blinks at uneven times. `luck`, from 0 to 1, sets the first of them. */
export const useBlinks = (luck: number): Moments =>
  useMoments({ firstAt: 2.5 + 2 * luck, lasting: BLINK, pause: 3, spread: 3.5 });

/** A random number of a scene's own, drawn when it appears. */
export const useLuck = (): number => useState(Math.random)[0];
