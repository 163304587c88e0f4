import { useEffect, useState, useSyncExternalStore } from 'react';
import type { AppWideStore } from './app-wide-store';
import type { PerLiveStore } from './per-live-store';
import { type FieldReaders, followFields } from './pushed-fields';

/** The store's snapshot, kept up to date from the native side while the screen is there. */
export function useAppWideState<State extends object>(
  store: AppWideStore<State>,
  readers: FieldReaders<State>,
): State {
  useEffect(
    () => followFields(store.name, null, readers, (change) => store.setState(change)),
    [store, readers],
  );
  return useSyncExternalStore(store.subscribe, store.getState);
}

export interface Listening {
  /** False for what belongs to the device, such as beauty: its keys name no room. */
  keysNameRoom?: boolean;
  listensWithoutRoom?: boolean;
}

export function usePerLiveState<State extends object>(
  store: PerLiveStore<State>,
  liveID: string | undefined,
  readers: FieldReaders<State>,
  { keysNameRoom = true, listensWithoutRoom = false }: Listening = {},
): State {
  const room = liveID ?? '';
  const [shown, setShown] = useState(() => ({ room, state: store.getState(room) }));

  useEffect(() => {
    if (!room) return;
    return store.subscribe(room, (state) =>
      setShown((before) => (before.room === room && before.state === state ? before : { room, state })),
    );
  }, [store, room]);

  useEffect(() => {
    if (!room && !listensWithoutRoom) return;
    return followFields(store.name, keysNameRoom ? room : null, readers, (change) =>
      store.setState(room, change),
    );
  }, [store, room, readers, keysNameRoom, listensWithoutRoom]);

  // Without a room, the last one's values stay.
  return !room || shown.room === room ? shown.state : store.getState(room);
}
