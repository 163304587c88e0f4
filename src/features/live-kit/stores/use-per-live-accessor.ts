import { useMemo } from 'react';
import { eventListenersOf } from './event-listeners';
import type { PerLiveStore } from './per-live-store';
import type { FieldReaders } from './pushed-fields';
import { type Listening, usePerLiveState } from './use-store-state';

/** All that differs between the hooks by which screens use the stores of a room. */
interface PerLiveAccessor<State extends object, Operations, ForRoom> extends Listening {
  store: PerLiveStore<State>;
  fields: FieldReaders<State>;
  operations: Operations;
  /** What is made for one room: above all the functions that listen to its native events, by their names. */
  forRoom(listeners: ReturnType<typeof eventListenersOf>, liveID: string | undefined): ForRoom;
}

export const perLiveAccessor = <State extends object, Operations extends object, ForRoom extends object>(
  accessor: PerLiveAccessor<State, Operations, ForRoom>,
) => accessor;

/** The room's values, the operations, and what is made for the room. */
export function usePerLiveAccessor<State extends object, Operations extends object, ForRoom extends object>(
  accessor: PerLiveAccessor<State, Operations, ForRoom>,
  liveID: string | undefined,
) {
  const { store, fields, operations, forRoom, keysNameRoom = true } = accessor;
  const state = usePerLiveState(store, liveID, fields, accessor);
  const ofRoom = useMemo(
    () => forRoom(eventListenersOf(store.name, keysNameRoom ? liveID : null), liveID),
    [store, forRoom, keysNameRoom, liveID],
  );
  return useMemo(() => ({ ...state, ...operations, ...ofRoom }), [state, operations, ofRoom]);
}
