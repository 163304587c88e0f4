import type { VoiceRoomManagementAction } from '@orlavo/shared-types/voice-room-management';
import type { Sandbox } from '../domain';
import { knownPerson, personById } from '../people/people';
import { closeRoom, reopenRoom } from './closing';
import { giveGiftOfCast } from './gifts';
import { invite } from './management/invites';
import { manage } from './management/management';
import { enter, leave } from './presence';
import { stateChanged, tellRoom } from './realtime/events';
import { followersNamed, giveLikes, heldEvents } from './realtime/realtime';
import type { PartyRoom } from './room';
import { knownRoom } from './rooms';
import { muteSeat, takeSeat } from './seats';

export default function partyRoomSwitches({ store }: Sandbox) {
  const room = (roomId: string) => knownRoom(store, roomId);
  /** Named by id or phone number. */
  const who = (name: string) => personById(store, name) ?? knownPerson(store, name);

  return {
    /** Changes what a party room shows: `changePartyRoom(ROOMS.teaAndStars, { heat: 777 })`. */
    changePartyRoom(
      roomId: string,
      change: Partial<
        Pick<PartyRoom, 'title' | 'coverUrl' | 'heat' | 'accessType' | 'password' | 'chatHidden'>
      >,
    ) {
      Object.assign(room(roomId), change);
      stateChanged(store, room(roomId), 'voice-room.state.room.changed');
    },

    /** As if its host had closed it. */
    closePartyRoom: (roomId: string) => closeRoom(store, room(roomId)),
    reopenPartyRoom: (roomId: string) => reopenRoom(store, room(roomId)),

    /** Somebody comes in without a window, sits down and likes. */
    enterPartyRoom(roomId: string, name: string, { seat, likes }: { seat?: number; likes?: number } = {}) {
      enter(store, room(roomId), who(name), { isCast: true, password: room(roomId).password });
      if (seat !== undefined) takeSeat(store, room(roomId), who(name), seat);
      if (likes) giveLikes(store, room(roomId), who(name), likes);
    },
    /** Somebody who is there gives the host a gift, and has the coins for it. */
    givePartyGift: (
      roomId: string,
      name: string,
      giftId: string,
      quantity?: Parameters<typeof giveGiftOfCast>[4],
    ) => giveGiftOfCast(store, room(roomId), who(name), giftId, quantity).giftOrderId,

    /** The room's host invites somebody who is there to a seat, and does to them what the host's menu offers. */
    inviteToSeat: (roomId: string, name: string, seatIndex: number) =>
      invite(store, room(roomId), who(name), seatIndex).inviteId,
    managePartyRoom: (roomId: string, action: VoiceRoomManagementAction, name: string) =>
      manage(store, room(roomId), action, who(name)),
    muteSeat: (roomId: string, seatIndex: number, muted = true) =>
      muteSeat(store, room(roomId), room(roomId).host, seatIndex, muted),
    leavePartyRoom: (roomId: string, name: string) => leave(store, room(roomId), who(name)),

    /** Nothing that happens in a room reaches this person's windows until they are let go again. */
    holdRoomEvents(phoneNumber: string, isHeld = true) {
      const person = who(phoneNumber);
      const held = store.get(heldEvents).get(person.id) ?? [];
      if (isHeld) return void store.get(heldEvents).set(person.id, held);
      store.get(heldEvents).delete(person.id);
      for (const { socket } of followersNamed(store, person)) for (const text of held) socket.send(text);
    },
    /** The room's socket breaks; the app opens another. */
    dropRoomSocket(phoneNumber: string) {
      for (const { socket } of followersNamed(store, who(phoneNumber))) socket.terminate();
    },
    /** As if this person's windows had long been silent: they are out at the next look, unless one is heard. */
    ageRoomHeartbeats(roomId: string, phoneNumber: string) {
      const visitor = room(roomId).visitors.get(who(phoneNumber).id);
      if (visitor) visitor.heardAtMs = -Infinity;
    },
    /** The chat's group isn't there yet ("pending"), can't be joined yet ("deferred"), or is ready. */
    setRoomChat(roomId: string, status: PartyRoom['chatStatus']) {
      room(roomId).chatStatus = status;
      if (status === 'ready')
        tellRoom(store, room(roomId), { stream: 'chat', type: 'voice-room.chat.ready', payload: {} });
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof partyRoomSwitches> {}
}
