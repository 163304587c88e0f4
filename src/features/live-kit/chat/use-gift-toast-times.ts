/*
 * Closes gift toasts after their time, and pauses the countdown while the room is hidden. The
 * effect's cleanup stores what is left of each running toast, and the next run starts from that.
 * Toasts are told apart by object identity, so a changed one has to be a new object.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { BarrageListToast } from './GiftToasts';

const USUAL_MS = 3000;

/** Each toast is seen for its whole time, however often the room is hidden meanwhile. One that changes begins anew. */
export function useGiftToastTimes(
  toasts: readonly BarrageListToast[],
  isActive: boolean,
  onClosed: (toast: BarrageListToast) => void,
) {
  /** 0 when it has been reported. */
  const times = useRef(new Map<BarrageListToast, number>());
  // Calls the newest onClosed without making it a dependency, so a new callback does not restart
  // the timers.
  const close = useEffectEvent(onClosed);

  useEffect(() => {
    const { current: left } = times;
    for (const toast of left.keys()) if (!toasts.includes(toast)) left.delete(toast);
    if (!isActive) return;

    const startedAt = Date.now();
    const running = new Map<BarrageListToast, { time: number; timer: ReturnType<typeof setTimeout> }>();
    for (const toast of toasts) {
      const { autoHide = true, duration = USUAL_MS } = toast;
      // A stored 0 keeps a toast that is still in the list from being reported twice.
      if (!autoHide || left.get(toast) === 0) continue;
      const time = left.get(toast) ?? duration;
      const timer = setTimeout(() => {
        running.delete(toast);
        left.set(toast, 0);
        close(toast);
      }, time);
      running.set(toast, { time, timer });
    }
    return () => {
      for (const [toast, { time, timer }] of running) {
        clearTimeout(timer);
        // A toast of 3000 ms hidden after 1200 ms keeps 1800. The floor is 1, because 0 would mark
        // it as already reported.
        left.set(toast, Math.max(1, time - (Date.now() - startedAt)));
      }
    };
  }, [toasts, isActive]);
}
