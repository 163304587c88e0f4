/*
 * Keeps one voice room for the life of its page and ties it to React, the live kit and the
 * presentation store. The room object holds the state, and the component reads it through an
 * external store subscription. Effects pass start requests, exit requests and SDK events in, while
 * the callbacks given at creation carry results out.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useDeviceState } from '@/features/live-kit/public/devices';
import {
  acquireForegroundService,
  currentRoomMembershipGeneration,
  getLiveSessionSnapshot,
} from '@/features/live-kit/public/session';
import { useLiveListState } from '@/features/live-kit/public/state';
import { clearToasts } from '@/features/live-kit/public/toasts';
import type { LivePageBusiness } from '../../hosting/live-page-business';
import {
  activateBusinessLive,
  businessLiveExitFailed,
  useBusinessLivePresentation,
} from '../../presentation/business-live.store';
import type { BusinessLiveContext } from '../../stay/business-live-context';
import { readEvent } from '../../viewer/read-event';
import { tell } from '../tell';
import { createVoiceRoom, type VoiceRoomNotice } from './create-voice-room';

const FAREWELLS: VoiceRoomNotice[] = ['roomEnded', 'removedFromRoom'];

function tellNotice(notice: VoiceRoomNotice) {
  if (!FAREWELLS.includes(notice)) return tell(notice);
  clearToasts();
  tell(notice, { priority: 100 });
}

interface VoiceRoomOptions {
  context: BusinessLiveContext;
  role: 'host' | 'audience';
  /** A viewer's room. */
  liveID?: string;
  /** A host's. */
  business?: LivePageBusiness;
  onJoinFailed?: () => void;
}

/** The room for as long as its page is there. */
export function useVoiceRoom({ context, role, liveID: givenID, business, onJoinFailed }: VoiceRoomOptions) {
  const { key } = context.target;
  const kit = useLiveListState();
  const { openLocalMicrophone } = useDeviceState();
  // The room is created once, so its callbacks read this ref to reach the current business and
  // `onJoinFailed` instead of those from the first render.
  const latest = useRef({ business, onJoinFailed });
  latest.current = { business, onJoinFailed };

  const [room] = useState(() =>
    createVoiceRoom({
      role,
      liveID: givenID,
      kit: { ...kit, openLocalMicrophone },
      getSession: getLiveSessionSnapshot,
      getMembership: currentRoomMembershipGeneration,
      getBusiness: () => latest.current.business,
      tell: tellNotice,
      onReady: () => activateBusinessLive(key),
      onExited: () => void context.exit(),
      onJoinFailed: () => latest.current.onJoinFailed?.(),
      onExitFailed: () => businessLiveExitFailed(key),
    }),
  );
  const { phase, liveID } = useSyncExternalStore(room.subscribe, room.getState);
  // Stands before the effect that follows start requests, because a closed room creates nothing.
  // The function that `open` returns serves as the cleanup.
  useEffect(() => room.open(), [room]);
  useEffect(() => {
    if (business) room.follow(business);
  }, [room, business]);

  const exitRequest = useBusinessLivePresentation((state) => state.exitRequest);
  // Starts with the request found at mount, so an exit asked for earlier doesn't close this page;
  // only a change does.
  const answeredRequest = useRef(exitRequest);
  useEffect(() => {
    if (answeredRequest.current === exitRequest) return;
    answeredRequest.current = exitRequest;
    void room.exit();
  }, [exitRequest, room]);

  const { addLiveListListener } = kit;
  useEffect(() => {
    if (!liveID) return;
    const endFor = (notice: 'roomEnded' | 'removedFromRoom') => (event: unknown) => {
      // An event that names no room counts as being about this one; one that names another is
      // ignored.
      if ((readEvent(event).liveID ?? liveID) === liveID) room.endedElsewhere(notice);
    };
    const handles = [
      addLiveListListener('onLiveEnded', endFor('roomEnded')),
      addLiveListListener('onKickedOutOfLive', endFor('removedFromRoom')),
    ];
    return () => {
      for (const handle of handles) handle?.remove();
    };
  }, [addLiveListListener, liveID, room]);

  // Leaving still counts as being in the room. As both phases give the same boolean, the service
  // isn't released and acquired again between them.
  const isIn = phase === 'active' || phase === 'exiting';
  useEffect(() => (isIn ? acquireForegroundService() : undefined), [isIn]);

  return { room, phase, liveID };
}
