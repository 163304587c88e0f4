/*
 * Keeps birth profiles on a store shelf and holds a person's account in step with their own
 * profile. A new or edited profile flows to the account through changeAccount, and an edited
 * account flows back through changeOwnProfile. Both write into the existing objects, so whoever
 * holds a reference sees the change.
 */
import type { CreateUserProfileRequest, UserProfile } from '@orlavo/shared-types/profile';
import { computeZodiacSignFromBirthDate } from '../../src/features/user-profile/public/zodiac-sign';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { withTimezone } from '../places/gazetteer';
import { type Store, shelf } from '../store';
import { PROFILES } from './seed';

/**
 * Deep copies, because profiles are later changed in place and those edits must not reach
 * PROFILES.
 */
export const profiles = shelf(
  () => new Map(PROFILES.map((profile) => [profile.id, structuredClone(profile)])),
);

export const profilesOf = (store: Store, { id }: Pick<Person, 'id'>) =>
  [...store.get(profiles).values()].filter(({ userId }) => userId === id);

/** A person's first profile is their own. */
export function addProfile(store: Store, person: Person, fields: CreateUserProfileRequest): UserProfile {
  const now = store.clock.iso();
  // The count is taken before this profile is stored: with none there, 0 === 0 makes it the
  // default, while a second one sees 1.
  const profile: UserProfile = {
    ...fields,
    birthPlace: withTimezone(fields.birthPlace),
    currentResidence: withTimezone(fields.currentResidence),
    id: newId(),
    userId: person.id,
    relationship: fields.relationship ?? null,
    avatarUrl: fields.avatarUrl ?? null,
    defaultUserProfile: profilesOf(store, person).length === 0,
    createdAt: now,
    updatedAt: now,
  };
  store.get(profiles).set(profile.id, profile);
  // Works on the object just stored, so a picture borrowed from the account also shows in the
  // result.
  changeAccount(person, profile);
  return profile;
}

/** An account and its own birth profile are about the same person: what changes in one changes in the other. */
export function changeOwnProfile(store: Store, person: Person) {
  const own = profilesOf(store, person).find(({ defaultUserProfile }) => defaultUserProfile);
  if (!own) return;
  const { name, avatarUrl, gender, birthTime } = person;
  Object.assign(own, { name: name.slice(0, 20).trim(), avatarUrl });
  // Object.assign skips null and other falsy sources, so an account without a gender or birth time
  // leaves the profile's value standing.
  Object.assign(own, gender && { gender }, birthTime && { birthTime });
}

export function changeAccount(person: Person, profile: UserProfile) {
  if (!profile.defaultUserProfile) return;
  // A profile without a picture takes the account's, and leaves that alone.
  profile.avatarUrl ??= person.avatarUrl;
  const { name, avatarUrl, gender, birthTime } = profile;
  // Cuts the date as written, without going through UTC: '1996-04-18T07:30+08:00' gives
  // '1996-04-18', where a UTC date would be the 17th.
  const birthDate = birthTime.slice(0, 10);
  const zodiacSign = computeZodiacSignFromBirthDate(birthDate) ?? null;
  Object.assign(person, { name, avatarUrl, gender, birthTime, birthDate, zodiacSign });
}
