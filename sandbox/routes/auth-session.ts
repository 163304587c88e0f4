/*
 * Completes, renews and ends sessions by the tokens in the request body; only the acceptance of
 * terms goes by who is signed in.
 */
import { closeSession, renewSession } from '../people';
import type { Sandbox } from '../server';
import { acceptTerms, completeSignIn, sessionOf, userOf } from '../sign-in';

export default function sessions({ api, store, signedIn }: Sandbox) {
  // Nobody is signed in yet at this point, so the pending token has to say who is joining.
  api.post('/auth/terms/complete-login', async (c) => {
    const { pendingAuthToken, version, device } = await c.req.json();
    return c.json(completeSignIn(store, pendingAuthToken, version, device.deviceId));
  });

  api.post('/auth/terms/accept', async (c) => {
    const person = signedIn(c);
    // This goes first, so that `userOf` describes the person as they are after accepting.
    acceptTerms(person, (await c.req.json()).version);
    return c.json({ user: userOf(person) });
  });

  api.post('/auth/refresh', async (c) => {
    const { person, session } = renewSession(store, (await c.req.json()).refreshToken);
    return c.json(sessionOf(person, session));
  });

  /** Goes by the refresh token alone: the bearer may already be the next person's. */
  api.post('/auth/logout', async (c) => {
    closeSession(store, (await c.req.json()).refreshToken);
    return c.json({ loggedOut: true });
  });
}
