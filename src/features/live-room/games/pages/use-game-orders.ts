import { type InfiniteData, type UseInfiniteQueryResult, useInfiniteQuery } from '@tanstack/react-query';
import { useUserId } from '@/store/auth.store';

export interface GameOrder {
  orderId: string;
  createdAt: string;
}

interface OrderPage<Order> {
  items: Order[];
  /** Null on the last page. */
  nextCursor: GameOrder | null;
}

export type GameOrders<Order> = UseInfiniteQueryResult<InfiniteData<OrderPage<Order>>>;

/** What the user has played in a room, read anew whenever it is shown. `queryKey` names the user. */
export function useGameOrders<Order>(
  queryKey: readonly unknown[],
  list: (cursor: GameOrder | null) => Promise<OrderPage<Order>>,
  isShown: boolean,
): GameOrders<Order> {
  const userId = useUserId();
  return useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => list(pageParam),
    initialPageParam: null as GameOrder | null,
    getNextPageParam: ({ nextCursor }) => nextCursor,
    enabled: isShown && userId !== undefined,
    retry: false,
    staleTime: 0,
  });
}
