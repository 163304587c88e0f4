import { z } from 'zod';
import { getServerTime } from '@/core/time/server-time';
import { mapOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

const record = storedRecord({
  key: (userId) => `payments.open-recharges.${userId}`,
  lifetime: 'user',
  read: mapOf(z.number()),
});

/**
 * The packages for which this user has opened Google's sheet, and when, until they are paid for. A closed sheet may
 * still be: in the bank's app that the buyer has gone to.
 */
export const readOpenRecharges = (): [storeProductId: string, openedAt: number][] =>
  Object.entries(record.get());

/** Throws where the device can't store it: nobody would bring the coins then. */
export const openRecharge = (storeProductId: string): void =>
  record.setForSure({ ...record.get(), [storeProductId]: getServerTime() });

export function closeRecharge(storeProductId: string): void {
  const others = readOpenRecharges().filter(([id]) => id !== storeProductId);
  record.set(others.length > 0 ? Object.fromEntries(others) : null);
}
