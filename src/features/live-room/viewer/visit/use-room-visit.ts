/*
 * Binds a room visit to the life of its page and to the shared presentation store. Mounting opens
 * the visit and unmounting closes it, while the end of the live and requests to exit reach it from
 * outside. Its outcomes go back to the store and the context, and its phase is returned for
 * rendering.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { currentRoomMembershipGeneration } from '@/features/live-kit/calls/call-native-api';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import { getLiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import {
  activateBusinessLive,
  businessLiveExitFailed,
  useBusinessLivePresentation,
} from '../../presentation/business-live.store';
import { watchLiveEnd } from '../../screen/watch-live-end';
import type { BusinessLiveContext } from '../../stay/business-live-context';
import type { CoGuest } from '../guest/create-co-guest';
import { createRoomVisit, type VisitNotice } from './create-room-visit';

interface RoomVisitOptions {
  context: BusinessLiveContext;
  liveID: string;
  guest?: CoGuest;
  tell: (notice: VisitNotice) => void;
  onJoinFailed: () => void;
}

/** The visit lasts for as long as its page is there. */
export function useRoomVisit({ context, liveID, guest, tell, onJoinFailed }: RoomVisitOptions) {
  const { key } = context.target;
  const kit = useLiveListState();
  // The visit is created once and would otherwise keep the first render's callback; through the
  // ref it calls the latest.
  const latest = useRef(onJoinFailed);
  latest.current = onJoinFailed;

  const [visit] = useState(() =>
    createRoomVisit({
      liveID,
      kit,
      getSession: getLiveSessionSnapshot,
      getMembership: currentRoomMembershipGeneration,
      guest,
      tell,
      onReady: () => activateBusinessLive(key),
      onExited: () => void context.exit(),
      onJoinFailed: () => latest.current(),
      onExitFailed: () => businessLiveExitFailed(key),
    }),
  );
  const { phase } = useStore(visit.store);
  // The function that open gives back serves as the cleanup. Should React run the effect again,
  // the same visit is opened anew.
  useEffect(() => visit.open(), [visit]);
  useEffect(() => watchLiveEnd(liveID, visit.endedElsewhere), [liveID, visit]);

  const exitRequest = useBusinessLivePresentation((state) => state.exitRequest);
  // Starts with the request found on mounting, so that one made before this page came doesn't
  // close it.
  const answeredRequest = useRef(exitRequest);
  useEffect(() => {
    if (answeredRequest.current === exitRequest) return;
    answeredRequest.current = exitRequest;
    void visit.exit();
  }, [exitRequest, visit]);

  return { visit, phase };
}
