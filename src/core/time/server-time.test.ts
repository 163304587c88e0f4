import { beforeEach, expect, test, vi } from 'vitest';
import { getServerTime, learnServerTime, toDeviceClock } from './server-time';

const SERVER = Date.parse('2026-03-01T20:00:00Z');
const MINUTE = 60_000;

beforeEach(() => void vi.useFakeTimers());

test.each([
  ['a day ahead', 24 * 60 * MINUTE],
  ['ten minutes ahead', 10 * MINUTE],
  ['an hour behind', -60 * MINUTE],
  ['right again', 0],
])('knows when something ends on a device whose clock is %s', (_, deviceAhead) => {
  vi.setSystemTime(SERVER + deviceAhead);
  learnServerTime('Sun, 01 Mar 2026 20:00:00 GMT');
  vi.advanceTimersByTime(2 * MINUTE);
  expect(getServerTime()).toBe(SERVER + 2 * MINUTE);
  expect(toDeviceClock('2026-03-01T20:05:00Z') - Date.now()).toBe(3 * MINUTE);
});

test('moves for no rounding, and keeps what it knows when an answer names no time', () => {
  vi.setSystemTime(SERVER + 10 * MINUTE);
  learnServerTime('Sun, 01 Mar 2026 20:00:00 GMT');
  vi.advanceTimersByTime(900);
  learnServerTime('Sun, 01 Mar 2026 20:00:00 GMT');
  learnServerTime(null);
  expect(getServerTime()).toBe(SERVER + 900);
});
