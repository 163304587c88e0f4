/*
 * Turns the thumb's position into values and reports them, for both sliders. `start` sets a clock
 * going that reads the position at intervals and reports a value that has changed; `finish` stops
 * it and reports the last one. The ref `slide` holds the running slide and is null between slides,
 * so repeated calls of either do no harm.
 */
import { useEffect, useRef } from 'react';
import { systemClock } from '@/core/time/clock';
import type { SliderProps } from './types';

type SlideOptions = Pick<
  SliderProps,
  | 'value'
  | 'minimumValue'
  | 'maximumValue'
  | 'step'
  | 'onSlidingStart'
  | 'onValueChange'
  | 'onSlidingComplete'
  | 'reportEveryMs'
>;

/** The part of the track left of the thumb, 0 to 1. */
export const toProgress = ({ value, minimumValue, maximumValue }: SlideOptions): number =>
  Math.min(1, Math.max(0, (value - minimumValue) / (maximumValue - minimumValue)));

/**
 * Steps count from the minimum. From 10 to 20 in steps of 3, the middle is a distance of 5,
 * rounded to 2 steps, which gives 16.
 */
function toValue(progress: number, { minimumValue, maximumValue, step }: SlideOptions) {
  const distance = progress * (maximumValue - minimumValue);
  return minimumValue + (step ? Math.round(distance / step) * step : distance);
}

/** Reports a slide now and then, and where it ends. `readProgress` tells where the thumb is. */
export function useSlide(options: SlideOptions, readProgress: () => number) {
  const latest = useRef(options);
  // The clock outlives renders, and finds the newest range and callbacks here.
  latest.current = options;
  const slide = useRef<{ stop: () => void; reported: number } | null>(null);
  // Unmounting in the middle of a slide stops the clock and reports no end.
  useEffect(() => () => slide.current?.stop(), []);

  return {
    isSliding: () => slide.current !== null,
    start() {
      if (slide.current) return;
      const report = () => {
        const value = toValue(readProgress(), latest.current);
        if (!slide.current || slide.current.reported === value) return;
        slide.current.reported = value;
        latest.current.onValueChange?.(value);
      };
      // Begins with the owner's own value, so a thumb that is held but not moved reports no
      // change.
      slide.current = {
        stop: systemClock.every(latest.current.reportEveryMs, report),
        reported: latest.current.value,
      };
      latest.current.onSlidingStart?.();
    },
    finish(progress: number) {
      if (!slide.current) return;
      const { stop, reported } = slide.current;
      stop();
      // Cleared before the callbacks, which therefore find no slide running.
      slide.current = null;
      const value = toValue(progress, latest.current);
      if (reported !== value) latest.current.onValueChange?.(value);
      latest.current.onSlidingComplete?.(value);
    },
  };
}
