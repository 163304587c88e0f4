/*
 * Keeps the cached follow data in step after a follow or unfollow, without waiting for the server.
 * One change touches the status, the followers list, the following list and the count in the
 * user's own profile, all held in the shared query client. syncFollowCaches writes the expected
 * values, and invalidateFollowQueries then has the server's answers replace them.
 */
import type { FollowStatusResponse } from '@orlavo/shared-types/follow';
import type { QueryKey } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { ME_QUERY_KEY, type Me } from '@/services/me';
import {
  buildFollowStatusQueryKey,
  FOLLOWERS_QUERY_KEY,
  FOLLOWING_QUERY_KEY,
  type FollowList,
  type FollowListEntry,
} from './follow-queries';

export interface FollowVariables {
  targetUserId: string;
  /** The person as a list shows them. With it, a follow adds them to the following list without asking for it again. */
  summary?: FollowListEntry;
}

/**
 * An entry without the flag counts as followed.
 */
const isFollowed = (entry: FollowListEntry) => entry.isFollowing !== false;
const updateFollowingCount = (count: number, delta: number) => Math.max(0, count + delta);

function findInFollowing(userId: string) {
  const list = queryClient.getQueryData<FollowList>(FOLLOWING_QUERY_KEY);
  return list?.items.find((entry) => entry.userId === userId);
}

/**
 * A list that is not cached stays that way: the updater returns undefined, and the query client
 * then writes nothing.
 */
function patchList(key: QueryKey, patch: (items: FollowListEntry[]) => FollowListEntry[]) {
  queryClient.setQueryData<FollowList>(key, (list) => list && { items: patch(list.items) });
}

function patchEntry(key: QueryKey, userId: string, fields: Partial<FollowListEntry>) {
  patchList(key, (items) =>
    items.map((entry) => (entry.userId === userId ? { ...entry, ...fields } : entry)),
  );
}

/** Undefined where nothing that is cached tells. */
export function readCurrentFollowingState(targetUserId: string): boolean | undefined {
  const status = queryClient.getQueryData<FollowStatusResponse>(buildFollowStatusQueryKey(targetUserId));
  const entry = findInFollowing(targetUserId);
  // The status query wins over the list entry. With neither cached the result is undefined, which
  // differs from false.
  return status?.following ?? (entry && isFollowed(entry));
}

export function syncFollowCaches({ targetUserId, summary }: FollowVariables, isFollowing: boolean) {
  // Must be read before the writes below, which would make the state look unchanged. An unknown
  // state also counts as a change.
  const hasChanged = readCurrentFollowingState(targetUserId) !== isFollowing;

  queryClient.setQueryData(buildFollowStatusQueryKey(targetUserId), { targetUserId, following: isFollowing });
  patchEntry(FOLLOWERS_QUERY_KEY, targetUserId, { isFollowing });

  // Live reminders end with a follow, and a new follow begins without them.
  const fresh = { isFollowing, livePushEnabled: false };
  const entry = findInFollowing(targetUserId);
  // Someone unfollowed stays in the list with isFollowing false. Live reminders are cleared only
  // if the flag really flips, so repeating a follow keeps them on.
  if (entry) {
    patchEntry(
      FOLLOWING_QUERY_KEY,
      targetUserId,
      isFollowed(entry) === isFollowing ? { isFollowing } : fresh,
    );
  } else if (isFollowing && summary) {
    // A new follow goes to the top of the list. Without a summary there is nothing to show, so the
    // list is left for a refetch.
    patchList(FOLLOWING_QUERY_KEY, (items) => [{ ...summary, ...fresh }, ...items]);
  }

  // Stops a repeated call from counting the same follow twice.
  if (!hasChanged) return;
  queryClient.setQueryData<Me>(ME_QUERY_KEY, (me) => {
    if (!me) return me;
    // The count never falls below 0: 12 becomes 11 on an unfollow, and 0 stays 0.
    const followingCount = updateFollowingCount(me.stats.followingCount, isFollowing ? 1 : -1);
    return { ...me, stats: { ...me.stats, followingCount } };
  });
}

export function syncLivePushPreference(targetUserId: string, enabled: boolean) {
  const entry = findInFollowing(targetUserId);
  // A missing preference counts as off, so switching it off then writes nothing.
  if (entry && isFollowed(entry) && (entry.livePushEnabled ?? false) !== enabled) {
    patchEntry(FOLLOWING_QUERY_KEY, targetUserId, { livePushEnabled: enabled });
  }
  // Runs even when nothing was patched, so the server's list has the last word.
  invalidate(FOLLOWING_QUERY_KEY);
}

/**
 * Pass invalidateFollowing as false when the patched following list is good enough; it is then
 * reloaded only if a fetch is already running.
 */
export function invalidateFollowQueries(targetUserId: string, { invalidateFollowing = true } = {}) {
  invalidate(FOLLOWERS_QUERY_KEY);
  // A list that was asked for before the change would undo it on arrival.
  if (invalidateFollowing || queryClient.isFetching({ queryKey: FOLLOWING_QUERY_KEY }) > 0)
    invalidate(FOLLOWING_QUERY_KEY);
  invalidate(ME_QUERY_KEY);
  invalidate(buildFollowStatusQueryKey(targetUserId));
}

const invalidate = (queryKey: QueryKey) => void queryClient.invalidateQueries({ queryKey });
