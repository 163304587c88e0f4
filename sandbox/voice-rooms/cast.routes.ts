/*
 * Plays the cast's part in party rooms by listening to what happens there. A real visitor's entry
 * starts a room's turns, each of which act fills with at most one deed, and closing the room ends
 * them. Apart from these turns, joining, writing and being invited each bring a delayed reaction.
 * The counters of lines are shared by the rooms, so one room goes on in the list where another
 * left off.
 */
import { unprompted } from '../cast/lively';
import type { Sandbox } from '../domain';
import { messageSent } from '../im/messages';
import { LISTENERS } from '../people/listeners';
import { personById } from '../people/people';
import { memberJoined } from '../relay/channels';
import { castIn, isPlayed, putOnAir, speak, write } from './cast';
import { roomClosed } from './closing';
import { roomEvent } from './events';
import { giveGiftOfCast } from './gifts';
import { answerInvite, invite, invited } from './invites';
import { enter, personEntered } from './presence';
import { giveLikes } from './realtime';
import { type PartyRoom, restrictionsOn, seatOf, type Visitor, visitorsHere } from './room';
import { partyRooms, roomWithChannel } from './rooms';
import { takeSeat } from './seats';
import { WRITTEN_BEFORE } from './seed';
import { ANSWERS, SPOKEN, WELCOME, WRITTEN } from './words';

const GREETS_AFTER_MS = 2500;
const ANSWERS_AFTER_MS = 3000;
const TAKES_SEAT_AFTER_MS = 2500;
const ACTS_EVERY_MS = 5000;
/** So many strangers find their way into a room that a real person has opened to all. */
const GUESTS_OF_A_HOST = 4;
/** By then a listener has looked around, and is invited to a seat. */
const INVITES_AT_TURN = 5;

/** The people of the seeded rooms, and those who visit a room that a real person has opened. */
export default function castOfPartyRooms({ store, clock }: Sandbox) {
  const isReal = ({ isCast }: Visitor) => !isCast;
  const hostOf = (room: PartyRoom) => room.visitors.get(room.host.id);
  const playedHostOf = (room: PartyRoom) => {
    const host = hostOf(room);
    return host && isPlayed(store, host) ? host : undefined;
  };
  // Holds for each room the function that ends its turns; an entry also tells that they are
  // running.
  const lively = new Map<PartyRoom, () => void>();
  const answering = new Set<PartyRoom>();
  let said = 0;
  let written = WRITTEN_BEFORE;

  /** They speak the host's language. */
  function letStrangerIn(room: PartyRoom) {
    // Whoever visits any room already is passed over, and when no listener is left nobody comes.
    const isBusy = (id: string) => store.get(partyRooms).some(({ visitors }) => visitors.has(id));
    const stranger = LISTENERS.find(({ id }) => !isBusy(id));
    const person = stranger && personById(store, stranger.id);
    const captionLanguage = hostOf(room)?.captionLanguage;
    if (person) enter(store, room, person, { isCast: true, captionLanguage });
  }

  function inviteListener(room: PartyRoom) {
    const listener = visitorsHere(room).find(
      ({ person, isCast }) => !isCast && !seatOf(room, person) && !restrictionsOn(room, person.id).micBanned,
    );
    const seatIndex = room.seats.findIndex(({ person, locked }) => !person && !locked);
    // Nobody is invited for -1, when no seat is free, nor for index 0.
    if (listener && seatIndex > 0) invite(store, room, listener.person, seatIndex);
  }

  // The first rule that fits the turn wins. Where no stranger is due, a seated actor speaks on
  // turn 4, anyone but the host gives a gift on 7, turn 9 brings 1 + 4 likes, and on 11 a line is
  // written.
  function act(room: PartyRoom, turn: number) {
    const present = castIn(store, room);
    const isOpenToAll = room.accessType === 'public' && hostOf(room)?.isCast === false;
    if (isOpenToAll && present.length < GUESTS_OF_A_HOST && turn % 3 === 0) return letStrangerIn(room);
    if (turn === INVITES_AT_TURN && playedHostOf(room)) return inviteListener(room);
    // With nobody present the index is NaN and the actor undefined, which the next line catches.
    const actor = present[turn % present.length];
    if (!actor) return;
    if (turn % 2 === 0 && seatOf(room, actor.person))
      return speak(store, actor, SPOKEN[said++ % SPOKEN.length]);
    if (turn % 7 === 0 && actor.person.id !== room.host.id)
      return giveGiftOfCast(store, room, actor.person, turn);
    if (turn % 3 === 0) return giveLikes(store, room, actor.person, 1 + (turn % 5));
    write(store, room, actor, WRITTEN[written++ % WRITTEN.length]);
  }

  personEntered.on(store, ({ room, visitor }) => {
    if (!isReal(visitor)) return;
    putOnAir(store, room);
    // A second real visitor must not start a second round of turns beside the first.
    if (lively.has(room)) return;
    const habit = { everyMs: ACTS_EVERY_MS, isWatched: () => visitorsHere(room).some(isReal) };
    lively.set(
      room,
      unprompted(store, habit, (turn) => act(room, turn)),
    );
  });

  roomClosed.on(store, (room) => {
    lively.get(room)?.();
    lively.delete(room);
  });

  memberJoined.on(store, ({ channel, person }) => {
    const room = roomWithChannel(store, channel);
    const host = room && playedHostOf(room);
    // Passes over the cast and also people who are not visitors of the room, for whom isCast is
    // undefined.
    if (!host || room.visitors.get(person.id)?.isCast !== false) return;
    clock.after(GREETS_AFTER_MS, () => speak(store, host, room.mediaMode === 'video' ? ANSWERS[0] : WELCOME));
  });

  roomEvent.on(store, ({ room, event }) => {
    if (event.type === 'voice-room.state.seat.taken') putOnAir(store, room);
  });

  messageSent.on(store, ({ from, to, conversationType }) => {
    const room = conversationType === 'group' ? roomWithChannel(store, to) : undefined;
    const host = room && playedHostOf(room);
    // Messages that come while an answer is due get none of their own. Those of the cast are
    // passed over, so one answer can't call forth another.
    if (!host || answering.has(room) || room.visitors.get(from)?.isCast !== false) return;
    answering.add(room);
    clock.after(ANSWERS_AFTER_MS, () => {
      answering.delete(room);
      write(store, room, host, ANSWERS[room.visitors.size % ANSWERS.length]);
    });
  });

  invited.on(store, ({ inviteId, room, target, seatIndex }) => {
    const visitor = room.visitors.get(target.id);
    if (!visitor || !isPlayed(store, visitor)) return;
    clock.after(TAKES_SEAT_AFTER_MS, () => {
      const isBanned = restrictionsOn(room, target.id).micBanned;
      // Room, presence and ban are looked at only now, since each can change in the 2.5 seconds
      // after the invitation.
      if (!room.isOpen || visitor.presence !== 'here' || isBanned) return;
      if (answerInvite(store, target, inviteId, 'accept').status === 'accepted')
        takeSeat(store, room, target, seatIndex);
    });
  });
}
