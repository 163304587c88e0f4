/*
 * Holds the sandbox's people and their sessions, and decides who a token belongs to. A newcomer is
 * added by welcome, openSession hands out a pair of tokens, personWithToken checks the access
 * token, and renewSession trades the refresh token for a new pair. Sessions are changed in place,
 * so replacing or marking one takes effect at the next check of its token. Disabled people are
 * refused at each of these session steps.
 */
import { randomBytes } from 'node:crypto';
import { Refusal } from './refusal';
import { type Store, shelf } from './store';

/** Signs everybody in. */
export const CODE = '123456';

export type Provider = 'phone' | 'google' | 'apple' | 'wechat';

export interface Person {
  /** 32 lower-case hexadecimal digits: chat and live rooms take no other ids. */
  id: string;
  userIdDisplay: string;
  name: string;
  email: string | null;
  phoneNumber: string | null;
  avatarUrl: string | null;
  provider: Provider;
  /**
   * Null until the terms are signed: welcome starts people at null, while the seeded ones have
   * version 1.
   */
  termSignedVer: number | null;
  termSignedAt: string | null;
  masterStatus: 'not_applied' | 'pending' | 'approved' | 'rejected';
  /**
   * Any date here blocks the person; it is not compared with the clock.
   */
  disabledAt: string | null;
  /** The accounts of other providers that sign this person in. */
  linked: Partial<Record<Exclude<Provider, 'phone'>, string>>;
  about: About;
}

/** Somebody who has proved who they are and hasn't joined yet. */
export type Arrival = Pick<Person, 'name' | 'provider'> & Partial<Omit<Person, 'id'>>;

/** What people write about themselves. */
export interface About {
  bio: string | null;
  birthDate: string | null;
  /**
   * A full date and time with its offset, such as 1996-04-18T07:30+08:00, not just the hour.
   */
  birthTime: string | null;
  gender: 'male' | 'female' | null;
  nationality: 'china' | 'malaysia' | null;
  zodiacSign: string | null;
  language: string | null;
  expertise: string | null;
}

interface Session {
  personId: string;
  deviceId: string;
  accessToken: string;
  refreshToken: string;
  /**
   * Nothing here times a session out: "expired" is set only through markSessions. An expired
   * session can be renewed, a replaced one can't.
   */
  state: 'open' | 'expired' | 'replaced';
}

const NOTHING_YET: About = {
  bio: null,
  birthDate: null,
  birthTime: null,
  gender: null,
  nationality: null,
  zodiacSign: null,
  language: null,
  expertise: null,
};

/**
 * 24 random bytes give 32 characters that fit in a URL without escaping.
 */
export const newToken = () => randomBytes(24).toString('base64url');
export const newId = () => randomBytes(16).toString('hex');
/**
 * Leaves digits only, so "+60 12-300 0001" and "60123000001" compare as equal.
 */
export const digitsOf = (phoneNumber: string | null) => phoneNumber?.replace(/\D/g, '') ?? '';

/**
 * Defaults to spread first, so that whatever follows can override them. They describe somebody who
 * has signed the terms, which is why welcome sets both term fields back to null.
 */
const joined = {
  email: null,
  avatarUrl: null,
  provider: 'phone',
  termSignedVer: 1,
  termSignedAt: '2026-01-05T08:00:00.000Z',
  masterStatus: 'not_applied',
  disabledAt: null,
  linked: {},
} satisfies Partial<Person>;

/** The people who are there when the sandbox starts. Any other phone number is somebody new. */
export const LIN: Person = {
  ...joined,
  id: '5b1f0c9a7e3d4826a1c4f0d2b7e96a10',
  userIdDisplay: '10000001',
  name: 'Lin Yue',
  phoneNumber: '+60123000001',
  about: {
    ...NOTHING_YET,
    bio: 'Tea, tides and the night sky.',
    birthDate: '1996-04-18',
    birthTime: '1996-04-18T07:30+08:00',
    gender: 'female',
    nationality: 'malaysia',
    zodiacSign: 'aries',
    language: 'en',
  },
};
export const CHEN: Person = {
  ...joined,
  id: '8c27d4e1f05b4b9f9d3e6a71c0b8f2e4',
  userIdDisplay: '10000002',
  name: 'Master Chen',
  phoneNumber: '+60123000002',
  masterStatus: 'approved',
  about: {
    ...NOTHING_YET,
    bio: 'Thirty years of reading bazi charts.',
    birthDate: '1968-11-02',
    birthTime: '1968-11-02T23:10+08:00',
    gender: 'male',
    nationality: 'china',
    zodiacSign: 'scorpio',
    language: 'zh-CN',
    expertise: 'Bazi and feng shui',
  },
};
export const NEWCOMER_PHONE = '+60123000009';

