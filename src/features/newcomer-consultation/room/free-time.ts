/*
 * Works out the length of the free time, its final minute and the text of a countdown.
 */
import { formatDuration } from '@/core/time/duration';

const FINAL_MINUTE_MS = 60_000;
const USUAL_FREE_MINUTES = 5;

interface FreeTime {
  freeStartedAt: string | null;
  freeEndsAt: string | null;
}

export function getFreeDurationMinutes({ freeStartedAt, freeEndsAt }: FreeTime): number {
  // A missing time makes this NaN, which fails the comparison below.
  const lengthMs = Date.parse(freeEndsAt ?? '') - Date.parse(freeStartedAt ?? '');
  return lengthMs > 0 ? Math.round(lengthMs / 60_000) : USUAL_FREE_MINUTES;
}

export const isFinalFreeMinute = (remainingMs: number) => remainingMs > 0 && remainingMs <= FINAL_MINUTE_MS;

/**
 * Rounding up shows 00:00 only at zero.
 */
export const formatRemainingTime = (remainingMs: number) => formatDuration(Math.ceil(remainingMs / 1000));
