/*
 * Keeps everybody in one map by id, filled from the seed lists, and finds or adds people. At
 * sign-in personOf looks for the account that a proof opens; when it gives undefined there is none
 * yet, and join can make one. Lookups hand out the stored objects, so changes to them are changes
 * to the store.
 */
import { randomBytes } from 'node:crypto';
import type { SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import { CROWD } from './crowd';
import { FRIENDS } from './friends';
import { LISTENERS } from './listeners';
import { MASTER_PEOPLE } from './masters';
import type { Person } from './person';
import { PEOPLE } from './seed';

/** Somebody who has proved who they are and hasn't joined yet. */
export type Newcomer = Pick<Person, 'name' | 'provider'> &
  Partial<Pick<Person, 'email' | 'phoneNumber' | 'invitedBy' | 'linked'>>;

/** Whoever signs in by phone has told no name yet. */
export const newcomerByPhone = (phoneNumber: string): Newcomer => ({
  name: `User ${digitsOf(phoneNumber).slice(-4)}`,
  provider: 'phone',
  phoneNumber,
});

/**
 * Each seed is cloned, so the exported constants keep their first values. A repeated id would
 * leave only the later person.
 */
const people = shelf(
  () =>
    new Map(
      [...PEOPLE, ...FRIENDS, ...MASTER_PEOPLE, ...LISTENERS, ...CROWD].map((person) => [
        person.id,
        structuredClone(person),
      ]),
    ),
);

export const newId = () => randomBytes(16).toString('hex');
export const digitsOf = (phoneNumber: string | null) => phoneNumber?.replace(/\D/g, '') ?? '';

export const everybody = (store: Store) => [...store.get(people).values()];
/** For switches, which name people by their phone numbers. */
export function knownPerson(store: Store, phoneNumber: string): Person {
  const person = personByPhone(store, phoneNumber);
  if (!person) throw new Refusal(404, 'NOT_FOUND', `Nobody has the number ${phoneNumber}`);
  return person;
}

export const personById = (store: Store, id: string) => store.get(people).get(id);
export const personByPhone = (store: Store, phoneNumber: string) =>
  everybody(store).find((person) => digitsOf(person.phoneNumber) === digitsOf(phoneNumber));

/** The account that this proof of identity opens. Refuses a phone number that belongs to somebody else. */
export function personOf(store: Store, { provider, phoneNumber, linked = {} }: Newcomer): Person | undefined {
  // For a phone sign-in the number alone decides. For other providers it serves only to find a
  // conflict.
  const byPhone = phoneNumber ? personByPhone(store, phoneNumber) : undefined;
  if (provider === 'phone') return byPhone;
  const known = personByIdentity(store, provider, linked[provider]?.subject);
  // Also refuses when the identity is new but the number already has an account, so the two are
  // never joined silently.
  if (byPhone && byPhone !== known) throw phoneTaken();
  return known;
}

/**
 * Without the test of subject, a missing one would equal the missing link of the first person who
 * never linked this provider.
 */
export const personByIdentity = (store: Store, provider: SocialPhoneBindingProvider, subject?: string) =>
  everybody(store).find((person) => subject && person.linked[provider]?.subject === subject);

export const phoneTaken = () =>
  new Refusal(409, 'PHONE_BINDING_CONFLICT', 'This number belongs to another account.', {
    status: 'phone_binding_conflict',
  });

/**
 * Doesn't look for an existing account, so that must be done first. The newcomer's fields come
 * last and replace the nulls above them.
 */
export function join(store: Store, newcomer: Newcomer): Person {
  const id = newId();
  const person: Person = {
    id,
    userIdDisplay: String(10_000_001 + store.get(people).size),
    email: null,
    phoneNumber: null,
    avatarUrl: null,
    termSignedVer: null,
    termSignedAt: null,
    masterStatus: 'not_applied',
    disabledAt: null,
    inviteCode: String(1000 + store.get(people).size),
    invitedBy: null,
    joinedAt: store.clock.iso(),
    linked: {},
    bio: null,
    ...newcomer,
  };
  store.get(people).set(id, person);
  return person;
}
