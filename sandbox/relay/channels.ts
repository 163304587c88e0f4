import { type DataPacket, type ExpelReason, RELAY_CODE, type Tracks } from '@orlavo/shared-types/relay';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { topic } from '../topic';
import type { Connection } from './connections';
import { relink } from './links';
import {
  type Admission,
  joinedChannels,
  type Member,
  memberOf,
  members,
  membersOf,
  neighboursOf,
  publishedBy,
  tellMember,
} from './members';
import { forbidden, RelayRefusal } from './refusal';

export const NOTHING: Tracks = { audio: false, video: false };
export const VOICE: Tracks = { audio: true, video: false };
export const VOICE_AND_PICTURE: Tracks = { audio: true, video: true };

type Presence = { channel: string; person: Person };

export const memberJoined = topic<Presence>();
/** After "lost" the person is likely to be back in a moment. */
export const memberLeft = topic<Presence & { reason: ExpelReason | 'left' | 'lost' }>();
const levelReported = topic<Presence & { level: number }>();

const admissions = shelf(() => new Map<string, Map<string, Admission>>());

export const admittedTo = (store: Store, channel: string) => [
  ...(store.get(admissions).get(channel)?.keys() ?? []),
];

/** Lets a person join, at first to listen only. Called again, it changes what is given, at once also for a member. */
export function admit(store: Store, channel: string, personId: string, terms: Partial<Admission> = {}) {
  const admitted = store.get(admissions).get(channel) ?? new Map<string, Admission>();
  const admission = admitted.get(personId) ?? { uid: 0, mayPublish: NOTHING };
  store.get(admissions).set(channel, admitted.set(personId, Object.assign(admission, terms)));
  relink(store);
}

export function removeMember(store: Store, member: Member, reason: ExpelReason | 'left' | 'lost') {
  if (!store.get(members).delete(member)) return;
  if (reason !== 'left' && reason !== 'lost') tellMember(member, { type: 'expelled', reason });
  relink(store);
  memberLeft.emit(store, { channel: member.channel, person: member.person, reason });
}

/** Takes the admission back, and puts the person out. */
export function expel(store: Store, channel: string, personId: string, reason: ExpelReason = 'removed') {
  store.get(admissions).get(channel)?.delete(personId);
  const member = memberOf(store, channel, personId);
  if (member) removeMember(store, member, reason);
}

export function closeChannel(store: Store, channel: string) {
  for (const pair of store.get(joinedChannels))
    if (pair.includes(channel)) store.get(joinedChannels).delete(pair);
  for (const personId of admittedTo(store, channel)) expel(store, channel, personId, 'closed');
  store.get(admissions).delete(channel);
  relink(store);
}

/** Those who publish in either channel are heard and seen in both. Gives back its own end. */
export function joinChannels(store: Store, one: string, other: string): () => void {
  const pair: [string, string] = [one, other];
  store.get(joinedChannels).add(pair);
  relink(store);
  return () => {
    store.get(joinedChannels).delete(pair);
    relink(store);
  };
}

interface Entry extends Presence {
  connection: Connection;
  byLogin: boolean;
  resume?: boolean;
}

/** For a person who has proved themselves. They take the place of their other window. */
export function enterChannel(store: Store, { resume, ...entry }: Entry) {
  const { channel, person, connection } = entry;
  const admission = store.get(admissions).get(channel)?.get(person.id);
  if (!admission) throw forbidden('Not admitted to this channel');
  const earlier = memberOf(store, channel, person.id);
  const isElsewhere = earlier && earlier.connection.windowId !== connection.windowId;
  if (resume && isElsewhere) throw new RelayRefusal(RELAY_CODE.kicked, 'Joined from another window');
  if (earlier && isElsewhere) tellMember(earlier, { type: 'expelled', reason: 'kicked' });
  if (earlier) store.get(members).delete(earlier);

  connection.provenIds.add(person.id);
  store.get(members).add({ ...entry, admission, wanted: NOTHING });
  relink(store);
  if (!earlier) memberJoined.emit(store, { channel, person });
}

export function reportLevel(store: Store, member: Member, level: number) {
  const { channel, person } = member;
  if (!publishedBy(member).audio) return;
  for (const listener of [member, ...neighboursOf(store, member)]) {
    tellMember(listener, { type: 'level', userId: person.id, level });
  }
  levelReported.emit(store, { channel, person, level });
}

/** A packet from one of the server's own users, such as a caption robot, to all members. A text goes as UTF-8. */
export function sendData(
  store: Store,
  channel: string,
  { data, ...sender }: Omit<DataPacket, 'data'> & { data: string | ArrayLike<number> },
) {
  const packet = { ...sender, data: Array.from(typeof data === 'string' ? Buffer.from(data) : data) };
  for (const member of membersOf(store, channel)) tellMember(member, { type: 'data', packet });
}
