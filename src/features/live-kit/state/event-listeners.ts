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
