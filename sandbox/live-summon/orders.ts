/*
 * Sells draws of gifts in a live room and passes what was drawn to the host. `summon` charges the
 * sender, draws, and files an order with the answer it will give again for the same key. The gifts
 * are then given at once, or held as a pending delivery until the clock or `deliverNow` calls
 * `deliver`. The shelf of orders is the one record behind the look-ups, the history and the check
 * of what an app may tell the room.
 */
import type {
  LiveSummonDrawResult,
  LiveSummonErrorCode,
  LiveSummonGiftDelivery,
  LiveSummonGiftSnapshot,
  SummonLiveGiftRequest,
  SummonLiveGiftResponse,
} from '@orlavo/shared-types/live-summon';
import type { LiveRoom } from '../live/room';
import { findLiveRoom } from '../live/rooms';
import { bestOf, checkMayPlay, giveToHost } from '../live-games/play';
import { giftIn } from '../live-games/prize-pool';
import { countGift, showGift } from '../live-hub/gifts/show-gift';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { chargeCoins, walletOf } from '../wallet/ledger';
import { arrowGiftIn, CONFIG, TIERS, wishes } from './pool';

/** How long a result is held back for whoever drew it. */
const REVEAL_MS = 10_000;

/**
 * One paid draw. Sender and room are compared as objects, not by id, so they must be the very ones
 * the stores hand out.
 */
interface Order {
  sender: Person;
  room: LiveRoom;
  /** The same key may not stand for another draw. */
  request: string;
  /**
   * Chosen by the client, and unique just for one sender in one room.
   */
  key: string;
  /**
   * Kept and changed in place: a delivery's status moves on here, and later look-ups see it.
   */
  answer: SummonLiveGiftResponse;
}

/** What an app tells the others in the room. */
interface GiftsTold {
  orderId: string;
  /**
   * Each must name a delivery of the order by both of its ids.
   */
  effects: { giftOrderId: string; giftId: string }[];
}

/** The oldest first. */
const orders = shelf((): Order[] => []);

/**
 * Makes the refusal without throwing it, so that it can also be handed to the checks and the
 * charge as a callback.
 */
const refuse = (code: LiveSummonErrorCode) => new Refusal(409, code, 'Nothing was drawn.');

/**
 * Newest first. `filter` and `map` have made a new array by then, so `reverse` leaves the shelf in
 * its order.
 */
export const ordersOf = (store: Store, sender: Person, roomId: string): SummonLiveGiftResponse[] =>
  store
    .get(orders)
    .filter((order) => order.sender === sender && order.room.roomId === roomId)
    .map(({ answer }) => answer)
    .reverse();

/**
 * The same key in another room, or from another sender, finds nothing here.
 */
const findOrder = (store: Store, sender: Person, roomId: string, key: string) =>
  store
    .get(orders)
    .find((order) => order.sender === sender && order.room.roomId === roomId && order.key === key);

/** As it stands now: the wait is counted from the server's time. */
const answerOf = (store: Store, { answer }: Order): SummonLiveGiftResponse => ({
  ...answer,
  ...(answer.delivery && { delivery: { ...answer.delivery, serverTime: store.clock.iso() } }),
});

export function orderUnder(store: Store, sender: Person, roomId: string, key: string) {
  // Undefined when there is no such order; the caller decides what that means.
  const order = findOrder(store, sender, roomId, key);
  return order && answerOf(store, order);
}

/**
 * In video rooms the result waits for its reveal, and the server gives the gifts. In voice rooms the app of whoever
 * drew them tells the room.
 */
export const holdsBack = (room: LiveRoom) => room.mediaMode === 'video';

/**
 * Worth the gift's price times the quantity: 3 gifts of 50 coins make 150. The sender's debit is 0
 * because `summon` charges for the draws as a whole, not gift by gift.
 */
const deliveryOf = (gift: LiveSummonGiftSnapshot, quantity: number): LiveSummonGiftDelivery => ({
  giftOrderId: newId(),
  gift,
  quantity,
  faceValueCoins: gift.priceCoins * quantity,
  senderDebitCoins: 0,
});

const faceValueOf = (deliveries: readonly LiveSummonGiftDelivery[]) =>
  deliveries.reduce((sum, { faceValueCoins }) => sum + faceValueCoins, 0);

/**
 * Draws one after another, each bringing a delivery of a single gift, numbered from 0.
 */
const draw = (store: Store, sender: Person, count: number, language?: string): LiveSummonDrawResult[] =>
  Array.from({ length: count }, (_, index) => {
    const { prizeId, source } = wishes.draw(store, sender);
    return { index, prizeId, source, delivery: deliveryOf(giftIn(prizeId, language), 1) };
  });

/**
 * The order of steps matters: an earlier order is sought before anything else, so a repeated
 * request neither pays nor draws again, and gets its answer without passing the checks for
 * playing.
 */
