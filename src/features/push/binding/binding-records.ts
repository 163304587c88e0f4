/*
 * Keeps two records on the device: the binding that the server last accepted, and the unbinds that
 * it hasn't confirmed yet. Both are checked when read, so damaged data counts as nothing stored.
 */
import { z } from 'zod';
import { secureStore } from '@/platform/secure-store';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

const device = { userId: z.string(), registrationId: z.string() };

/**
 * A bad locale or flag falls back instead of voiding the record. The fallback false makes the next
 * registration go to the server again.
 */
const bindingSchema = z.object({
  ...device,
  packageId: z.string(),
  locale: z.string().optional().catch(undefined),
  boundAt: z.number(),
  businessNotifications: z.boolean().catch(false),
});
export type TimPushLiveBinding = z.infer<typeof bindingSchema>;

/** Whose pushes this device gets. */
export const binding = storedRecord({
  key: 'push-notifications.tim-live-binding.v1',
  lifetime: 'device',
  read: (stored) => bindingSchema.safeParse(stored).data,
});

const unbindSchema = z.object({ ...device, accessToken: z.string() });
export type TimPushPendingUnbind = z.infer<typeof unbindSchema>;

// Among the secrets, since each entry holds the token of the session that has ended.
const UNBINDS_KEY = 'push-notifications.tim-live-pending-unbind.v1';

export function readPendingUnbinds(): TimPushPendingUnbind[] {
  try {
    // Nothing stored reads as an empty list.
    return listOf(unbindSchema)(JSON.parse(secureStore.get(UNBINDS_KEY) ?? '[]'));
  } catch {
    return [];
  }
}

/**
 * Replaces the whole list, so callers read, change and write it within one turn of the binding
 * queue. An empty list removes the key, and the tokens with it.
 */
export async function writePendingUnbinds(entries: TimPushPendingUnbind[]): Promise<void> {
  if (entries.length > 0) secureStore.set(UNBINDS_KEY, JSON.stringify(entries));
  else await secureStore.remove(UNBINDS_KEY);
}
