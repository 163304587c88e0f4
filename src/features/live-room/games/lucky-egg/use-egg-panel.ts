/*
 * Reads the egg game's panel and the user's orders from the server. The key builders are exported
 * so that the game can invalidate exactly these queries after a draw.
 */
import { useQuery } from '@tanstack/react-query';
import { useUserId } from '@/store/auth.store';
import { useGameOrders } from '../pages/use-game-orders';
import { getLuckyEggPanel, listLuckyEggOrders } from './lucky-egg.service';

/**
 * The user is part of the key, so one account's panel isn't shown to the next.
 */
export const eggPanelKey = (userId: string | undefined, roomId: string) => [
  'lucky-egg-panel',
  userId,
  roomId,
];
export const eggRecordsKey = (userId: string | undefined, roomId: string) => [
  'lucky-egg-orders',
  userId,
  roomId,
];

/** The game as the room offers it to this user. */
export function useEggPanel(roomId: string, enabled: boolean) {
  const userId = useUserId();
  return useQuery({
    queryKey: eggPanelKey(userId, roomId),
    queryFn: () => getLuckyEggPanel(roomId),
    enabled: enabled && userId !== undefined && roomId !== '',
    staleTime: 0,
  });
}

/**
 * Shares its key with the invalidation after a result, so a shown list picks up the new order.
 */
export const useEggOrders = (roomId: string, isShown: boolean) =>
  useGameOrders(eggRecordsKey(useUserId(), roomId), (cursor) => listLuckyEggOrders(roomId, cursor), isShown);
