/*
 * Ties a watch keeper to the life of a React component. The keeper decides what counts as
 * watching, and the leases it opens here talk to the server with the real clock, ids and account.
 * Effects feed it the presentation of the room, the admitted room itself, app activity and the
 * return of the network, and their cleanups end what they began.
 */
import { useEffect, useState } from 'react';
import { getErrorCode } from '@/core/failure';
import { whenNetworkIsBack } from '@/core/follow-network';
import { isAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { subscribeAppActivity } from '@/platform/app-state';
import { newUuid } from '@/platform/ids';
import { getUserId } from '@/store/auth.store';
import { useBusinessLivePresentation } from '../../presentation/business-live.store';
import { recordLiveRoomBreadcrumb } from '../../server/live-room-breadcrumb';
import type { AdmittedRoom } from '../create-admission';
import { createWatchKeeper } from './create-watch-keeper';
import { createWatchLease } from './create-watch-lease';
import {
  enterLiveRoomEngagement,
  heartbeatLiveRoomEngagement,
  releaseLiveRoomEngagement,
} from './engagement.service';

const server = {
  enter: enterLiveRoomEngagement,
  beat: heartbeatLiveRoomEngagement,
  release: releaseLiveRoomEngagement,
};

const openKeeper = () =>
  createWatchKeeper({
    isAppActive,
    openLease: (room, readReport) =>
      createWatchLease(room, {
        clock: systemClock,
        newId: newUuid,
        server,
        // Asked anew before each request: once another account is signed in, the loop stops and
        // even the release stays unsent.
        isSignedIn: () => getUserId() === room.accountId,
        readReport,
        onFailed: (error) =>
          recordLiveRoomBreadcrumb('audience-playback', 'engagement_unavailable', {
            sessionId: room.sessionId,
            code: getErrorCode(error) ?? 'LIVE_ENGAGEMENT_UNAVAILABLE',
          }),
      }),
  });

/** Earns the viewer's points for watching: from when the room is open to them until it is being left. */
export function useWatchKeeper(room: AdmittedRoom | null, ownID: string | undefined) {
  // One keeper for the whole mount, because it remembers the lease being given back, and the next
  // room has to wait for that.
  const [keeper] = useState(openKeeper);

  const isJoined = useBusinessLivePresentation(({ phase }) => phase === 'active');
  const isPresented = useBusinessLivePresentation(({ presentation }) => presentation === 'expanded');
  useEffect(() => keeper.follow({ isJoined, isPresented }), [keeper, isJoined, isPresented]);

  useEffect(() => {
    // The host earns nothing in their own live, so no lease is opened, and the keeper's other
    // calls then find nothing to act on.
    if (!room || !ownID || ownID === room.hostID) return;
    const { feed, liveID, hostID, mediaMode } = room;
    // The returned end becomes the cleanup, which React runs before the next watch, so the new
    // lease queues behind the old one.
    return keeper.watch({
      ...feed,
      mediaMode,
      providerRoomId: liveID,
      providerUserId: ownID,
      hostProviderUserId: hostID,
    });
  }, [keeper, room, ownID]);

  useEffect(() => {
    const stops = [subscribeAppActivity(keeper.noticeActivity), whenNetworkIsBack(keeper.noticeNetworkBack)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [keeper]);
  // The caller still has to attach a reader: without one, each heartbeat reports inactive.
  return keeper;
}
