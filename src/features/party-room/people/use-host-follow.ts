/*
 * Gives a room screen the follow state of its host and two handlers to change it. The state comes
 * from the follow status query, which is disabled for the host. Both handlers are made by one
 * builder, and differ only in the mutation they run and the error text they show.
 */
import { useFollowStatus, useFollowUser, useUnfollowUser } from '@/features/follow/public/follows';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import type { FollowStatus } from '../screen/frame/header';

/** Following a room's host. Each answers whether it has worked, and tells the user when it hasn't. */
export function useHostFollow(hostUserId: string | undefined, isHost: boolean) {
  const { t } = useTranslation('party');
  const { data } = useFollowStatus(hostUserId, { enabled: !isHost });
  const follow = useFollowUser();
  const unfollow = useUnfollowUser();

  const run =
    (request: typeof follow, failure: 'voiceRoom.errors.followHost' | 'voiceRoom.errors.unfollowHost') =>
    async () => {
      // Without a host, or while the same request is running, the answer is false and no toast
      // appears. A running follow does not hold back an unfollow.
      if (!hostUserId || request.isPending) return false;
      try {
        await request.mutateAsync({ targetUserId: hostUserId });
        return true;
      } catch {
        showErrorToast(t(failure));
        return false;
      }
    };

  const status: FollowStatus = !data ? 'unknown' : data.following ? 'following' : 'not-following';
  return {
    status,
    isFollowPending: follow.isPending,
    isUnfollowPending: unfollow.isPending,
    followHost: run(follow, 'voiceRoom.errors.followHost'),
    unfollowHost: run(unfollow, 'voiceRoom.errors.unfollowHost'),
  };
}
