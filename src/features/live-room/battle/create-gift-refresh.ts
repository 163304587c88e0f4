import type { Clock } from '@/core/time/clock';

const APART_MS = 1000;

/** At a gift at once, and then no more than once a second. */
export function createGiftRefresh(clock: Clock, refresh: () => void) {
  let last = Number.NEGATIVE_INFINITY;
  let cancel: (() => void) | null = null;

  function run() {
    cancel = null;
    last = clock.now();
    refresh();
  }

  return {
    noticeGift() {
      if (cancel) return;
      const next = last + APART_MS;
      if (next <= clock.now()) run();
      else cancel = clock.at(next, run);
    },
    end: () => cancel?.(),
  };
}
