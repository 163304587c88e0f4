/*
 * Lets an app pay for a gift in a live room, look up the order and report how the SDK fared with
 * it. Preparing charges the coins and leaves the order ready. The relay's `giftOffered` event then
 * redeems it, and `giftSent` credits the host. The app's reports are answered from the order's
 * status, and a report of failure can also give the coins back.
 */
import {
  getTencentGiftOrderByIdempotencyQuerySchema,
  getTencentGiftOrderByIdempotencyResponseSchema,
  prepareTencentLiveGiftRequestSchema,
  prepareTencentLiveGiftResponseSchema,
  type TencentLiveGiftProviderResultResponse,
  tencentLiveGiftProviderResultResponseSchema,
  tencentLiveGiftProviderResultSchema,
} from '@orlavo/shared-types/live-gift';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { isPlayed } from '../live/cast/cast';
import { giftOffered, giftSent } from '../live-hub/room';
import { Refusal } from '../refusal';
import { forbidden } from '../relay/refusal';
import { walletOf } from '../wallet/ledger';
import {
  creditRoomGift,
  describeRoomGiftOrder,
  giveBack,
  orderRoomGift,
  orderUnder,
  type RoomGiftOrder,
  redeemRoomGift,
  roomGiftOrder,
} from './room-orders';

type Receipt = Omit<TencentLiveGiftProviderResultResponse, 'giftOrderId'>;

const ACCEPTED: Receipt = { receipt: 'confirmed', reasonCode: 'TENCENT_GIFT_RESULT_ACCEPTED' };
const CONFLICT: Receipt = { receipt: 'conflict', reasonCode: 'TENCENT_GIFT_RESULT_CONFLICT' };

export default function roomGiftRoutes({ api, store, signedIn }: Sandbox) {
  api.post('/live-streaming/rooms/:roomId/gifts/prepare', async (c) => {
    const person = signedIn(c);
    const request = await read(c, prepareTencentLiveGiftRequestSchema);
    const { giftOrderId, expiresAt } = orderRoomGift(store, person, c.req.param('roomId'), request);
    // Read after the order is made, so the balance in the reply is already without the price.
    const { availableCoins, balanceDaily, balancePermanent } = walletOf(store, person);
    return reply(c, prepareTencentLiveGiftResponseSchema, {
      ...request,
      giftOrderId,
      expiresAt,
      status: 'awaiting_provider',
      remainingBalance: { balanceDaily, balancePermanent, balanceTotal: availableCoins },
    });
  });

  api.get('/live-streaming/rooms/:roomId/gift-orders/by-idempotency/:key', (c) => {
    // The query is read for its checks alone. The key in the path finds the order.
    readQuery(c, getTencentGiftOrderByIdempotencyQuerySchema);
    // An unknown key isn't an error here: `describeRoomGiftOrder` turns it into the status
    // `not_found`.
    const order = orderUnder(store, signedIn(c), c.req.param('key'));
    return reply(c, getTencentGiftOrderByIdempotencyResponseSchema, describeRoomGiftOrder(store, order));
  });

  // Both reports share these steps and differ in `receive`, which judges the order and may change
  // it.
  async function answerReport(c: Context, receive: (order: RoomGiftOrder) => Receipt) {
    const person = signedIn(c);
    const { giftOrderId } = await read(c, tencentLiveGiftProviderResultSchema);
    const order = roomGiftOrder(store, person, c.req.param('orderId'));
    // The order is sought among the caller's own, and the path and the body must name the same
    // one. An order that isn't found ends here as well.
    if (order?.giftOrderId !== giftOrderId) throw new Refusal(404, 'GIFT_ORDER_NOT_FOUND');
    const receipt = receive(order);
    return reply(c, tencentLiveGiftProviderResultResponseSchema, { giftOrderId, ...receipt });
  }

  // The SDK's own word counts. The sender's is believed only when it gives up the gift.
  api.post('/live-streaming/gift-orders/:orderId/provider-success', (c) =>
    answerReport(c, ({ status }) => {
      // The app's word can come before the SDK has offered the gift. The order then stays ready,
      // and the app is told that the result is pending.
      if (status === 'ready') return { receipt: 'pending', reasonCode: 'TENCENT_GIFT_RESULT_PENDING' };
      return status === 'succeeded' ? ACCEPTED : CONFLICT;
    }),
  );

  api.post('/live-streaming/gift-orders/:orderId/provider-failure', (c) =>
    answerReport(c, (order) => {
      // This comes before the status is read. A ready order becomes refunded and the report is
      // accepted; one that has succeeded stays so and gives a conflict. A repeated report is
      // accepted again without a second refund.
      giveBack(store, order, 'refunded');
      return order.status === 'succeeded' ? CONFLICT : ACCEPTED;
    }),
  );

  giftOffered.on(store, ({ room, sender, giftID, count }) => {
    // Redeeming uses the order up, so one payment covers one offer of that gift in that quantity.
    const isPaid = redeemRoomGift(store, { room: room.record, sender, giftID, count });
    // The cast's gifts are on the house.
    if (!isPaid && !isPlayed(store, sender)) throw forbidden('This gift has not been paid for');
  });
  // The host's income comes with the sending and not with the payment, so an order that expires
  // brings them nothing.
  giftSent.on(store, ({ room, coins }) => creditRoomGift(store, room.record, coins));
}
