import { expect, test, vi } from 'vitest';
import { getServerDayKey, watchReset, watchServerDay } from './day-key';
import { CLOCK_TOLERANCE_MS, learnServerTime } from './server-time';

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

test('a day that a wrong clock has missed begins as soon as the server names the time', () => {
  vi.useFakeTimers({ now: Date.parse('2026-04-07T09:00:00Z') });
  const days: string[] = [];
  const stop = watchServerDay(() => days.push(getServerDayKey()));
  learnServerTime('Wed, 08 Apr 2026 09:00:00 GMT');
  vi.advanceTimersByTime(7 * 60 * MINUTE + CLOCK_TOLERANCE_MS);
  expect(days).toEqual(['2026-04-08', '2026-04-09']);
  stop();
  learnServerTime(new Date().toUTCString());
  expect([days.length, vi.getTimerCount()]).toEqual([2, 0]);
});
