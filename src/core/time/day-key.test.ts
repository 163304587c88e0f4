import { expect, test, vi } from 'vitest';
import { watchReset } from './day-key';
import { CLOCK_TOLERANCE_MS } from './server-time';

vi.mock('@/platform/app-state', () => ({
  getAppActivity: () => 'active',
  subscribeAppActivity: () => () => {},
}));

const MINUTE = 60_000;

test('asks at the time that the server has named, and each minute until it names another', () => {
  vi.useFakeTimers();
  const ask = vi.fn();
  const stop = watchReset(new Date(Date.now() + MINUTE).toISOString(), ask);
  const counts = [MINUTE, CLOCK_TOLERANCE_MS, MINUTE, MINUTE].map((ms) => {
    vi.advanceTimersByTime(ms);
    return ask.mock.calls.length;
  });
  expect(counts).toEqual([0, 1, 2, 3]);
  stop();
  expect(vi.getTimerCount()).toBe(0);
});
