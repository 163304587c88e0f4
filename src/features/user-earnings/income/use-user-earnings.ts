/*
 * Wraps the earnings service in cached queries: the overview, the totals of a range, its paged
 * records and a single record. Each hook turns data that isn't there yet into null or an empty
 * list, so callers needn't look inside the response. Results count as fresh for 30 seconds.
 */
import type { UserEarningsRange } from '@orlavo/shared-types/user-earnings';
import { skipToken, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useRefreshEachDay } from '@/core/time/day-key';
import {
  getUserEarningsOverview,
  getUserEarningsRecord,
  getUserEarningsSummary,
  listUserEarningsRecords,
} from './user-earnings.service';

/**
 * All the keys here begin with this one, so invalidating it reaches every query of these hooks.
 */
export const USER_EARNINGS_QUERY_KEY = ['user-earnings'] as const;

const FRESH_MS = 30_000;

// What the signed-in user has earned from gifts in live rooms.
export function useUserEarningsOverview({ enabled = true }: { enabled?: boolean } = {}) {
  const { data, error, isLoading, refetch } = useQuery({
    queryKey: [...USER_EARNINGS_QUERY_KEY, 'overview'],
    queryFn: getUserEarningsOverview,
    enabled,
    staleTime: FRESH_MS,
  });
  useRefreshEachDay(refetch, enabled);
  return { overview: data ?? null, error, isLoading, refetch };
}

export function useUserEarningsSummary(range: UserEarningsRange) {
  // Both ends of the range are in the key, so each period has its own cache entry.
  const { data, error, isLoading, refetch } = useQuery({
    queryKey: [...USER_EARNINGS_QUERY_KEY, 'summary', range.startAt, range.endAt],
    queryFn: () => getUserEarningsSummary(range),
    staleTime: FRESH_MS,
  });
  return { summary: data?.summary ?? null, error, isLoading, refetch };
}

export function useUserEarningsRecords(range: UserEarningsRange, limit = 20) {
  const { data, ...query } = useInfiniteQuery({
    queryKey: [...USER_EARNINGS_QUERY_KEY, 'records', range.startAt, range.endAt, limit],
    queryFn: ({ pageParam: cursor }) => listUserEarningsRecords({ ...range, cursor, limit }),
    initialPageParam: undefined as string | undefined,
    // Null ends the paging. The cursor is used only when the page says that more follow; otherwise
    // it becomes the next call's `pageParam`.
    getNextPageParam: ({ page }) => (page.hasMore ? page.nextCursor : null),
    staleTime: FRESH_MS,
  });
  return { ...query, records: data?.pages.flatMap(({ page }) => page.items) ?? [] };
}

export function useUserEarningsRecord(earningsRecordId?: string) {
  // Without an id the query doesn't run, and the hook gives a null record with `isLoading` false.
  const { data, error, isLoading, refetch } = useQuery({
    queryKey: [...USER_EARNINGS_QUERY_KEY, 'record', earningsRecordId],
    queryFn: earningsRecordId ? () => getUserEarningsRecord(earningsRecordId) : skipToken,
    staleTime: FRESH_MS,
  });
  return { record: data?.record ?? null, error, isLoading, refetch };
}
