/*
 * Runs the played hosts and viewers of the live rooms, with a conversation per room that supplies
 * what they say. Entries, pushes, gifts, battles and timed turns each lead to a line or a request:
 * lines for the chat go through write or comment, spoken ones through speak, and requests through
 * attempt. Speech marked as awaited takes its turn to be heard, while other speech is dropped if
 * somebody is speaking. The first real member starts a room's turns, kept in lively until the room
 * ends, and a played member gets one push listener through attend.
 */
import { LIVE_DEVICES, LIVE_MESSAGES, type LiveMessages } from '@orlavo/shared-types/relay';
import { type Actor, actAs } from '../../cast/actor';
import { isTimeToWrite, liveliness, unprompted } from '../../cast/lively';
import { goOnAir } from '../../cast/speech';
import { answerByChart } from '../../cast/talk/answer-by-chart';
import { fillIn } from '../../cast/talk/conversation';
import { LIVE_GREETINGS } from '../../cast/talk/courtesies';
import { gatherLetters } from '../../cast/talk/gather-letters';
import type { Sandbox } from '../../domain';
import type { Translated } from '../../languages';
import { nameOfGift } from '../../live-gifts/names';
import { openCastRoom } from '../../live-hub/cast';
import { type Battle, battleEnded, battleOf, battleStarted } from '../../live-hub/linked-hosts/battles';
import { linkedRooms } from '../../live-hub/linked-hosts/links';
import {
  giftSent,
  type HubRoom,
  hubRoomEnded,
  hubRooms,
  isOwner,
  isVoiceLive,
  memberEntered,
  roomWith,
  seatOf,
} from '../../live-hub/room';
import { VOICE } from '../../relay/channels';
import { addSupport } from '../boards/support';
import { liveIdOf } from '../room';
import { liveRoomStarted, roomsOnAir } from '../rooms';
import {
  attempt,
  comment,
  conversationIn,
  isPlayed,
  isWatched,
  letStrangerIn,
  playedViewers,
  speak,
  write,
} from './cast';
import { CHEERS, CLOSES, OPENS, WRITTEN_IN_BATTLE } from './talks/battles';

const REPLIES_AFTER_MS = 3000;
const THANKS_AFTER_MS = 1500;
const BATTLE_LINE_MS = 5000;
const ACTS_EVERY_MS = 6000;
const VIEWERS_OF_A_SEEDED_HOST = 4;
const GUESTS_OF_A_SEEDED_HOST = 2;
const VIEWERS_OF_A_REAL_HOST = 5;
/** So many lines whoever comes first finds in the chat. */
const WRITTEN_BEFORE = 3;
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

/**
 * Compares the owner with the strongest of the others, not with their sum: 5 against 3 and 4 is
 * won, 5 against 3 and 5 is drawn. An owner without a score counts as 0.
 */
function outcomeFor({ scores }: Battle, ownerId: string): keyof typeof CLOSES {
  const own = scores.get(ownerId) ?? 0;
  // With no other score on record this is -Infinity, so the outcome is 'won'.
  const best = Math.max(...[...scores].filter(([id]) => id !== ownerId).map(([, score]) => score));
  if (own === best) return 'drawn';
  return own > best ? 'won' : 'lost';
}

