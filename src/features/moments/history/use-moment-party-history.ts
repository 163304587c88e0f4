/*
 * Keeps the stored party history ids in React state and loads their rooms through a query keyed by
 * those ids. The ids are read again on every focus. Removing and clearing change the store first,
 * then hand the ids that are left to hold, which updates the state and drops cached results.
 */
import { useQuery } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { queryClient } from '@/core/query-client';
import {
  clearPartyHistoryIds,
  getLiveRoomHistoryEntries,
  getPartyHistoryIds,
  removePartyHistoryIds,
} from '@/features/viewing-history/public/rooms';
import { loadPartyHistory } from './load-party-history';

export const MOMENT_PARTY_HISTORY_QUERY_KEY = ['moments', 'party-history'] as const;

export function useMomentPartyHistory() {
  const [ids, setIds] = useState(getPartyHistoryIds);
  useFocusEffect(
    useCallback(() => {
      const stored = getPartyHistoryIds();
      // Compares by content and keeps the held array when nothing changed, so a mere return to the
      // page doesn't set a new state.
      setIds((held) => (JSON.stringify(held) === JSON.stringify(stored) ? held : stored));
    }, []),
  );

  const { data, isLoading, refetch } = useQuery({
    queryKey: [...MOMENT_PARTY_HISTORY_QUERY_KEY, ids],
    queryFn: () => loadPartyHistory(ids, getLiveRoomHistoryEntries()),
    enabled: ids.length > 0,
    staleTime: 30_000,
  });

  function hold(left: string[]) {
    setIds(left);
    // The key is a prefix, so this also drops the results cached for earlier lists of ids.
    queryClient.removeQueries({ queryKey: MOMENT_PARTY_HISTORY_QUERY_KEY });
  }

  return {
    ids,
    rooms: data ?? [],
    isLoading,
    refetch,
    remove: (itemIds: string[]) => hold(removePartyHistoryIds(itemIds)),
    clear() {
      clearPartyHistoryIds();
      hold([]);
    },
  };
}
