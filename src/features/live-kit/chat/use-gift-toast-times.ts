import { useEffect, useEffectEvent, useRef } from 'react';
import type { BarrageListToast } from './GiftToasts';

const USUAL_MS = 3000;

/** Each toast is seen for its whole time, however often the room is hidden meanwhile. */
export function useGiftToastTimes(
  toasts: readonly BarrageListToast[],
  isActive: boolean,
  onClosed: (toast: BarrageListToast) => void,
) {
  /** By the toast's id; 0 when it has been reported. */
  const times = useRef(new Map<string, number>());
  const close = useEffectEvent(onClosed);

  useEffect(() => {
    const { current: left } = times;
    for (const id of left.keys()) if (!toasts.some((toast) => toast.id === id)) left.delete(id);
    if (!isActive) return;

    const startedAt = Date.now();
    const running = new Map<string, { time: number; timer: ReturnType<typeof setTimeout> }>();
    for (const toast of toasts) {
      const { id, autoHide = true, duration = USUAL_MS } = toast;
      if (!autoHide || left.get(id) === 0) continue;
      const time = left.get(id) ?? duration;
      const timer = setTimeout(() => {
        running.delete(id);
        left.set(id, 0);
        close(toast);
      }, time);
      running.set(id, { time, timer });
    }
    return () => {
      for (const [id, { time, timer }] of running) {
        clearTimeout(timer);
        left.set(id, Math.max(1, time - (Date.now() - startedAt)));
      }
    };
  }, [toasts, isActive]);
}
