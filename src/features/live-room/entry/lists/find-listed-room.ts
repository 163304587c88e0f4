/*
 * Searches the discovery pages in the query cache for a room id.
 */
import type { LiveRoomDiscoveryItem, LiveRoomDiscoveryResponse } from '@orlavo/shared-types/live-streaming';
import type { InfiniteData } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { getUserId } from '@/store/auth.store';
import { LIVE_ROOM_DISCOVERY_KEY } from '../../server/query-keys';

/** A room as the lists have it that the user has seen. Asks nobody. */
export function findListedRoom(roomId: string): LiveRoomDiscoveryItem | undefined {
  // This key is a prefix: it matches the user's lists of every category and media mode.
  const lists = queryClient.getQueriesData<InfiniteData<LiveRoomDiscoveryResponse>>({
    queryKey: [...LIVE_ROOM_DISCOVERY_KEY, getUserId()],
  });
  // Lists without data count as empty. If several hold the room, the first match wins.
  return lists
    .flatMap(([, list]) => list?.pages ?? [])
    .flatMap(({ items }) => items)
    .find((item) => item.roomId === roomId);
}
