import { z } from 'zod';
import { mapOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

const record = storedRecord({
  key: (userId) => `payments.open-recharges.${userId}`,
  lifetime: 'user',
  read: mapOf(z.number()),
});

/** The packages for which this user has opened Google's sheet, and when, until their outcome is known. */
export const readOpenRecharges = (): [storeProductId: string, openedAt: number][] =>
  Object.entries(record.get());

function keep(recharges: [string, number][]) {
  try {
    record.set(recharges.length > 0 ? Object.fromEntries(recharges) : null);
  } catch {
    // The store still hands the purchase out at the next recharge of its package.
  }
}

export const openRecharge = (storeProductId: string): void =>
  keep([...readOpenRecharges(), [storeProductId, Date.now()]]);

export const closeRecharge = (storeProductId: string): void =>
  keep(readOpenRecharges().filter(([id]) => id !== storeProductId));
