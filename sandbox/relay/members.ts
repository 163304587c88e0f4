/*
 * Holds who is in which channel, and works out what each member publishes, whom they reach and how
 * they appear to others. Everything is derived from the `members` and `joinedChannels` sets at
 * each call, so a change there shows in the next answer. Nothing here announces such a change:
 * telling a member something takes a call to `tellMember`.
 */
import {
  CHANNEL_EVENTS,
  type ChannelEvent,
  type ChannelMember,
  type Tracks,
} from '@orlavo/shared-types/relay';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import type { Connection } from './connections';

export interface Admission {
  uid: number;
  /**
   * The upper limit on what is published, whatever the member wants.
   */
  mayPublish: Tracks;
}

/** Somebody who is in a channel now. */
export interface Member {
  channel: string;
  person: Person;
  connection: Connection;
  admission: Admission;
  /** Came in by their login, and leaves with it. */
  byLogin: boolean;
  /**
   * What the member asks to send. It takes effect only as far as the admission allows.
   */
  wanted: Tracks;
}

export const members = shelf(() => new Set<Member>());
/** Channels whose publishers reach each other's members. */
export const joinedChannels = shelf(() => new Set<[string, string]>());

export const membersOf = (store: Store, channel: string) =>
  [...store.get(members)].filter((member) => member.channel === channel);

/**
 * A list, because one person may be in several channels at a time.
 */
export const membershipsOf = (store: Store, personId: string) =>
  [...store.get(members)].filter((member) => member.person.id === personId);

export const memberOf = (store: Store, channel: string, personId: string) =>
  membersOf(store, channel).find((member) => member.person.id === personId);

/**
 * With both tracks wanted but only audio allowed, this gives audio true and video false.
 */
export const publishedBy = ({ wanted, admission: { mayPublish } }: Member): Tracks => ({
  audio: wanted.audio && mayPublish.audio,
  video: wanted.video && mayPublish.video,
});

export const isPublishing = (member: Member) => Object.values(publishedBy(member)).includes(true);

/** Everybody else in the member's channel and in those that are joined to it. */
export function neighboursOf(store: Store, { channel, person }: Member): Member[] {
  // Joins reach one step only. With A joined to B and B to C, a member in A reaches B but not C.
  const pairs = [...store.get(joinedChannels)].filter((pair) => pair.includes(channel));
  const reached = new Set([channel, ...pairs.flat()]);
  // Compares persons and not members, so somebody who is in two joined channels isn't their own
  // neighbour.
  return [...store.get(members)].filter(
    (other) => reached.has(other.channel) && other.person.id !== person.id,
  );
}

export function describeMember(member: Member): ChannelMember {
  const { person, connection, admission, channel } = member;
  // Used only for a cast member. Any gender but "male" gives "high".
  const voice = person.gender === 'male' ? 'low' : 'high';
  return {
    userId: person.id,
    uid: admission.uid,
    channel,
    ...publishedBy(member),
    ...(connection.isCast && { cast: { avatarUrl: person.avatarUrl, voice } }),
  };
}

/**
 * The conditional type applies `Omit` to each event of the union separately. On the union as a
 * whole, it would keep only the fields that all events share.
 */
type WithoutChannel<Event> = Event extends unknown ? Omit<Event, 'channel'> : never;

/**
 * `channel` comes last, so it is the member's own whatever the event holds.
 */
export const tellMember = ({ connection, channel }: Member, event: WithoutChannel<ChannelEvent>) =>
  connection.push(CHANNEL_EVENTS, { ...event, channel });
