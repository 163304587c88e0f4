/*
 * Holds the steps that games in live rooms share, from the right to play to the handing over of
 * what was won. `checkMayPlay` either throws the caller's own refusal or returns a room that is
 * known to be live. `giveToHost` shows the gifts in the hub room through `countWon`, and falls
 * back to crediting their worth when that room is gone.
 */
import type { LiveSummonErrorCode, LiveSummonGiftSnapshot } from '@orlavo/shared-types/live-summon';
import { isHostOf, type LiveRoom, liveIdOf } from '../live/room';
import { isAdmitted } from '../live/viewing/admission';
import { creditRoomGift } from '../live-gifts/room-orders';
import { GIFTS } from '../live-hub/gifts/gifts';
import { showGift } from '../live-hub/gifts/show-gift';
import { hubRooms } from '../live-hub/room';
import type { Person } from '../people/person';
import type { Refusal } from '../refusal';
import { interactionState } from '../safety/blocks';
import type { Store } from '../store';

export interface Won {
  gift: LiveSummonGiftSnapshot;
  quantity: number;
}

type WhyNot = Extract<
  LiveSummonErrorCode,
  'ROOM_NOT_OPEN' | 'LIVE_SESSION_NOT_ACTIVE' | 'SENDER_IS_HOST' | 'SENDER_BANNED' | 'SENDER_NOT_ALLOWED'
>;

export function checkMayPlay(
  store: Store,
  player: Person,
  room: LiveRoom | undefined,
  sessionId: string,
  refuse: (code: WhyNot) => Refusal,
): LiveRoom {
  // A missing room fails here too, so the checks below can read the room without asking again.
  if (room?.status !== 'live') throw refuse('ROOM_NOT_OPEN');
  if (room.sessionId !== sessionId) throw refuse('LIVE_SESSION_NOT_ACTIVE');
  if (isHostOf(room, player)) throw refuse('SENDER_IS_HOST');
  if (interactionState(store, player.id, room.host.id) !== 'none') throw refuse('SENDER_BANNED');
  if (!isAdmitted(room, player)) throw refuse('SENDER_NOT_ALLOWED');
  return room;
}

/** By gift, however often it was won. */
export function countWon(won: readonly Won[]): Map<string, number> {
  // The same gift won once and then three times more becomes one entry of 4.
  const quantities = new Map<string, number>();
  for (const { gift, quantity } of won)
    quantities.set(gift.giftId, (quantities.get(gift.giftId) ?? 0) + quantity);
  return quantities;
}

/** The host gets all that was won. */
export function giveToHost(
  store: Store,
  { player, room, won, worth }: { player: Person; room: LiveRoom; won: readonly Won[]; worth: number },
  giveOne: typeof showGift = showGift,
) {
  // `worth` counts only when the hub room is gone. Otherwise the host's gain is left to `giveOne`.
  const hubRoom = store.get(hubRooms).get(liveIdOf(room));
  // The room may have closed since.
  if (!hubRoom) return void creditRoomGift(store, room, worth);
  const quantities = countWon(won);
  // Each kind of gift is shown once with its whole quantity, in the order of `GIFTS` and not in
  // the order of winning.
  for (const gift of GIFTS) {
    const quantity = quantities.get(gift.giftID);
    if (quantity) giveOne(store, hubRoom, player, gift, quantity);
  }
}

/** The dearest, and how often it came. */
export function bestOf(gifts: readonly LiveSummonGiftSnapshot[]): Won {
  // Among equally dear gifts the first one stays. The list must not be empty, since `reduce` has
  // no starting value and would throw.
  const gift = gifts.reduce((one, other) => (other.priceCoins > one.priceCoins ? other : one));
  return { gift, quantity: gifts.filter(({ giftId }) => giftId === gift.giftId).length };
}
