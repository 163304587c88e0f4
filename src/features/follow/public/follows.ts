export { useFollowUser, useUnfollowUser } from '../graph/follow-mutations';
export { buildFollowStatusQueryKey, useFollowing, useFollowStatus } from '../graph/follow-queries';
