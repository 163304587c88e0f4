import { useSyncExternalStore } from 'react';
import { systemClock } from './clock';
import { twoDigits } from './duration';
import { whileAppActive } from './foreground';

/** The local calendar date, such as "2026-04-08". */
export const getDayKey = (date = new Date()): string =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** Calls the listener when the day has changed: at local midnight, or on the return to the foreground after it. */
export function watchDayKey(listener: () => void): () => void {
  let dayKey = getDayKey();
  return whileAppActive(() => {
    let cancel = () => {};
    const look = () => {
      cancel = systemClock.at(new Date().setHours(24, 0, 0, 0), look);
      if (getDayKey() === dayKey) return;
      dayKey = getDayKey();
      listener();
    };
    look();
    return () => cancel();
  });
}

/** Today, for a query key or an effect that must start over with a new day. */
export const useDayKey = (): string => useSyncExternalStore(watchDayKey, getDayKey);
