/*
 * Checks the deadline with a fake idle callback that runs work only through its timeout; without
 * one, work would never run.
 */
import { expect, test, vi } from 'vitest';
import { whenIdle } from '.';

test('a device that is never idle does the work before long', () => {
  vi.useFakeTimers();
  vi.stubGlobal(
    'requestIdleCallback',
    (work: () => void, { timeout = Infinity }: IdleRequestOptions = {}) => {
      if (timeout < Infinity) setTimeout(work, timeout);
    },
  );
  const work = vi.fn();
  whenIdle(work);
  vi.advanceTimersByTime(5000);
  expect(work).toHaveBeenCalledOnce();
});
