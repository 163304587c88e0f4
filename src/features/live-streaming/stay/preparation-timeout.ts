/*
 * Races a promise against a deadline and rejects with LIVE_PREPARATION_TIMEOUT if the limit passes
 * first.
 */
import { systemClock } from '@/core/time/clock';

export const LIVE_PREPARATION_TIMEOUT_MS = 30_000;

/** Only stops waiting: the work itself goes on. */
export function withLivePreparationTimeout<Result>(
  work: Promise<Result>,
  limitMs = LIVE_PREPARATION_TIMEOUT_MS,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    const disarm = systemClock.at(systemClock.now() + limitMs, () =>
      reject(new Error('LIVE_PREPARATION_TIMEOUT')),
    );
    // The timer is disarmed whether the work succeeds or fails.
    work.then(resolve, reject).finally(disarm);
  });
}
