import { randomInt } from 'node:crypto';
import type {
  LiveSummonDrawResult,
  LiveSummonErrorCode,
  LiveSummonGiftDelivery,
  LiveSummonGiftSnapshot,
  SummonLiveGiftRequest,
  SummonLiveGiftResponse,
} from '@orlavo/shared-types/live-summon';
import { isHostOf, type LiveRoom, liveIdOf } from '../live/room';
import { findLiveRoom } from '../live/rooms';
import { isAdmitted } from '../live/viewing/admission';
import { creditRoomGift } from '../live-gifts/room-orders';
import { GIFTS } from '../live-hub/gifts/gifts';
import { countGift, showGift } from '../live-hub/gifts/show-gift';
import { hubRooms } from '../live-hub/room';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { interactionState } from '../safety/blocks';
import { type Store, shelf } from '../store';
import { chargeCoins, walletOf } from '../wallet/ledger';
import { arrowGiftIn, CONFIG, drawPrize, GUARANTEE, prizesIn, TIERS } from './pool';

/** How long a result is held back for whoever drew it. */
const REVEAL_MS = 10_000;

interface Order {
  sender: Person;
  room: LiveRoom;
  /** The same key may not stand for another draw. */
  request: string;
  key: string;
  answer: SummonLiveGiftResponse;
}

/** The oldest first. */
const orders = shelf((): Order[] => []);
/** By person: draws since the guaranteed prize. */
const progresses = shelf(() => new Map<string, number>());

export const progressOf = (store: Store, { id }: Person) => store.get(progresses).get(id) ?? 0;

const refuse = (code: LiveSummonErrorCode) => new Refusal(409, code, 'Nothing was drawn.');

export const ordersOf = (store: Store, sender: Person, roomId: string): SummonLiveGiftResponse[] =>
  store
    .get(orders)
    .filter((order) => order.sender === sender && order.room.roomId === roomId)
    .map(({ answer }) => answer)
    .reverse();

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
  const order = findOrder(store, sender, roomId, key);
  return order && answerOf(store, order);
}

/**
 * In video rooms the result waits for its reveal, and the server gives the gifts. In voice rooms the app of whoever
 * drew them tells the room.
 */
export const holdsBack = (room: LiveRoom) => room.mediaMode === 'video';

const deliveryOf = (gift: LiveSummonGiftSnapshot, quantity: number): LiveSummonGiftDelivery => ({
  giftOrderId: newId(),
  gift,
  quantity,
  faceValueCoins: gift.priceCoins * quantity,
  senderDebitCoins: 0,
});

const faceValueOf = (deliveries: readonly LiveSummonGiftDelivery[]) =>
  deliveries.reduce((sum, { faceValueCoins }) => sum + faceValueCoins, 0);

function draw(store: Store, sender: Person, count: number, language?: string): LiveSummonDrawResult[] {
  const prizes = prizesIn(0, language);
  return Array.from({ length: count }, (_, index) => {
    const progress = progressOf(store, sender) + 1;
    const isDue = progress >= GUARANTEE.threshold;
    const prizeId = isDue ? GUARANTEE.prizeId : drawPrize(randomInt(10_000));
    store.get(progresses).set(sender.id, prizeId === GUARANTEE.prizeId ? 0 : progress);
    const prize = prizes.find((one) => one.prizeId === prizeId);
    if (!prize) throw refuse('PRIZE_POOL_UNAVAILABLE');
    return { index, prizeId, source: isDue ? 'pity' : 'random', delivery: deliveryOf(prize.gift, 1) };
  });
}

/** The dearest, and how often it came. */
function best(results: readonly LiveSummonDrawResult[]) {
  const gifts = results.map(({ delivery }) => delivery.gift);
  const gift = gifts.reduce((one, other) => (other.priceCoins > one.priceCoins ? other : one));
  return { gift, quantity: gifts.filter(({ giftId }) => giftId === gift.giftId).length };
}

