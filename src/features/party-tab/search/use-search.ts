/*
 * Picks the list that belongs to the tab, has useWholeList load it page by page, and filters what
 * has arrived so far by name. Both sources are brought into one shape of hasMore and cursor. The
 * loaded pages don't depend on the query, so a list that is complete already answers the next word
 * without a request.
 */
import type { AvailableMasterSummary } from '@orlavo/shared-types/master';
import { useAvailableMasters } from '@/features/master/public/queries';
import type { ListQuery } from '@/ui/lists/PagedList';
import { type OpenRoom, useOpenRooms } from '../feed/use-open-rooms';
import { matchesSearch } from './match';
import { useWholeList } from './use-whole-list';

export type SearchTab = 'party' | 'master';

interface SearchOptions {
  tab: SearchTab;
  /** Normalised, and empty while nothing is searched. */
  query: string;
  /** The typing hasn't paused yet. */
  isTyping: boolean;
}

/** The server searches nothing here: the lists are loaded to their end and searched on the device. */
export function useSearch({ tab, query, isTyping }: SearchOptions) {
  const isRooms = tab === 'party';
  // Hooks can't be called conditionally, so both queries exist at all times. At most one is
  // enabled, and neither is for an empty query.
  const rooms = useOpenRooms({ enabled: isRooms && query !== '' });
  const masters = useAvailableMasters(undefined, { enabled: !isRooms && query !== '' });
  const lastMasters = masters.pages.at(-1);

  const list: ListQuery = isRooms ? rooms.query : masters;
  // Tells a list that hasn't arrived from one that arrived empty.
  const hasPages = isRooms ? rooms.rooms !== undefined : lastMasters !== undefined;
  const next = isRooms
    ? rooms.next
    : { hasMore: lastMasters?.hasMore ?? false, cursor: lastMasters?.nextOffset?.toString() ?? null };

  const { isStuck, tryAgain } = useWholeList({
    ...next,
    scope: JSON.stringify([tab, query, isTyping]),
    enabled: query !== '' && !isTyping,
    isBusy: list.isFetching,
    fetchNextPage: () => list.fetchNextPage?.(),
  });

  // An error while a further page is due isn't counted by itself. The cursor of that page is
  // already marked as visited, so useWholeList reports being stuck once the fetching ends, and the
  // failure shows through that.
  const hasFailed = !list.isFetching && (isStuck || (Boolean(list.error) && !(hasPages && next.hasMore)));
  return {
    rooms: (rooms.rooms ?? []).filter(({ room, hostName }: OpenRoom) =>
      matchesSearch(query, room.title, hostName),
    ),
    masters: masters.masters.filter(({ displayName }: AvailableMasterSummary) =>
      matchesSearch(query, displayName),
    ),
    state: hasFailed
      ? 'failed'
      : isTyping || list.isFetching || !hasPages || next.hasMore
        ? 'searching'
        : 'done',
    error: list.error,
    // The visited cursors are cleared first, or the same cursor would count as leading back after
    // the refetch.
    retry() {
      tryAgain();
      void list.refetch();
    },
  } as const;
}
