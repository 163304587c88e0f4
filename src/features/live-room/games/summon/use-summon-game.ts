/*
 * Keeps one summon game for as long as the component is mounted and joins its state with the panel
 * from the server. A finished draw comes back through `onDrawn`, which keeps its announcement and
 * has the panel and the list of orders fetched anew.
 */
import type { LiveSummonAnnouncement, SummonLiveGiftResponse } from '@orlavo/shared-types/live-summon';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';
import { useUserId } from '@/store/auth.store';
import { useGameOrders } from '../pages/use-game-orders';
import { createSummonGame } from './create-summon-game';
import { getLiveSummonPanel, listLiveSummonOrders } from './summon.service';

interface SummonEvents {
  onMissed: (order: SummonLiveGiftResponse) => void;
  onPlayed: (order: SummonLiveGiftResponse) => void;
  onInsufficientBalance: () => void;
}

/** Both are in UTC, and of the same form. */
const isNewer = (one: LiveSummonAnnouncement, other: LiveSummonAnnouncement) =>
  one.createdAt === other.createdAt ? one.orderId > other.orderId : one.createdAt > other.createdAt;

/**
 * Passes over what is missing, and gives null when nothing is left.
 */
const newestOf = (...announcements: (LiveSummonAnnouncement | null | undefined)[]) =>
  announcements.reduce<LiveSummonAnnouncement | null>(
    (newest, one) => (one && (!newest || isNewer(one, newest)) ? one : newest),
    null,
  );

/**
 * Shared by the list and by `onDrawn`, which has to name the same key to make the list stale.
 */
const recordsKey = (userId: string | undefined, roomId: string) => ['live-summon-orders', userId, roomId];

/** The game of one user in one session of a room. While the room isn't in view, it asks for nothing. */
export function useSummonGame(
  room: { roomId: string; sessionId: string },
  isInView: boolean,
  events: SummonEvents,
) {
  const { roomId, sessionId } = room;
  const userId = useUserId();
  const queryClient = useQueryClient();
  const panel = useQuery({
    queryKey: ['live-summon-panel', userId, roomId, sessionId],
    queryFn: () => getLiveSummonPanel(roomId),
    enabled: isInView && userId !== undefined,
    retry: false,
    staleTime: 0,
  });
  const { refetch } = panel;
  // Lets the user's own draw count as the latest before the panel has been fetched again.
  const [drawn, setDrawn] = useState<LiveSummonAnnouncement | null>(null);

  const onDrawn = useEffectEvent(({ announcement }: SummonLiveGiftResponse) => {
    if (announcement) setDrawn(announcement);
    void refetch();
    void queryClient.invalidateQueries({ queryKey: recordsKey(userId, roomId) });
  });
  // `refetch` resolves even when it fails, so a draw waiting for the new prices can't get stuck on
  // an error.
  const onOtherPrice = useEffectEvent(() => refetch());
  const onMissed = useEffectEvent(events.onMissed);
  const onPlayed = useEffectEvent(events.onPlayed);
  const onInsufficientBalance = useEffectEvent(events.onInsufficientBalance);
  // Made once, with the room and session of the first render: another room or session needs a new
  // mount. The effect events let this one game reach the callbacks of the latest render.
  const [game] = useState(() =>
    createSummonGame({
      roomId,
      sessionId,
      onDrawn: (order) => onDrawn(order),
      onMissed: (order) => onMissed(order),
      onPlayed: (order) => onPlayed(order),
      onInsufficientBalance: () => onInsufficientBalance(),
      onOtherPrice: () => onOtherPrice(),
    }),
  );
  // For good: after `stop`, an answer still on its way changes nothing on screen.
  useEffect(() => game.stop, [game]);
  // `resume` returns its own end, so leaving the view stops the look-ups. A reveal's deadline runs
  // on.
  useEffect(() => (isInView ? game.resume() : undefined), [game, isInView]);

  return {
    ...useStore(game.store),
    panel,
    latest: newestOf(panel.data?.enabled ? panel.data.latestResult : null, drawn),
    draw: game.draw,
    endReveal: game.endReveal,
  };
}

export const useSummonOrders = (roomId: string, isShown: boolean) =>
  useGameOrders(recordsKey(useUserId(), roomId), (cursor) => listLiveSummonOrders(roomId, cursor), isShown);
