/*
 * Turns a server report into an anchor, reads the anchor at a given moment, and chooses between
 * that live reading and one held before. The anchor notes the device's time at parsing, and a
 * reading adds to the server's figures only what has passed on the device since. No state is kept
 * here: the caller passes in the anchor, the time and the held reading.
 */
import { formatDuration } from '@/core/time/duration';

/** What the server has last reported of a call. */
export interface RealtimeCallClockInput {
  serverNow?: string | null;
  billingVoiceDurationSeconds?: number | null;
  billingCallStartedAt?: string | null;
  remainingStepSeconds?: number | null;
  stepEndsAt?: string | null;
  stepDurationSeconds?: number | null;
}

type ClockAnchor = NonNullable<ReturnType<typeof parseRealtimeCallClockInput>>;

/**
 * Zero passes as a real value. NaN, which Date.parse gives for a missing or unreadable time,
 * becomes null.
 */
const numberOrNull = (value?: number | null) =>
  typeof value === 'number' && !Number.isNaN(value) ? value : null;
const timeOf = (time?: string | null) => numberOrNull(Date.parse(time ?? ''));
/**
 * Whole seconds, rounded down, and 0 when the end lies before the start, so a reading can't turn
 * negative.
 */
const secondsBetween = (from: number, to: number) => Math.max(0, Math.floor((to - from) / 1000));

export function parseRealtimeCallClockInput(input: RealtimeCallClockInput, now: number) {
  const serverNowTimestamp = timeOf(input.serverNow);
  // Without the server's own time there is no anchor, even if the report has other usable numbers.
  if (serverNowTimestamp === null) return null;
  return {
    billingVoiceDurationSeconds: numberOrNull(input.billingVoiceDurationSeconds),
    callStartedAtTimestamp: timeOf(input.billingCallStartedAt),
    clientSyncedAtTimestamp: now,
    remainingStepSeconds: numberOrNull(input.remainingStepSeconds),
    serverNowTimestamp,
    stepEndsAtTimestamp: timeOf(input.stepEndsAt),
    stepDurationSeconds: numberOrNull(input.stepDurationSeconds),
  };
}

/** Only the time since the report counts, so it doesn't matter how wrong the device's clock is. */
function readAnchor(anchor: ClockAnchor, now: number) {
  const { serverNowTimestamp, stepEndsAtTimestamp, callStartedAtTimestamp } = anchor;
  const { stepDurationSeconds, billingVoiceDurationSeconds } = anchor;
  const elapsed = secondsBetween(anchor.clientSyncedAtTimestamp, now);
  // Remaining seconds win over the end time, also when they are 0. Both are taken as of the
  // report, so the elapsed time is subtracted afterwards in either case.
  const reported =
    anchor.remainingStepSeconds ??
    (stepEndsAtTimestamp === null ? null : secondsBetween(serverNowTimestamp, stepEndsAtTimestamp));
  const stepRemaining = reported === null ? null : Math.max(0, reported - elapsed);
  // The largest figure wins, and one that wasn't reported counts as 0. With a step of 180 seconds,
  // 120 remaining and 5 elapsed, the step gives 180 - 115 = 65; a billed duration of 100 gives
  // 105, so the timer shows 105 seconds.
  const callSeconds = Math.max(
    stepDurationSeconds === null || stepRemaining === null ? 0 : stepDurationSeconds - stepRemaining,
    billingVoiceDurationSeconds === null ? 0 : billingVoiceDurationSeconds + elapsed,
    callStartedAtTimestamp === null
      ? 0
      : secondsBetween(callStartedAtTimestamp, serverNowTimestamp) + elapsed,
  );
  return { stepRemaining, callSeconds };
}

export function readCallClock(anchor: ClockAnchor | null, fallbackStart: number | null, now: number) {
  const { stepRemaining = null, callSeconds = 0 } = anchor ? readAnchor(anchor, now) : {};
  // The fallback still counts once there is an anchor, so a first report with fewer seconds
  // doesn't make the timer jump back.
  const sinceFallback = fallbackStart === null ? 0 : secondsBetween(fallbackStart, now);
  return {
    stepSecondsLeft: stepRemaining,
    billingCountdownValue: stepRemaining === null ? null : formatDuration(stepRemaining),
    callTimerText: formatDuration(Math.max(callSeconds, sinceFallback)),
  };
}

export interface CallClockReading extends ReturnType<typeof readCallClock> {
  sessionId: string | null;
  isAnchored: boolean;
}

/**
 * A stopped clock keeps its last reading, until another session or the first anchor comes: who has hung up pays for no
 * more, however long the server takes to end the call.
 */
export function holdClock(
  held: CallClockReading | null,
  live: CallClockReading,
  isRunning: boolean,
): CallClockReading {
  // With nothing held the left side is undefined, which differs even from a null session id, so
  // isAnchored is read only from a reading that exists.
  const isNew = held?.sessionId !== live.sessionId || (!held.isAnchored && live.isAnchored);
  return !held || isNew || isRunning ? live : held;
}
