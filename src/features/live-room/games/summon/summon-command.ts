/*
 * Ties the requests for a draw to the journal of pending ones, so that a draw with an unknown
 * outcome can be looked up or repeated under its key.
 */
import type { LiveSummonErrorCode, SummonLiveGiftResponse } from '@orlavo/shared-types/live-summon';
import { newShortId } from '@/platform/ids';
import { paidCommand } from '@/services/paid-command';
import { checkPrice } from '@/services/paid-price';
import { type PendingSummon, pendingSummonSchema, pendingSummons } from './pending-summons';
import { getLiveSummonOrder, getLiveSummonPanel, summonLiveGifts } from './summon.service';

/**
 * These don't settle whether the draw was paid for, so the game looks the order up instead of
 * reporting a refusal.
 */
const OPEN_CODES: LiveSummonErrorCode[] = [
  'SUMMON_IN_FLIGHT',
  'PRIZE_POOL_UNAVAILABLE',
  'IDEMPOTENCY_CONFLICT',
];

/** One draw at a time in each session of a room. Its key stays until the result has been seen. */
export const summonCommand = paidCommand<PendingSummon, SummonLiveGiftResponse>({
  name: 'summon',
  journal: pendingSummons,
  schema: pendingSummonSchema,
  subject: ({ roomId, sessionId }) => JSON.stringify([roomId, sessionId]),
  async send({ roomId, priceCoins, ...request }) {
    // The request itself carries no price, so the agreed one is compared with the panel's before
    // anything is sent.
    await checkPrice(priceCoins, async () => {
      const panel = await getLiveSummonPanel(roomId);
      return panel.enabled
        ? panel.tiers.find(({ count }) => count === request.drawCount)?.priceCoins
        : undefined;
    });
    return summonLiveGifts(roomId, request);
  },
  async find({ roomId, idempotencyKey }) {
    const order = await getLiveSummonOrder(roomId, idempotencyKey);
    // Null would mean that no order exists, which isn't known while the server is still at work.
    if (order.status === 'processing') throw new Error('Not settled yet');
    return order.status === 'succeeded' ? order : null;
  },
  openCodes: OPEN_CODES,
  staysUntilSeen: true,
  newKey: ({ roomId }) => `summon-${roomId}-${Date.now()}-${newShortId()}`,
});