function checkMayDraw(store: Store, sender: Person, room: LiveRoom | undefined, sessionId: string): LiveRoom {
  if (room?.status !== 'live') throw refuse('ROOM_NOT_OPEN');
  if (room.sessionId !== sessionId) throw refuse('LIVE_SESSION_NOT_ACTIVE');
  if (isHostOf(room, sender)) throw refuse('SENDER_IS_HOST');
  if (interactionState(store, sender.id, room.host.id) !== 'none') throw refuse('SENDER_BANNED');
  if (!isAdmitted(room, sender)) throw refuse('SENDER_NOT_ALLOWED');
  return room;
}

export function summon(
  store: Store,
  sender: Person,
  roomId: string,
  request: SummonLiveGiftRequest,
  language?: string,
): SummonLiveGiftResponse {
  const { drawCount, idempotencyKey: key, sessionId, resultPresentation } = request;
  const body = JSON.stringify([drawCount, sessionId, resultPresentation]);
  const earlier = findOrder(store, sender, roomId, key);
  if (earlier && earlier.request !== body) throw refuse('IDEMPOTENCY_CONFLICT');
  if (earlier) return answerOf(store, earlier);

  const room = checkMayDraw(store, sender, findLiveRoom(store, roomId), sessionId);
  const chargedCoins = TIERS.find(({ count }) => count === drawCount)?.priceCoins ?? 0;
  const orderId = newId();
  const payment = { key: `live-summon:${orderId}`, reason: 'live_gift', coins: chargedCoins };
  chargeCoins(store, sender, payment, () => refuse('INSUFFICIENT_BALANCE'));

  const results = draw(store, sender, drawCount, language);
  const arrowDelivery = deliveryOf(arrowGiftIn(language), drawCount);
  const prizeFaceValueCoins = faceValueOf(results.map(({ delivery }) => delivery));
  const arrowFaceValueCoins = arrowDelivery.faceValueCoins;
  const { availableCoins, ...balances } = walletOf(store, sender);
  const createdAt = store.clock.iso();
  const answer: SummonLiveGiftResponse = {
    orderId,
    status: 'succeeded',
    announcement: { orderId, createdAt, ...best(results) },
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
    pity: [
      {
        prizeId: GUARANTEE.prizeId,
        progress: progressOf(store, sender),
        threshold: GUARANTEE.threshold,
      },
    ],
    createdAt,
  };
  const order: Order = { sender, room, request: body, key, answer };
  store.get(orders).push(order);
  if (resultPresentation) {
    answer.delivery = { status: 'pending', dueAt: store.clock.iso(REVEAL_MS), serverTime: createdAt };
    store.clock.after(REVEAL_MS, () => deliver(store, order));
  } else give(store, order, countGift);
  return answerOf(store, order);
}

/** Every kind of gift at once, however often it was drawn. */
function give(store: Store, { sender, room, answer }: Order, giveOne: typeof showGift) {
  const hubRoom = store.get(hubRooms).get(liveIdOf(room));
  // The room may have closed since: its host gets what they are worth.
  if (!hubRoom) return void creditRoomGift(store, room, answer.hostSettlementFaceValueCoins);
  const quantities = new Map<string, number>();
  const deliveries = [...answer.results.map(({ delivery }) => delivery), answer.arrowDelivery];
  for (const { gift, quantity } of deliveries.filter((delivery) => delivery !== null))
    quantities.set(gift.giftId, (quantities.get(gift.giftId) ?? 0) + quantity);
  for (const gift of GIFTS) {
    const quantity = quantities.get(gift.giftID);
    if (quantity) giveOne(store, hubRoom, sender, gift, quantity);
  }
}

function deliver(store: Store, order: Order) {
  const { delivery } = order.answer;
  if (delivery?.status !== 'pending') return;
  delivery.status = 'delivered';
  give(store, order, showGift);
}

/** Whoever drew them has seen them. They wait no longer than until they are due. */
export function deliverNow(store: Store, sender: Person, roomId: string, key: string) {
  const order = findOrder(store, sender, roomId, key);
  if (!order) throw new Refusal(404, 'NOT_FOUND', 'There is no such order.');
  deliver(store, order);
  return answerOf(store, order);
}
