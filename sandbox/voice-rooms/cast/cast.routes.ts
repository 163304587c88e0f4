/*
 * Moves the cast of party rooms by a steady rhythm and by reactions. While a room has its turns,
 * act picks at most one deed by the turn's number, from speech and chat to gifts and likes, and
 * conversationIn supplies the words. Other listeners greet, wave, thank, answer and take seats
 * after a delay. The lively map ties entering to closing: it keeps one running habit for a room,
 * started by a real visitor and ended when the room closes.
 */
import { isTimeToWrite, liveliness, unprompted } from '../../cast/lively';
import { answerByChart } from '../../cast/talk/answer-by-chart';
import { gatherLetters } from '../../cast/talk/gather-letters';
import type { Sandbox } from '../../domain';
import { messageSent } from '../../im/messages';
import { nameOfGift } from '../../live-gifts/names';
import { LISTENERS } from '../../people/listeners';
import { personById } from '../../people/people';
import { memberJoined } from '../../relay/channels';
import { roomClosed } from '../closing';
import { giveGiftOfCast } from '../gifts';
import { answerInvite, invite, invited } from '../management/invites';
import { enter, personEntered } from '../presence';
import { roomEvent } from '../realtime/events';
import { giveLikes } from '../realtime/realtime';
import { type PartyRoom, restrictionsOn, seatOf, type Visitor, visitorsHere } from '../room';
import { partyRooms, roomWithChannel } from '../rooms';
import { takeSeat } from '../seats';
import { castIn, isPlayed, putOnAir, speak, write } from './cast';
import { conversationIn, writerIn } from './conversations';

const GREETS_AFTER_MS = 2500;
const WAVES_AFTER_MS = 4500;
const ANSWERS_AFTER_MS = 3000;
const THANKS_AFTER_MS = 1500;
const TAKES_SEAT_AFTER_MS = 2500;
const ACTS_EVERY_MS = 7000;
/** So many strangers find their way into a room that a real person has opened to all. */
const GUESTS_OF_A_HOST = 4;
/** By then a listener has looked around, and is invited to a seat. */
const INVITES_AT_TURN = 5;
/** Turns. */
const GIVES_EVERY = 14;

