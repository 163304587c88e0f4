/*
 * Connects browsers and devices to the push shelves. A window opens a socket by address and
 * receives what waited for it, while the HTTP routes bind a device to a person, record who has the
 * app in front and hand out waiting live-start notices. The sending itself happens in deliveries
 * and live-starts, which read the same shelves.
 */
import {
  livePushCapabilitiesRequestSchema,
  livePushCapabilitiesResponseSchema,
  livePushDeviceRegistrationRequestSchema,
  livePushDeviceRegistrationResponseSchema,
  livePushDeviceUnregistrationRequestSchema,
  livePushDeviceUnregistrationResponseSchema,
  livePushPresenceResponseSchema,
  liveStartNoticesResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { PUSH_LINE_PATH } from '@orlavo/shared-types/relay';
import type { Context } from 'hono';
import { accessEnded } from '../auth/sessions';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { boundDevices, lineTo } from './deliveries';
import { isPresent, presences, waitingNotices } from './live-starts';

const tokenOf = (c: Context) => c.req.header('Authorization') ?? '';

export default function pushRoutes({ api, store, clock, hub, signedIn }: Sandbox) {
  // The address is the secret, as a push token is.
  hub.open(PUSH_LINE_PATH, (socket, { searchParams }) => {
    const line = lineTo(store, searchParams.get('address') ?? '');
    // Added at the end, because sendPush writes to the last socket, the newest window.
    line.sockets.push(socket);
    // Removes this socket only, so an older window takes over when the newest closes.
    socket.once('close', () => line.sockets.splice(line.sockets.indexOf(socket), 1));
    // splice(0) empties the list as it reads it, so a second window doesn't get the same pushes
    // again.
    for (const push of line.waiting.splice(0)) socket.send(JSON.stringify(push));
  });

  accessEnded.on(store, ({ id }) => store.get(boundDevices).delete(id));

  api.put('/live-streaming/push-capabilities', async (c) => {
    // Called only for its refusal of callers who aren't signed in.
    signedIn(c);
    await read(c, livePushCapabilitiesRequestSchema);
    return reply(c, livePushCapabilitiesResponseSchema, { registered: true });
  });

  api.put('/live-streaming/push-devices', async (c) => {
    const { id } = signedIn(c);
    const { registrationId } = await read(c, livePushDeviceRegistrationRequestSchema);
    const devices = store.get(boundDevices);
    // A device that changes hands leaves its former person first, or their pushes would still go
    // to it. Deleting the current entry while looping over a Map is allowed.
    for (const [personId, bound] of devices) if (bound === registrationId) devices.delete(personId);
    devices.set(id, registrationId);
    return reply(c, livePushDeviceRegistrationResponseSchema, { registered: true });
  });

  api.delete('/live-streaming/push-devices', async (c) => {
    const { id } = signedIn(c);
    const { registrationId } = await read(c, livePushDeviceUnregistrationRequestSchema);
    // A late sign-off from an old device must not undo the binding of a newer one.
    if (store.get(boundDevices).get(id) === registrationId) store.get(boundDevices).delete(id);
    return reply(c, livePushDeviceUnregistrationResponseSchema, { unregistered: true });
  });

  api.put('/live-streaming/push-presence', (c) => {
    // Counts for less than 15 seconds (PRESENCE_MS), so the app has to repeat it to stay present.
    store.get(presences).set(tokenOf(c), { personId: signedIn(c).id, seenAt: clock.now() });
    return reply(c, livePushPresenceResponseSchema, { present: true });
  });

  api.delete('/live-streaming/push-presence', (c) => {
    const { id } = signedIn(c);
    store.get(presences).delete(tokenOf(c));
    // Can still be true, when the same person is present under another token.
    return reply(c, livePushPresenceResponseSchema, { present: isPresent(store, id) });
  });

  api.get('/live-streaming/live-start-notices', (c) => {
    // Fetching empties the list: asked again at once, the answer is [].
    const notices = store.get(waitingNotices).get(signedIn(c).id)?.splice(0) ?? [];
    return reply(c, liveStartNoticesResponseSchema, { notices });
  });
}
