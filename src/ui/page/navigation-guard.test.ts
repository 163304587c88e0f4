/*
 * Checks the navigation guard against a fake clock: what it refuses, when it opens again, and how
 * a return to the starting page opens it early.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { createNavigationGuard, notePageInFront } from './navigation-guard';

vi.useFakeTimers();
afterEach(() => vi.clearAllTimers());

it('holds off a second tap, and lets the next one through also after a failure', () => {
  const guard = createNavigationGuard(1000);
  const open = vi.fn();

  expect(guard.run(open)).toBe(true);
  vi.advanceTimersByTime(300);
  expect(guard.run(open)).toBe(false);
  // Now 1100 ms after the first run, so its hold of 1000 is over. The refused tap at 300 did not
  // extend it.
  vi.advanceTimersByTime(800);
  expect(() =>
    guard.run(() => {
      throw new Error('no such page');
    }),
  ).toThrow();
  // The action that threw held the guard for its full time too.
  vi.advanceTimersByTime(1000);
  expect(guard.run(open)).toBe(true);
  expect(open).toHaveBeenCalledTimes(2);
});

it('takes a tap after a return for a new one', () => {
  notePageInFront('/questions');
  const guard = createNavigationGuard(1000);
  expect(guard.run(() => {})).toBe(true);
  notePageInFront('/answer');
  expect(guard.run(() => {})).toBe(false);
  notePageInFront('/questions');
  expect(guard.run(() => {})).toBe(true);
  // The accepted tap took a new starting point, so the earlier return no longer counts.
  expect(guard.run(() => {})).toBe(false);
});
