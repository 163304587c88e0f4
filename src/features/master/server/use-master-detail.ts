/*
 * Loads what is shown about one master: the detail record, the order review statistics and the
 * live room host profile. The hooks accept ids that may still be missing; the last two then skip
 * fetching instead of sending a request without an id.
 */
import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';
import {
  buildLiveRoomHostProfileQueryKey,
  LIVE_ROOM_HOST_PROFILE_QUERY_KEY,
  MASTER_ORDER_REVIEW_STATS_QUERY_KEY,
} from './keys';
import { getLiveRoomHostProfile, getMasterOrderReviewStats } from './master.service';
import { type MasterIds, masterDetailQuery } from './master-detail-query';

/** While `isPlaceholder`, the prices, the counts and the block state aren't known yet. */
export function useMasterDetail({ masterId, masterUserId }: MasterIds) {
  const queryClient = useQueryClient();
  // Callers may pass a new object on each render, so the memo depends on the two ids and the
  // client, not on that object.
  const query = useMemo(
    () => masterDetailQuery(queryClient, { masterId, masterUserId }),
    [queryClient, masterId, masterUserId],
  );
  const { data, error, isFetching, isLoading, isPlaceholderData, refetch } = useQuery(query);
  return { master: data ?? null, error, isFetching, isLoading, isPlaceholder: isPlaceholderData, refetch };
}

export function useMasterOrderReviewStats(masterId?: string | null) {
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: [...MASTER_ORDER_REVIEW_STATS_QUERY_KEY, masterId],
    queryFn: masterId ? () => getMasterOrderReviewStats(masterId) : skipToken,
  });
  return { stats: data?.stats ?? null, error, isFetching, isLoading, refetch };
}

/**
 * Without a userId the bare prefix serves as key, and skipToken makes sure nothing is fetched
 * under it. With a userId, `enabled` can still hold the request back.
 */
export const useLiveRoomHostProfile = (
  userId?: string | null,
  { enabled = true }: { enabled?: boolean } = {},
) =>
  useQuery({
    queryKey: userId ? buildLiveRoomHostProfileQueryKey(userId) : LIVE_ROOM_HOST_PROFILE_QUERY_KEY,
    queryFn: userId ? () => getLiveRoomHostProfile(userId) : skipToken,
    enabled,
  });
