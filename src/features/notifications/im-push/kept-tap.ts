import { DAY_MS } from '@/core/time/duration';
import { storedRecord } from '@/store/stored/stored-record';

export const KEPT_TAP_LIFETIME_MS = DAY_MS;

/** A tap that waits on the device. `read` answers null for one that no longer counts, which is then removed. */
export function keptTap<Tap>(key: string, read: (stored: unknown) => Tap | null) {
  const record = storedRecord<unknown>({ key, lifetime: 'device', read: (stored) => stored });
  return {
    /** What is stored, whether it counts or not. */
    peek: record.get,
    get(): Tap | null {
      const tap = read(record.get());
      if (!tap) record.set(null);
      return tap;
    },
    set: (tap: Tap | null) => record.set(tap),
  };
}

export const isYoung = ({ storedAt }: { storedAt: number }): boolean =>
  storedAt <= Date.now() && Date.now() - storedAt < KEPT_TAP_LIFETIME_MS;
