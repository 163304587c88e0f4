/*
 * Polls what the viewers of a session have given and returns a function that reports the user's
 * likes. Both work for one room and session. After a report the contributions are fetched again,
 * so the new likes show without waiting for the next poll.
 */
import type { LiveRoomContribution } from '@orlavo/shared-types/live-streaming';
import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { useAppActive } from '@/core/foreground';
import { getLiveRoomContributions, reportLiveRoomLikes } from './contributions.service';
import { reportLikes } from './report-likes';

const FRESH_MS = 2000;
const REFRESH_MS = 5000;

interface LiveContributionFeed {
  roomId: string;
  sessionId: string;
  /** With which the viewer was admitted to a private room. */
  password?: string;
}

export type LiveContributions = ReadonlyMap<string, LiveRoomContribution>;

/** What the viewers have given in this session, by their ids in the SDK. Undefined until it is known. */
export function useLiveRoomContributions(feed: LiveContributionFeed | undefined, active: boolean) {
  const { roomId = '', sessionId = '', password } = feed ?? {};
  const isOpen = active && Boolean(roomId && sessionId);
  const { data, refetch } = useQuery({
    queryKey: ['live-streaming', 'contributions', roomId, sessionId],
    queryFn: () => getLiveRoomContributions(roomId, sessionId, password),
    enabled: useAppActive() && isOpen,
    staleTime: FRESH_MS,
    gcTime: 0,
    retry: false,
    refetchInterval: REFRESH_MS,
  });
  const contributions = useMemo<LiveContributions | undefined>(
    () => data && new Map(data.items.map((item) => [item.providerUserId, item])),
    [data],
  );

  // Null when inactive or without a room and session, and then nothing is reported.
  const scope = isOpen ? `${roomId}:${sessionId}` : null;
  // Written on each render, so a report still running can see what holds now, not what held when
  // it began.
  const latest = useRef({ scope, password });
  latest.current = { scope, password };
  // After unmounting no render would update the ref, so this stops the batches and retries still
  // waiting.
  useEffect(
    () => () => {
      latest.current.scope = null;
    },
    [],
  );
  const report = useCallback(
    async (count: number) => {
      const isCurrent = () => scope !== null && latest.current.scope === scope;
      // Counts such as 0, 2.5 or NaN end here without a request.
      if (!isCurrent() || !Number.isInteger(count) || count < 1) return;
      await reportLikes({
        roomId,
        sessionId,
        count,
        isCurrent,
        // The password is read at each attempt, so a retry uses the latest one.
        send: (batch) =>
          reportLiveRoomLikes(roomId, { ...batch, sessionId, password: latest.current.password }),
      });
      if (isCurrent()) void refetch();
    },
    [roomId, sessionId, scope, refetch],
  );
  return { contributions, reportLikes: report };
}
