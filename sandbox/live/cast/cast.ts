import { actAs } from '../../cast/actor';
import { sayIfQuiet, sayNext } from '../../cast/floor';
import { spokenIn } from '../../cast/speech';
import { WRITTEN_TO_A_HOST } from '../../cast/talk/anybody';
import { type Conversation, converse, fillIn } from '../../cast/talk/conversation';
import { castMemory } from '../../cast/talk/memory';
import { readIn, type Translated } from '../../languages';
import { type HubRoom, isOwner, type Member } from '../../live-hub/room';
import { LISTENERS } from '../../people/listeners';
import { MASTER_PEOPLE } from '../../people/masters';
import { personById } from '../../people/people';
import type { Person } from '../../people/person';
import { languageOf } from '../../people/reading-languages';
import { connectionOf } from '../../relay/logins';
import { type Store, shelf } from '../../store';
import { learnPhrase } from '../../translation/phrase-book';
import { TALKS } from './talks';

const ROLES = new Set([...MASTER_PEOPLE, ...LISTENERS].map(({ id }) => id));

/** One of the cast, and nobody is signed in as them. */
export const isPlayed = (store: Store, { id }: Person) =>
  ROLES.has(id) && connectionOf(store, id)?.isCast === true;

const membersWhere = ({ members }: HubRoom, matches: (member: Member) => boolean) =>
  [...members.values()].filter(matches);

export const isWatched = (store: Store, room: HubRoom) =>
  membersWhere(room, ({ person }) => !isPlayed(store, person)).length > 0;

export const playedViewers = (store: Store, room: HubRoom) =>
  membersWhere(room, ({ person }) => isPlayed(store, person) && !isOwner(room, person));

/** Does what any window could ask for. It may have become impossible: the live is over, or they were muted. */
export function attempt(store: Store, { info }: HubRoom, person: Person, name: string, params: object = {}) {
  try {
    actAs(store, person).call(name, { liveID: info.liveID, ...params });
  } catch {
    // Then they let it be.
  }
}

/** A stranger who is in no live yet. */
export function letStrangerIn(store: Store, room: HubRoom, isBusy: (person: Person) => boolean) {
  const stranger = LISTENERS.find((one) => !isBusy(one));
  const person = stranger && personById(store, stranger.id);
  if (!person) return;
  room.record.admitted.add(person.id);
  attempt(store, room, person, 'joinLive');
}

/** Aloud, with the other languages as captions. What nobody waits for is left out while another speaks. */
export function speak(
  store: Store,
  { info, record, owner }: HubRoom,
  line: Translated | undefined,
  { isAwaited = false } = {},
) {
  const speakUp = isAwaited ? sayNext : sayIfQuiet;
  const language = TALKS[record.roomId]?.language ?? owner.language ?? 'en';
  if (line) speakUp(store, info.liveID, owner, spokenIn(language, line));
}

/** In the language of whoever has come last to read it. */
export function write(store: Store, room: HubRoom, person: Person, line: Translated | undefined) {
  if (!line) return;
  const reader = membersWhere(room, (member) => !isPlayed(store, member.person)).at(-1)?.person;
  learnPhrase(store, line);
  attempt(store, room, person, 'sendTextMessage', {
    text: readIn(line, reader && languageOf(store, reader.id)),
  });
}

const conversations = shelf(() => new Map<string, Conversation>());

/** In a live of a real person, the cast only listen, ask and agree. */
export function conversationIn(store: Store, { record: { roomId } }: HubRoom): Conversation {
  const talk = TALKS[roomId] ?? { host: [], guests: [], chat: WRITTEN_TO_A_HOST, answers: [] };
  const conversation = store.get(conversations).get(roomId) ?? converse(talk, store.get(castMemory));
  store.get(conversations).set(roomId, conversation);
  return conversation;
}

/** The next line of the chat, by the one of the viewers whose manner it has. */
export function comment(store: Store, room: HubRoom, lines?: readonly Translated[]) {
  const viewers = playedViewers(store, room);
  if (viewers.length === 0) return;
  const { line, writer } = conversationIn(store, room).inChat(lines);
  const viewer = viewers[writer % viewers.length];
  if (viewer && line) write(store, room, viewer.person, fillIn(line, { host: () => room.owner.name }));
}
