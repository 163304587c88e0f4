/*
 * Reads the tap left in device storage and hands it out at most once, if it is fresh enough.
 */
import { z } from 'zod';
import type { AppPushNotification } from '@/features/push/public/data';
import { storedRecord } from '@/store/stored/stored-record';

const LIFETIME_MS = 30_000;

/**
 * Only the id and storedAt are indispensable. Any other field that is missing or malformed gets
 * its default instead of spoiling the record.
 */
const schema = z.object({
  message: z.object({
    id: z.string(),
    title: z.string().nullable().catch(null),
    body: z.string().nullable().catch(null),
    data: z.record(z.string(), z.unknown()).catch({}),
    receivedAt: z.number().catch(0),
  }),
  storedAt: z.number(),
});

// A tap that the native side has noted before the script ran.
const record = storedRecord({
  key: 'push-notifications.pending-open.v1',
  lifetime: 'device',
  read: (stored) => schema.safeParse(stored).data,
});

export const removePendingPushNotificationOpen = (): void => record.set(null);

export function consumePendingPushNotificationOpen(now = Date.now()): AppPushNotification | null {
  const found = record.get();
  // Removed before its age is looked at, so a stale tap goes too. Stored at 0, it is still
  // returned at 30,000 ms and is null at 30,001.
  removePendingPushNotificationOpen();
  return found && now - found.storedAt <= LIFETIME_MS ? found.message : null;
}
