import { afterEach, expect, it, vi } from 'vitest';
import { systemClock } from './clock';

afterEach(() => void vi.useRealTimers());

it('waits for a time beyond the longest timer in steps, and runs once', () => {
  vi.useFakeTimers({ now: 0 });
  const ranAt: number[] = [];
  const inThirtyDays = 30 * 86_400_000;
  systemClock.at(inThirtyDays, () => ranAt.push(Date.now()));
  const cancel = systemClock.at(inThirtyDays, () => ranAt.push(-1));

  vi.advanceTimersToNextTimer();
  expect([Date.now(), ranAt]).toEqual([2 ** 31 - 1, []]);
  cancel();
  vi.runAllTimers();
  expect(ranAt).toEqual([inThirtyDays]);
});
