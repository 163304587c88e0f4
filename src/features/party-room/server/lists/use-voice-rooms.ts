import { useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { usePolling } from '@/ui/states/use-polling';
import { listVoiceRooms } from '../rooms';
import { getVoiceRoomsQueryKey, mergeVoiceRoomFirstPageIntoListCache } from './room-list-cache';

export const VOICE_ROOMS_PAGE_SIZE = 20;
export const REFRESH_MS = 20_000;

/** A list looks fresh whenever it is seen again. */
export const FRESHNESS = {
  staleTime: 10_000,
  refetchOnMount: 'always',
  refetchOnReconnect: true,
} as const;

interface VoiceRoomsOptions {
  enabled?: boolean;
  /** Without one, all rooms. */
  category?: string | null;
}

export function useVoiceRooms({ enabled = true, category }: VoiceRoomsOptions = {}) {
  const client = useQueryClient();
  const id = category?.trim() || undefined;
  const load = (cursor: string | null) =>
    listVoiceRooms({ limit: VOICE_ROOMS_PAGE_SIZE, cursor, category: id });

  const query = useInfiniteQuery({
    queryKey: getVoiceRoomsQueryKey(id),
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: null as string | null,
    getNextPageParam: ({ hasMore, nextCursor }) => (hasMore && nextCursor) || null,
    enabled,
    ...FRESHNESS,
  });

  // All pages would be too much to ask for every time.
  usePolling(
    async (signal) => {
      const page = await load(null);
      if (!signal.aborted) mergeVoiceRoomFirstPageIntoListCache(client, page, id);
    },
    { intervalMs: REFRESH_MS, enabled, scope: id },
  );
  return query;
}

/** Each room once: one that has moved down may stand on two pages for a while. */
export function uniqueRooms<Room extends { room: { roomId: string } }>(pages: readonly { rooms: Room[] }[]) {
  const rooms = new Map<string, Room>();
  for (const room of pages.flatMap((page) => page.rooms)) {
    if (!rooms.has(room.room.roomId)) rooms.set(room.room.roomId, room);
  }
  return [...rooms.values()];
}
