import { newId } from '../people/people';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { describeGift, type GIFTS } from './gifts';
import { giftSent, type HubRoom, type Member } from './room';
import { describeUser, sendEvent } from './tell';

/** In which each person's device wants to read the gifts' names. */
export const giftLanguages = shelf(() => new Map<string, string>());

export const giftLanguageOf = (store: Store, { person }: Member) =>
  store.get(giftLanguages).get(person.id) ?? 'en';

/** Everybody in the room sees it, and it counts for the host. It has been paid for. */
export function showGift(
  store: Store,
  room: HubRoom,
  sender: Person,
  gift: (typeof GIFTS)[number],
  count: number,
) {
  const coins = gift.coins * count;
  room.totals.giftCoins += coins;
  room.totals.gifters.add(sender.id);
  const messageID = newId();
  for (const member of room.members.values()) {
    sendEvent(store, room, member, ['GiftStore', 'onReceiveGift'], {
      gift: describeGift(gift, giftLanguageOf(store, member)),
      sender: describeUser(store, sender),
      count,
      messageID,
    });
  }
  giftSent.emit(store, { room, sender, giftID: gift.giftID, coins });
}
