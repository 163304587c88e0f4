export { useFollowUser, useUnfollowUser } from '../graph/follow-mutations';
export {
  buildFollowStatusQueryKey,
  FOLLOW_STATUS_QUERY_KEY,
  FOLLOWERS_QUERY_KEY,
  FOLLOWING_QUERY_KEY,
  useFollowers,
  useFollowing,
  useFollowStatus,
} from '../graph/follow-queries';
