/*
 * Turns the latest report into an anchor, ticks while there is something to count from, and
 * returns the reading, which holdClock may keep still. A tick carries no time: it only causes a
 * render, and the render reads the clock.
 */
import { useEffect, useMemo, useReducer, useRef } from 'react';
import { systemClock } from '@/core/time/clock';
import {
  type CallClockReading,
  holdClock,
  parseRealtimeCallClockInput,
  type RealtimeCallClockInput,
  readCallClock,
} from './call-clock';

export interface RealtimeCallClockDisplayInput extends RealtimeCallClockInput {
  isCallTimerRunning: boolean;
  sessionId: string | null;
  /** By the device's clock, for the time before the server's first report. */
  fallbackCallStartedAtTimestamp: number | null;
}

const TICK_MS = 1000;

/** Renders its holder every second: keep that small. */
export function useRealtimeCallClockDisplay({
  isCallTimerRunning,
  sessionId,
  fallbackCallStartedAtTimestamp: fallbackStart,
  serverNow,
  billingVoiceDurationSeconds,
  billingCallStartedAt,
  remainingStepSeconds,
  stepEndsAt,
  stepDurationSeconds,
}: RealtimeCallClockDisplayInput) {
  // The memo fixes the moment of receipt. Parsing again on each tick would set the elapsed time
  // back to zero, and the countdown would stand still.
  const anchor = useMemo(() => {
    const step = { remainingStepSeconds, stepEndsAt, stepDurationSeconds };
    const report = { serverNow, billingVoiceDurationSeconds, billingCallStartedAt, ...step };
    return parseRealtimeCallClockInput(report, systemClock.now());
  }, [
    serverNow,
    billingVoiceDurationSeconds,
    billingCallStartedAt,
    remainingStepSeconds,
    stepEndsAt,
    stepDurationSeconds,
  ]);

  const [, tick] = useReducer((ticks: number) => ticks + 1, 0);
  useEffect(() => {
    if (anchor || fallbackStart !== null) return systemClock.every(TICK_MS, tick);
  }, [anchor, fallbackStart]);

  const lastRead = useRef(0);
  // The time used for reading never goes back, even if the device's clock is set back during the
  // call.
  lastRead.current = Math.max(lastRead.current, systemClock.now());
  // A fallback start counts as an anchor too, so the first report after it doesn't by itself
  // release a stopped clock.
  const live = {
    ...readCallClock(anchor, fallbackStart, lastRead.current),
    sessionId,
    isAnchored: !!anchor || fallbackStart !== null,
  };

  const held = useRef<CallClockReading>(null);
  held.current = holdClock(held.current, live, isCallTimerRunning);
  return held.current;
}
