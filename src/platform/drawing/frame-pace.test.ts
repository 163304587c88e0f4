/*
 * Feeds made-up frame times to the pace and checks the pixel ratio it settles on.
 */
import { expect, it } from 'vitest';
import { createFramePace } from './frame-pace';

function ratioAfter(gap: number, seconds: number, display = 2): number {
  const pace = createFramePace(display);
  for (let now = 0; now < seconds * 1000; now += gap) pace.note(now);
  return pace.ratio;
}

it('gives up sharpness for smoothness, but no more than it must', () => {
  expect(ratioAfter(16.7, 5)).toBe(2);
  expect(ratioAfter(30, 0.8)).toBeCloseTo(1.5, 1);
  expect(ratioAfter(100, 10)).toBe(1);
  expect(ratioAfter(100, 10, 0.8)).toBe(0.8);
});

it('takes a stall after a pause for what it is', () => {
  const pace = createFramePace(3);
  // The first five frames of each visit go unwatched, so only the 17 ms before 231 count: ten gaps
  // in all, too few for a verdict.
  for (let visit = 0; visit < 10; visit += 1) {
    for (const late of [0, 90, 180, 197, 214, 231]) pace.note(visit * 5000 + late);
  }
  expect(pace.ratio).toBe(3);
});
