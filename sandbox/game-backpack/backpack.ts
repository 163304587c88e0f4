/*
 * Keeps how many of each gift a person has, and lets them give some to the host of a live room,
 * once for each idempotency key. The outcome, whether it succeeded or failed, is stored as an
 * order, which answers repeated requests and later questions about it. Nothing here awaits, so no
 * other request can slip in between checking a quantity and lowering it.
 */
import type {
  GameBackpackErrorCode,
  GameBackpackItem,
  GetBackpackGiftOrderResponse,
  SendBackpackGiftRequest,
  SendBackpackGiftResponse,
} from '@orlavo/shared-types/game-backpack';
import { isHostOf, liveIdOf } from '../live/room';
import { findLiveRoom } from '../live/rooms';
import { isAdmitted } from '../live/viewing/admission';
import { liveGiftOf } from '../live-gifts/catalog';
import { GIFTS } from '../live-hub/gifts/gifts';
import { showGift } from '../live-hub/gifts/show-gift';
import { hubRooms } from '../live-hub/room';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { LIN } from '../people/seed';
import { Refusal } from '../refusal';
import { interactionState } from '../safety/blocks';
import { type Store, shelf } from '../store';

/** By person: how many they have of each gift. */
const backpacks = shelf(
  () =>
    new Map([
      [
        LIN.id,
        new Map([
          ['tea', 3],
          ['lantern', 1],
        ]),
      ],
    ]),
);

/**
 * Stores an empty backpack on first use, so that callers can change the map they get and the
 * change lasts.
 */
function backpackOf(store: Store, { id }: Pick<Person, 'id'>): Map<string, number> {
  const backpack = store.get(backpacks).get(id) ?? new Map<string, number>();
  store.get(backpacks).set(id, backpack);
  return backpack;
}

/** What a game has given somebody to keep. */
export function addToBackpack(store: Store, person: Pick<Person, 'id'>, giftId: string, quantity: number) {
  const backpack = backpackOf(store, person);
  backpack.set(giftId, (backpack.get(giftId) ?? 0) + quantity);
}

/**
 * A gift that has been used up stays in the map with 0, and is left out here along with gifts that
 * the catalog doesn't know.
 */
export const itemsIn = (store: Store, person: Person, language?: string): GameBackpackItem[] =>
  [...backpackOf(store, person)].flatMap(([giftId, quantity]) => {
    const gift = liveGiftOf(giftId, language);
    return gift && quantity > 0 ? [{ gift: withoutNameKey(gift), quantity }] : [];
  });

const withoutNameKey = ({ nameKey: _nameKey, ...gift }: NonNullable<ReturnType<typeof liveGiftOf>>) => gift;

type Outcome = Exclude<GetBackpackGiftOrderResponse, { status: 'missing' | 'processing' }>;

interface Order {
  /** The same key may not stand for another gift. */
  request: string;
  /**
   * An order is stored only once it is decided, so it is never 'missing' or 'processing'.
   */
  outcome: Outcome;
}
const orders = shelf(() => new Map<string, Order>());
/**
 * A JSON array keeps the three parts apart whatever characters they contain. The same key from
 * another person or in another room is another order.
 */
const orderKey = (person: Person, roomId: string, key: string) => JSON.stringify([person.id, roomId, key]);

export const backpackOrderOf = (
  store: Store,
  person: Person,
  roomId: string,
  key: string,
): GetBackpackGiftOrderResponse =>
  store.get(orders).get(orderKey(person, roomId, key))?.outcome ?? { status: 'missing' };

const refuse = (code: GameBackpackErrorCode) => new Refusal(409, code, 'The gift was not sent.');

const failed = (code: GameBackpackErrorCode): Outcome => ({ status: 'failed', code });

/**
 * Gives failures back instead of throwing them, so that the caller can store them. All the checks
 * come before the first change, so a failed order takes no gift out and shows nothing in the room.
 */
function takeOut(
  store: Store,
  person: Person,
  roomId: string,
  { giftId, quantity, sessionId }: SendBackpackGiftRequest,
  language?: string,
): Outcome {
  const room = findLiveRoom(store, roomId);
  if (room?.status !== 'live') return failed('ROOM_NOT_OPEN');
  if (room.sessionId !== sessionId) return failed('LIVE_SESSION_NOT_ACTIVE');
  if (isHostOf(room, person)) return failed('SENDER_IS_HOST');
  if (interactionState(store, person.id, room.host.id) !== 'none') return failed('SENDER_BANNED');
  if (!isAdmitted(room, person)) return failed('SENDER_NOT_ALLOWED');
  const gift = liveGiftOf(giftId, language);
  // A gift has to be in the catalog, which gives its price, and also among the hub's gifts, which
  // is the form needed to show it.
  const shown = GIFTS.find(({ giftID }) => giftID === gift?.giftId);
  const hubRoom = store.get(hubRooms).get(liveIdOf(room));
  if (!gift || !shown) return failed('GIFT_NOT_FOUND');
  if (!hubRoom) return failed('ROOM_NOT_OPEN');
  const backpack = backpackOf(store, person);
  // Of 3 teas, giving 2 leaves 1, and giving all 3 leaves 0, which is allowed. Giving 4 would
  // leave -1 and fails.
  const remainingQuantity = (backpack.get(giftId) ?? 0) - quantity;
  if (remainingQuantity < 0) return failed('BACKPACK_INSUFFICIENT_QUANTITY');

  backpack.set(giftId, remainingQuantity);
  showGift(store, hubRoom, person, shown, quantity);
  // The sender pays no coins, as the gift was already theirs. The face value still tells its
  // worth: two gifts of 5 coins make 10.
  return {
    status: 'succeeded',
    giftOrderId: newId(),
    gift: withoutNameKey(gift),
    quantity,
    senderDebitCoins: 0,
    faceValueCoins: gift.priceCoins * quantity,
    remainingQuantity,
  };
}

/** Gives a gift of the backpack to the room's host. */
export function giveFromBackpack(
  store: Store,
  person: Person,
  roomId: string,
  request: SendBackpackGiftRequest,
  language?: string,
): SendBackpackGiftResponse {
  const key = orderKey(person, roomId, request.idempotencyKey);
  // Covers every field of the request, so the same key with another quantity is a conflict too.
  const body = JSON.stringify(request);
  const earlier = store.get(orders).get(key);
  if (earlier && earlier.request !== body) throw refuse('IDEMPOTENCY_CONFLICT');
  // A repeat gets the earlier outcome without taking anything out again. That holds for failures
  // too: after 'ROOM_NOT_OPEN', trying again once the room is open needs a new key.
  const outcome = earlier?.outcome ?? takeOut(store, person, roomId, request, language);
  // This has to come before the throw below, or a failed order would be forgotten and reported as
  // 'missing'.
  store.get(orders).set(key, { request: body, outcome });
  if (outcome.status === 'failed') throw refuse(outcome.code);
  return outcome;
}
