/*
 * Fetches the SDK's viewer list at once and then every three seconds, and tells whether it has
 * arrived for the current live.
 */
import { useEffect, useState } from 'react';
import { whileAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import type { useLiveAudienceState } from '@/features/live-kit/audience/audience-state';

const REFRESH_MS = 3000;

interface AudienceListRefresh extends Pick<ReturnType<typeof useLiveAudienceState>, 'fetchAudienceList'> {
  active: boolean;
  liveID: string | undefined;
}

/** Keeps the SDK's list of a room's viewers current. False until it has been there once. */
export function useAudienceListRefresh({ active, liveID, fetchAudienceList }: AudienceListRefresh): boolean {
  const [loadedID, setLoadedID] = useState<string>();
  useEffect(() => {
    setLoadedID(undefined);
    if (!active || !liveID) return;
    return whileAppActive(() => {
      // Set on cleanup, so an answer that comes late can't mark the list as loaded.
      let isOver = false;
      let isFetching = false;
      async function refresh() {
        // A tick that falls into a running fetch is skipped, so slow answers don't pile up
        // requests.
        if (isFetching) return;
        isFetching = true;
        await fetchAudienceList({ liveID, onSuccess: () => isOver || setLoadedID(liveID) });
        isFetching = false;
      }
      void refresh();
      const stop = systemClock.every(REFRESH_MS, refresh);
      return () => {
        isOver = true;
        stop();
      };
    });
  }, [active, liveID, fetchAudienceList]);
  // Compared by id, since right after a change of liveID the state still names the previous live
  // for one render.
  return active && loadedID === liveID && liveID !== undefined;
}
