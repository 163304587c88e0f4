/*
 * Runs one ranking board on React Query: it decides whether the viewer may ask, fetches and checks
 * the answer, and turns the query into flags for a view. An effect asks again on each activation
 * or new key, as data never goes stale by age. While asking is not allowed, the flags are false
 * and the snapshot is withheld, even if the query still holds it.
 */
import { liveRoomRankingErrorResponseSchema } from '@orlavo/shared-types/live-streaming';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useId, useRef } from 'react';
import { useAppActive } from '@/core/foreground';
import { ApiError } from '@/services/api';
import { useUserId } from '@/store/auth.store';
import type { LiveRoomRankingFeed } from './ranking-feed';
import { getLiveRoomRanking, type RankingBoard } from './rankings.service';

/** Last month's charm is gone, or has never been counted. */
function saysHistoryUnavailable(error: unknown): boolean {
  // Anything but an ApiError with a fitting body counts as no: a failed safeParse leaves `data`
  // undefined.
  if (!(error instanceof ApiError)) return false;
  const { data } = liveRoomRankingErrorResponseSchema.safeParse(error.data);
  return data?.code === 'LIVE_RANKING_UNAVAILABLE' && data.reasonCode === 'LIVE_RANKING_HISTORY_UNAVAILABLE';
}

async function readBoard(
  feed: LiveRoomRankingFeed,
  board: RankingBoard,
  userId: string | undefined,
  signal: AbortSignal,
) {
  const snapshot = await getLiveRoomRanking(feed, board, signal);
  // The host is compared only if the feed names one, and the period only for charm. An answer for
  // 'this_month' to a question about 'last_month' thus becomes an error and is not shown.
  const isAsked =
    snapshot.roomId === feed.roomId &&
    snapshot.sessionId === feed.sessionId &&
    (!feed.hostUserId || snapshot.hostUserId === feed.hostUserId) &&
    snapshot.self.userId === userId &&
    snapshot.kind === board.kind &&
    (snapshot.kind !== 'charm' || snapshot.scope.period === board.period);
  if (!isAsked) throw new Error('LIVE_RANKING_SCOPE_MISMATCH');
  return snapshot;
}

/** The password itself must not stand in a key. */
function usePasswordRevision(password: string | undefined): number {
  // A counter stands in for it: 'a', 'a', 'b', 'a' over four renders give 0, 0, 1, 2, so going
  // back to an earlier password also makes a new key.
  const seen = useRef({ password, revision: 0 });
  if (seen.current.password !== password) seen.current = { password, revision: seen.current.revision + 1 };
  return seen.current.revision;
}

/**
 * One board of a room, asked for whenever it comes into view. It belongs to the element that shows it, and ends
 * with it.
 */
export function useLiveRoomRanking(feed: LiveRoomRankingFeed | null, active: boolean, board: RankingBoard) {
  const userId = useUserId();
  const isForeground = useAppActive();
  const passwordRevision = usePasswordRevision(feed?.password);
  // Asking stops while the app is in the background, and when the signed-in user is not the one
  // for whom the room was opened.
  const mayAsk =
    feed !== null &&
    active &&
    isForeground &&
    Boolean(userId && feed.roomId && feed.sessionId) &&
    feed.accountId === userId;
  const queryKey = [
    'live-streaming',
    'room-rankings',
    board.kind,
    board.period ?? null,
    userId ?? null,
    feed?.roomId,
    feed?.sessionId,
    feed?.hostUserId,
    feed?.voiceCapable,
    useId(),
    passwordRevision,
  ];
  const query = useQuery({
    queryKey,
    queryFn: ({ signal }) => {
      if (!feed) throw new Error('LIVE_RANKING_FEED_MISSING');
      return readBoard(feed, board, userId, signal);
    },
    // A failed query is switched off, so it does not start again by itself; `refresh` is the way
    // out.
    enabled: (held) => mayAsk && held.state.status !== 'error',
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: false,
    refetchOnReconnect: false,
  });
  // refetch ignores `enabled`, so the permission has to be tested here once more.
  const refresh = async () => {
    if (mayAsk) await query.refetch();
  };

  // Sees the latest `refresh` without being a dependency. `refresh` is made anew on each render,
  // as is the key's array, which is why the effect compares a string instead.
  const askAnew = useEffectEvent(() => void refresh());
  const key = JSON.stringify(queryKey);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another board is asked for, too
  useEffect(() => {
    if (active) askAnew();
  }, [active, key]);

  const { data: snapshot, error, isFetching, isError } = query;
  // The history code counts only for last month's charm; on another board it stays an ordinary
  // error.
  const isPastCharm = board.period === 'last_month';
  return {
    snapshot: mayAsk ? snapshot : undefined,
    error: mayAsk ? error : null,
    isHistoryUnavailable: mayAsk && isPastCharm && saysHistoryUnavailable(error),
    isInitialLoading: mayAsk && !snapshot && !error,
    isRefreshing: mayAsk && isFetching && snapshot !== undefined,
    isRefreshError: mayAsk && isError && snapshot !== undefined,
    refresh,
  };
}

export type LiveRoomRankingState = ReturnType<typeof useLiveRoomRanking>;
