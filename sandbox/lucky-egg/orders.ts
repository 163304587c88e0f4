import { randomInt } from 'node:crypto';
import type {
  LuckyEggAnnouncement,
  LuckyEggErrorCode,
  LuckyEggOrder,
  PlayLuckyEggRequest,
} from '@orlavo/shared-types/lucky-egg';
import { addToBackpack } from '../game-backpack/backpack';
import { isHostOf, type LiveRoom, liveIdOf } from '../live/room';
import { findLiveRoom } from '../live/rooms';
import { isAdmitted } from '../live/viewing/admission';
import { creditRoomGift } from '../live-gifts/room-orders';
import { GIFTS } from '../live-hub/gifts/gifts';
import { showGift } from '../live-hub/gifts/show-gift';
import { hubRooms } from '../live-hub/room';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { interactionState } from '../safety/blocks';
import { type Store, shelf } from '../store';
import { chargeCoins, walletOf } from '../wallet/ledger';
import { fixedGiftIn, GUARANTEE, giftIn, luckyEgg, prizeFor } from './game';

/** How long a result can be looked at before its gifts go out. */
const REVEAL_MS = 10_000;

interface Order {
  player: Person;
  room: LiveRoom;
  /** The same key may not stand for other eggs. */
  request: string;
  key: string;
  answer: LuckyEggOrder;
}

/** The oldest first. */
const orders = shelf((): Order[] => []);
/** By person: eggs since the guaranteed prize. */
const progresses = shelf(() => new Map<string, number>());

export const progressOf = (store: Store, { id }: Person) => store.get(progresses).get(id) ?? 0;

/** What the odd ones among the public numbers win goes to the host. */
export const assignmentOf = ({ userIdDisplay }: Person) =>
  /[13579]$/.test(userIdDisplay)
    ? ({ group: 'A', rewardDestination: 'host' } as const)
    : ({ group: 'B', rewardDestination: 'backpack' } as const);

const refuse = (code: LuckyEggErrorCode) => new Refusal(409, code, 'No egg was opened.');

/** The reveal is counted from the server's time. */
const answerOf = (store: Store, { answer }: Order): LuckyEggOrder => ({
  ...answer,
  fulfillment: { ...answer.fulfillment, serverTime: store.clock.iso() },
});

/** Of one person in one room, the newest first. */
export const eggOrdersOf = (store: Store, player: Person, roomId: string): LuckyEggOrder[] =>
  store
    .get(orders)
    .filter((order) => order.player === player && order.room.roomId === roomId)
    .map((order) => answerOf(store, order))
    .reverse();

export const latestResultIn = (store: Store, room: LiveRoom): LuckyEggAnnouncement | null =>
  store.get(orders).findLast((order) => order.room === room)?.answer.announcement ?? null;

const findOrder = (store: Store, player: Person, roomId: string, key: string) =>
  store
    .get(orders)
    .find((order) => order.player === player && order.room.roomId === roomId && order.key === key);

export function eggOrderUnder(store: Store, player: Person, roomId: string, key: string) {
  const order = findOrder(store, player, roomId, key);
  return order && answerOf(store, order);
}

function openEgg(store: Store, player: Person, index: number, language?: string) {
  const progress = progressOf(store, player) + 1;
  const isDue = progress >= GUARANTEE.threshold;
  const prizeId = isDue
    ? GUARANTEE.prizeId
    : (store.get(luckyEgg).nextPrizes.shift() ?? prizeFor(randomInt(10_000)));
  store.get(progresses).set(player.id, prizeId === GUARANTEE.prizeId ? 0 : progress);
  const source = isDue ? ('pity' as const) : ('random' as const);
  return { index, prizeId, source, gift: giftIn(prizeId, language), quantity: 1 };
}

function checkMayPlay(store: Store, player: Person, room: LiveRoom | undefined, sessionId: string): LiveRoom {
  if (!store.get(luckyEgg).isOn) throw refuse('GAME_DISABLED');
  if (room?.status !== 'live') throw refuse('ROOM_NOT_OPEN');
  if (room.sessionId !== sessionId) throw refuse('LIVE_SESSION_NOT_ACTIVE');
  if (isHostOf(room, player)) throw refuse('SENDER_IS_HOST');
  if (interactionState(store, player.id, room.host.id) !== 'none') throw refuse('SENDER_BANNED');
  if (!isAdmitted(room, player)) throw refuse('SENDER_NOT_ALLOWED');
  return room;
}

