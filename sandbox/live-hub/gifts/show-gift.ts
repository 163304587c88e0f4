import { newId } from '../../people/people';
import type { Person } from '../../people/person';
import { type Store, shelf } from '../../store';
import { giftSent, type HubRoom, type Member } from '../room';
import { describeUser, sendEvent } from '../tell';
import { describeGift, type GIFTS } from './gifts';

/** In which each person's device wants to read the gifts' names. */
export const giftLanguages = shelf(() => new Map<string, string>());

export const giftLanguageOf = (store: Store, { person }: Member) =>
  store.get(giftLanguages).get(person.id) ?? 'en';

type Give = (
  store: Store,
  room: HubRoom,
  sender: Person,
  gift: (typeof GIFTS)[number],
  count: number,
) => void;

/** It counts for the host, and nobody is told. */
export const countGift: Give = (store, room, sender, { giftID, coins: price }, count) => {
  const coins = price * count;
  room.totals.giftCoins += coins;
  room.totals.gifters.add(sender.id);
  giftSent.emit(store, { room, sender, giftID, coins });
};

/** Everybody in the room sees it, and it counts for the host. It has been paid for. */
export const showGift: Give = (store, room, sender, gift, count) => {
  const messageID = newId();
  for (const member of room.members.values()) {
    sendEvent(store, room, member, ['GiftStore', 'onReceiveGift'], {
      gift: describeGift(gift, giftLanguageOf(store, member)),
      sender: describeUser(store, sender),
      count,
      messageID,
    });
  }
  countGift(store, room, sender, gift, count);
};
