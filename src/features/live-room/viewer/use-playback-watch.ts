/*
 * Runs a playback watch for a video room and hands its snapshots to the keeper. One effect starts
 * the watch, and takes it down again when the room, the viewer or the keeper changes; its
 * readiness comes back through state. Without a room, a video or the viewer's ID there is no
 * watch, and the answer is true at once.
 */
import { useEffect, useRef, useState } from 'react';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import type { AdmittedRoom } from './create-admission';
import { watchPlayback } from './watch-playback';
import type { WatchKeeper } from './watch-time/create-watch-keeper';

const isExpandedNow = () => useBusinessLivePresentation.getState().presentation === 'expanded';

/** Follows the host's picture. True once that has begun: only then the room may be entered, or its start is missed. */
export function usePlaybackWatch(
  room: AdmittedRoom | null,
  ownID: string | undefined,
  keeper: WatchKeeper,
): boolean {
  const isVideo = room?.mediaMode === 'video' && Boolean(ownID);
  const [watched, setWatched] = useState<AdmittedRoom | null>(null);
  const watch = useRef<ReturnType<typeof watchPlayback>>(undefined);

  useEffect(() => {
    if (!room || !isVideo || !ownID) return;
    const { feed, liveID, hostID } = room;
    const playback = watchPlayback({
      scope: {
        accountId: feed.accountId,
        providerUserId: ownID,
        providerRoomId: liveID,
        sessionId: feed.sessionId,
        mediaMode: 'video',
        hostProviderUserId: hostID,
      },
      isExpanded: isExpandedNow,
      onSnapshot: keeper.observe,
      // The room itself is kept, not a flag, so that a new room object counts as not begun until
      // its own watch is ready.
      onReady: () => setWatched(room),
    });
    watch.current = playback;
    const detach = keeper.attach(playback.readSnapshot);
    return () => {
      detach();
      playback.end();
    };
  }, [room, isVideo, ownID, keeper]);

  const isExpanded = useBusinessLivePresentation((state) => state.presentation === 'expanded');
  useEffect(() => {
    // A picture that began while the room was small wasn't noted, so it is read again at full
    // size.
    if (isExpanded) void watch.current?.refresh();
  }, [isExpanded]);
  return !isVideo || watched === room;
}
