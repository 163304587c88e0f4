/*
 * Bounds a promise by a time limit, 30 seconds unless the caller gives another.
 */
import { withTimeout } from '@/core/time/with-timeout';

export const LIVE_PREPARATION_TIMEOUT_MS = 30_000;

export const withLivePreparationTimeout = <Result>(
  work: Promise<Result>,
  limitMs = LIVE_PREPARATION_TIMEOUT_MS,
): Promise<Result> => withTimeout(work, limitMs, 'LIVE_PREPARATION_TIMEOUT');
