/*
 * Sells eggs, opens them and hands out what was in them. Smashing charges the coins, draws the
 * prizes and stores an order at once, but the gifts go out later: when the reveal time is over, or
 * sooner if the player's app asks. Both ways end in giveOut, which uses the order's status to act
 * a single time. The list of orders is shared by all rooms and serves as history, as the memory
 * for repeated requests and as the source of the latest announcement.
 */
import type {
  LuckyEggAnnouncement,
  LuckyEggErrorCode,
  LuckyEggOrder,
  PlayLuckyEggRequest,
} from '@orlavo/shared-types/lucky-egg';
import { addToBackpack } from '../game-backpack/backpack';
import type { LiveRoom } from '../live/room';
import { findLiveRoom } from '../live/rooms';
import { bestOf, checkMayPlay, countWon, giveToHost } from '../live-games/play';
import { giftIn } from '../live-games/prize-pool';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { chargeCoins, walletOf } from '../wallet/ledger';
import { eggs, fixedGiftIn, luckyEgg } from './game';

/** How long a result can be looked at before its gifts go out. */
const REVEAL_MS = 10_000;

interface Order {
  player: Person;
  room: LiveRoom;
  /** The same key may not stand for other eggs. */
  request: string;
  key: string;
  /**
   * The stored answer is changed in place when the gifts go out. Callers get a copy with a fresh
   * server time from answerOf.
   */
  answer: LuckyEggOrder;
}

/** The oldest first. */
const orders = shelf((): Order[] => []);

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

/**
 * Takes the newest order of any player in the room, even while its gifts are still pending.
 */
export const latestResultIn = (store: Store, room: LiveRoom): LuckyEggAnnouncement | null =>
  store.get(orders).findLast((order) => order.room === room)?.answer.announcement ?? null;

/**
 * A key counts within one player and one room, so the same key from somebody else finds nothing
 * here.
 */
const findOrder = (store: Store, player: Person, roomId: string, key: string) =>
  store
    .get(orders)
    .find((order) => order.player === player && order.room.roomId === roomId && order.key === key);

export function eggOrderUnder(store: Store, player: Person, roomId: string, key: string) {
  const order = findOrder(store, player, roomId, key);
  return order && answerOf(store, order);
}

function openEgg(store: Store, player: Person, index: number, language?: string) {
  // Prizes set in advance sit in one list for all players, and shift takes each out as it is used.
  const { prizeId, source } = eggs.draw(store, player, () => store.get(luckyEgg).nextPrizes.shift());
  return { index, prizeId, source, gift: giftIn(prizeId, language), quantity: 1 };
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
  // Comes before the checks on the game and the room, so a repeat gets its first result without a
  // second charge even if the game has been switched off since.
  if (earlier && earlier.request !== JSON.stringify(request)) throw refuse('IDEMPOTENCY_CONFLICT');
  if (earlier) return answerOf(store, earlier);

  if (!store.get(luckyEgg).isOn) throw refuse('GAME_DISABLED');
  const room = checkMayPlay(store, player, findLiveRoom(store, roomId), sessionId, refuse);
  const { version, singlePriceCoins } = store.get(luckyEgg);
  if (expectedConfigVersion && expectedConfigVersion !== version) throw refuse('CONFIG_CHANGED');
  const orderId = newId();
  const chargedCoins = singlePriceCoins * drawCount;
  const payment = { key: `lucky-egg:${orderId}`, reason: 'live_gift', coins: chargedCoins };
  // The charge comes before the first draw: a player without enough coins uses up no prepared
  // prize and leaves no order behind.
  chargeCoins(store, player, payment, () => refuse('INSUFFICIENT_BALANCE'));

  const results = Array.from({ length: drawCount }, (_, index) => openEgg(store, player, index, language));
  const fixedReward = { gift: fixedGiftIn(language), quantity: drawCount };
  // The fixed gift comes once for each egg, so its price counts drawCount times. With two eggs,
  // prizes of 10 and 30 coins and a fixed gift of 5, the sum is 10 + 30 + 2 × 5 = 50.
  const rewardFaceValueCoins = [...results, fixedReward].reduce(
    (sum, { gift, quantity }) => sum + gift.priceCoins * quantity,
    0,
  );
  // Read after the charge, so the balance in the answer already lacks the coins spent.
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
      pity: eggs.pityOf(store, player),
      announcement: { orderId, createdAt, ...bestOf(results.map(({ gift }) => gift)) },
      createdAt,
    },
  };
  store.get(orders).push(order);
  // The callback holds the same object as the list, so it sees whether the player's app has
  // already fulfilled the order.
  store.clock.after(REVEAL_MS, () => giveOut(store, order));
  return answerOf(store, order);
}

/** Once for each order, whoever asks first: the player's app, or the time. */
function giveOut(store: Store, { player, room, answer }: Order) {
  if (answer.fulfillment.status === 'fulfilled') return;
  // Set before the gifts are handed over, so that a later call stops at the check above.
  answer.fulfillment.status = 'fulfilled';
  const won = answer.fixedReward ? [...answer.results, answer.fixedReward] : answer.results;
  if (answer.rewardDestination === 'backpack') {
    // The backpack gets one entry for each kind of gift with its total, not one for each egg.
    for (const [giftId, quantity] of countWon(won)) addToBackpack(store, player, giftId, quantity);
  } else giveToHost(store, { player, room, won, worth: answer.hostSettlementFaceValueCoins });
}

/**
 * Asking again after the gifts are out is fine: the order comes back as fulfilled and nothing more
 * is given.
 */
export function fulfillEggs(store: Store, player: Person, roomId: string, key: string): LuckyEggOrder {
  const order = findOrder(store, player, roomId, key);
  if (!order) throw new Refusal(404, 'NOT_FOUND', 'There is no such order.');
  giveOut(store, order);
  return answerOf(store, order);
}
