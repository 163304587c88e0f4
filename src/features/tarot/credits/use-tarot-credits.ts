/*
 * Connects the tarot credit calls to React Query. The quota sits under one key, and buying,
 * reserving and releasing write the quota from their answers straight into it, so screens that
 * read it update without another request. Packs and orders are only marked stale after a purchase
 * and load again.
 */
import type { TarotPackOrderListItem } from '@orlavo/shared-types/tarot';
import { useInfiniteQuery, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { watchReset } from '@/core/time/day-key';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import {
  buyTarotPack,
  isPackRefusal,
  loadTarotCreditPacks,
  loadTarotPackOrders,
  loadTarotQuota,
  type ReleaseRequest,
  releaseTarotUsage,
  reserveTarotUsage,
} from './tarot-credits.service';

export const TAROT_QUOTA_QUERY_KEY = ['tarot', 'quota'] as const;
export const TAROT_CREDIT_PACKS_QUERY_KEY = ['tarot', 'credit-packs'] as const;
/**
 * Also the beginning of each order list's key, so invalidating it reaches the lists of every
 * status, with or without order numbers.
 */
export const TAROT_PACK_ORDERS_QUERY_KEY = ['tarot', 'pack-orders'] as const;

const ORDERS_PER_PAGE = 20;
const SECONDS = 1000;

/** How many readings are left today. */
export function useTarotQuota(enabled: boolean) {
  // Mounting always loads again, even within the 15 seconds; the stale time holds back other
  // triggers, such as a return of focus.
  const query = useQuery({
    queryKey: TAROT_QUOTA_QUERY_KEY,
    queryFn: loadTarotQuota,
    enabled,
    staleTime: 15 * SECONDS,
    refetchOnMount: 'always',
  });
  const { data, refetch } = query;
  // False while disabled, so that data left in the cache starts no watch for the reset.
  const resetAt = enabled && data?.nextResetAt;
  // What watchReset returns becomes the effect's cleanup, so a new reset time or an unmount ends
  // the former watch.
  useEffect(() => (resetAt ? watchReset(resetAt, refetch) : undefined), [resetAt, refetch]);
  return query;
}

export const useTarotCreditPacks = (enabled: boolean) =>
  useQuery({
    queryKey: TAROT_CREDIT_PACKS_QUERY_KEY,
    queryFn: loadTarotCreditPacks,
    enabled,
    staleTime: 60 * SECONDS,
  });

export function usePurchaseTarotPack() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: buyTarotPack,
    onSuccess: ({ quota }) => queryClient.setQueryData(TAROT_QUOTA_QUERY_KEY, quota),
    onError(error) {
      // After a refusal there is no unknown payment to look for, so the cached quota stays.
      if (isPackRefusal(error)) return;
      // It may have been paid for, and the readings may be there.
      queryClient.invalidateQueries({ queryKey: TAROT_QUOTA_QUERY_KEY });
      // The refresh is an extra: its own failure is swallowed so that it doesn't surface as an
      // unhandled rejection beside the purchase error.
      refreshBillingSnapshot().catch(() => {});
    },
    onSettled() {
      // Runs after failures too: when a pack has changed its price, the list must load again to
      // offer the new version.
      queryClient.invalidateQueries({ queryKey: TAROT_CREDIT_PACKS_QUERY_KEY });
      queryClient.invalidateQueries({ queryKey: TAROT_PACK_ORDERS_QUERY_KEY });
    },
  });
}

export const useTarotPackOrders = (
  usageStatus: TarotPackOrderListItem['usageStatus'],
  enabled: boolean,
  includeDisplayOrderNo = false,
) =>
  useInfiniteQuery({
    queryKey: [...TAROT_PACK_ORDERS_QUERY_KEY, usageStatus, includeDisplayOrderNo],
    queryFn: ({ pageParam: cursor }) =>
      loadTarotPackOrders({
        usageStatus,
        limit: ORDERS_PER_PAGE,
        cursor,
        includeDisplayOrderNo: includeDisplayOrderNo ? 'true' : undefined,
      }),
    initialPageParam: undefined as string | undefined,
    // Undefined tells React Query that there is no further page.
    getNextPageParam: ({ hasMore, nextCursor }) => (hasMore ? nextCursor : undefined),
    enabled,
    staleTime: 15 * SECONDS,
    refetchOnMount: 'always',
  });

export function useReserveTarotUsage() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: reserveTarotUsage,
    onSuccess: ({ quota }) => queryClient.setQueryData(TAROT_QUOTA_QUERY_KEY, quota),
  });
}

export function useReleaseTarotUsage() {
  const queryClient = useQueryClient();
  return useMutation({
    // The id goes into the path and only the reason into the body.
    mutationFn: ({ operationId, reason }: ReleaseRequest & { operationId: string }) =>
      releaseTarotUsage(operationId, { reason }),
    onSuccess: ({ quota }) => queryClient.setQueryData(TAROT_QUOTA_QUERY_KEY, quota),
  });
}
