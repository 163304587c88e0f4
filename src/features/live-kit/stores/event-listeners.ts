import type { PushListener } from '@/platform/live-bridge';
import { addListener, removeListener } from '../bridge/HybridBridge';
import { stateListenerKey } from '../bridge/listener-key';

/** For the native events of one store. A listener id is part of the key: give it again when removing. */
export const eventListenersOf = (store: string, roomID?: string | null) => ({
  add: (event: string, callback: PushListener, listenerID?: string) =>
    addListener(stateListenerKey(store, event, roomID, listenerID), callback),
  removeAll: (event: string, listenerID?: string) =>
    removeListener(stateListenerKey(store, event, roomID, listenerID)),
  removeOne: (event: string, callback: PushListener, listenerID?: string) =>
    removeListener(stateListenerKey(store, event, roomID, listenerID), callback),
});

/** For callers who may name another room than their own. */
export const eventListenersOfAnyRoom = (store: string, ownRoomID: string | undefined) => ({
  add: (event: string, callback: PushListener, roomID?: string, listenerID?: string) =>
    eventListenersOf(store, roomID || ownRoomID).add(event, callback, listenerID),
  removeAll: (event: string, roomID?: string, listenerID?: string) =>
    eventListenersOf(store, roomID || ownRoomID).removeAll(event, listenerID),
});
