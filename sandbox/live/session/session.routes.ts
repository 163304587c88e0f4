/*
 * Gives people their SDK session and serves capabilities and live profiles. The session route
 * refuses whoever fails checkSdkAccess, while the capabilities route reports the same facts
 * without refusing over them. Profiles are built from the server's people; what an app sends with
 * setSelfInfo goes to sdkProfiles and doesn't change them.
 */
import {
  liveStreamingCapabilitiesResponseSchema,
  liveStreamingProfileParamsSchema,
  liveStreamingProfileResponseSchema,
  liveStreamingProfilesLookupRequestSchema,
  liveStreamingProfilesLookupResponseSchema,
  liveStreamingSessionRequestSchema,
  liveStreamingSessionResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { z } from 'zod';
import { read, reply } from '../../contract';
import type { Sandbox } from '../../domain';
import { isHeldHere } from '../../media';
import { personById } from '../../people/people';
import { Refusal } from '../../refusal';
import { operation } from '../../relay/operations';
import { forbidden } from '../../relay/refusal';
import { issueUserSig } from '../../relay/signatures';
import { capabilitiesOf, checkSdkAccess } from './access';
import { liveProfileOf, sdkProfiles } from './profiles';

/**
 * An avatarURL that is sent must pass isHeldHere as well as the limit on its length.
 */
const selfInfoSchema = z.object({
  userProfile: z.object({
    userID: z.string(),
    nickname: z.string().max(200).default(''),
    avatarURL: z.string().max(2000).refine(isHeldHere).default(''),
  }),
});

export default function liveSessionRoutes({ api, store, signedIn }: Sandbox) {
  function findProfile(id: string) {
    const person = personById(store, id);
    return person ? liveProfileOf(store, person) : null;
  }

  api.get('/live-streaming/capabilities', (c) =>
    reply(c, liveStreamingCapabilitiesResponseSchema, capabilitiesOf(store, signedIn(c))),
  );

  api.post('/live-streaming/session', async (c) => {
    const person = signedIn(c);
    await read(c, liveStreamingSessionRequestSchema);
    // Throws before issueUserSig is called, so a refused person gets no signature.
    checkSdkAccess(store, person);
    return reply(c, liveStreamingSessionResponseSchema, {
      provider: 'tencent',
      ...issueUserSig(store, person),
      profile: liveProfileOf(store, person),
    });
  });

  api.get('/live-streaming/profiles/:providerUserId', (c) => {
    signedIn(c);
    // A malformed id leaves data undefined and becomes a 400, while a well-formed id of nobody is
    // answered with profile: null.
    const params = liveStreamingProfileParamsSchema.safeParse(c.req.param()).data;
    if (!params) throw new Refusal(400, 'INVALID_REQUEST', 'providerUserId: Invalid id');
    return reply(c, liveStreamingProfileResponseSchema, { profile: findProfile(params.providerUserId) });
  });

  api.post('/live-streaming/profiles/lookup', async (c) => {
    signedIn(c);
    const { providerUserIds } = await read(c, liveStreamingProfilesLookupRequestSchema);
    // The Set drops repeats, and an unknown id adds nothing: a, b, a with b unknown answers a
    // alone. Profiles therefore have to be matched by id, not by position.
    const profiles = [...new Set(providerUserIds)].flatMap((id) => findProfile(id) ?? []);
    return reply(c, liveStreamingProfilesLookupResponseSchema, { profiles });
  });

  operation(store, 'setSelfInfo', selfInfoSchema, ({ person, connection }, { userProfile }) => {
    // The userID is sent by the app, so it is compared with the person of the connection before
    // anything is stored.
    if (userProfile.userID !== person.id) throw forbidden('This is not your profile');
    store.get(sdkProfiles).set(person.id, userProfile);
    // userName is added for the push only; the stored profile keeps the schema's three fields.
    const loginUserInfo = { ...userProfile, userName: userProfile.nickname };
    connection.push({ store: 'LoginStore', name: 'loginUserInfo' }, { loginUserInfo });
  });
}