export function summon(
  store: Store,
  sender: Person,
  roomId: string,
  request: SummonLiveGiftRequest,
  language?: string,
): SummonLiveGiftResponse {
  const { drawCount, idempotencyKey: key, sessionId, resultPresentation } = request;
  // The parts of a request that must be the same when its key comes again, as text so that they
  // compare by value.
  const body = JSON.stringify([drawCount, sessionId, resultPresentation]);
  const earlier = findOrder(store, sender, roomId, key);
  if (earlier && earlier.request !== body) throw refuse('IDEMPOTENCY_CONFLICT');
  if (earlier) return answerOf(store, earlier);

  const room = checkMayPlay(store, sender, findLiveRoom(store, roomId), sessionId, refuse);
  // The price comes from the tiers and not from the request: 10 draws cost 200.
  const chargedCoins = TIERS.find(({ count }) => count === drawCount)?.priceCoins ?? 0;
  const orderId = newId();
  // Named after the fresh order id, so each order is a payment of its own in the ledger.
  const payment = { key: `live-summon:${orderId}`, reason: 'live_gift', coins: chargedCoins };
  // Paid before drawing: when the charge throws, no prize is drawn and no order is filed.
  chargeCoins(store, sender, payment, () => refuse('INSUFFICIENT_BALANCE'));

  const results = draw(store, sender, drawCount, language);
  // One delivery for all the draws: ten draws bring a single one with quantity 10.
  const arrowDelivery = deliveryOf(arrowGiftIn(language), drawCount);
  const prizeFaceValueCoins = faceValueOf(results.map(({ delivery }) => delivery));
  // The host is credited by the face value of prizes and arrows together, whatever the sender
  // paid. Prizes of 90 and arrows of 10 make 100, even if the draw cost 200.
  const arrowFaceValueCoins = arrowDelivery.faceValueCoins;
  // Read after the charge, so that the answer shows what is left.
  const { availableCoins, ...balances } = walletOf(store, sender);
  const createdAt = store.clock.iso();
  const answer: SummonLiveGiftResponse = {
    orderId,
    status: 'succeeded',
    announcement: { orderId, createdAt, ...bestOf(results.map(({ delivery }) => delivery.gift)) },
    settlementBasis: 'catalog_face_value',
    configId: CONFIG.configId,
    configVersion: CONFIG.configVersion,
    liveSessionId: sessionId,
    drawCount,
    chargedCoins,
    results,
    arrowDelivery,
    prizeFaceValueCoins,
    arrowFaceValueCoins,
    hostSettlementFaceValueCoins: prizeFaceValueCoins + arrowFaceValueCoins,
    remainingBalance: {
      balanceDaily: balances.balanceDaily,
      balancePermanent: balances.balancePermanent,
      balanceTotal: availableCoins,
    },
    pity: wishes.pityOf(store, sender),
    createdAt,
  };
  // Holds the same `answer` object, so the delivery set on it below belongs to the order too.
  const order: Order = { sender, room, request: body, key, answer };
  store.get(orders).push(order);
  if (resultPresentation) {
    // Due ten seconds after the order. Until then the host has been given nothing.
    answer.delivery = { status: 'pending', dueAt: store.clock.iso(REVEAL_MS), serverTime: createdAt };
    // Runs even if `deliverNow` came first; `deliver` then finds nothing pending.
    store.clock.after(REVEAL_MS, () => deliver(store, order));
  } else give(store, order, countGift);
  // By now an order without a held delivery has been given, with `countGift` in place of
  // `showGift`.
  return answerOf(store, order);
}

/** Whether they have drawn these gifts in that room, and their app is the one to tell of them. */
export function mayTellOf(
  store: Store,
  { sender, room, orderId, effects }: GiftsTold & { sender: Person; room: LiveRoom },
): boolean {
  const order = store.get(orders).find(({ answer }) => answer.orderId === orderId);
  // An unknown order fails at the first comparison. One with a delivery, pending or done, is also
  // turned down, since the server shows those gifts itself.
  if (order?.sender !== sender || order.room !== room || order.answer.delivery) return false;
  const drawn = deliveriesOf(order);
  return effects.every((effect) =>
    drawn.some(
      ({ giftOrderId, gift }) => giftOrderId === effect.giftOrderId && gift.giftId === effect.giftId,
    ),
  );
}

/**
 * The prizes in the order drawn, then the arrows: ten draws make eleven deliveries. Missing ones
 * are dropped.
 */
const deliveriesOf = ({ answer }: Order): LiveSummonGiftDelivery[] =>
  [...answer.results.map(({ delivery }) => delivery), answer.arrowDelivery].filter((one) => one !== null);

/**
 * `giveOne` decides how each gift reaches the room; what the host is credited with is the same
 * either way.
 */
function give(store: Store, order: Order, giveOne: typeof showGift) {
  const { sender: player, room, answer } = order;
  const won = deliveriesOf(order);
  giveToHost(store, { player, room, won, worth: answer.hostSettlementFaceValueCoins }, giveOne);
}

function deliver(store: Store, order: Order) {
  const { delivery } = order.answer;
  if (delivery?.status !== 'pending') return;
  // Set before giving, so a second call stops at the check above. If the sender asks after four
  // seconds, the gifts are given then, and the timer at ten does nothing.
  delivery.status = 'delivered';
  give(store, order, showGift);
}

/** Whoever drew them has seen them. They wait no longer than until they are due. */
export function deliverNow(store: Store, sender: Person, roomId: string, key: string) {
  const order = findOrder(store, sender, roomId, key);
  if (!order) throw new Refusal(404, 'NOT_FOUND', 'There is no such order.');
  // Changes nothing for an order already delivered or never held back; the answer is returned all
  // the same.
  deliver(store, order);
  return answerOf(store, order);
}
