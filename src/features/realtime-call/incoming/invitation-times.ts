/*
 * Turns an invitation's times and free seconds into whole minutes and a countdown text.
 */
import { getSecondsLeft, useCountdown } from '@/core/time/countdown';
import { formatTimeLeft } from '@/core/time/duration';
import { toDeviceClock } from '@/core/time/server-time';

type Time = string | null | undefined;

/** For an invitation whose own times say nothing. */
const USUAL_RING_MS = 180_000;
const USUAL_FREE_SECONDS = 300;

const parseTimestamp = (time: Time) => Date.parse(time ?? '');

/**
 * A missing or unreadable time makes the difference NaN, which fails the comparison like a
 * negative span does.
 */
function ringMsOf(createdAt: Time, expiresAt: Time) {
  const ms = parseTimestamp(expiresAt) - parseTimestamp(createdAt);
  return ms > 0 ? ms : USUAL_RING_MS;
}

/**
 * 150,000 ms is 2.5 minutes and shows as 3; 20,000 ms would round to 0 and shows as 1.
 */
export const resolveResponseWindowMinutes = (createdAt: Time, expiresAt: Time) =>
  Math.max(1, Math.round(ringMsOf(createdAt, expiresAt) / 60_000));

export const resolveFreeDurationMinutes = (seconds = USUAL_FREE_SECONDS) =>
  Math.max(1, Math.round(seconds / 60));

/** Never more than the whole time of ringing, also on a device whose clock is behind. */
export function formatInvitationCountdown(
  createdAt: Time,
  expiresAt: Time,
  secondsLeft = getSecondsLeft(toDeviceClock(expiresAt)),
): string {
  // With 240 seconds left of a 180-second window, 180 is shown.
  const seconds = Math.min(secondsLeft, Math.ceil(ringMsOf(createdAt, expiresAt) / 1000));
  return formatTimeLeft(seconds);
}

/**
 * An unreadable expiry goes to the hook as null, not NaN.
 */
export const useInvitationCountdown = (createdAt: Time, expiresAt: Time): string =>
  formatInvitationCountdown(createdAt, expiresAt, useCountdown(toDeviceClock(expiresAt) || null));
