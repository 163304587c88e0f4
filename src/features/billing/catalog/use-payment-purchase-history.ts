/*
 * Reads the purchase history of the signed-in user page by page, each page naming the cursor of
 * the next. The user id is part of the query key and is checked around each request, so that one
 * account's page doesn't end up in another's list. Nothing is kept after the last screen has left.
 */
import type { PaymentPurchaseHistoryResponse } from '@orlavo/shared-types/payment';
import { useInfiniteQuery } from '@tanstack/react-query';
import { getUserId, useUserId } from '@/store/auth.store';
import { listPurchaseHistory } from '../purchase/payments.service';
import { PAYMENT_PURCHASE_HISTORY_QUERY_KEY } from './query-keys';

/**
 * One shared array, so that `pages` stays the same object between renders while there is no data.
 */
const NO_PAGES: PaymentPurchaseHistoryResponse[] = [];

export function usePaymentPurchaseHistory(limit = 20) {
  const userId = useUserId();
  function checkOwner() {
    if (getUserId() !== userId) throw new Error('Purchase history account changed');
  }
  const query = useInfiniteQuery({
    queryKey: [...PAYMENT_PURCHASE_HISTORY_QUERY_KEY, userId, limit],
    async queryFn({ pageParam: cursor }) {
      checkOwner();
      const page = await listPurchaseHistory({
        limit,
        cursor,
        includePending: true,
        includeAppleIssues: true,
      });
      // The account may have changed during the request; the page is then thrown away.
      checkOwner();
      return page;
    },
    initialPageParam: null as string | null,
    // Null ends the paging, although the same value as the first page parameter asks for the
    // start.
    getNextPageParam: ({ hasMore, nextCursor }) => (hasMore ? nextCursor : null),
    enabled: Boolean(userId),
    staleTime: 0,
    gcTime: 0,
    refetchOnMount: 'always',
  });
  const { isLoading, error, hasNextPage, isFetchingNextPage, fetchNextPage, refetch } = query;
  return {
    pages: query.data?.pages ?? NO_PAGES,
    isLoading,
    isRefreshing: query.isRefetching,
    error,
    hasNextPage,
    isFetchingNextPage,
    fetchNextPage,
    refetch,
    /** The whole query, for a `PagedList`. */
    query,
  };
}
