/*
 * Finds the rooms of followed hosts in two steps: the follow list gives the ids, then one page of
 * open rooms is loaded and filtered here by those ids.
 */
import { useQuery } from '@tanstack/react-query';
import { useFollowing } from '@/features/follow/public/follows';
import { FRESHNESS, REFRESH_MS, VOICE_ROOMS_PAGE_SIZE } from '@/features/party-room/public/room-lists';
import { listVoiceRooms } from '@/features/party-room/public/room-requests';
import { useUserId } from '@/store/auth.store';
import { usePolling } from '@/ui/states/use-polling';

export const FOLLOWED_HOST_VOICE_ROOMS_QUERY_KEY = ['party', 'followed-host-voice-rooms'] as const;

/** The open rooms of the people whom the user follows, among the first that the server lists. */
export function useFollowedHostVoiceRooms({ enabled = true } = {}) {
  const userId = useUserId();
  const following = useFollowing({ enabled });
  // Sorted and without duplicates, so the same people always make the same query key: ' b', 'a',
  // 'b' becomes 'a', 'b'. Before the list has loaded this is empty.
  const followedIds = [...new Set(following.data?.items.map((person) => person.userId.trim()))]
    .filter(Boolean)
    .sort();
  // With nobody to look for, neither the query nor the polling runs.
  const mayAsk = enabled && followedIds.length > 0;

  const rooms = useQuery({
    queryKey: [...FOLLOWED_HOST_VOICE_ROOMS_QUERY_KEY, followedIds],
    queryFn: () => listVoiceRooms({ limit: VOICE_ROOMS_PAGE_SIZE, status: 'open' }),
    enabled: mayAsk,
    ...FRESHNESS,
  });
  usePolling(() => rooms.refetch(), {
    intervalMs: REFRESH_MS,
    enabled: mayAsk,
    scope: followedIds.join(),
  });

  return {
    rooms: (rooms.data?.rooms ?? []).filter(
      ({ room }) =>
        room.status === 'open' && room.hostUserId !== userId && followedIds.includes(room.hostUserId),
    ),
    error: following.error ?? rooms.error,
    // Promise.all accepts the false that stands here when there is nothing to ask.
    refetch: () => Promise.all([following.refetch(), mayAsk && rooms.refetch()]),
  };
}
