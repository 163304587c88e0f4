/*
 * Loads a master's reviews, newest first unless told otherwise. Without a masterId nothing is
 * requested. The limit and sorting are part of the key, so lists of different length are cached
 * side by side.
 */
import type { ListMasterReviewsQuery, MasterReviewListItem } from '@orlavo/shared-types/review';
import { skipToken, useQuery } from '@tanstack/react-query';
import { MASTER_REVIEWS_QUERY_KEY } from '@/features/master/public/query-keys';
import { listMasterReviews } from '@/features/master/public/reviews';

/**
 * One shared array, so an empty result keeps its identity between renders.
 */
const NONE: MasterReviewListItem[] = [];

export function useMasterReviews(
  masterId?: string | null,
  { limit = 10, sortBy = 'createdAt', sortOrder = 'desc' }: Partial<ListMasterReviewsQuery> = {},
) {
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: [...MASTER_REVIEWS_QUERY_KEY, masterId ?? null, limit, sortBy, sortOrder],
    queryFn: masterId ? () => listMasterReviews(masterId, { limit, sortBy, sortOrder }) : skipToken,
  });
  return { reviews: data?.reviews ?? NONE, error, isFetching, isLoading, refetch };
}