/** The seeded hosts and viewers of the live rooms. */
export default function castOfLiveRooms({ store, clock }: Sandbox) {
  const attentive = new Set<Actor>();
  const answerLater = gatherLetters(clock, REPLIES_AFTER_MS);
  const greetedIn = new WeakMap<HubRoom, Set<string>>();
  const lively = new Map<HubRoom, () => void>();

  function answerChat(room: HubRoom, { messages }: LiveMessages) {
    for (const { sender, textContent } of messages) {
      const asker = room.members.get(sender.userID);
      // Played people's messages are skipped, which keeps the host from answering the cast or
      // their own written answer. So are messages without text and those of people who have left.
      if (!textContent || !asker || isPlayed(store, asker.person)) continue;
      const { person } = asker;
      // The member is handed over along with the text, so that the wait belongs to one asker and
      // two people who write at once are not mixed in one answer.
      answerLater(asker, textContent, (letters) => {
        const byChart = (message: string) => answerByChart(store, person, message);
        // One answer is both written and spoken, so chat and voice agree. Asking for the reply
        // twice could move the conversation on and give two different lines.
        const answer = conversationIn(store, room).reply(letters, person.name, byChart);
        write(store, room, room.owner, answer);
        speak(store, room, answer, { isAwaited: true });
      });
    }
  }

  /** Whoever of them gets a seat is heard. */
  function openMicrophone({ person, call }: Actor, room: HubRoom) {
    const member = room.members.get(person.id);
    // Being seated isn't enough: the member must also be allowed a microphone and not have one
    // open, since the seat list may be pushed again later.
    if (!seatOf(room, person.id) || !member?.mayOpenMicrophone || member.microphone) return;
    goOnAir(actAs(store, person), room.info.liveID, VOICE);
    call(LIVE_DEVICES, { microphone: true, camera: false });
  }

  /** A host takes whoever asks for a seat. */
  function seatApplicants(room: HubRoom, applicants: { userID: string }[]) {
    if (applicants.length === 0) return;
    clock.after(REPLIES_AFTER_MS, () => {
      for (const { userID } of applicants) attempt(store, room, room.owner, 'acceptApplication', { userID });
    });
  }

  function attend(actor: Actor) {
    // Without this a person who enters a second room would get a second listener and do everything
    // twice.
    if (attentive.has(actor)) return;
    attentive.add(actor);
    const { person } = actor;
    actor.onPush((key, value) => {
      // Looked up at each push, because the listener stays when the person moves on to another
      // room. Pushes that come while they are in no room are ignored.
      const room = roomWith(store, person.id);
      if (!room) return;
      if (key === LIVE_MESSAGES && isOwner(room, person)) return answerChat(room, value as LiveMessages);
      if (typeof key === 'string') return;
      if (key.name === 'seatList' && !isOwner(room, person)) return openMicrophone(actor, room);
      if (key.name === 'applicants' && isOwner(room, person))
        return seatApplicants(room, (value as { applicants: { userID: string }[] }).applicants);
      const reply = REPLIES[key.name]?.(value as Payload);
      // The room is the one found when the request came. If it has ended by the time the timer
      // fires, attempt swallows the refusal.
      if (reply) clock.after(REPLIES_AFTER_MS, () => attempt(store, room, person, ...reply));
    });
  }

  function speakInBattle({ rooms }: Battle, room: HubRoom, lines: readonly Translated[]) {
    // In a battle of more than two rooms, the first other one in the list is named as the rival.
    const rival = rooms.find((one) => one !== room)?.owner.name ?? '';
    const line = conversationIn(store, room).next(lines);
    if (line && isPlayed(store, room.owner)) speak(store, room, fillIn(line, { rival: () => rival }));
  }

  function act(room: HubRoom, turn: number) {
    const { owner, record } = room;
    const viewers = playedViewers(store, room);
    const isOwnRoom = !isPlayed(store, owner);
    const wanted = isOwnRoom ? VIEWERS_OF_A_REAL_HOST : VIEWERS_OF_A_SEEDED_HOST;
    const isOpenToAll = !isOwnRoom || record.accessType === 'public';
    // A real host's room gets played viewers only if it is public. While viewers are lacking, this
    // takes turns that are also the host's, such as turn 12.
    if (isOpenToAll && viewers.length < wanted && turn % 3 === 0) return callIn(room);
    const battle = battleOf(store, room);
    const { byHost } = conversationIn(store, room);
    // Each fourth turn is the host's: a cheer in a battle, otherwise the next line of their own
    // talk. A real host is never spoken for.
    if (!isOwnRoom && turn % 4 === 0)
      return battle ? speakInBattle(battle, room, CHEERS) : speak(store, room, byHost());
    // Without viewers the index is NaN, the viewer is undefined and the turn ends.
    const viewer = viewers[turn % viewers.length]?.person;
    if (!viewer) return;
    if (isOwnRoom && turn === APPLIES_AT_TURN) return attempt(store, room, viewer, 'applyForSeat');
    // Outside a battle this is turn 5, 12, 19 and so on, though a seeded host has already taken
    // turn 12. In a battle it is every even turn that gets this far.
    if (battle ? turn % 2 === 0 : turn % 7 === 5) {
      // Halving lets even turns reach odd places: turn 6 gives 3, the lantern, and turn 10 gives 5
      // % 4 = 1, the tea.
      const giftID = GIFTS[Math.floor(turn / 2) % GIFTS.length];
      return attempt(store, room, viewer, 'sendGift', { giftID, count: 1 });
    }
    if (turn % 5 === 1) {
      // Turn 1 gives 2 likes and turn 11 gives 4; the count stays between one and four.
      const count = 1 + (turn % 4);
      attempt(store, room, viewer, 'sendLike', { count });
      return addSupport(store, record, viewer, { likes: count });
    }
    // Battles fill every turn left over with their own lines. Outside one, no list is passed and
    // the conversation picks from its usual chat.
    if (battle || isTimeToWrite(turn)) comment(store, room, battle && WRITTEN_IN_BATTLE);
  }

  /** Whoever is on screen with this host has viewers of their own, who take sides in a battle. */
  function actInAll(room: HubRoom, turn: number) {
    // Rooms with turns of their own are left to them, so no room is acted in twice. The index
    // shifts the turn, so that linked rooms do different things at the same moment.
    for (const [index, one] of linkedRooms(store, room).entries())
      if (one === room || !lively.has(one)) act(one, turn + index);
  }

  const callIn = (room: HubRoom) => letStrangerIn(store, room, ({ id }) => Boolean(roomWith(store, id)));

  /** Whoever comes to a voice room sees others come up to talk. */
  function bringUp(room: HubRoom) {
    // An application reaches the host as a push, seatApplicants accepts it three seconds later,
    // and the new seat list makes openMicrophone put the guest on air.
    for (const { person } of playedViewers(store, room).slice(0, GUESTS_OF_A_SEEDED_HOST))
      attempt(store, room, person, 'applyForSeat');
  }

  memberEntered.on(store, ({ room, member }) => {
    // Viewers called in further down come through this same event. Leaving here keeps them from
    // being greeted or from calling in others.
    if (isPlayed(store, member.person)) return attend(actAs(store, member.person));
    if (!lively.has(room)) {
      const habit = { everyMs: ACTS_EVERY_MS, isWatched: () => isWatched(store, room) };
      lively.set(
        room,
        unprompted(store, habit, (turn) => actInAll(room, turn)),
      );
    }
    if (!isPlayed(store, room.owner)) return;
    const missing = VIEWERS_OF_A_SEEDED_HOST - playedViewers(store, room).length;
    // This has to come before the first comments, which need a played viewer to write them. A
    // listener who has joined counts as busy on the next pass, so different people come.
    for (let count = 0; count < missing; count++) callIn(room);
    // Judged by text alone: a room whose messages have none still gets its opening lines, and one
    // with any text doesn't get them again.
    const isSilent = !room.messages.some(({ textContent }) => textContent);
    if (isSilent) {
      for (let line = 0; line < WRITTEN_BEFORE; line++) comment(store, room);
      if (isVoiceLive(room) && store.get(liveliness).isLively) bringUp(room);
    }
    // Greetings are remembered by person and room, so somebody who leaves and returns isn't
    // greeted twice, while a new room greets them afresh. The weak map lets the names go with the
    // room.
    const greeted = greetedIn.get(room) ?? new Set();
    greetedIn.set(room, greeted);
    if (greeted.has(member.person.id)) return;
    greeted.add(member.person.id);
    // Composed on arrival, so the name is that of the member who entered, even if others come
    // during the wait.
    const greeting = conversationIn(store, room).greeting(member.person.name, LIVE_GREETINGS);
    clock.after(REPLIES_AFTER_MS, () => speak(store, room, greeting, { isAwaited: true }));
  });

  // In a battle, only a real viewer's gift is more than a point.
  giftSent.on(store, ({ room, sender, giftID }) => {
    if (!isPlayed(store, room.owner) || (battleOf(store, room) && isPlayed(store, sender))) return;
    const { thanks } = conversationIn(store, room);
    const line = thanks(sender.name, (language) => nameOfGift(giftID, language));
    clock.after(THANKS_AFTER_MS, () => speak(store, room, line, { isAwaited: true }));
  });

  /** The hosts speak by turns: each is heard in the other's room. */
  const speakByTurns = (battle: Battle, lineFor: (room: HubRoom) => readonly Translated[]) =>
    battle.rooms.forEach((room, index) => {
      // The first host speaks after 1.5 seconds, the second after 6.5, a third after 11.5. The
      // lines are picked when the timer fires, and a real host's turn passes in silence.
      clock.after(THANKS_AFTER_MS + index * BATTLE_LINE_MS, () => speakInBattle(battle, room, lineFor(room)));
    });

  battleStarted.on(store, (battle) => speakByTurns(battle, () => OPENS));
  battleEnded.on(store, (battle) =>
    speakByTurns(battle, ({ owner }) => [CLOSES[outcomeFor(battle, owner.id)]]),
  );

  hubRoomEnded.on(store, (room) => {
    lively.get(room)?.();
    // Dropping the entry also lets go of the room, which this map would otherwise hold on to.
    lively.delete(room);
  });

  // A host can ask those who are on air to join them, though nobody has looked in on them yet.
  liveRoomStarted.on(store, ({ isCast }) => {
    if (isCast) return;
    for (const room of roomsOnAir(store)) {
      // Rooms already in the hub keep their state, as only those missing from it are opened.
      const isShut = !store.get(hubRooms).has(liveIdOf(room));
      if (room.isCast && room.accessType === 'public' && isShut) openCastRoom(store, room);
    }
  });
}
