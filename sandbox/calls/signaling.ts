/*
 * Tells people's open windows over WebSocket how their invitations fare. serveSignaling files each
 * socket under its person, and every invitationChanged is sent to the sockets of those concerned.
 * A socket leaves the map when it closes, when the person's access ends or when they are cut off.
 */
import type { RealtimeCallInvitationSystemEvent } from '@orlavo/shared-types/realtime-call';
import type { WebSocket } from 'ws';
import { accessEnded, personWithToken } from '../auth/sessions';
import type { Sandbox } from '../domain';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { invitationChanged, sidesOf } from './calls';
import { invitationOf } from './records';

/**
 * Keyed by socket, because one person may have several windows open.
 */
const sockets = shelf(() => new Map<WebSocket, string>());
/** Whoever is in here may open a socket, but it is closed at once. */
export const cutOff = shelf(() => new Set<string>());

/**
 * Gives a fresh array, so closeSignaling can delete from the map while it loops.
 */
export const signalingSocketsOf = (store: Store, { id }: Person) =>
  [...store.get(sockets)].filter(([, personId]) => personId === id).map(([socket]) => socket);

export function closeSignaling(store: Store, person: Person) {
  for (const socket of signalingSocketsOf(store, person)) {
    store.get(sockets).delete(socket);
    socket.close();
  }
}

export function serveSignaling({ store, hub }: Sandbox) {
  hub.open('/realtime-call/invitations/ws', (socket, address) => {
    // The token comes in the address, as browsers can't set headers of their own on a WebSocket.
    const { id } = personWithToken(store, address.searchParams.get('token') ?? undefined);
    if (store.get(cutOff).has(id)) return socket.close();
    store.get(sockets).set(socket, id);
    socket.once('close', () => store.get(sockets).delete(socket));
  });

  accessEnded.on(store, (person) => closeSignaling(store, person));

  invitationChanged.on(store, (call) => {
    // Pending is announced as "created"; other statuses go out under their own name.
    const change = call.status === 'pending' ? 'created' : call.status;
    const event: RealtimeCallInvitationSystemEvent = {
      type: `realtime_call.invitation.${change}`,
      invitation: invitationOf(call),
    };
    // "created" makes a phone ring, so the caller isn't told.
    for (const { person } of change === 'created' ? [call.callee] : sidesOf(call)) {
      for (const socket of signalingSocketsOf(store, person)) socket.send(JSON.stringify(event));
    }
  });
}
