/*
 * Wraps the follow endpoints. Ids are checked and encoded in `targetUrl` before a request is made,
 * and each answer is parsed with its shared schema, so a malformed one rejects instead of reaching
 * the cache.
 */
import {
  followActionResponseSchema,
  followersListResponseSchema,
  followingListResponseSchema,
  followLivePushPreferenceRequestSchema,
  followLivePushPreferenceResponseSchema,
  followStatsResponseSchema,
  followStatusResponseSchema,
  followTargetParamsSchema,
} from '@orlavo/shared-types/follow';
import { apiDelete, apiGet, apiPath, apiPost, apiPut, buildApiUrl } from '@/services/api';

// In a room the id is whatever another member's app has written into its message.
function targetUrl(targetUserId: string, rest = '') {
  // Throws on an id the schema refuses, such as a blank one. The callers are async, so they see a
  // rejected promise. Use the parsed id from here on: it is the trimmed one.
  const target = followTargetParamsSchema.parse({ targetUserId });
  // The id is encoded to stay one path segment: `../auth` becomes `..%2Fauth`. `rest` is appended
  // as it is, so pass only fixed text there.
  return buildApiUrl(apiPath`/follows/${target.targetUserId}` + rest);
}

export const loadFollowers = async () =>
  followersListResponseSchema.parse(await apiGet(buildApiUrl('/follows/followers')));

export const loadFollowing = async () =>
  followingListResponseSchema.parse(await apiGet(buildApiUrl('/follows/following')));

export const loadFollowStats = async () =>
  followStatsResponseSchema.parse(await apiGet(buildApiUrl('/follows/stats')));

export const getFollowStatus = async (targetUserId: string) =>
  followStatusResponseSchema.parse(await apiGet(targetUrl(targetUserId, '/status')));

export const followUser = async (targetUserId: string) =>
  followActionResponseSchema.parse(await apiPost(targetUrl(targetUserId)));

export const unfollowUser = async (targetUserId: string) =>
  followActionResponseSchema.parse(await apiDelete(targetUrl(targetUserId)));

/**
 * Resolves to the parsed answer, from which callers can take the stored preference.
 */
export async function setLivePushPreference(targetUserId: string, enabled: boolean) {
  const url = targetUrl(targetUserId, '/live-push');
  const body = followLivePushPreferenceRequestSchema.parse({ enabled });
  return followLivePushPreferenceResponseSchema.parse(await apiPut(url, body));
}
