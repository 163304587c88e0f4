/*
 * Keeps birth profiles in the store and serves each person their own. The default profile and the
 * account share name, picture, gender and birth time: adding or changing a profile passes through
 * `changeAccount`, while `changeOwnProfile` carries changes of the account the other way. Neither
 * calls the other, so a change is copied once.
 */
import {
  type CreateUserProfileRequest,
  createUserProfileRequestSchema,
  deleteUserProfileResponseSchema,
  type UserProfile,
  updateUserProfileRequestSchema,
  userProfileListResponseSchema,
  userProfileResponseSchema,
} from '@orlavo/shared-types/profile';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import { withTimezone } from '../gazetteer';
import { newId, type Person } from '../people/people';
import { PROFILES } from '../people/seed-profiles';
import { Refusal } from '../refusal';
import type { Sandbox } from '../server';
import { type Store, shelf } from '../store';

/**
 * Cloned, because profiles are changed in place and the changes would otherwise reach `PROFILES`
 * itself.
 */
const profiles = shelf(() => new Map(PROFILES.map((profile) => [profile.id, structuredClone(profile)])));

export const profilesOf = (store: Store, { id }: Pick<Person, 'id'>) =>
  [...store.get(profiles).values()].filter(({ userId }) => userId === id);

/** A person's first profile is their own. */
export function addProfile(store: Store, person: Person, fields: CreateUserProfileRequest): UserProfile {
  const now = new Date().toISOString();
  // `fields` come first, so that the id, owner and times set here win. The person's profiles are
  // counted before this one is stored; afterwards the count could not be 0, and nobody would get a
  // default.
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
  changeAccount(person, profile);
  return profile;
}

/** An account and its own birth profile are about the same person: what changes in one changes in the other. */
export function changeOwnProfile(store: Store, person: Person) {
  const own = profilesOf(store, person).find(({ defaultUserProfile }) => defaultUserProfile);
  if (!own) return;
  const { name, avatarUrl, gender, birthTime } = person;
  // The name is cut to 20 characters, then trimmed in case the cut leaves a space at the end.
  Object.assign(own, { name: name.slice(0, 20).trim(), avatarUrl });
  // `Object.assign` skips null and undefined, so a gender or birth time that the account lacks
  // leaves the profile's own.
  Object.assign(own, gender && { gender }, birthTime && { birthTime });
}

function changeAccount(
  person: Person,
  { defaultUserProfile, name, avatarUrl, gender, birthTime }: UserProfile,
) {
  if (!defaultUserProfile) return;
  // The birth date is the first ten characters of the birth time: "1990-05-01T08:00" gives
  // "1990-05-01".
  Object.assign(person, { name, avatarUrl, gender, birthTime, birthDate: birthTime.slice(0, 10) });
}

export default function userProfiles({ api, store, signedIn }: Sandbox) {
  function ownProfile(c: Context): UserProfile {
    const person = signedIn(c);
    const profile = store.get(profiles).get(c.req.param('id') ?? '');
    // A missing profile has no `userId` to match, so it ends in the same 404 as somebody else's.
    if (profile?.userId === person.id) return profile;
    throw new Refusal(404, 'USER_PROFILE_NOT_FOUND', 'There is no such profile.');
  }

  api.get('/user-profiles', (c) =>
    reply(c, userProfileListResponseSchema, { items: profilesOf(store, signedIn(c)) }),
  );

  api.post('/user-profiles', async (c) => {
    const person = signedIn(c);
    const profile = addProfile(store, person, await read(c, createUserProfileRequestSchema));
    return reply(c, userProfileResponseSchema, { profile });
  });

  api.patch('/user-profiles/:id', async (c) => {
    const profile = ownProfile(c);
    const change = await read(c, updateUserProfileRequestSchema);
    // The places come after `change`, so that those with a timezone replace those sent; a place
    // that was not sent is taken from the profile.
    Object.assign(profile, change, {
      birthPlace: withTimezone(change.birthPlace ?? profile.birthPlace),
      currentResidence: withTimezone(change.currentResidence ?? profile.currentResidence),
      updatedAt: new Date().toISOString(),
    });
    changeAccount(signedIn(c), profile);
    return reply(c, userProfileResponseSchema, { profile });
  });

  api.delete('/user-profiles/:id', (c) => {
    store.get(profiles).delete(ownProfile(c).id);
    return reply(c, deleteUserProfileResponseSchema, { deleted: true });
  });
}
