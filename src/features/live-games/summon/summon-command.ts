import type { LiveSummonErrorCode, SummonLiveGiftResponse } from '@orlavo/shared-types/live-summon';
import { newShortId } from '@/platform/ids';
import { paidCommand } from '@/services/paid-command';
import { type PendingSummon, pendingSummonSchema, pendingSummons } from './pending-summons';
import { getLiveSummonOrder, liveSummonErrorCode, summonLiveGifts } from './summon.service';

/** After these, the server may have made an order under the key all the same. */
const OPEN: readonly (LiveSummonErrorCode | null)[] = [
  null,
  'SUMMON_IN_FLIGHT',
  'PRIZE_POOL_UNAVAILABLE',
  'IDEMPOTENCY_CONFLICT',
];

/** One draw at a time in each session of a room. Its key stays until the result has been seen. */
export const summonCommand = paidCommand<PendingSummon, SummonLiveGiftResponse>({
  journal: pendingSummons,
  schema: pendingSummonSchema,
  subject: ({ roomId, sessionId }) => JSON.stringify([roomId, sessionId]),
  async send({ roomId, ...request }, { isRepeat }) {
    try {
      return await summonLiveGifts(roomId, request);
    } catch (refusal) {
      if (!isRepeat) throw refusal;
      // It is the repeat that was refused. The first request may have been paid, and only the order tells.
      const order = await getLiveSummonOrder(roomId, request.idempotencyKey).catch(() => null);
      if (order?.status === 'succeeded') return order;
      throw order?.status === 'not_found' ? refusal : new Error('Not settled yet', { cause: refusal });
    }
  },
  isRefusal: (error) => !OPEN.includes(liveSummonErrorCode(error)),
  isSettled: () => false,
  newKey: ({ roomId }) => `summon-${roomId}-${Date.now()}-${newShortId()}`,
});
