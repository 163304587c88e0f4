import {
  type HomeRecommendationListResponse,
  homeRecommendationListResponseSchema,
} from '@orlavo/shared-types/home-recommendation';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { isMainlandChinaRegion } from '@/core/device-region';
import { apiGet, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';
import { usePolling } from '@/ui/states/use-polling';
import { checkLiveness } from './liveness';

export const NEW_HOME_RECOMMENDATIONS_QUERY_KEY = ['new-home', 'recommendations'];
const STALE_MS = 20_000;

export async function loadHomeRecommendations(
  previousToken?: string,
  audience?: string,
  roomCapabilities?: string,
) {
  const query = Object.entries({ previousToken, audience, roomCapabilities })
    .flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []))
    .join('&');
  return lenient(homeRecommendationListResponseSchema).parse(
    await apiGet(buildApiUrl(`/home/recommendations${query && `?${query}`}`)),
  );
}

export function useHomeRecommendations() {
  const audience = isMainlandChinaRegion() ? 'mainland' : undefined;
  const queryKey = [...NEW_HOME_RECOMMENDATIONS_QUERY_KEY, audience ?? 'global'];
  const client = useQueryClient();
  usePolling(
    async () => {
      const list = client.getQueryData<HomeRecommendationListResponse>(queryKey);
      const checked = list && (await checkLiveness(list));
      // A list that was fetched meanwhile is the newer one.
      if (checked !== list && client.getQueryData(queryKey) === list) client.setQueryData(queryKey, checked);
    },
    { intervalMs: STALE_MS },
  );
  return useQuery({
    queryKey,
    queryFn: () =>
      loadHomeRecommendations(
        client.getQueryData<HomeRecommendationListResponse>(queryKey)?.refreshToken,
        audience,
        'tencent-v1',
      ),
    staleTime: STALE_MS,
    refetchOnMount: 'always',
    refetchOnReconnect: true,
  });
}
