/*
 * Runs two live visits on fake timers, with a switchable foreground and sign-in, and compares the
 * flat list of what they send: the seconds where there are some, otherwise the kind.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createListeners } from '@/core/listeners';
import { systemClock } from '@/core/time/clock';
import { createLiveVisits } from './create-live-visits';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('reports the seconds in the foreground, in parts that the server takes, and only for their user', () => {
  const activity = createListeners<[]>();
  const sent: unknown[] = [];
  let isActive = true;
  let isSignedIn = true;
  const start = createLiveVisits({
    clock: systemClock,
    activity: { isActive: () => isActive, subscribe: activity.add },
    captureSignIn: () => ({ isCurrent: () => isSignedIn }),
    send: (kind, seconds) => sent.push(seconds ?? kind),
  });
  const show = (isShown: boolean) => {
    isActive = isShown;
    activity.tell();
  };

  const end = start();
  vi.advanceTimersByTime(130_000);
  show(false);
  vi.advanceTimersByTime(600_000);
  show(true);
  // A device that slept reports late.
  vi.setSystemTime(Date.now() + 650_000);
  end();
  // 130 s give 60, 60 and, on leaving, 10. The 600 s in the background give nothing. The last 650
  // s, during which no interval fired, are split at 300.
  expect(sent).toEqual(['live_enter', 60, 60, 10, 300, 300, 50]);

  const endOfAnother = start();
  vi.setSystemTime(Date.now() + 30_000);
  // The 30 s are counted, but the sign-in they belong to is over, so they are not sent.
  isSignedIn = false;
  endOfAnother();
  expect(sent.slice(7)).toEqual(['live_enter']);
});
