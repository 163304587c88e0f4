/*
 * Handles gifts and likes in live rooms. Members get the list of gifts in their own language on
 * entering, on asking and after changing the language. A gift is first offered to the listeners of
 * `giftOffered` and shown after that, while likes are added to the room's total and announced at
 * once.
 */
import { z } from 'zod';
import type { Sandbox } from '../../domain';
import { operation } from '../../relay/operations';
import { forbidden } from '../../relay/refusal';
import { giftOffered, type HubRoom, type Member, memberEntered, memberIn, ownRoom } from '../room';
import { describeUser, sendEventToRoom, tellMember, tellRoom } from '../tell';
import { describeGift, GIFTS } from './gifts';
import { giftLanguageOf, giftLanguages, showGift } from './show-gift';

const inRoom = z.object({ liveID: z.string().optional() });
const LARGEST_LIKES = 100_000;

export default function liveGiftRoutes({ store }: Sandbox) {
  // Built anew for each member, since two people in one room can read the names in different
  // languages.
  const showGifts = (room: HubRoom, member: Member) =>
    tellMember(store, room, member, 'GiftStore', {
      usableGifts: GIFTS.map((gift) => describeGift(gift, giftLanguageOf(store, member))),
    });

  memberEntered.on(store, ({ room, member }) => {
    showGifts(room, member);
    tellMember(store, room, member, 'LikeStore', { totalLikeCount: room.totals.likes });
  });

  operation(store, 'refreshUsableGifts', inRoom, ({ person }, { liveID }) => {
    const room = ownRoom(store, person, liveID);
    showGifts(room, memberIn(room, person.id));
  });

  operation(
    store,
    'setLanguage',
    inRoom.extend({ language: z.string().max(35) }),
    ({ person }, { liveID, language }) => {
      // Stored before `showGifts` runs, so that the list sent next is already in the new language.
      // It is kept by person and not by room.
      store.get(giftLanguages).set(person.id, language);
      const room = ownRoom(store, person, liveID);
      showGifts(room, memberIn(room, person.id));
    },
  );

  // The server has taken the coins before, and says so when it is offered the gift.
  operation(
    store,
    'sendGift',
    inRoom.extend({ giftID: z.string(), count: z.number().int().min(0).max(9999) }),
    ({ person }, { liveID, giftID, count }) => {
      const room = ownRoom(store, person, liveID);
      const gift = GIFTS.find((one) => one.giftID === giftID);
      if (!gift) throw forbidden('There is no such gift');
      // This must stay ahead of `showGift`. The listener for paid orders throws when nobody has
      // paid, and the gift is then never shown.
      giftOffered.emit(store, { room, sender: person, giftID, count });
      showGift(store, room, person, gift, count);
    },
  );

  operation(
    store,
    'sendLike',
    inRoom.extend({ count: z.number().int().min(1).max(LARGEST_LIKES) }),
    ({ person }, { liveID, count }) => {
      const room = ownRoom(store, person, liveID);
      // With 90 likes so far, a batch of 10 makes the total 100. The room is told the total of
      // 100, and the event carries the 10 with their sender.
      room.totals.likes += count;
      tellRoom(store, room, 'LikeStore', { totalLikeCount: room.totals.likes });
      sendEventToRoom(store, room, ['LikeStore', 'onReceiveLikesMessage'], {
        sender: describeUser(store, person),
        count,
      });
    },
  );
}
