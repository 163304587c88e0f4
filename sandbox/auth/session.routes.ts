/*
 * Exposes the life of a session after the first sign-in step: accepting the terms, renewing the
 * tokens and logging out. The handlers check the request, leave the work to the session functions
 * and shape the answer. Only accepting the terms needs an access token; the other routes go by the
 * token in their body.
 */
import {
  acceptTermsRequestSchema,
  acceptTermsResponseSchema,
  authLogoutRequestSchema,
  authLogoutResponseSchema,
  authRefreshRequestSchema,
  authSessionResponseSchema,
  completePendingAuthLoginRequestSchema,
} from '@orlavo/shared-types/auth';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { acceptTerms, closeSession, completeSignIn, renewSession, userOf } from './sessions';

export default function sessions({ api, store, signedIn }: Sandbox) {
  api.post('/auth/terms/complete-login', async (c) => {
    const { pendingAuthToken, device } = await read(c, completePendingAuthLoginRequestSchema);
    return reply(c, authSessionResponseSchema, completeSignIn(store, pendingAuthToken, device.deviceId));
  });

  api.post('/auth/terms/accept', async (c) => {
    const person = signedIn(c);
    // Read only to check its form. The version that gets recorded is the current one, not one from
    // the request.
    await read(c, acceptTermsRequestSchema);
    acceptTerms(store, person);
    return reply(c, acceptTermsResponseSchema, { user: userOf(person) });
  });

  api.post('/auth/refresh', async (c) => {
    const { refreshToken, device } = await read(c, authRefreshRequestSchema);
    return reply(c, authSessionResponseSchema, renewSession(store, refreshToken, device?.fcmToken));
  });

  // Goes by the refresh token alone: the bearer may already be the next person's.
  api.post('/auth/logout', async (c) => {
    // A token that fits no session deletes nothing and gets the same answer, so logging out can be
    // repeated.
    closeSession(store, (await read(c, authLogoutRequestSchema)).refreshToken);
    return reply(c, authLogoutResponseSchema, { loggedOut: true });
  });
}
