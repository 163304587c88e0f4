import { type DeliveredPush, PUSH_LINE_PATH } from '@orlavo/shared-types/relay';
import { buildApiWebSocketUrl } from '@/core/addresses/server-address';
import { createListeners } from '@/core/listeners';
import { getAppActivity } from '../../app-state';
import { newUuid } from '../../ids';
import { keyValueStore } from '../../key-value-store';
import { isOnline } from '../../relay/environment';
import type { LocalNotification } from '../types';
import { addToTray, type TrayEntry } from './tray';

const ADDRESS_KEY = 'push.address';
const RECONNECT_MS = 5000;

export const arrivals = { messaging: createListeners<[TrayEntry]>(), im: createListeners<[TrayEntry]>() };

/** What the app has asked for, for the time that it is in front. */
export const inFront = { isShown: (_notification: LocalNotification) => false, postsImPushes: true };

/** This browser's token and registration id. */
export function getAddress(): string {
  const address = keyValueStore.get(ADDRESS_KEY) ?? newUuid();
  keyValueStore.set(ADDRESS_KEY, address);
  return address;
}

function arrive({ id, road, title, body, data, hasWaited }: DeliveredPush) {
  const entry = { identifier: id, date: Date.now(), road, title, body, data, startsApp: hasWaited };
  if (hasWaited || getAppActivity() !== 'active') return addToTray(entry);
  if (road === 'im' ? inFront.postsImPushes : inFront.isShown(entry)) addToTray(entry);
  arrivals[road].tell(entry);
}

let isOpened = false;

function connect() {
  const again = () => void setTimeout(connect, RECONNECT_MS);
  if (!isOnline()) return again();
  const socket = new WebSocket(buildApiWebSocketUrl(PUSH_LINE_PATH, { address: getAddress() }));
  socket.onmessage = ({ data }) => arrive(JSON.parse(data));
  socket.onclose = again;
}

/** The line that a phone's system holds to its push services. Here it leads to the sandbox. */
export function openLine() {
  if (!isOpened) connect();
  isOpened = true;
}
