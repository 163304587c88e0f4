import type { DeliveredPush } from '@orlavo/shared-types/relay';
import type { WebSocket } from 'ws';
import { pushTokenOf } from '../auth/sessions';
import { liveliness } from '../cast/lively';
import type { SentNotification } from '../notifications/sent-notification';
import { readBy } from '../notifications/words';
import { newId } from '../people/people';
import { type Store, shelf } from '../store';

type Push = Pick<DeliveredPush, 'title' | 'body' | 'data'>;

export const pushing = shelf(() => ({ isAskedFor: false }));

/** A push covers the top of the page, so flows and tests get none unless they ask. */
export const isPushing = (store: Store) => store.get(pushing).isAskedFor || store.get(liveliness).isLively;

/** Whose chat pushes go to which registration id. A person has one device, and a device one person. */
export const boundDevices = shelf(() => new Map<string, string>());

/** The open windows of each browser, the newest last, and what has come while it had none. */
const lines = shelf(() => new Map<string, { sockets: WebSocket[]; waiting: DeliveredPush[] }>());

export function lineTo(store: Store, address: string) {
  const line = store.get(lines).get(address) ?? { sockets: [], waiting: [] };
  store.get(lines).set(address, line);
  return line;
}

export function addressOf(store: Store, personId: string, road: DeliveredPush['road']) {
  return road === 'im' ? store.get(boundDevices).get(personId) : pushTokenOf(store, personId);
}

/** Reaches nobody who has no device on that road. */
export function sendPush(
  store: Store,
  personId: string,
  push: Push,
  road: DeliveredPush['road'] = 'messaging',
) {
  const address = addressOf(store, personId, road);
  if (!address || !isPushing(store)) return;
  const { sockets, waiting } = lineTo(store, address);
  const socket = sockets.at(-1);
  const delivered = { ...push, id: newId(), road, hasWaited: !socket };
  if (socket) socket.send(JSON.stringify(delivered));
  else waiting.push(delivered);
}

/** What the app needs to take a push away again. The chat service's pushes have no room for it. */
function keysOf({ action }: SentNotification): Record<string, string> | null {
  if (action.type === 'open_realtime_call_invitation') return { invitationId: action.invitationId };
  return action.type === 'open_master_chat_session' ? { alertKey: `text-order:${action.orderId}` } : null;
}

export function pushNotification(store: Store, personId: string, item: SentNotification) {
  const { id: notificationId, type } = item;
  const text = readBy(store, personId, item);
  const data = { kind: 'business', schemaVersion: '3', notificationId, ...(type !== 'legacy' && { type }) };
  const keys = keysOf(item);
  if (addressOf(store, personId, 'messaging') && (keys || !addressOf(store, personId, 'im')))
    sendPush(store, personId, { ...text, data: { ...data, ...keys } });
  else sendPush(store, personId, { ...text, data: { ...data, recipientUserId: personId } }, 'im');
}
