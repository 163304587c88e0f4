/*
 * Checks the countdown store and the free time helpers under fake timers, without rendering a
 * component.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { formatRemainingTime, getFreeDurationMinutes, isFinalFreeMinute } from './free-time';
import { anchorDeadline, createCountdown } from './use-server-deadline-countdown';

const at = (time: string) => `2026-05-01T10:${time}Z`;

// The device clock stands at 17:00 while the server times are around 10:00. A deadline compared
// directly with the device clock would already be past.
beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-05-01T17:00:00Z') }));
afterEach(() => void vi.useRealTimers());

it("counts by the server's clock on a device that is hours off, and stops at zero", () => {
  const countdown = createCountdown(anchorDeadline(at('00:30'), at('00:00')), 1000);
  countdown.subscribe(() => {});
  expect(countdown.get()).toBe(30_000);
  vi.advanceTimersByTime(1000);
  expect(countdown.get()).toBe(29_000);
  vi.advanceTimersByTime(29_000);
  // A timer count of 0 shows that the countdown stopped its own timer, as nothing here
  // unsubscribes.
  expect([countdown.get(), vi.getTimerCount()]).toEqual([0, 0]);
});

it.each([null, 'soon'])('reads the deadline %s as past, and starts no timer', (deadline) => {
  const countdown = createCountdown(anchorDeadline(deadline, at('00:00')), 1000);
  countdown.subscribe(() => {});
  expect([countdown.get(), vi.getTimerCount()]).toEqual([0, 0]);
});

it.each([
  [60_001, false, '01:01'],
  [60_000, true, '01:00'],
  [1, true, '00:01'],
  [0, false, '00:00'],
])('with %i ms left', (remainingMs, isFinal, text) => {
  expect([isFinalFreeMinute(remainingMs), formatRemainingTime(remainingMs)]).toEqual([isFinal, text]);
});

// From 10:00, an end at 12:29 is 149 seconds and rounds to 2 minutes, while 150 seconds rounds up
// to 3.
it.each([
  [at('12:29'), 2],
  [at('12:30'), 3],
  [at('09:00'), 5],
  [null, 5],
])('names the minutes of a free time that ends at %s', (freeEndsAt, minutes) => {
  expect(getFreeDurationMinutes({ freeStartedAt: at('10:00'), freeEndsAt })).toBe(minutes);
});
