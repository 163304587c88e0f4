/*
 * Checks stepped pictures with and without a delay.
 */
import { expect, it } from 'vitest';
import { inSteps } from './in-steps';

it('shows a motion in pictures that change at the same moments, however late it begins', () => {
  const frames = [{ at: 0 }, { at: 0.5, scaleY: 0 }, { at: 1 }];
  const heights = (delayMs: number) => {
    const steps = inSteps({ frames, cycleMs: 1000, delayMs }, 125);
    return [steps.delayMs, ...steps.frames.map(({ scaleY }) => scaleY)];
  };

  // 200 ms wait until 250, so the first picture lies 50 ms into the motion: 1 - 0.05 / 0.5 = 0.9.
  expect(heights(0)).toEqual([0, 1, 0.75, 0.5, 0.25, 0, 0.25, 0.5, 0.75, 1]);
  expect(heights(200)).toEqual(
    [250, 0.9, 0.65, 0.4, 0.15, 0.1, 0.35, 0.6, 0.85, 0.9].map((n) => expect.closeTo(n)),
  );
});