/** The people of the seeded rooms, and those who visit a room that a real person has opened. */
export default function castOfPartyRooms({ store, clock }: Sandbox) {
  const isReal = ({ isCast }: Visitor) => !isCast;
  const hostOf = (room: PartyRoom) => room.visitors.get(room.host.id);
  const playedHostOf = (room: PartyRoom) => {
    const host = hostOf(room);
    return host && isPlayed(store, host) ? host : undefined;
  };
  const lively = new Map<PartyRoom, () => void>();
  const answerLater = gatherLetters(clock, ANSWERS_AFTER_MS);

  /** They speak the host's language. */
  function letStrangerIn(room: PartyRoom) {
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
    // Index 0 brings no invitation, and neither does -1, when every seat is taken or locked.
    if (listener && seatIndex > 0) invite(store, room, listener.person, seatIndex);
  }

  /** The host and the others on the seats speak by turns, and in between the listeners write. */
  function act(room: PartyRoom, turn: number) {
    const present = castIn(store, room);
    const isOpenToAll = room.accessType === 'public' && hostOf(room)?.isCast === false;
    // Comes before the speaking turns: while guests are few, turn 3 or 9 brings a stranger instead
    // of a guest's line. No turn of a played host is lost, as such a room has a real host.
    if (isOpenToAll && present.length < GUESTS_OF_A_HOST && turn % 3 === 0) return letStrangerIn(room);
    const host = playedHostOf(room);
    if (turn === INVITES_AT_TURN && host) return inviteListener(room);
    const { byHost, byGuest, inChat } = conversationIn(store, room);
    // Turns 0, 6 and 12 belong to the host and 3, 9 and 15 to the guests, so the two never fall
    // together.
    if (host && turn % 6 === 0) return speak(store, room, host, byHost());
    const guests = present.filter((one) => one !== host && seatOf(room, one.person));
    // Moves on by one guest every six turns: with two guests, turn 3 gives index 0, turn 9 gives 1
    // and turn 15 gives 0 again. Without guests the index is NaN and guest undefined.
    const guest = guests[Math.floor(turn / 6) % guests.length];
    if (guest && turn % 6 === 3) return speak(store, room, guest, byGuest());
    const giver = writerIn(room, turn);
    // Due on turns 13, 27 and 41, which hand on 0, 1 and 2. Turn 27 is also a guest's turn (27 % 6
    // is 3), so a gift is given then only when no guest is seated to speak.
    if (giver && turn % GIVES_EVERY === GIVES_EVERY - 1)
      return giveGiftOfCast(store, room, giver.person, Math.floor(turn / GIVES_EVERY));
    // Turn 10 gives 1 like and turn 14 gives 5; turns 6 and 18 get this far only without a played
    // host.
    if (giver && turn % 4 === 2) return giveLikes(store, room, giver.person, 1 + (turn % 5));
    if (!isTimeToWrite(turn)) return;
    const { line, writer } = inChat();
    const visitor = writerIn(room, writer);
    if (visitor) write(store, room, visitor, line);
  }

  personEntered.on(store, ({ room, visitor }) => {
    if (!isReal(visitor)) return;
    // Done for every real visitor, not just the first, as putOnAir skips those who are already on
    // the channel.
    putOnAir(store, room);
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
    if (!host || room.visitors.get(person.id)?.isCast !== false) return;
    const { greeting, wave } = conversationIn(store, room);
    // Marked as awaited, so that the greeting isn't left out when another is speaking, as an
    // unprompted line would be.
    clock.after(GREETS_AFTER_MS, () => speak(store, room, host, greeting(person.name), { isAwaited: true }));
    // The greeting is given even when liveliness is off; only the wave hangs on it.
    if (!store.get(liveliness).isLively) return;
    const neighbour = writerIn(room, room.visitors.size);
    // The neighbour is chosen now but may have left by then; write checks that.
    clock.after(WAVES_AFTER_MS, () => neighbour && write(store, room, neighbour, wave(person.name)));
  });

  roomEvent.on(store, ({ room, event }) => {
    if (event.type === 'voice-room.state.seat.taken') putOnAir(store, room);
    if (event.type !== 'voice-room.gift.sent') return;
    const { giftId, senderName } = event.payload;
    clock.after(THANKS_AFTER_MS, () => {
      // Looked up after the delay, as somebody may have signed in as the host meanwhile; then no
      // thanks are spoken.
      const host = playedHostOf(room);
      const { thanks } = conversationIn(store, room);
      const line = thanks(senderName, (language) => nameOfGift(giftId, language));
      if (host) speak(store, room, host, line, { isAwaited: true });
    });
  });

  messageSent.on(store, ({ from, to, conversationType, text = '' }) => {
    const room = conversationType === 'group' ? roomWithChannel(store, to) : undefined;
    const host = room && playedHostOf(room);
    const asker = room?.visitors.get(from);
    // Only false will do here: the cast, and senders who are not visitors, get no answer, so the
    // host never answers itself.
    if (!host || asker?.isCast !== false) return;
    answerLater(asker, text, (letters) => {
      const byChart = (message: string) => answerByChart(store, asker.person, message);
      write(store, room, host, conversationIn(store, room).reply(letters, asker.person.name, byChart));
    });
  });

  invited.on(store, ({ inviteId, room, target, seatIndex }) => {
    const visitor = room.visitors.get(target.id);
    if (!visitor || !isPlayed(store, visitor)) return;
    clock.after(TAKES_SEAT_AFTER_MS, () => {
      const isBanned = restrictionsOn(room, target.id).micBanned;
      // Checked after the wait: if the room has closed, or the invited person has gone or been
      // banned from the mic, the invitation stays unanswered.
      if (!room.isOpen || visitor.presence !== 'here' || isBanned) return;
      if (answerInvite(store, target, inviteId, 'accept').status === 'accepted')
        takeSeat(store, room, target, seatIndex);
    });
  });
}
