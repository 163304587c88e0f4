/*
 * Reads a master's income for a range: totals in one query, entries in a paged one. Without an id
 * and both ends of the range, `skipToken` keeps either from running.
 */
import type { MasterIncomeRangeQuery } from '@orlavo/shared-types/master';
import { skipToken, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { MASTER_INCOME_RANGE_QUERY_KEY, MASTER_INCOME_TRANSACTIONS_QUERY_KEY } from '../server/keys';
import { getMasterIncomeRange, getMasterIncomeTransactions } from '../server/master.service';

/**
 * Within 30 seconds, coming back to a range uses the cached answer; an explicit `refetch` ignores
 * this.
 */
const FRESH_MS = 30_000;

export function useMasterIncomeRange(masterId: string | undefined, range: MasterIncomeRangeQuery) {
  const { startAt, endAt } = range;
  const { data, error, isFetching, isLoading, refetch } = useQuery({
    queryKey: [...MASTER_INCOME_RANGE_QUERY_KEY, masterId, startAt, endAt],
    queryFn: masterId && startAt && endAt ? () => getMasterIncomeRange(masterId, range) : skipToken,
    staleTime: FRESH_MS,
  });
  return { summary: data?.summary ?? null, error, isFetching, isLoading, refetch };
}

export function useMasterIncomeTransactions(
  masterId: string | undefined,
  { startAt, endAt }: MasterIncomeRangeQuery,
  pageSize = 10,
) {
  const { data, ...query } = useInfiniteQuery({
    queryKey: [...MASTER_INCOME_TRANSACTIONS_QUERY_KEY, masterId, startAt, endAt, pageSize],
    queryFn:
      masterId && startAt && endAt
        ? ({ pageParam: page }) => getMasterIncomeTransactions(masterId, { startAt, endAt, page, pageSize })
        : skipToken,
    initialPageParam: 1,
    // After page 1 with more to come this gives 2. Undefined ends the list and turns `hasNextPage`
    // false.
    getNextPageParam: ({ page }) => (page.hasMore ? page.page + 1 : undefined),
    staleTime: FRESH_MS,
  });
  return { ...query, pages: data?.pages ?? [] };
}
