/*
 * Keeps one cache entry for a room's latest battle, filled both by reading it and by reporting an
 * SDK battle number. Each request takes its turn before it is sent, its answer is tagged with that
 * turn, and choose then decides whether the answer replaces what the cache holds.
 */
import type { LivePkSnapshot } from '@orlavo/shared-types/live-streaming';
import { queryOptions } from '@tanstack/react-query';
import { queryClient } from '@/core/query-client';
import { getCurrentLivePk, observeLivePk } from '../server/live-pk.service';
import { livePkKey } from '../server/query-keys';
import { createSnapshotOrder } from './create-snapshot-order';

interface LiveSession {
  accountId: string;
  roomId: string;
  sessionId: string;
}

/** What the server knows of the room's latest battle, as the cache holds it. */
export function openPkRecord({ accountId, roomId, sessionId }: LiveSession) {
  const { begin, choose, tag } = createSnapshotOrder();
  const query = queryOptions({
    queryKey: livePkKey(accountId, roomId, sessionId),
    async queryFn() {
      // Begun before the wait, so the turn reflects when the request was sent and not when it was
      // answered.
      const request = begin();
      return tag(await getCurrentLivePk(roomId), request);
    },
    structuralSharing: choose as (held: unknown, next: unknown) => unknown,
    staleTime: 0,
    retry: false,
  });
  const getHeld = () => queryClient.getQueryData(query.queryKey)?.pk ?? null;

  return {
    query,

    async read(): Promise<LivePkSnapshot | null> {
      await queryClient.fetchQuery(query);
      // Returns what the cache kept, which may be newer than the answer that was just fetched.
      return getHeld();
    },

    /** Tells the server which battle of the SDK this one is. */
    async observe(pkSessionId: string, battleId: string): Promise<LivePkSnapshot | null> {
      const request = begin(pkSessionId);
      const pk = await observeLivePk(pkSessionId, battleId);
      queryClient.setQueryData(query.queryKey, tag({ pk }, request));
      return getHeld();
    },
  };
}