export function smashEggs(
  store: Store,
  player: Person,
  roomId: string,
  request: PlayLuckyEggRequest,
  language?: string,
): LuckyEggOrder {
  const { drawCount, idempotencyKey: key, sessionId, expectedConfigVersion } = request;
  const earlier = findOrder(store, player, roomId, key);
  if (earlier && earlier.request !== JSON.stringify(request)) throw refuse('IDEMPOTENCY_CONFLICT');
  if (earlier) return answerOf(store, earlier);

  const room = checkMayPlay(store, player, findLiveRoom(store, roomId), sessionId);
  const { version, singlePriceCoins } = store.get(luckyEgg);
  if (expectedConfigVersion && expectedConfigVersion !== version) throw refuse('CONFIG_CHANGED');
  const orderId = newId();
  const chargedCoins = singlePriceCoins * drawCount;
  const payment = { key: `lucky-egg:${orderId}`, reason: 'live_gift', coins: chargedCoins };
  chargeCoins(store, player, payment, () => refuse('INSUFFICIENT_BALANCE'));

  const results = Array.from({ length: drawCount }, (_, index) => openEgg(store, player, index, language));
  const fixedReward = { gift: fixedGiftIn(language), quantity: drawCount };
  const rewardFaceValueCoins = [...results, fixedReward].reduce(
    (sum, { gift, quantity }) => sum + gift.priceCoins * quantity,
    0,
  );
  const best = results.reduce((one, other) => (other.gift.priceCoins > one.gift.priceCoins ? other : one));
  const quantity = results.filter(({ prizeId }) => prizeId === best.prizeId).length;
  const { availableCoins: balanceTotal, balanceDaily, balancePermanent } = walletOf(store, player);
  const createdAt = store.clock.iso();
  const assignment = assignmentOf(player);
  const order: Order = {
    player,
    room,
    request: JSON.stringify(request),
    key,
    answer: {
      gameId: 'lucky-egg',
      orderId,
      status: 'succeeded',
      ...assignment,
      roomId,
      sessionId,
      configId: 'lucky-egg',
      configVersion: version,
      drawCount,
      chargedCoins,
      results,
      fixedReward,
      rewardFaceValueCoins,
      hostSettlementFaceValueCoins: assignment.rewardDestination === 'host' ? rewardFaceValueCoins : 0,
      fulfillment: { status: 'pending', dueAt: store.clock.iso(REVEAL_MS), serverTime: createdAt },
      remainingBalance: { balanceTotal, balanceDaily, balancePermanent },
      pity: [
        { prizeId: GUARANTEE.prizeId, progress: progressOf(store, player), threshold: GUARANTEE.threshold },
      ],
      announcement: { orderId, createdAt, gift: best.gift, quantity },
      createdAt,
    },
  };
  store.get(orders).push(order);
  store.clock.after(REVEAL_MS, () => giveOut(store, order));
  return answerOf(store, order);
}

/** Once for each order, whoever asks first: the player's app, or the time. */
function giveOut(store: Store, { player, room, answer }: Order) {
  if (answer.fulfillment.status === 'fulfilled') return;
  answer.fulfillment.status = 'fulfilled';
  const quantities = new Map<string, number>();
  for (const reward of [...answer.results, ...(answer.fixedReward ? [answer.fixedReward] : [])])
    quantities.set(reward.gift.giftId, (quantities.get(reward.gift.giftId) ?? 0) + reward.quantity);

  if (answer.rewardDestination === 'backpack') {
    for (const [giftId, quantity] of quantities) addToBackpack(store, player, giftId, quantity);
    return;
  }
  const hubRoom = store.get(hubRooms).get(liveIdOf(room));
  // The room may have closed since: its host gets what they are worth.
  if (!hubRoom) return void creditRoomGift(store, room, answer.hostSettlementFaceValueCoins);
  for (const gift of GIFTS) {
    const quantity = quantities.get(gift.giftID);
    if (quantity) showGift(store, hubRoom, player, gift, quantity);
  }
}

export function fulfillEggs(store: Store, player: Person, roomId: string, key: string): LuckyEggOrder {
  const order = findOrder(store, player, roomId, key);
  if (!order) throw new Refusal(404, 'NOT_FOUND', 'There is no such order.');
  giveOut(store, order);
  return answerOf(store, order);
}
