/*
 * Turns a server deadline into a countdown on the device's clock. The deadline is anchored once, a
 * small store measures against it on each tick, and the hook subscribes a component to that store.
 */
import { useMemo, useSyncExternalStore } from 'react';
import { systemClock } from '@/core/time/clock';
import { toDeviceTime } from '@/core/time/countdown';

const FASTEST_TICK_MS = 100;

interface ServerDeadline {
  deadlineAt: string | null | undefined;
  serverNow: string;
  tickMs?: number;
}

/** The deadline on the device's clock, for a server time that has just arrived. 0 where there is none to read. */
export const anchorDeadline = (deadlineAt: string | null | undefined, serverNow: string): number =>
  (deadlineAt && toDeviceTime(deadlineAt, { serverNow, receivedAtMs: systemClock.now() })) || 0;

export function createCountdown(deadline: number, tickMs: number) {
  const measure = () => Math.max(0, deadline - systemClock.now());
  // Changes only on a tick. useSyncExternalStore needs a stable value between notifications, which
  // a fresh measurement in get would not give.
  let remainingMs = measure();
  return {
    get: () => remainingMs,
    subscribe(listener: () => void) {
      if (remainingMs === 0) return () => {};
      const stop = systemClock.every(Math.max(FASTEST_TICK_MS, tickMs), () => {
        remainingMs = measure();
        if (remainingMs === 0) stop();
        listener();
      });
      return stop;
    },
  };
}

export function useServerDeadlineCountdown({ deadlineAt, serverNow, tickMs = 1000 }: ServerDeadline) {
  // Kept until either time changes, because anchoring again on each render would restart the
  // countdown at full length.
  const deadline = useMemo(() => anchorDeadline(deadlineAt, serverNow), [deadlineAt, serverNow]);
  const countdown = useMemo(() => createCountdown(deadline, tickMs), [deadline, tickMs]);
  const remainingMs = useSyncExternalStore(countdown.subscribe, countdown.get);
  return { remainingMs, isExpired: remainingMs === 0 };
}
