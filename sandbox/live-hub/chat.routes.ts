/*
 * Takes the text and custom messages of live rooms and brings newcomers up to date. Both kinds end
 * in `post`, which numbers them and sends them to the members. Somebody who enters gets the kept
 * messages and learns whether they may write.
 */
import { z } from 'zod';
import type { Sandbox } from '../domain';
import { operation } from '../relay/operations';
import { RelayRefusal } from '../relay/refusal';
import { post, tellMessages } from './chat';
import { customMessageOffered, isOwner, LIVE_CODE, memberEntered, memberIn, ownRoom } from './room';
import { describeUser, tellMember } from './tell';

const liveID = z.string();

export default function liveChatRoutes({ store }: Sandbox) {
  memberEntered.on(store, ({ room, member }) => {
    // A copy, because `post` goes on adding to the room's own list and cutting it.
    tellMessages(store, room, member, [...room.messages]);
    tellMember(store, room, member, 'BarrageStore', { allowSendMessage: !member.isMuted });
  });

  operation(
    store,
    'sendTextMessage',
    z.object({ liveID, text: z.string().trim().min(1).max(2000) }),
    ({ person }, { liveID: id, text }) => {
      const room = ownRoom(store, person, id);
      // There are two kinds of silence. The one for the whole room spares the owner, while a
      // member's own mute is checked for whoever writes.
      const isSilenced = room.info.isMessageDisable && !isOwner(room, person);
      if (isSilenced || memberIn(room, person.id).isMuted)
        throw new RelayRefusal(LIVE_CODE.muted, 'You are muted in this room');
      // Custom messages aren't counted in this total.
      room.totals.messages += 1;
      post(store, room, describeUser(store, person), { textContent: text });
    },
  );

  // What the apps tell each other. A muted viewer's app goes on with it.
  operation(
    store,
    'sendCustomMessage',
    z.object({ liveID, businessID: z.string().min(1).max(200), data: z.string().min(1).max(12_000) }),
    ({ person }, { liveID: id, businessID, data }) => {
      const room = ownRoom(store, person, id);
      // Listeners hear of the message before the room gets it.
      customMessageOffered.emit(store, { room, sender: person, businessID, data });
      post(store, room, describeUser(store, person), { businessID, data });
    },
  );
}
