/*
 * Joins the stored audience of a room with the feed's display figures into a single list and
 * count, and passes the merged viewer count on to the business live store. Loading, display and
 * contributions all follow the same isActive flag.
 */
import { useEffect, useMemo } from 'react';
import { useLiveAudienceState } from '@/features/live-kit/audience/audience-state';
import { noteLiveFigures } from '../../presentation/business-live.store';
import { mergeDisplayAudiences } from './display-audience';
import { useAudienceListRefresh } from './use-audience-list-refresh';
import { type LiveAudienceFeed, useLiveAudienceDisplay } from './use-live-audience-display';
import { useLiveRoomContributions } from './use-live-room-contributions';

export type RoomAudience = ReturnType<typeof useRoomAudience>;

/** Who is in a live room, and what they have given. Kept current while the room is in view. */
export function useRoomAudience(liveID: string, feed: LiveAudienceFeed | undefined, isActive: boolean) {
  const { audienceList, audienceCount, fetchAudienceList } = useLiveAudienceState(liveID);
  const isLoaded = useAudienceListRefresh({ active: isActive, liveID, fetchAudienceList });
  const shown = useLiveAudienceDisplay(feed, isActive);
  const { contributions, reportLikes } = useLiveRoomContributions(feed, isActive);
  const merged = useMemo(
    () => mergeDisplayAudiences(audienceList, audienceCount, shown),
    [audienceList, audienceCount, shown],
  );
  const viewers = merged.count;
  // Runs after the first render and then only when the count differs, so a change of the list
  // alone is not reported.
  useEffect(() => noteLiveFigures({ viewers }), [viewers]);
  return { ...merged, isLoaded, contributions, reportLikes };
}
