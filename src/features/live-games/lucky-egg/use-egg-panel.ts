/*
 * Wraps the two lucky egg requests in queries keyed by user and room, so one account's cached data
 * isn't shown to another. Both wait for a known user id, and with a staleTime of 0 cached data is
 * refetched when a component mounts again.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useUserId } from '@/store/auth.store';
import { getLuckyEggPanel, listLuckyEggOrders } from './lucky-egg.service';

/**
 * Code that refreshes these entries should build its key here, since the order of the parts
 * matters.
 */
export const eggPanelKey = (userId: string | undefined, roomId: string) => [
  'lucky-egg-panel',
  userId,
  roomId,
];
export const eggRecordsKey = (userId: string | undefined, roomId: string) => [
  'lucky-egg-orders',
  userId,
  roomId,
];

/** The game as the room offers it to this user. */
export function useEggPanel(roomId: string, enabled: boolean) {
  const userId = useUserId();
  return useQuery({
    queryKey: eggPanelKey(userId, roomId),
    queryFn: () => getLuckyEggPanel(roomId),
    enabled: enabled && userId !== undefined && roomId !== '',
    staleTime: 0,
  });
}

/** What the user has won in the room. */
export function useEggRecords(roomId: string, enabled: boolean) {
  const userId = useUserId();
  return useInfiniteQuery({
    queryKey: eggRecordsKey(userId, roomId),
    queryFn: ({ pageParam }) => listLuckyEggOrders(roomId, pageParam),
    initialPageParam: null as Awaited<ReturnType<typeof listLuckyEggOrders>>['nextCursor'],
    // The first page is asked for with a null cursor. Each later one uses the cursor of the page
    // before, and a null cursor ends the list.
    getNextPageParam: ({ nextCursor }) => nextCursor,
    enabled: enabled && userId !== undefined,
    retry: false,
    staleTime: 0,
  });
}
