/*
 * Keeps the orders for gifts in live rooms, from payment to their end. `orderRoomGift` charges the
 * sender and starts a timer, and `redeemRoomGift` marks the order as shown. `giveBack` refunds it
 * when the time runs out or the app reports a failure. An order leaves `ready` once and then keeps
 * its status, which is what stops a gift from being both shown and refunded.
 */
import type {
  GetTencentGiftOrderByIdempotencyResponse,
  LiveGiftErrorCode,
  PrepareTencentLiveGiftRequest,
} from '@orlavo/shared-types/live-gift';
import { creditGifts } from '../earnings/gift-income';
import { isHostOf, type LiveRoom } from '../live/room';
import { findLiveRoom } from '../live/rooms';
import { isAdmitted } from '../live/viewing/admission';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { chargeCoins, refundCoins } from '../wallet/ledger';
import { liveGiftsIn } from './catalog';

/** The SDK has so long to show a paid gift. Then the coins go back. */
const VALID_MS = 60_000;

/** A gift in a live room, from when it is paid. */
export interface RoomGiftOrder {
  giftOrderId: string;
  sender: Person;
  room: LiveRoom;
  request: PrepareTencentLiveGiftRequest;
  /**
   * Starts as `ready`. The other three are final, and the last two mean that the coins went back.
   */
  status: 'ready' | 'succeeded' | 'expired' | 'refunded';
  expiresAt: string;
}

const orders = shelf((): RoomGiftOrder[] => []);

const refuse = (code: LiveGiftErrorCode, status: 403 | 404 | 409 = 409) => new Refusal(status, code);

/**
 * Keys belong to their sender, so two people can use the same key without meeting each other's
 * orders.
 */
export const orderUnder = (store: Store, sender: Person, key: string) =>
  store.get(orders).find((order) => order.sender === sender && order.request.idempotencyKey === key);

export const roomGiftOrder = (store: Store, sender: Person, id: string | undefined) =>
  store.get(orders).find((order) => order.sender === sender && order.giftOrderId === id);

/**
 * Names the charge and its refund alike, so that the ledger can match them. It must stay the same
 * for the whole life of an order.
 */
const chargeOf = ({ giftOrderId }: RoomGiftOrder) => `live-gift:${giftOrderId}`;

export function orderRoomGift(
  store: Store,
  sender: Person,
  roomId: string,
  request: PrepareTencentLiveGiftRequest,
): RoomGiftOrder {
  const { sessionId, giftId, tencentGiftId, tencentUnitCoins, quantity, idempotencyKey } = request;
  const earlier = orderUnder(store, sender, idempotencyKey);
  // An app may repeat a request when it missed the reply. The same request gets the ready order
  // back without a second charge. The same key with another room or content is a conflict, and an
  // order past `ready` can't be had again.
  if (earlier) {
    const isSame =
      earlier.room.roomId === roomId && JSON.stringify(earlier.request) === JSON.stringify(request);
    if (!isSame) throw refuse('IDEMPOTENCY_CONFLICT');
    if (earlier.status !== 'ready') throw refuse('TENCENT_GIFT_SEND_PENDING');
    return earlier;
  }

  const room = findLiveRoom(store, roomId);
  // A missing room fails on the first comparison, so `room` is known from here on.
  if (room?.sessionId !== sessionId || room.status !== 'live') throw refuse('LIVE_SESSION_NOT_ACTIVE');
  if (isHostOf(room, sender)) throw refuse('SENDER_IS_HOST', 403);
  if (!isAdmitted(room, sender)) throw refuse('SENDER_NOT_ALLOWED', 403);
  const gift = liveGiftsIn().find((one) => one.giftId === giftId);
  if (!gift) throw refuse('GIFT_NOT_FOUND', 404);
  if (gift.tencentGiftId !== tencentGiftId) throw refuse('TENCENT_GIFT_UNBOUND');
  // The app sends the price it showed. If the catalogue has another, the order is refused before
  // any coins move.
  if (gift.priceCoins !== tencentUnitCoins) throw refuse('TENCENT_GIFT_PRICE_MISMATCH');

  const expiresAt = store.clock.iso(VALID_MS);
  const order: RoomGiftOrder = { giftOrderId: newId(), sender, room, request, status: 'ready', expiresAt };
  // Three gifts of 20 coins are charged as one payment of 60.
  const payment = { key: chargeOf(order), reason: 'live_gift', coins: gift.priceCoins * quantity };
  // The charge comes before the order is shelved and the timer set. When the refusal is thrown, no
  // unpaid order is left behind to be redeemed.
  chargeCoins(store, sender, payment, () => refuse('INSUFFICIENT_BALANCE'));
  store.get(orders).push(order);
  // The timer isn't cancelled when the gift is shown. It then finds an order that is no longer
  // ready, and `giveBack` does nothing.
  store.clock.after(VALID_MS, () => giveBack(store, order, 'expired'));
  return order;
}

export function giveBack(store: Store, order: RoomGiftOrder, status: 'expired' | 'refunded') {
  // The timer and a report of failure can both arrive. Whichever is first changes the status, and
  // the other stops here, so the coins go back once.
  if (order.status !== 'ready') return;
  order.status = status;
  refundCoins(store, order.sender, chargeOf(order));
}

/** The SDK asks before it shows a gift. False when nobody has paid for it. */
export function redeemRoomGift(
  store: Store,
  { room, sender, giftID, count }: { room: LiveRoom; sender: Person; giftID: string; count: number },
): boolean {
  // Room, sender, gift and quantity must all match: an order for 5 doesn't pay for an offer of 1.
  // Of two equal orders the earlier is used first, and the second offer takes the other.
  const order = store
    .get(orders)
    .find(
      (one) =>
        one.status === 'ready' &&
        one.room === room &&
        one.sender === sender &&
        one.request.tencentGiftId === giftID &&
        one.request.quantity === count,
    );
  if (order) order.status = 'succeeded';
  return order !== undefined;
}

/** What a room's gifts bring its host. */
export const creditRoomGift = (store: Store, { host, sessionId, title, coverUrl }: LiveRoom, coins: number) =>
  creditGifts(store, { host, sessionId, title, coverUrl, coins });

export function describeRoomGiftOrder(
  store: Store,
  order: RoomGiftOrder | undefined,
): GetTencentGiftOrderByIdempotencyResponse {
  const serverTime = store.clock.iso();
  if (!order) return { status: 'not_found', serverTime };
  const { giftOrderId, room, request, expiresAt } = order;
  const { roomId, sessionId } = room;
  const names = { serverTime, giftOrderId, roomId, sessionId };
  // `names` is spread after the request, so the room's own values win where both have a field.
  if (order.status === 'ready') return { ...request, ...names, status: 'ready', expiresAt };
  if (order.status === 'succeeded') return { ...names, status: 'succeeded' };
  // Expired and refunded orders both went through `giveBack`, so the refund is reported as
  // completed for either.
  const isExpired = order.status === 'expired';
  return {
    ...names,
    status: 'failed',
    failureCode: isExpired ? 'TENCENT_GIFT_AUTHORIZATION_EXPIRED' : 'TENCENT_GIFT_SEND_FAILED',
    refundStatus: 'completed',
  };
}
