/*
 * Plays the seeded people of the live rooms: hosts answer the chat, accept requests and seat
 * applicants, while viewers write, like and send gifts. It starts from memberEntered: a played
 * member gets a push listener through attend, and the first real member of a room starts the timed
 * turns that actInAll spreads over the linked rooms. Requests go through attempt, and their
 * effects can come back as pushes to other played people: an application reaches the host, and the
 * seat it wins makes the guest open a microphone. The lively map keeps what stops a room's turns
 * until the room ends.
 */
import { LIVE_DEVICES, LIVE_MESSAGES, type LiveMessages } from '@orlavo/shared-types/relay';
import { type Actor, actAs } from '../cast/actor';
import { unprompted } from '../cast/lively';
import { goOnAir } from '../cast/speech';
import type { Sandbox } from '../domain';
import { battleOf } from '../live-hub/battles';
import { openCastRoom } from '../live-hub/cast';
import { linkedRooms } from '../live-hub/links';
import {
  type HubRoom,
  hubRoomEnded,
  hubRooms,
  isOwner,
  memberEntered,
  roomWith,
  seatOf,
} from '../live-hub/room';
import { VOICE } from '../relay/channels';
import { ANSWERS, WRITTEN } from '../voice-rooms/words';
import { attempt, isPlayed, isWatched, letStrangerIn, playedViewers, speak, write } from './cast';
import { liveIdOf } from './room';
import { liveRoomStarted, roomsOnAir } from './rooms';
import { addSupport } from './support';
import { GREETING, TALKS } from './words';

const REPLIES_AFTER_MS = 3000;
const ACTS_EVERY_MS = 5000;
const VIEWERS_OF_A_SEEDED_HOST = 3;
const VIEWERS_OF_A_REAL_HOST = 5;
/** By then somebody has warmed to the room, and asks its host for a seat. */
const APPLIES_AT_TURN = 8;
const GIFTS = ['blossom', 'tea', 'paper-boat', 'lantern'];

type Payload = { inviter: { userID: string; liveID: string }; battleID: string };

/** What they are asked, and how they say yes. */
const REPLIES: Record<string, (payload: Payload) => [operation: string, params: object]> = {
  onCoHostRequestReceived: ({ inviter }) => ['acceptHostConnection', { fromHostLiveID: inviter.liveID }],
  onBattleRequestReceived: ({ battleID }) => ['acceptBattle', { battleID }],
  onHostInvitationReceived: ({ inviter }) => ['acceptInvitation', { inviterID: inviter.userID }],
};

