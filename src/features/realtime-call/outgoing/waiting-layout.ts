/*
 * Computes the area in which the waiting window may sit, pulls a position back into it, and words
 * the countdown.
 */
import { formatDuration } from '@/core/time/duration';
import type { WindowPosition } from '../invitations/invitation.store';

export const OUTGOING_WAITING_WINDOW_WIDTH = 228;
export const OUTGOING_WAITING_WINDOW_HEIGHT = 166;

const MARGIN = 16;
const KEPT_FREE_BELOW = 96;

export interface WindowBounds {
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
}

/**
 * A 390 wide screen gives maxX 390 - 228 - 16 = 146. At 240 the sum is -4, so Math.max lifts it to
 * 16 and max never falls below min.
 */
export const buildOutgoingWaitingWindowBounds = ({
  height,
  topInset,
  width,
}: Record<'height' | 'topInset' | 'width', number>): WindowBounds => ({
  minX: MARGIN,
  maxX: Math.max(MARGIN, width - OUTGOING_WAITING_WINDOW_WIDTH - MARGIN),
  minY: topInset + MARGIN,
  maxY: Math.max(topInset + MARGIN, height - OUTGOING_WAITING_WINDOW_HEIGHT - KEPT_FREE_BELOW),
});

export const clampOutgoingWaitingWindowPosition = (
  { x, y }: WindowPosition,
  bounds: WindowBounds,
): WindowPosition => ({
  x: Math.max(bounds.minX, Math.min(bounds.maxX, x)),
  y: Math.max(bounds.minY, Math.min(bounds.maxY, y)),
});

/**
 * Rounds up, so 1200 ms counts as 2 seconds and zero appears when nothing is left. A negative rest
 * counts as 0.
 */
export const formatCountdown = (ms: number): string => formatDuration(Math.max(0, Math.ceil(ms / 1000)));
