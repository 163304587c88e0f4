/*
 * Books gifts from visitors to the host of a room. A gift passes the idempotency check, then the
 * rules on who may give, then the charge, the credit to the host and the room's totals, and at
 * last it is stored and shown to the room. The stored orders make a repeated request harmless: it
 * gets the first answer again and charges nothing. Gifts of the cast take the same path after
 * their coins have been granted.
 */
import type { LiveGiftErrorCode, SendGiftRequest, SendGiftResponse } from '@orlavo/shared-types/live-gift';
import { creditGifts } from '../earnings/gift-income';
import { liveGiftOf } from '../live-gifts/catalog';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { interactionState } from '../safety/blocks';
import { type Store, shelf } from '../store';
import { chargeCoins, grantCoins, walletOf } from '../wallet/ledger';
import { sessionIdOf } from './management/records';
import { countsChanged, tellRoom } from './realtime/events';
import { isHost, type PartyRoom, restrictionsOn } from './room';

interface BookedGift {
  /** What was asked for: the same key may not stand for anything else. */
  request: string;
  /**
   * Kept as it was answered, so a repeat shows the balance from the time of booking and not the
   * present one.
   */
  order: SendGiftResponse;
}

const orders = shelf(() => new Map<string, BookedGift>());

/**
 * Room and person are part of the key, so two people who send the same idempotency key don't
 * collide. The ledger gets this key too.
 */
const orderKey = (room: PartyRoom, person: Person, key: string) => `gift:${room.roomId}:${person.id}:${key}`;

const refuseGift = (code: LiveGiftErrorCode, message: string) => new Refusal(409, code, message);

export const giftOrderOf = (store: Store, room: PartyRoom, person: Person, key: string) =>
  store.get(orders).get(orderKey(room, person, key))?.order;

/**
 * The first rule that fails decides the code: somebody both removed and muted hears of the
 * removal.
 */
function checkMayGive(store: Store, room: PartyRoom, person: Person) {
  const { removed, chatMuted } = restrictionsOn(room, person.id);
  if (!room.isOpen) throw refuseGift('ROOM_NOT_OPEN', 'This room is closed.');
  if (isHost(room, person)) throw refuseGift('SENDER_IS_HOST', 'A host gets the gifts.');
  if (removed) throw refuseGift('SENDER_REMOVED', 'The host removed you from this room.');
  if (chatMuted) throw refuseGift('SENDER_MUTED', 'The host muted you.');
  if (interactionState(store, person.id, room.host.id) !== 'none')
    throw refuseGift('SENDER_BANNED', 'One of you has blocked the other.');
  // Somebody who never came has no entry and counts as having left.
  if ((room.visitors.get(person.id)?.presence ?? 'left') === 'left')
    throw refuseGift('SENDER_NOT_ALLOWED', 'Only those in the room may give.');
}

/** Charges the sender, credits the host and shows the gift to the room. */
export function giveGift(
  store: Store,
  room: PartyRoom,
  person: Person,
  { giftId, quantity, idempotencyKey }: SendGiftRequest,
  language: string | null | undefined = person.language,
): SendGiftResponse {
  const key = orderKey(room, person, idempotencyKey);
  // Two pieces of tea read "tea 2"; the same key with "tea 3" is a conflict.
  const request = `${giftId} ${quantity}`;
  const booked = store.get(orders).get(key);
  // Stands before the rules, so a retry still gets its order if the room has closed or the sender
  // was muted in between.
  if (booked?.request === request) return booked.order;
  if (booked) throw refuseGift('IDEMPOTENCY_CONFLICT', 'This key was used for another gift.');
  checkMayGive(store, room, person);
  const gift = liveGiftOf(giftId, language);
  if (!gift) throw refuseGift('GIFT_NOT_FOUND', 'There is no such gift.');

  const totalCoins = gift.priceCoins * quantity;
  // The charge goes before all credits: if it throws, the host gains nothing, no order is stored
  // and the key can be used again.
  chargeCoins(store, person, { key, reason: 'live_gift', coins: totalCoins }, () =>
    refuseGift('INSUFFICIENT_BALANCE', 'Not enough coins.'),
  );
  const { host, title, coverUrl } = room;
  const sessionId = sessionIdOf(room);
  // The benefit grows by what the credit returns, not by the coins spent; the count grows by
  // pieces, so a gift of three adds 3.
  room.gifts.benefit += creditGifts(store, { host, sessionId, title, coverUrl, coins: totalCoins });
  room.gifts.count += quantity;
  const visitor = room.visitors.get(person.id);
  // Feeds the heat by which the host's audience list is sorted.
  if (visitor) visitor.giftValue += totalCoins;

  const { availableCoins, balanceDaily, balancePermanent } = walletOf(store, person);
  const order: SendGiftResponse = {
    giftOrderId: newId(),
    status: 'succeeded',
    liveSessionId: sessionId,
    giftSnapshot: gift,
    quantity,
    totalCoins,
    remainingBalance: { balanceTotal: availableCoins, balanceDaily, balancePermanent },
    createdAt: store.clock.iso(),
  };
  store.get(orders).set(key, { request, order });
  tellRoom(store, room, {
    stream: 'gift',
    type: 'voice-room.gift.sent',
    payload: {
      schemaVersion: 1,
      giftOrderId: order.giftOrderId,
      giftId,
      giftVersion: gift.version,
      giftName: gift.displayName,
      giftIconUrl: gift.iconUrl,
      animationType: gift.animationType,
      animationUrl: gift.animationUrl,
      quantity,
      senderUserId: person.id,
      senderName: person.name,
      senderAvatarUrl: person.avatarUrl,
      hostUserId: host.id,
    },
  });
  countsChanged(store, room);
  return order;
}

const GIVEN_BY_CAST = ['blossom', 'tea', 'rose-bouquet', 'paper-boat', 'lantern'];

/** The cast have the coins when they need them. */
export function giveGiftOfCast(
  store: Store,
  room: PartyRoom,
  person: Person,
  giftId: string | number,
  quantity: SendGiftRequest['quantity'] = 1,
) {
  // A number picks from the list and wraps around: 7 % 5 is 2, the rose bouquet. A number that
  // hits no entry, such as a negative one, gives a blossom.
  const id =
    typeof giftId === 'string' ? giftId : (GIVEN_BY_CAST[giftId % GIVEN_BY_CAST.length] ?? 'blossom');
  const key = newId();
  // An unknown gift costs 0 here and is then refused as not found by the giving itself.
  const coins = (liveGiftOf(id)?.priceCoins ?? 0) * quantity;
  // Grants the exact price before the charge, under a key of its own that differs from the key of
  // the charge.
  grantCoins(store, person, { key: `cast-gift:${key}`, reason: 'recharge', coins });
  return giveGift(store, room, person, { giftId: id, quantity, idempotencyKey: key });
}
