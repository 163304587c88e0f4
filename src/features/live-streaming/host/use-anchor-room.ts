/*
 * Makes one room for as long as the component is mounted and feeds it the newest business,
 * callback and kit through refs. The room's snapshot supplies a liveID, the kit is rebuilt from
 * hooks bound to that ID on each render, and the room fetches it through getKit when it needs it.
 * While the room is living, two more effects listen for an end that came from elsewhere and pause
 * the camera in the background.
 */
import { useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { systemClock } from '@/core/clock';
import { isRecord } from '@/core/is-record';
import { useCoHostState } from '@/features/live-kit/public/co-hosts';
import { decode } from '@/features/live-kit/public/decode';
import { useAudioEffectState, useBaseBeautyState, useDeviceState } from '@/features/live-kit/public/devices';
import { useLiveListState } from '@/features/live-kit/public/state';
import { useLiveSummaryState } from '@/features/live-kit/public/summary';
import type { LivePageBusiness } from '../hosting/live-page-business';
import { type AnchorKit, createAnchorRoom } from './create-anchor-room';
import { pauseCameraInBackground } from './pause-camera-in-background';

interface AnchorRoomOptions {
  business: LivePageBusiness;
  onReady(): void;
  /** By this host. */
  onEnded(): void;
  /** By somebody else. */
  onRemoteEnded(): void;
}

/** The host's room for as long as its page is there. */
export function useAnchorRoom({ business, onReady, onEnded, onRemoteEnded }: AnchorRoomOptions) {
  // Written during render, so that code outliving a render, such as the room and the camera pause,
  // reads current values and not those it closed over. The kit is missing until useAnchorKit has
  // run once below, hence the casts.
  const latest = useRef<{ business: LivePageBusiness; kit?: AnchorKit }>({ business });
  latest.current.business = business;
  const tellEnded = useRef(onEnded);
  tellEnded.current = onEnded;
  // The initialiser form keeps the same room across renders. A new room each time would restart
  // the effects that depend on it.
  const [room] = useState(() =>
    createAnchorRoom({
      clock: systemClock,
      getBusiness: () => latest.current.business,
      getKit: () => latest.current.kit as AnchorKit,
      onEnded: () => tellEnded.current(),
    }),
  );
  const snapshot = useSyncExternalStore(room.subscribe, room.getSnapshot);
  latest.current.kit = useAnchorKit(snapshot.liveID);

  // Effects run in the order they are written, so on mount the room is started before it is given
  // a business to follow.
  useEffect(() => room.start(), [room]);
  useEffect(() => room.follow(business), [room, business]);

  const { liveID, isLiving } = snapshot;
  const tellReady = useEffectEvent(onReady);
  useEffect(() => {
    if (isLiving) tellReady();
  }, [isLiving]);

  const tellRemoteEnd = useEffectEvent((event: unknown) => {
    const told = decode(event);
    // Only an event that names another room is ignored. With liveID 'a', an event for 'b' is
    // dropped, while one without a liveID counts as this room's.
    const isOther = isRecord(told) && Boolean(told.liveID) && told.liveID !== liveID;
    // Asks the room itself, because a leave may have begun since the last render.
    if (!isOther && !room.getSnapshot().isLeaving) onRemoteEnded();
  });
  const { addLiveListListener } = useLiveListState();
  useEffect(() => {
    if (!isLiving) return;
    const handles = ['onLiveEnded', 'onKickedOutOfLive'].map((event) =>
      addLiveListListener(event, (value) => tellRemoteEnd(value)),
    );
    return () => {
      for (const handle of handles) handle?.remove();
    };
  }, [isLiving, addLiveListListener]);

  useEffect(() => {
    if (!isLiving) return;
    const kit = () => latest.current.kit as AnchorKit;
    return pauseCameraInBackground({
      isCameraOn: () => kit().cameraStatus === 'ON',
      close: () => void kit().closeLocalCamera(),
      reopen: (isActive) => void kit().openLocalCamera({ isFront: kit().isFrontCamera ?? true, isActive }),
    });
  }, [isLiving]);

  return { room, ...snapshot };
}

function useAnchorKit(liveID: string): AnchorKit {
  const { createLive, joinLive, endLive } = useLiveListState();
  const devices = useDeviceState();
  const { invitees, cancelHostConnection } = useCoHostState(liveID);
  const { summaryData } = useLiveSummaryState(liveID);
  const { setSmoothLevel, setRuddyLevel, setWhitenessLevel } = useBaseBeautyState(liveID);
  const voice = useAudioEffectState(liveID);
  return {
    ...devices,
    createLive,
    joinLive,
    endLive,
    invitees,
    cancelHostConnection,
    summaryData,
    // The calls go out together and are not awaited, so a return from here doesn't mean that the
    // effects are off yet.
    resetEffects() {
      void setSmoothLevel({ smoothLevel: 0 });
      void setRuddyLevel({ ruddyLevel: 0 });
      void setWhitenessLevel({ whitenessLevel: 0 });
      void voice.setAudioChangerType({ changerType: 'NONE' });
      void voice.setAudioReverbType({ reverbType: 'NONE' });
      void voice.setVoiceEarMonitorEnable({ enable: false });
      void voice.setVoiceEarMonitorVolume({ volume: 100 });
    },
  };
}
