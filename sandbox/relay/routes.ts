/*
 * Opens the relay's socket endpoint, registers login and logout as calls that need no earlier
 * login, and ends logins when their socket or the person's access ends. A login runs from the
 * signature check, which yields the person and the expiry, to `logIn`, which binds both to the
 * connection.
 */
import { RELAY_PATH, relayLoginSchema } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import { accessEnded } from '../auth/sessions';
import type { Sandbox } from '../domain';
import { newId } from '../people/people';
import { connectionClosed } from './connections';
import { serveSocket } from './gate';
import { logIn, logOut } from './logins';
import { openOperation } from './operations';
import { checkUserSig, endSignatures } from './signatures';

export default function relayRoutes(sandbox: Sandbox) {
  const { store, hub, site } = sandbox;
  // A socket that names no window gets a new id, so it has no earlier login to resume.
  hub.open(RELAY_PATH, (socket, address) =>
    serveSocket(sandbox, socket, address.searchParams.get('window') ?? newId()),
  );

  // Where a flow opens the doors without the app.
  site.get('/empty', (c) => c.html('<!doctype html><title>Empty</title>'));

  openOperation(store, 'login', relayLoginSchema, (connection, { sdkAppID, userID, userSig, resume }) => {
    // Throws on a bad signature before `logIn` runs, which leaves any present login as it was.
    const { person, expiresAtMs } = checkUserSig(store, { sdkAppId: sdkAppID, userId: userID, userSig });
    logIn(store, connection, person, { expiresAtMs, resume });
  });
  openOperation(store, 'logout', z.object({}), ({ person }) => {
    // Logging out without being logged in succeeds and does nothing.
    if (person) logOut(store, person, 'logout');
  });

  connectionClosed.on(store, ({ person }) => {
    // "lost" leaves the person's last window on record, so that the same window may resume.
    if (person) logOut(store, person, 'lost');
  });
  accessEnded.on(store, (person) => {
    // Revoked before the push goes out, so a window that reacts by logging in with its old
    // signature is refused.
    endSignatures(store, person, 'revoked');
    logOut(store, person, 'kicked');
  });
}
