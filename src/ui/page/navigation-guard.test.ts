import { afterEach, expect, it, vi } from 'vitest';
import { createNavigationGuard } from './navigation-guard';

vi.useFakeTimers();
afterEach(() => vi.clearAllTimers());

it('holds off a second tap, and lets the next one through also after a failure', () => {
  const guard = createNavigationGuard(1000);
  const open = vi.fn();

  expect(guard.run(open)).toBe(true);
  vi.advanceTimersByTime(300);
  expect(guard.run(open)).toBe(false);
  vi.advanceTimersByTime(800);
  expect(() =>
    guard.run(() => {
      throw new Error('no such page');
    }),
  ).toThrow();
  vi.advanceTimersByTime(1000);
  expect(guard.run(open)).toBe(true);
  expect(open).toHaveBeenCalledTimes(2);
});
