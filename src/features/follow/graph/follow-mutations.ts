/*
 * Joins the two follow requests to the cache updates that go with them. Each hook sends through
 * `useFencedMutation`, writes the server's `following` into the caches and then decides which
 * queries to invalidate. A first follow may also lead to the offer of live reminders.
 */
import { isHuaweiLivePushPackage, offerLivePush } from '../live-push/live-push';
import { followUser, unfollowUser } from './follow.service';
import {
  type FollowVariables,
  invalidateFollowQueries,
  readCurrentFollowingState,
  syncFollowCaches,
} from './follow-caches';
import { useFencedMutation } from './use-fenced-mutation';

// The server may have acted all the same.
const onError = (_: Error, { targetUserId }: FollowVariables) => invalidateFollowQueries(targetUserId);

export const useFollowUser = () =>
  useFencedMutation(({ targetUserId }: FollowVariables) => followUser(targetUserId), {
    onSuccess({ following }, variables, generation) {
      const { targetUserId, summary } = variables;
      // Has to be read before `syncFollowCaches` writes the new state; afterwards every follow
      // would look like a repeat and no reminder would be offered.
      const isNew = following && readCurrentFollowingState(targetUserId) !== true;
      syncFollowCaches(variables, following);
      // With a summary the row can be put into the cached list directly; without one the list has
      // to be fetched again.
      invalidateFollowQueries(targetUserId, { invalidateFollowing: !summary });
      if (isNew && isHuaweiLivePushPackage()) offerLivePush(targetUserId, generation);
    },
    onError,
  });

export const useUnfollowUser = () =>
  useFencedMutation(({ targetUserId }: FollowVariables) => unfollowUser(targetUserId), {
    // The server's answer is what gets written, not the assumption that the unfollow worked.
    onSuccess({ following }, variables) {
      syncFollowCaches(variables, following);
      // The row stays where it is, so that a slip of the finger can be taken back.
      invalidateFollowQueries(variables.targetUserId, { invalidateFollowing: false });
    },
    onError,
  });
