/*
 * Handles what is done to the audience of a live room: listing it, naming administrators, muting
 * and removing. Each operation finds the room for the caller first and then works on the member
 * kept there. Administrators can be named by the owner alone, while muting and removing go through
 * `managedRoom` and spare the owner.
 */
import { z } from 'zod';
import type { Sandbox } from '../domain';
import { operation } from '../relay/operations';
import { forbidden } from '../relay/refusal';
import { describeAudience, leaveRoom } from './membership';
import { isOwner, managedRoom, memberEntered, memberIn, ownRoom } from './room';
import { sendEvent, tellMember } from './tell';

const inRoom = z.object({ liveID: z.string().optional() });
const ofUser = inRoom.extend({ userID: z.string() });

export default function liveAudienceRoutes({ store }: Sandbox) {
  // A newcomer gets the list without asking for it. The operation below sends the same to those
  // who ask again.
  memberEntered.on(store, ({ room, member }) =>
    tellMember(store, room, member, 'LiveAudienceStore', describeAudience(store, room)),
  );

  operation(store, 'fetchAudienceList', inRoom, ({ person }, { liveID }) => {
    const room = ownRoom(store, person, liveID);
    tellMember(store, room, memberIn(room, person.id), 'LiveAudienceStore', describeAudience(store, room));
  });

  // Naming and revoking differ only in the flag that they set, so one loop registers both.
  for (const [name, isAdministrator] of [
    ['setAdministrator', true],
    ['revokeAdministrator', false],
  ] as const) {
    operation(store, name, ofUser, ({ person }, { liveID, userID }) => {
      const room = ownRoom(store, person, liveID);
      if (!isOwner(room, person)) throw forbidden('Only the host names administrators');
      memberIn(room, userID).isAdministrator = isAdministrator;
    });
  }

  operation(store, 'kickUserOutOfRoom', ofUser, ({ person }, { liveID, userID }) => {
    const room = managedRoom(store, person, liveID);
    const member = memberIn(room, userID);
    if (isOwner(room, member.person)) throw forbidden('This is the host');
    // To come back, they must ask the server again.
    room.record.admitted.delete(userID);
    // The event goes out while the person is still a member, since `leaveRoom` ends that.
    sendEvent(store, room, member, ['LiveListStore', 'onKickedOutOfLive']);
    leaveRoom(store, room, userID);
  });

  operation(
    store,
    'disableSendMessage',
    ofUser.extend({ isDisable: z.boolean() }),
    ({ person }, { liveID, userID, isDisable }) => {
      const room = managedRoom(store, person, liveID);
      const member = memberIn(room, userID);
      if (isOwner(room, member.person)) throw forbidden('This is the host');
      // The flag on the member is what `sendTextMessage` checks. The message after it lets the
      // member's app know.
      member.isMuted = isDisable;
      tellMember(store, room, member, 'BarrageStore', { allowSendMessage: !isDisable });
    },
  );
}
