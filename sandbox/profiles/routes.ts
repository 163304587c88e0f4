/*
 * Serves a signed-in person's profiles over HTTP: list, create, change and delete. Requests are
 * parsed against the shared schemas, and the two routes with an id find their profile through
 * ownProfile. Creating and changing both end in changeAccount, so the account follows its default
 * profile.
 */
import {
  createUserProfileRequestSchema,
  deleteUserProfileResponseSchema,
  type UserProfile,
  updateUserProfileRequestSchema,
  userProfileListResponseSchema,
  userProfileResponseSchema,
} from '@orlavo/shared-types/profile';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { checkPictures } from '../media';
import { withTimezone } from '../places/gazetteer';
import { Refusal } from '../refusal';
import { addProfile, changeAccount, profiles, profilesOf } from './profiles';

export default function userProfiles({ api, store, clock, signedIn }: Sandbox) {
  // Somebody else's profile and an unknown id give the same 404, so the answer doesn't reveal that
  // an id exists.
  function ownProfile(c: Context): UserProfile {
    const person = signedIn(c);
    const profile = store.get(profiles).get(c.req.param('id') ?? '');
    if (profile?.userId === person.id) return profile;
    throw new Refusal(404, 'USER_PROFILE_NOT_FOUND', 'There is no such profile.');
  }

  api.get('/user-profiles', (c) =>
    reply(c, userProfileListResponseSchema, { items: profilesOf(store, signedIn(c)) }),
  );

  api.post('/user-profiles', async (c) => {
    const person = signedIn(c);
    const fields = await read(c, createUserProfileRequestSchema);
    // Comes before addProfile, so a refused picture leaves nothing stored.
    checkPictures(fields.avatarUrl);
    const profile = addProfile(store, person, fields);
    return reply(c, userProfileResponseSchema, { profile });
  });

  api.patch('/user-profiles/:id', async (c) => {
    const profile = ownProfile(c);
    const change = await read(c, updateUserProfileRequestSchema);
    checkPictures(change.avatarUrl);
    // Later sources win, so the places with their timezone replace the raw ones from the request.
    // The stored object itself is changed and needs no new set.
    Object.assign(profile, change, {
      birthPlace: withTimezone(change.birthPlace ?? profile.birthPlace),
      currentResidence: withTimezone(change.currentResidence ?? profile.currentResidence),
      updatedAt: clock.iso(),
    });
    // Before the reply, since it may fill an empty avatarUrl on a default profile.
    changeAccount(signedIn(c), profile);
    return reply(c, userProfileResponseSchema, { profile });
  });

  api.delete('/user-profiles/:id', (c) => {
    store.get(profiles).delete(ownProfile(c).id);
    return reply(c, deleteUserProfileResponseSchema, { deleted: true });
  });
}