/**
 * The seeds are cloned so that changes to a stored person don't reach LIN and CHEN themselves.
 */
const people = shelf(() => new Map([LIN, CHEN].map((person) => [person.id, structuredClone(person)])));
const sessions = shelf(() => new Set<Session>());

export const findPerson = (store: Store, matches: (person: Person) => boolean) =>
  [...store.get(people).values()].find(matches);

export const personByPhone = (store: Store, phoneNumber: string) =>
  findPerson(store, (person) => digitsOf(person.phoneNumber) === digitsOf(phoneNumber));

export function welcome(store: Store, newcomer: Arrival): Person {
  const everybody = store.get(people);
  // The newcomer's fields come last and win over the defaults. The display id counts on from the
  // size of the map: with the two seeded people there, the next is 10000003.
  const person: Person = {
    ...joined,
    id: newId(),
    userIdDisplay: String(10_000_001 + everybody.size),
    phoneNumber: null,
    termSignedVer: null,
    termSignedAt: null,
    about: NOTHING_YET,
    ...newcomer,
  };
  everybody.set(person.id, person);
  return person;
}

/** Opens a session on this device. A person has one device at a time: the one before is told that it was replaced. */
export function openSession(store: Store, person: Person, deviceId: string): Session {
  // Checked before the loop, so a disabled person's attempt doesn't replace the session on another
  // device.
  refuseDisabled(person);
  for (const session of store.get(sessions)) {
    // Sessions on the same device keep their state, so signing in again there doesn't end the
    // earlier one.
    if (session.personId === person.id && session.deviceId !== deviceId) session.state = 'replaced';
  }
  const session: Session = {
    personId: person.id,
    deviceId,
    accessToken: newToken(),
    refreshToken: newToken(),
    state: 'open',
  };
  store.get(sessions).add(session);
  return session;
}

/** Turns both tokens over. The old ones are worth nothing afterwards. */
export function renewSession(store: Store, refreshToken: string) {
  const session = [...store.get(sessions)].find((one) => one.refreshToken === refreshToken);
  const person = session && store.get(people).get(session.personId);
  // Covers both an unknown token and a session whose person is gone.
  if (!person) throw new Refusal(401, 'REFRESH_TOKEN_INVALID', 'Please sign in again.');
  refuseDisabled(person);
  if (session.state === 'replaced') throw replaced();
  // Brings an expired session back to life. The session stays the same object in the set and only
  // its tokens change.
  session.state = 'open';
  session.accessToken = newToken();
  session.refreshToken = newToken();
  return { person, session };
}

export function closeSession(store: Store, refreshToken: string) {
  const open = store.get(sessions);
  // A Set allows deletion during its own loop. An unknown token changes nothing.
  for (const session of open) if (session.refreshToken === refreshToken) open.delete(session);
}

/** Who holds this access token. Refuses one that is unknown, old or replaced. */
export function personWithToken(store: Store, accessToken: string | undefined): Person {
  // A missing token is undefined and matches no session, so it ends in the same refusal as an
  // unknown one.
  const session = [...store.get(sessions)].find((one) => one.accessToken === accessToken);
  const person = session && store.get(people).get(session.personId);
  if (!person) throw new Refusal(401, 'ACCESS_TOKEN_INVALID', 'Please sign in.');
  refuseDisabled(person);
  // The order decides which reason is told: disabled comes before replaced, and replaced before
  // expired. The code for an expired token is its own, apart from that of an unknown one.
  if (session.state === 'replaced') throw replaced();
  if (session.state === 'expired') throw new Refusal(401, 'ACCESS_TOKEN_EXPIRED', 'The access token is old.');
  return person;
}

/**
 * Overwrites every session of the person whatever its state, so passing "open" also revives
 * replaced ones.
 */
export function markSessions(store: Store, person: Person, state: Session['state']) {
  for (const session of store.get(sessions)) if (session.personId === person.id) session.state = state;
}

function refuseDisabled(person: Person) {
  if (person.disabledAt) throw new Refusal(401, 'ACCOUNT_DISABLED', 'This account is disabled.');
}

const replaced = () => new Refusal(401, 'DEVICE_SESSION_REPLACED', 'You are signed in on another device.');
