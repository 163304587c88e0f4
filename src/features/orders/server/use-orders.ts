/*
 * Serves order lists to the UI as React Query hooks. The master list is paged by cursor, the
 * user's own list is one request, and both hand their `refetch` to the same polling helper, which
 * runs while the hook is enabled.
 */
import type { MasterOrderListMode, OrderStatusFilter } from '@orlavo/shared-types/order';
import { type RefetchOptions, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { usePolling } from '@/ui/states/use-polling';
import { getMasterOrders, listMyOrders } from './orders.service';

/**
 * React Query matches keys by prefix, so invalidating this one reaches each mode, filter and
 * limit.
 */
export const MASTER_ORDERS_QUERY_KEY = ['master', 'orders'] as const;

const REFRESH_MS = 15_000;

// An order changes in its chat, from where the way leads back to the list, and also when the other one ends it.
const useRefetchInView = (refetch: (options: RefetchOptions) => unknown, enabled: boolean) =>
  usePolling(() => refetch({ cancelRefetch: false }), { intervalMs: REFRESH_MS, immediately: true, enabled });

export function useMasterOrders(
  mode: MasterOrderListMode,
  statusFilter: OrderStatusFilter = 'all',
  limit = 20,
  enabled = true,
) {
  const { data, ...query } = useInfiniteQuery({
    queryKey: [...MASTER_ORDERS_QUERY_KEY, mode, statusFilter, limit],
    queryFn: ({ pageParam: cursor }) => getMasterOrders({ mode, statusFilter, limit, cursor }),
    initialPageParam: undefined as string | undefined,
    // Null tells React Query that there is no further page, even if a cursor came along.
    getNextPageParam: ({ hasMore, nextCursor }) => (hasMore ? nextCursor : null),
    enabled,
    refetchOnMount: 'always',
  });
  // With `cancelRefetch: false` a tick joins a fetch under way instead of restarting it.
  useRefetchInView(query.refetch, enabled);
  return { ...query, pages: data?.pages ?? [], isRefreshing: query.isRefetching };
}

/** Kept only while it is shown. */
export function useMyOrders(statusFilter: OrderStatusFilter, locale: string, enabled: boolean) {
  const query = useQuery({
    queryKey: ['my-orders', statusFilter, locale],
    queryFn: () => listMyOrders(statusFilter),
    enabled,
    gcTime: 0,
  });
  useRefetchInView(query.refetch, enabled);
  return query;
}
