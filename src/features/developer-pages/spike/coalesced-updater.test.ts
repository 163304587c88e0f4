/*
 * Follows one updater through a whole life on fake timers, so the 80 ms interval passes without
 * waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createCoalescedVideoRoomBeautyUpdater } from './coalesced-updater';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('hands on the first change, the newest of those that follow, and the last word at once', () => {
  const applied: number[] = [];
  const updater = createCoalescedVideoRoomBeautyUpdater((update: number) => applied.push(update));
  for (const update of [1, 2, 3]) updater.schedule(update);
  expect(applied).toEqual([1]);
  vi.advanceTimersByTime(80);
  expect(applied).toEqual([1, 3]);

  // Applying 3 began a new interval, so 4 has to wait and flush(5) discards it. The flush also
  // stops the timer, which lets 6 through at once.
  updater.schedule(4);
  updater.flush(5);
  expect(applied).toEqual([1, 3, 5]);
  updater.schedule(6);
  expect(applied).toEqual([1, 3, 5, 6]);

  updater.schedule(7);
  updater.dispose();
  updater.schedule(8);
  vi.runAllTimers();
  expect(applied).toEqual([1, 3, 5, 6]);
});
