import { liveGiftIdempotencyKeySchema } from '@orlavo/shared-types/live-gift';
import { summonLiveGiftRequestSchema } from '@orlavo/shared-types/live-summon';
import { z } from 'zod';
import type { PaidJournal } from '@/services/paid-command';
import { getUserId } from '@/store/auth.store';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

/** One draw whose result its user hasn't seen yet. */
export const pendingSummonSchema = summonLiveGiftRequestSchema.extend({
  roomId: z.string().min(1),
  /** What the user has agreed to. */
  priceCoins: z.number().optional(),
});
export type PendingSummon = z.infer<typeof pendingSummonSchema>;

const storedSchema = pendingSummonSchema.omit({ idempotencyKey: true }).extend({
  key: liveGiftIdempotencyKeySchema,
  /** Earlier versions kept none. */
  userId: z.string().optional(),
});
type StoredSummon = z.infer<typeof storedSchema>;

/** Rooms that nobody comes back to leave theirs behind. */
const MOST_KEPT = 20;

const readList = listOf(storedSchema);

/** Everybody's on this device: another user's draw waits for them. Earlier versions kept a single one. */
const record = storedRecord<StoredSummon[]>({
  lifetime: 'device',
  key: 'live-streaming.live-summon.pending.v1',
  read: (stored) => readList(Array.isArray(stored) ? stored : [stored]),
});

const isOwn = ({ userId }: StoredSummon) => userId === undefined || userId === getUserId();

const without = (list: readonly StoredSummon[], key: string) =>
  list.filter((summon) => summon.key !== key || !isOwn(summon));

export const pendingSummons: PaidJournal<PendingSummon> = {
  list: () =>
    record
      .get()
      .filter(isOwn)
      .map(({ key, userId: _userId, ...summon }) => ({ ...summon, idempotencyKey: key })),

  keep: ({ idempotencyKey: key, ...summon }) =>
    record.setForSure(
      [...without(record.get(), key), { ...summon, key, userId: getUserId() }].slice(-MOST_KEPT),
    ),

  release: (key) =>
    record.update((list) => {
      const rest = without(list, key);
      return rest.length > 0 ? rest : null;
    }),
};
