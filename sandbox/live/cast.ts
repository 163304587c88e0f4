import { actAs } from '../cast/actor';
import { say } from '../cast/speech';
import { type HubRoom, isOwner, type Member } from '../live-hub/room';
import { LISTENERS } from '../people/listeners';
import { MASTER_PEOPLE } from '../people/masters';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import { connectionOf } from '../relay/logins';
import type { Store } from '../store';
import { lineIn, spoken } from '../voice-rooms/lines';
import type { Line } from '../voice-rooms/words';

const languageOf = ({ language }: Person) => language ?? 'en';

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

export function speak(store: Store, person: Person, line: Line | undefined) {
  if (line) say(store, person, spoken(line, languageOf(person)));
}

export const write = (store: Store, room: HubRoom, person: Person, line: Line | undefined) =>
  attempt(store, room, person, 'sendTextMessage', { text: lineIn(line, languageOf(person)) });
