import { useEffect, useSyncExternalStore } from 'react';
import { whileAppActive } from '../foreground';
import { systemClock } from './clock';
import { DAY_MS, twoDigits } from './duration';
import { CLOCK_TOLERANCE_MS, getServerTime, onClockCorrected, toDeviceClock } from './server-time';

/** The local calendar date, such as "2026-04-08". */
export const getDayKey = (date = new Date()): string =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

interface Calendar {
  getDay: () => string | number;
  /** By the device's clock. */
  getNextDay: () => number;
}

function watchDay({ getDay, getNextDay }: Calendar, listener: () => void): () => void {
  let day = getDay();
  return whileAppActive(() => {
    let cancel = () => {};
    const look = () => {
      cancel();
      cancel = systemClock.at(getNextDay(), look);
      if (getDay() === day) return;
      day = getDay();
      listener();
    };
    look();
    const stopCorrections = onClockCorrected(look);
    return () => {
      stopCorrections();
      cancel();
    };
  });
}

const DEVICE: Calendar = { getDay: getDayKey, getNextDay: () => new Date().setHours(24, 0, 0, 0) };

/** Calls the listener when the day has changed: at local midnight, or on the return to the foreground after it. */
export const watchDayKey = (listener: () => void): (() => void) => watchDay(DEVICE, listener);

/** The server's days are those of UTC+8. One is taken as begun when it surely has: what is asked for then is of it. */
const SERVER_DAY_SHIFT_MS = 8 * 3_600_000 - CLOCK_TOLERANCE_MS;
const getServerDay = (deviceTime?: number) =>
  Math.floor((getServerTime(deviceTime) + SERVER_DAY_SHIFT_MS) / DAY_MS);
const SERVER: Calendar = {
  getDay: () => getServerDay(),
  getNextDay: () => toDeviceClock((getServerDay() + 1) * DAY_MS - SERVER_DAY_SHIFT_MS),
};

/** The server's date, such as "2026-04-08": now, or at a time by the device's clock. */
export const getServerDayKey = (deviceTime?: number): string =>
  new Date(getServerDay(deviceTime) * DAY_MS).toISOString().slice(0, 10);

/** The same for the day by which the server counts, wherever the device is. */
export const watchServerDay = (listener: () => void): (() => void) => watchDay(SERVER, listener);

const ASK_AGAIN_MS = 60_000;

/**
 * Calls the listener once a time that the server has named is over there, or on the return to the foreground after it,
 * and each minute from then on: when everybody's day begins, the server may be busy. Its answer names the next time.
 */
export const watchReset = (resetAt: string, listener: () => unknown): (() => void) =>
  whileAppActive(() => {
    let cancel = systemClock.at(toDeviceClock(resetAt) + CLOCK_TOLERANCE_MS, function ask() {
      cancel = systemClock.at(systemClock.now() + ASK_AGAIN_MS, ask);
      listener();
    });
    return () => cancel();
  });

/** Asks again for what the server counts by the day. */
export function useRefreshEachDay(refresh: () => unknown, isActive = true): void {
  useEffect(() => (isActive ? watchServerDay(refresh) : undefined), [refresh, isActive]);
}

/** Today where the device is, for a query key or an effect that must start over with a new day. */
export const useDayKey = (): string => useSyncExternalStore(watchDayKey, getDayKey);

/** The same by the server's calendar, for whatever the server makes anew each day. */
export const useServerDayKey = (): string => useSyncExternalStore(watchServerDay, getServerDayKey);
