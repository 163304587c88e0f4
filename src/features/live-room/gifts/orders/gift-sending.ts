/*
 * Connects the sending of a gift to the app's clock, wallet, server calls and reports, and puts
 * each press in a queue of paid turns. A turn first checks what was sent in the meantime, then
 * sends, and notes the request if the SDK was reached without refusing.
 */
import { prepareTencentLiveGiftRequestSchema } from '@orlavo/shared-types/live-gift';
import { isAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { refreshWallet, updateWalletFromBalance } from '@/features/rooms/public/wallet';
import { subscribeAppActivity } from '@/platform/app-state';
import { paidTurns } from '@/services/paid-turns';
import { createGiftSending, type GiftOutcome } from './create-gift-sending';
import { getReportScope, giftReports } from './gift-reports';
import {
  getTencentGiftOrderByIdempotency,
  prepareTencentLiveGift,
  reportTencentGiftProviderResult,
} from './orders';

const sendGift = createGiftSending({
  clock: systemClock,
  activity: { isActive: isAppActive, subscribe: subscribeAppActivity },
  getScope: getReportScope,
  prepare: prepareTencentLiveGift,
  query: getTencentGiftOrderByIdempotency,
  report: reportTencentGiftProviderResult,
  reports: giftReports,
  onCharged: updateWalletFromBalance,
  onBalanceUnknown: refreshWallet,
});

const turns = paidTurns('live-gift', prepareTencentLiveGiftRequestSchema);

/** One window at a time. A press in two at once is one gift. */
export const sendRoomGift = (order: Parameters<typeof sendGift>[0]): Promise<GiftOutcome> =>
  turns.take(async (sentMeanwhile) => {
    const { request } = order;
    // Compares gift and session, not the idempotency key, because a press in another window may
    // bring a key of its own.
    if (sentMeanwhile.some((one) => one.giftId === request.giftId && one.sessionId === request.sessionId))
      return 'confirmed';
    const outcome = await sendGift(order);
    // With 'syncPending' the gift may have been shown, so it counts here just like a sent one.
    if (outcome === 'sent' || outcome === 'syncPending') turns.noteSettled(request);
    return outcome;
  });
