import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { systemClock } from './clock';
import { getSecondsLeft, toDeviceTime, watchCountdown } from './countdown';
import { getDayKey, watchDayKey, watchServerDay } from './day-key';
import { pollUntil, startPolling } from './polling';
import { learnServerTime } from './server-time';

const app = vi.hoisted(() => ({ activity: 'active', listeners: new Set<(activity: string) => void>() }));
vi.mock('@/platform/app-state', () => ({
  getAppActivity: () => app.activity,
  subscribeAppActivity(listener: (activity: string) => void) {
    app.listeners.add(listener);
    return () => app.listeners.delete(listener);
  },
}));

function turn(activity: string) {
  app.activity = activity;
  for (const listener of app.listeners) listener(activity);
}
const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
const DAY = 86_400_000;

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 3, 8, 23, 59, 55) });
  app.listeners.clear();
  turn('active');
});
afterEach(() => void vi.useRealTimers());

it('waits for longer than one timer can', async () => {
  const run = vi.fn();
  systemClock.at(Date.now() + 30 * DAY, run);
  await pass(30 * DAY - 1);
  expect(run).not.toHaveBeenCalled();
  await pass(1);
  expect(run).toHaveBeenCalledOnce();
});

it('polls one turn at a time, past failures, and in the foreground only', async () => {
  const run = vi.fn(async (_signal: AbortSignal) => {
    await systemClock.wait(1500);
    throw new Error('down');
  });
  const stop = startPolling({ intervalMs: 1000, immediately: true, run });
  await pass(2500);
  expect(run).toHaveBeenCalledTimes(2);
  turn('inactive');
  turn('background');
  await pass(10_000);
  expect(run).toHaveBeenCalledTimes(2);
  turn('active');
  expect(run).toHaveBeenCalledTimes(3);

  stop();
  expect(run.mock.lastCall?.[0].aborted).toBe(true);
  await pass(10_000);
  turn('active');
  expect(run).toHaveBeenCalledTimes(3);
});

it.each([
  { readyAt: 3, abortAt: null, result: 3, asked: 3 },
  { readyAt: 9, abortAt: null, result: null, asked: 3 },
  { readyAt: 3, abortAt: 500, result: 'Cancelled', asked: 1 },
  // An answer that arrives after the abort is nobody's.
  { readyAt: 1, abortAt: 50, result: 'Cancelled', asked: 1 },
])('asks until an answer is final: %o', async ({ readyAt, abortAt, result, asked }) => {
  const ending = new AbortController();
  if (abortAt) setTimeout(() => ending.abort(), abortAt);
  let count = 0;
  const polled = pollUntil({
    ask: () => systemClock.wait(100).then(() => ++count),
    retryAfterMs: (answer) => (answer === readyAt ? null : 1000),
    timeoutMs: 2500,
    signal: ending.signal,
  }).catch((error) => error.message);
  await pass(2500);
  expect([await polled, count]).toEqual([result, asked]);
});

it("counts down by the server's time on a device whose clock is wrong", async () => {
  const server = { serverNow: '2020-01-01T00:00:00Z', receivedAtMs: Date.now() - 500 };
  const deadline = toDeviceTime('2020-01-01T00:00:03Z', server);
  const seen: number[] = [];
  watchCountdown(deadline, () => seen.push(getSecondsLeft(deadline)));
  await pass(2500);
  expect(seen).toEqual([3, 2, 1, 0]);
  expect(vi.getTimerCount()).toBe(0);
});

it('tells of a new day at midnight, and on the return after a night without timers', async () => {
  const days: string[] = [];
  const stop = watchDayKey(() => days.push(getDayKey()));
  await pass(5000);
  expect(days).toEqual(['2026-04-09']);
  turn('background');
  turn('active');
  turn('background');
  vi.setSystemTime(Date.now() + DAY);
  turn('active');
  expect(days).toEqual(['2026-04-09', '2026-04-10']);
  stop();
  expect(vi.getTimerCount()).toBe(0);
});

it("tells of the server's new day when it has begun there, whatever the device's clock says", async () => {
  vi.setSystemTime(Date.UTC(2026, 0, 1));
  learnServerTime('2026-04-08T15:59:58Z');
  const listener = vi.fn();
  const stop = watchServerDay(listener);
  await pass(2000);
  expect(listener).not.toHaveBeenCalled();
  await pass(4000);
  expect(listener).toHaveBeenCalledOnce();
  await pass(DAY);
  expect(listener).toHaveBeenCalledTimes(2);
  stop();
  learnServerTime(new Date().toISOString());
});
