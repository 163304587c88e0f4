/*
 * Holds the query keys and read hooks for followers, following and the follow status of one
 * person. The hooks fetch through the service, while mutations and screens reach the same cache
 * entries by these keys, so a key's shape can't change in one place alone.
 */
import type { FollowUserSummary } from '@orlavo/shared-types/follow';
import { skipToken, useQuery } from '@tanstack/react-query';
import { getFollowStatus, loadFollowers, loadFollowing } from './follow.service';

/** A person in one of the two lists. Somebody just unfollowed stays in the following list, with `isFollowing` false. */
export interface FollowListEntry extends FollowUserSummary {
  /**
   * When absent, the reader decides: the relationships screen takes true on the following tab and
   * false on the other.
   */
  isFollowing?: boolean;
  /**
   * The relationships screen reads an absent value as false.
   */
  livePushEnabled?: boolean;
}

export interface FollowList {
  items: FollowListEntry[];
}

interface FollowQueryOptions {
  enabled?: boolean;
}

export const FOLLOWERS_QUERY_KEY = ['follow', 'followers'] as const;
export const FOLLOWING_QUERY_KEY = ['follow', 'following'] as const;
/**
 * A prefix of each person's status key, so a filter on it matches them all: 'a' gives ['follow',
 * 'status', 'a'].
 */
export const FOLLOW_STATUS_QUERY_KEY = ['follow', 'status'] as const;

export const buildFollowStatusQueryKey = (targetUserId: string) =>
  [...FOLLOW_STATUS_QUERY_KEY, targetUserId] as const;

export const useFollowers = ({ enabled = true }: FollowQueryOptions = {}) =>
  useQuery<FollowList>({ queryKey: FOLLOWERS_QUERY_KEY, queryFn: loadFollowers, enabled });

export const useFollowing = ({ enabled = true }: FollowQueryOptions = {}) =>
  useQuery<FollowList>({ queryKey: FOLLOWING_QUERY_KEY, queryFn: loadFollowing, enabled });

/**
 * Without an id, `skipToken` takes the place of the request and the query stays disabled, so the
 * bare prefix used as its key is never fetched into.
 */
export const useFollowStatus = (targetUserId?: string | null, { enabled = true }: FollowQueryOptions = {}) =>
  useQuery({
    queryKey: targetUserId ? buildFollowStatusQueryKey(targetUserId) : FOLLOW_STATUS_QUERY_KEY,
    queryFn: targetUserId ? () => getFollowStatus(targetUserId) : skipToken,
    enabled: enabled && Boolean(targetUserId),
  });
