import { sendBackpackGiftRequestSchema } from '@orlavo/shared-types/game-backpack';
import { z } from 'zod';
import { getApiBaseUrl } from '@/services/api';
import { storedRecord } from '@/store/stored/stored-record';

export const backpackSendSchema = sendBackpackGiftRequestSchema.extend({ roomId: z.string().min(1) });
type BackpackSend = z.infer<typeof backpackSendSchema>;

/** What is left of a damaged record: enough to ask what has become of it. */
const traceSchema = z.object({ roomId: z.string().min(1), idempotencyKey: z.string().min(1) });
export type PendingBackpackSend = z.infer<typeof traceSchema> & Partial<BackpackSend>;

function read(stored: unknown): PendingBackpackSend | null {
  if (stored === undefined) return null;
  const found = backpackSendSchema.safeParse(stored).data ?? traceSchema.safeParse(stored).data;
  if (!found) console.warn('[game-backpack] A stored gift could not be read, and is given up');
  return found ?? null;
}

/** The gift on its way out of the signed-in user's backpack on this server. */
export const pendingBackpackSend = storedRecord({
  lifetime: 'user',
  key: (userId) =>
    `game-backpack.pending.v1.${encodeURIComponent(JSON.stringify([getApiBaseUrl(), userId]))}`,
  read,
});