/** The seeded hosts and viewers of the live rooms. */
export default function castOfLiveRooms({ store, clock }: Sandbox) {
  const attentive = new Set<Actor>();
  const answering = new Set<HubRoom>();
  const greeted = new WeakSet<HubRoom>();
  const lively = new Map<HubRoom, () => void>();

  function answerChat(room: HubRoom, { messages }: LiveMessages) {
    const host = room.owner;
    // Text counts only if its sender is still a member and is not played. The host's own answer
    // comes from a played person, so it can't set off another answer.
    const isAsked = messages.some(({ sender, textContent }) => {
      const asker = room.members.get(sender.userID)?.person;
      return textContent && asker && !isPlayed(store, asker);
    });
    // One pending answer serves the whole room: messages that come within the three seconds are
    // not answered one by one.
    if (!isAsked || answering.has(room)) return;
    answering.add(room);
    clock.after(REPLIES_AFTER_MS, () => {
      answering.delete(room);
      // The count is read when the timer fires, so messages written during the wait move the
      // choice along the list.
      const answer = ANSWERS[room.totals.messages % ANSWERS.length];
      write(store, room, host, answer);
      speak(store, host, answer);
    });
  }

  /** Whoever of them gets a seat is heard. */
  function openMicrophone({ person, call }: Actor, room: HubRoom) {
    const member = room.members.get(person.id);
    // The seat list can be pushed again while this person is seated, and the microphone check
    // keeps them from going on air twice.
    if (!seatOf(room, person.id) || !member?.mayOpenMicrophone || member.microphone) return;
    goOnAir(actAs(store, person), room.info.liveID, VOICE);
    call(LIVE_DEVICES, { microphone: true, camera: false });
  }

  /** A host takes whoever asks for a seat. */
  function seatApplicants(room: HubRoom, applicants: { userID: string }[]) {
    if (applicants.length === 0) return;
    clock.after(REPLIES_AFTER_MS, () => {
      // Every applicant gets an attempt of their own, so one refusal, such as for somebody already
      // seated, doesn't stop the rest.
      for (const { userID } of applicants) attempt(store, room, room.owner, 'acceptApplication', { userID });
    });
  }

  function attend(actor: Actor) {
    // A played person can enter many rooms, and a second listener would make them answer each push
    // twice.
    if (attentive.has(actor)) return;
    attentive.add(actor);
    const { person } = actor;
    actor.onPush((key, value) => {
      // The listener outlives any one room, so the room is looked up at each push and not
      // remembered from the first entry.
      const room = roomWith(store, person.id);
      if (!room) return;
      if (key === LIVE_MESSAGES && isOwner(room, person)) return answerChat(room, value as LiveMessages);
      if (typeof key === 'string') return;
      if (key.name === 'seatList' && !isOwner(room, person)) return openMicrophone(actor, room);
      if (key.name === 'applicants' && isOwner(room, person))
        return seatApplicants(room, (value as { applicants: { userID: string }[] }).applicants);
      const reply = REPLIES[key.name]?.(value as Payload);
      if (reply) clock.after(REPLIES_AFTER_MS, () => attempt(store, room, person, ...reply));
    });
  }

  function act(room: HubRoom, turn: number) {
    const { owner, record } = room;
    const viewers = playedViewers(store, room);
    const isOwnRoom = !isPlayed(store, owner);
    const wanted = isOwnRoom ? VIEWERS_OF_A_REAL_HOST : VIEWERS_OF_A_SEEDED_HOST;
    const isOpenToAll = !isOwnRoom || record.accessType === 'public';
    // Turns 0, 3, 6 and so on bring in one viewer while there are too few. This comes before the
    // host's line, so a seeded host is silent on those turns until the room has its three viewers.
    if (isOpenToAll && viewers.length < wanted && turn % 3 === 0) return callIn(room);
    const talk = TALKS[record.roomId] ?? [];
    // Turn 6 gives index 2 of the host's talk. A room without a talk divides by zero length, gets
    // undefined, and speak then does nothing.
    if (!isOwnRoom && turn % 3 === 0) return speak(store, owner, talk[(turn / 3) % talk.length]);
    // With no played viewers the index is NaN and the viewer undefined, which ends the turn on the
    // next line.
    const viewer = viewers[turn % viewers.length]?.person;
    if (!viewer) return;
    if (isOwnRoom && turn === APPLIES_AT_TURN) return attempt(store, room, viewer, 'applyForSeat');
    if (battleOf(store, room) ? turn % 2 === 0 : turn % 7 === 4) {
      // In a battle gifts fall on even turns, so the turn is halved to reach the odd places of the
      // list too: turn 2 gives index 1, turn 4 index 2, turn 8 index 0.
      const giftID = GIFTS[Math.floor(turn / 2) % GIFTS.length];
      return attempt(store, room, viewer, 'sendGift', { giftID, count: 1 });
    }
    if (turn % 5 !== 1) return write(store, room, viewer, WRITTEN[turn % WRITTEN.length]);
    // Between one and four likes: turn 1 sends 2, turn 6 sends 3.
    const count = 1 + (turn % 4);
    attempt(store, room, viewer, 'sendLike', { count });
    addSupport(store, record, viewer, { likes: count });
  }

  /** Whoever is on screen with this host has viewers of their own, who take sides in a battle. */
  function actInAll(room: HubRoom, turn: number) {
    // A linked room with turns of its own is passed over, or its cast would act at double pace.
    // Adding the index keeps the linked rooms from all doing the same thing at once.
    for (const [index, one] of linkedRooms(store, room).entries())
      if (one === room || !lively.has(one)) act(one, turn + index);
  }

  const callIn = (room: HubRoom) => letStrangerIn(store, room, ({ id }) => Boolean(roomWith(store, id)));

  memberEntered.on(store, ({ room, member }) => {
    // Played members leave here, so the viewers called in below neither start turns nor call in
    // more viewers.
    if (isPlayed(store, member.person)) return attend(actAs(store, member.person));
    if (!lively.has(room)) {
      const habit = { everyMs: ACTS_EVERY_MS, isWatched: () => isWatched(store, room) };
      lively.set(
        room,
        unprompted(store, habit, (turn) => actInAll(room, turn)),
      );
    }
    if (!isPlayed(store, room.owner)) return;
    // Zero or less when the room has enough viewers, and then the loop doesn't run.
    const missing = VIEWERS_OF_A_SEEDED_HOST - playedViewers(store, room).length;
    for (let count = 0; count < missing; count++) callIn(room);
    if (greeted.has(room)) return;
    // Marked before the timer fires, so a second visitor within the three seconds doesn't bring a
    // second greeting.
    greeted.add(room);
    clock.after(REPLIES_AFTER_MS, () => speak(store, room.owner, GREETING));
  });

  hubRoomEnded.on(store, (room) => {
    lively.get(room)?.();
    // While the entry stayed, actInAll would take the room for one that has its own turns.
    lively.delete(room);
  });

  // A host can ask those who are on air to join them, though nobody has looked in on them yet.
  liveRoomStarted.on(store, ({ isCast }) => {
    if (isCast) return;
    for (const room of roomsOnAir(store)) {
      // A room already in the hub is left as it is, so only those that nobody has opened are
      // opened here.
      const isShut = !store.get(hubRooms).has(liveIdOf(room));
      if (room.isCast && room.accessType === 'public' && isShut) openCastRoom(store, room);
    }
  });
}
