/*
 * Drives the tap counter with explicit times, so the test needs no waiting.
 */
import { expect, it, vi } from 'vitest';
import { createTapCounter } from './count-taps';

it('opens at the last tap, unless a pause came between', () => {
  const open = vi.fn();
  const tap = createTapCounter(20, 5000, open);
  let now = 1_000_000;
  const tapTimes = (count: number) => {
    for (let index = 0; index < count; index += 1) {
      now += 5000;
      tap(now);
    }
  };
  tapTimes(19);
  // Makes the next gap 5001 ms, so counting restarts at 1 and these 19 taps stay one short.
  now += 1;
  tapTimes(19);
  expect(open).not.toHaveBeenCalled();
  tapTimes(1);
  expect(open).toHaveBeenCalledTimes(1);
});
