const LONGEST_STEP = 40;
// What takes longer has another cause.
const SLOWEST_PICTURE = 200;

/** What has passed since a scene was last drawn, in milliseconds. */
export interface Wait {
  // On the scene's own clock, which a late frame doesn't make jump.
  passed: number;
  elapsed: number;
  longestFrame: number;
}

export const NO_WAIT: Wait = { passed: 0, elapsed: 0, longestFrame: 0 };

export function waitOn({ passed, elapsed, longestFrame }: Wait, sincePreviousFrame: number | null): Wait {
  'worklet';
  const frame = sincePreviousFrame ?? 0;
  return {
    passed: passed + Math.min(frame, LONGEST_STEP),
    elapsed: elapsed + frame,
    longestFrame: Math.max(longestFrame, Math.min(frame, SLOWEST_PICTURE)),
  };
}

/**
 * Whether it is time for the next picture, of which `rate` are drawn in a second. A device on which the last one took
 * long gets as much time for everything else.
 */
export function isDue({ passed, elapsed, longestFrame }: Wait, rate: number): boolean {
  'worklet';
  // The display's frames aren't exactly even.
  return passed >= 1000 / rate - 5 && elapsed >= 2 * longestFrame;
}
