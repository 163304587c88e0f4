/*
 * Holds the queries for the user's capabilities and for the paged room lists, which stay off while
 * nobody is signed in. The lists are cached under the discovery key followed by user, category and
 * media mode, and polling refreshes them. forgetEndedLiveRoom edits those same entries through the
 * shorter key of discovery and user.
 */
import type {
  LiveRoomDiscoveryItem,
  LiveRoomDiscoveryResponse,
  LiveRoomMediaMode,
} from '@orlavo/shared-types/live-streaming';
import { type InfiniteData, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { getUserId, useUserId } from '@/store/auth.store';
import { usePolling } from '@/ui/states/use-polling';
import { LIVE_ROOM_DISCOVERY_KEY, liveRoomCapabilitiesKey } from '../../server/query-keys';
import { discoverLiveRooms, getLiveRoomBusinessCapabilities } from './discovery.service';

const PAGE_SIZE = 20;
const REFRESH_MS = 20_000;

export function useLiveRoomBusinessCapabilities(enabled = true) {
  const userId = useUserId();
  return useQuery({
    queryKey: liveRoomCapabilitiesKey(userId),
    queryFn: getLiveRoomBusinessCapabilities,
    staleTime: 15_000,
    retry: false,
    enabled: enabled && Boolean(userId),
  });
}

interface DiscoveryOptions {
  enabled: boolean;
  category?: string;
  mediaMode?: LiveRoomMediaMode;
}

/** Party rooms and live rooms together. */
export function useLiveRoomDiscovery({ enabled, category, mediaMode }: DiscoveryOptions) {
  const userId = useUserId();
  const mayAsk = enabled && Boolean(userId);
  const query = useInfiniteQuery({
    queryKey: [...LIVE_ROOM_DISCOVERY_KEY, userId, category ?? null, mediaMode ?? null],
    queryFn: ({ pageParam }) =>
      discoverLiveRooms({ limit: PAGE_SIZE, category, mediaMode, cursor: pageParam }),
    initialPageParam: undefined as string | undefined,
    // Without a next cursor the query takes the page for the last one.
    getNextPageParam: ({ nextCursor }) => nextCursor,
    enabled: mayAsk,
    retry: false,
    refetchOnMount: 'always',
  });
  // Refetching an infinite query asks for each loaded page again: with three pages loaded, a round
  // makes three requests.
  usePolling(() => query.refetch(), { intervalMs: REFRESH_MS, enabled: mayAsk, scope: category });
  return query;
}

type ListedRoom = Pick<LiveRoomDiscoveryItem, 'businessDomain' | 'roomId' | 'sessionId'>;

/** Takes a room that has ended out of all of the user's lists, before they are asked for again. */
export async function forgetEndedLiveRoom(ended: ListedRoom): Promise<void> {
  const queryKey = [...LIVE_ROOM_DISCOVERY_KEY, getUserId()];
  // The session counts too, so a room that is live again under a new session stays listed.
  const isIt = ({ businessDomain, roomId, sessionId }: ListedRoom) =>
    businessDomain === ended.businessDomain && roomId === ended.roomId && sessionId === ended.sessionId;
  // Has to be awaited before the edit, or a request under way could write its older answer over
  // it.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueriesData<InfiniteData<LiveRoomDiscoveryResponse>>({ queryKey }, (list) =>
    list?.pages.some(({ items }) => items.some(isIt))
      ? {
          ...list,
          pages: list.pages.map((page) => ({ ...page, items: page.items.filter((item) => !isIt(item)) })),
        }
      : list,
  );
  // Not awaited: callers wait only for the edited lists, not for the server.
  void queryClient.invalidateQueries({ queryKey });
}
