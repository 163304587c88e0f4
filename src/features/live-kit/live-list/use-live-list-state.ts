/*
 * Joins the app-wide live list state with the operations on it in one hook. Each reader turns one
 * pushed field into a partial state for the store.
 */
import { useMemo } from 'react';
import { eventListenersOf } from '../stores/event-listeners';
import { type FieldReaders, readList, readRecord } from '../stores/pushed-fields';
import { useAppWideState } from '../stores/use-store-state';
import { type LiveInfo, type LiveListState, liveListStore } from './live-list-store';
import * as operations from './live-operations';

export const LIVE_LIST_FIELDS: FieldReaders<LiveListState> = {
  liveList: (pushed) => ({ liveList: readList<LiveInfo>(pushed) }),
  // A null or missing cursor becomes an empty string, and 20 becomes '20'.
  liveListCursor: (pushed) => ({ liveListCursor: String(pushed ?? '') }),
  currentLive: (pushed) => ({ currentLive: readRecord<LiveInfo | null>(pushed, null) }),
};

export const { add: addLiveListListener, removeOne: removeLiveListListener } = eventListenersOf(
  liveListStore.name,
);

export function useLiveListState() {
  const state = useAppWideState(liveListStore, LIVE_LIST_FIELDS);
  // Stays the same object until the state changes, so effects may depend on it.
  return useMemo(() => ({ ...state, ...operations, addLiveListListener, removeLiveListListener }), [state]);
}
