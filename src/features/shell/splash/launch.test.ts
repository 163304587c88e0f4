import { describe, expect, it } from 'vitest';
import { getAwaitedBackground } from './first-background';
import { getRemainingAndroidStartupBudget } from './startup-budget';

it.each([
  { startedAt: 800, now: 2000, left: 1800 },
  { startedAt: 500, now: 4000, left: 0 },
  { startedAt: undefined, now: 4000, left: 3000 },
  { startedAt: 5000, now: 4000, left: 3000 },
])('$left ms are left at $now when the runtime started at $startedAt', ({ startedAt, now, left }) => {
  expect(getRemainingAndroidStartupBudget({ startedAt, now })).toBe(left);
});

describe('the background that the launch picture waits for', () => {
  it.each([
    ['/login', { isSignedIn: false, isConsented: false }, 'shining'],
    ['/', { isSignedIn: true, isConsented: true }, 'default'],
    ['/', { isSignedIn: false, isConsented: false }, 'redirect'],
    // The terms stand in place of the pages.
    ['/', { isSignedIn: true, isConsented: false }, null],
    ['/live-room-entry', { isSignedIn: true, isConsented: true }, null],
  ])('%s, %j: %s', (pathname, session, awaited) => {
    expect(getAwaitedBackground({ pathname, ...session })).toBe(awaited);
  });
});
