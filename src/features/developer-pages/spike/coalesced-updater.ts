import { type Clock, systemClock } from '@/core/time/clock';

/** Hands on the first change at once, then the newest at most once in an interval. */
export function createCoalescedVideoRoomBeautyUpdater<Update, Result>(
  apply: (update: Update) => Result,
  intervalMs = 80,
  clock: Pick<Clock, 'now' | 'at'> = systemClock,
) {
  let isDisposed = false;
  let waiting: { update: Update } | null = null;
  let stopTimer: (() => void) | null = null;

  function cancelTimer() {
    stopTimer?.();
    stopTimer = null;
  }

  function applyWaiting() {
    if (!waiting) return;
    const { update } = waiting;
    waiting = null;
    apply(update);
    stopTimer = clock.at(clock.now() + intervalMs, () => {
      stopTimer = null;
      applyWaiting();
    });
  }

  return {
    schedule(update: Update): void {
      if (isDisposed) return;
      waiting = { update };
      if (!stopTimer) applyWaiting();
    },
    /** The last word, such as where a slider was let go. */
    flush(update: Update): Result | undefined {
      if (isDisposed) return undefined;
      cancelTimer();
      waiting = null;
      return apply(update);
    },
    dispose(): void {
      isDisposed = true;
      waiting = null;
      cancelTimer();
    },
  };
}
