/*
 * Keeps at most one unsettled egg order per user, room and session on the device, in the shape of
 * a journal for paid commands. What is read back is checked against the schema first.
 */
import { playLuckyEggRequestSchema } from '@orlavo/shared-types/lucky-egg';
import { z } from 'zod';
import type { PaidJournal } from '@/services/paid-command';
import { storedRecord } from '@/store/stored/stored-record';

export interface RoomSession {
  roomId: string;
  sessionId: string;
}

export const pendingEggSchema = playLuckyEggRequestSchema.extend({ roomId: z.string().min(1) });
type PendingEgg = z.infer<typeof pendingEggSchema>;

/** The user's eggs in one session of a room whose result they haven't seen yet. */
export function pendingEggOf({ roomId, sessionId }: RoomSession): PaidJournal<PendingEgg> {
  const record = storedRecord<PendingEgg | null>({
    lifetime: 'user',
    // The version belongs to the key: raise it when the stored shape changes incompatibly.
    key: (userId) => `lucky-egg.pending.v1.${[userId, roomId, sessionId].map(encodeURIComponent).join('.')}`,
    read(stored) {
      const egg = pendingEggSchema.safeParse(stored).data;
      // An unreadable record, or one of another room or session, counts as no order.
      return egg && egg.roomId === roomId && egg.sessionId === sessionId ? egg : null;
    },
  });
  return {
    list: () => [record.get()].filter((egg) => egg !== null),
    keep: record.setForSure,
    release: (key) => {
      // A late release of an earlier order must not erase a newer one, hence the comparison of
      // keys.
      if (record.get()?.idempotencyKey === key) record.set(null);
    },
  };
}
