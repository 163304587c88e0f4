/*
 * Pages through two lists of masters, the available ones and the featured ones for newcomers. Both
 * exported hooks hand their key and service call to useMasterList, which joins the loaded pages
 * into one array and also returns the pages themselves. The limit and the region flag are part of
 * the key, so changing either starts a separate list.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { isMainlandChinaRegion } from '@/core/device-region';
import { AVAILABLE_MASTERS_QUERY_KEY, NEWCOMER_FEATURED_MASTERS_QUERY_KEY } from './keys';
import { listAvailableMasters, listNewcomerFeaturedMasters } from './master.service';

const PAGE_SIZE = 20;

interface ListOptions {
  isDomestic?: boolean;
  enabled?: boolean;
}

function useMasterList(
  key: readonly string[],
  list: typeof listAvailableMasters,
  limit: number,
  { isDomestic = isMainlandChinaRegion(), enabled }: ListOptions,
) {
  const {
    data,
    error,
    isLoading,
    isFetching,
    isRefetching,
    isFetchingNextPage,
    isFetchNextPageError,
    hasNextPage,
    fetchNextPage,
    refetch,
  } = useInfiniteQuery({
    queryKey: [...key, limit, isDomestic],
    // The offset starts at 0 and then follows the nextOffset of the last answer, not a count of
    // the pages loaded so far.
    queryFn: ({ pageParam }) => list({ limit, offset: pageParam, isDomestic }),
    enabled,
    initialPageParam: 0,
    // Null tells React Query that the list has ended, which makes hasNextPage false.
    getNextPageParam: ({ hasMore, nextOffset }) => (hasMore ? nextOffset : null),
  });
  // The memo also keeps the empty fallback array the same between renders; a fresh one would make
  // the flattening below run each time.
  const pages = useMemo(() => data?.pages ?? [], [data]);
  const masters = useMemo(() => pages.flatMap((page) => page.masters), [pages]);
  return {
    masters,
    pages,
    error,
    isLoading,
    isFetching,
    isRefreshing: isRefetching,
    isFetchingNextPage,
    isFetchNextPageError,
    hasNextPage,
    fetchNextPage,
    refetch,
  };
}

export const useAvailableMasters = (limit = PAGE_SIZE, options: ListOptions = {}) =>
  useMasterList(AVAILABLE_MASTERS_QUERY_KEY, listAvailableMasters, limit, options);

export const useNewcomerFeaturedMasters = (limit = PAGE_SIZE, options: ListOptions = {}) =>
  useMasterList(NEWCOMER_FEATURED_MASTERS_QUERY_KEY, listNewcomerFeaturedMasters, limit, options);
