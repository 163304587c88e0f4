/*
 * Fetches the current community entry for the device's region and caches it through TanStack
 * Query. The region decides both the cache key and the request parameter, so an answer for one
 * region is not served for the other.
 */
import { type CommunityRegion, communityCurrentResponseSchema } from '@orlavo/shared-types/community';
import { useQuery } from '@tanstack/react-query';
import { isMainlandChinaRegion } from '@/core/device-region';
import { apiGet, buildApiUrl } from '@/services/api';

/**
 * For 30 seconds a remount is served from the cache without a new request.
 */
const FRESH_MS = 30_000;

/**
 * Query keys match by prefix, so invalidating root reaches the entries of both regions.
 */
const root = ['profile', 'community'] as const;
export const communityKeys = { root, current: (region: CommunityRegion) => [...root, region] as const };

export const resolveCommunityRegion = (): CommunityRegion =>
  isMainlandChinaRegion() ? 'mainland' : 'overseas';

/**
 * A body that does not fit the schema makes parse throw, so it surfaces as the query's error just
 * like a failed request.
 */
export const getCommunityForRegion = async (region: CommunityRegion) =>
  communityCurrentResponseSchema.parse(
    await apiGet(buildApiUrl(`/community/current?region=${encodeURIComponent(region)}`)),
  );

export function useCommunity() {
  const region = resolveCommunityRegion();
  const { data, error, isLoading, refetch } = useQuery({
    queryKey: communityKeys.current(region),
    queryFn: () => getCommunityForRegion(region),
    staleTime: FRESH_MS,
  });
  // The region goes back with the data so that the caller need not resolve it a second time.
  return { region, data, error, isLoading, refetch };
}
