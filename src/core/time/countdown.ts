import { useCallback, useSyncExternalStore } from 'react';
import { whileAppActive } from '../foreground';
import { systemClock } from './clock';

/** The server's time in an answer, and the device's when it arrived (a query's `dataUpdatedAt`). */
export interface ServerTime {
  serverNow: string;
  receivedAtMs: number;
}

/** The server's time plus what has elapsed since: right also on a device whose clock is not. */
export const getServerNow = ({ serverNow, receivedAtMs }: ServerTime, now = systemClock.now()): number =>
  Date.parse(serverNow) + Math.max(0, now - receivedAtMs);

/** When a time named by the server comes, by the device's clock. */
export const toDeviceTime = (time: string, { serverNow, receivedAtMs }: ServerTime): number =>
  receivedAtMs + Date.parse(time) - Date.parse(serverNow);

/** Rounded up, so 0 means that the time has come. Also 0 without a readable deadline. */
export const getSecondsLeft = (deadline: number | null | undefined, now = systemClock.now()): number =>
  deadline && deadline > now ? Math.ceil((deadline - now) / 1000) : 0;

/** Calls the listener whenever the seconds left have changed, and on each return to the foreground. */
export const watchCountdown = (deadline: number, listener: () => void): (() => void) =>
  whileAppActive(() => {
    let cancel = () => {};
    const tick = () => {
      const seconds = getSecondsLeft(deadline);
      if (seconds > 0) cancel = systemClock.at(deadline - (seconds - 1) * 1000, tick);
      listener();
    };
    tick();
    return () => cancel();
  });

/** The seconds until a deadline on the device's clock. */
export function useCountdown(deadline: number | null | undefined): number {
  const subscribe = useCallback(
    (listener: () => void) => watchCountdown(deadline ?? 0, listener),
    [deadline],
  );
  return useSyncExternalStore(subscribe, () => getSecondsLeft(deadline));
}
