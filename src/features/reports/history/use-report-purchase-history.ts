import type {
  ReportPurchaseHistoryClientItem,
  ReportPurchaseHistoryClientResponse,
} from '@orlavo/shared-types/report-purchase';
import { useInfiniteQuery } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useAppActive } from '@/core/foreground';
import { usePolling } from '@/ui/states/use-polling';
import { isBeingWritten } from '../purchase/purchase-rules';
import { listReportPurchaseHistory } from '../purchase/report-purchases.service';

export const REPORT_PURCHASE_HISTORY_QUERY_KEY = ['report-purchases', 'history'];

const PAGE_SIZE = 20;
const POLL_INTERVAL_MS = 5000;
const NO_PAGES: ReportPurchaseHistoryClientResponse[] = [];

// A failed report that was paid for still has its refund to come.
const isUnsettled = ({ status, paymentMethod }: ReportPurchaseHistoryClientItem) =>
  isBeingWritten(status) ||
  status === 'refund_pending' ||
  (status === 'generation_failed' && paymentMethod !== 'new-user-benefit');

export function useReportPurchaseHistory(enabled: boolean, includeAllStatuses = false) {
  const { data, error, fetchNextPage, hasNextPage, isFetchingNextPage, isLoading, isRefetching, refetch } =
    useInfiniteQuery({
      queryKey: [...REPORT_PURCHASE_HISTORY_QUERY_KEY, includeAllStatuses ? 'all-statuses' : 'default'],
      queryFn: ({ pageParam }) =>
        listReportPurchaseHistory({ limit: PAGE_SIZE, cursor: pageParam, includeAllStatuses }),
      initialPageParam: undefined as string | undefined,
      getNextPageParam: ({ hasMore, nextCursor }) => (hasMore ? nextCursor : null) ?? undefined,
      enabled,
      staleTime: 0,
      gcTime: 0,
      refetchOnMount: 'always',
    });
  const pages = data?.pages ?? NO_PAGES;
  const isActive = useAppActive();

  useFocusEffect(
    useCallback(() => {
      if (enabled && isActive) void refetch({ cancelRefetch: false });
    }, [enabled, isActive, refetch]),
  );
  usePolling(() => refetch({ cancelRefetch: false }), {
    intervalMs: POLL_INTERVAL_MS,
    enabled: enabled && pages.some(({ items }) => items.some(isUnsettled)),
  });

  return {
    error,
    fetchNextPage,
    hasNextPage,
    isFetchingNextPage,
    isLoading,
    isRefreshing: isRefetching,
    pages,
    refetch,
  };
}
