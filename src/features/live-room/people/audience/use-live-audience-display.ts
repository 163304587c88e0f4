/*
 * Polls the server for the viewers it wants shown and returns them as SDK users while the answer
 * is valid. An answer counts as long as it has not expired, belongs to the current room and
 * session, and the query is not in error.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import { useAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { toDeviceClock } from '@/core/time/server-time';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { getLiveAudienceDisplay } from '../../server/live-room.service';
import { toLiveUsers } from './display-audience';

const REFRESH_MS = 15_000;
/**
 * One shared array, so an empty result keeps its identity between renders.
 */
const NOBODY: readonly LiveUser[] = [];

export interface LiveAudienceFeed {
  accountId: string;
  roomId: string;
  sessionId: string;
  /** With which the viewer was admitted to a private room. */
  password?: string;
}

/** Whom the server shows in the room beside those who are there. Nobody once its answer has run out. */
export function useLiveAudienceDisplay(
  feed: LiveAudienceFeed | undefined,
  active: boolean,
): readonly LiveUser[] {
  const { accountId = '', roomId = '', sessionId = '', password } = feed ?? {};
  const enabled = useAppActive() && active && Boolean(accountId && roomId && sessionId);
  const { data, isError } = useQuery({
    queryKey: ['live-streaming', 'audience-display', accountId, roomId, sessionId],
    queryFn: () => getLiveAudienceDisplay(roomId, sessionId, password),
    enabled,
    staleTime: 0,
    gcTime: 0,
    retry: false,
    refetchInterval: REFRESH_MS,
  });
  const shown = useMemo(() => (data ? toLiveUsers(data) : NOBODY), [data]);

  // Zero while disabled or without data, which makes isCurrent false and sets no timer.
  const expiresAt = enabled && data ? toDeviceClock(data.expiresAt) : 0;
  const [expiredAt, setExpiredAt] = useState(0);
  // Passing time renders nothing by itself. The timer fires one millisecond after the expiry and
  // stores it, which brings the render that drops the viewers.
  useEffect(
    () => (expiresAt > 0 ? systemClock.at(expiresAt + 1, () => setExpiredAt(expiresAt)) : undefined),
    [expiresAt],
  );
  // expiredAt holds the expiry that has run out, so a newer answer with another expiry counts
  // again without a reset.
  const isCurrent = expiresAt > systemClock.now() && expiredAt !== expiresAt;
  const isOfRoom = data?.roomId === roomId && data.sessionId === sessionId;
  return isCurrent && isOfRoom && !isError ? shown : NOBODY;
}
