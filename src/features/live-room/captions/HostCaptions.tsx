/*
 * Runs live captions for a host's own room and offers their switch to the page through a context.
 * HostCaptions mounts OwnCaptions once the feed and both SDK IDs are there, and remounts it when
 * the room changes. OwnCaptions opens speech and captions together, then passes them each new view
 * of the room and each new message list, and draws the captions' store while the page is expanded.
 */
import { mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { useLiveAudienceState } from '@/features/live-kit/audience/audience-state';
import * as transcriber from '@/features/live-kit/bridge/transcriber';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { DeviceStatus } from '@/features/live-kit/devices/device-types';
import { useDeviceState } from '@/features/live-kit/devices/use-device-state';
import { useLiveSeatState } from '@/features/live-kit/seats/seat-state';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { newUuid } from '@/platform/ids';
import { useLocaleStore } from '@/store/locale.store';
import type { LiveAudienceFeed } from '../people/audience/use-live-audience-display';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import { CaptionSettingsContext, useLiveCaptionPreference } from './caption-settings';
import { createHostCaptions, type HostedRoomView } from './create-host-captions';
import { SpokenCaptions, useCaptionNotice } from './SpokenCaptions';
import { sendCaptionMessage } from './send-caption-message';
import { createSpeech } from './speech/create-speech';
import {
  claimLiveInteractionCollector,
  getLiveInteractionState,
  releaseLiveInteractionCollector,
  uploadLiveInteractionTranscripts,
} from './speech/interactions.service';

/**
 * Groups the service calls under the names by which createSpeech receives them.
 */
const server = {
  getState: getLiveInteractionState,
  claim: claimLiveInteractionCollector,
  release: releaseLiveInteractionCollector,
  upload: uploadLiveInteractionTranscripts,
};

interface HostedRoomProps {
  /** The room on the server, once it is known to be live. */
  feed: LiveAudienceFeed | undefined;
  /** The room and its host in the SDK. */
  liveID: string | undefined;
  hostID: string | undefined;
  mediaMode: LiveRoomMediaMode;
}

/** The captions over a host's page, and their switch for the page's controls. */
export function HostCaptions({ children, ...room }: HostedRoomProps & { children: ReactNode }) {
  const { feed, liveID, hostID, mediaMode } = room;
  // Hooks can't be skipped, so this also runs without a feed; the context then gets null instead
  // of these settings. For room r1 and session s1 the second argument is r1:s1.
  const settings = useLiveCaptionPreference(feed?.accountId ?? '', `${feed?.roomId}:${feed?.sessionId}`);
  return (
    <CaptionSettingsContext.Provider value={feed ? settings : null}>
      {children}
      {feed && liveID && hostID && (
        <OwnCaptions
          key={JSON.stringify([feed, liveID, hostID, mediaMode])}
          feed={feed}
          liveID={liveID}
          hostID={hostID}
          mediaMode={mediaMode}
          enabled={settings.enabled}
        />
      )}
    </CaptionSettingsContext.Provider>
  );
}

interface OwnRoom {
  feed: LiveAudienceFeed;
  liveID: string;
  hostID: string;
  mediaMode: LiveRoomMediaMode;
}

/**
 * Builds the two halves on the same clock and language, with speech handed to the captions. The
 * language is that of the view at opening time; later views arrive through notice.
 */
function openCaptions({ feed, liveID, hostID }: OwnRoom, view: HostedRoomView) {
  const { language } = view;
  const clock = systemClock;
  const speech = createSpeech(
    { ...feed, liveID, hostID, language },
    { clock, newId: newUuid, server, transcriber },
  );
  // The host is also the user here, so both IDs are the same.
  const captions = createHostCaptions(
    { clock, liveID, hostID, userID: hostID, send: sendCaptionMessage, speech, language },
    view,
  );
  // Passes on the captions' store, notice and read, but replaces start with one that covers both
  // halves.
  return {
    ...captions,
    start() {
      // Speech starts before the captions that use it, and stops after them. Swapping the order
      // would leave captions running on speech that has stopped.
      const stopSpeech = speech.start();
      const stopCaptions = captions.start();
      return () => {
        stopCaptions();
        stopSpeech();
      };
    },
  };
}

function OwnCaptions({ enabled, ...room }: OwnRoom & { enabled: boolean }) {
  const { liveID, mediaMode } = room;
  const view = useRoomView(room, enabled);
  // Opened in the state initializer, so one instance lives as long as the component. Its room
  // can't change underneath it, because the key in HostCaptions covers the feed, both IDs and the
  // media mode.
  const [captions] = useState(() => openCaptions(room, view));
  const { messageList } = useBarrageState(liveID);
  useEffect(() => captions.start(), [captions]);
  // This effect depends on the identity of view, which the memo in useRoomView keeps until one of
  // its parts changes. Without the memo it would run after each render.
  useEffect(() => captions.notice(view), [captions, view]);
  useEffect(() => captions.read(messageList), [captions, messageList]);

  useCaptionNotice(enabled, 'captions.onForViewers');
  const state = useStore(captions.store);
  // Hides just the drawing. While the page isn't expanded, the captions stay started and go on
  // receiving views and messages.
  return view.isShown && <SpokenCaptions {...state} mediaMode={mediaMode} language={view.language} />;
}

/**
 * Collects what the captions need to know about the room, from the seats, audience, microphone,
 * login and locale, in one memoized object.
 */
function useRoomView({ liveID, hostID, mediaMode }: OwnRoom, enabled: boolean): HostedRoomView {
  const language = useLocaleStore(({ locale }) => mapLocaleToLiveCaptionLanguage(locale));
  const isExpanded = useBusinessLivePresentation(({ presentation }) => presentation === 'expanded');
  const { seatList: seats } = useLiveSeatState(liveID);
  const { audienceList } = useLiveAudienceState(liveID);
  const hasOpenMicrophone = useDeviceState().microphoneStatus === DeviceStatus.ON;
  const { nickname, userName } = useLoginState().loginUserInfo ?? {};
  // Uses || so that an empty nickname also falls back to the user name, and then to an empty
  // string.
  const name = nickname || userName || '';
  // isOn follows the switch alone, while isShown also needs the expanded page: switched on but
  // minimized gives true and false.
  return useMemo(
    () => ({
      language,
      isOn: enabled,
      isShown: enabled && isExpanded,
      seats,
      audienceIDs: audienceList.map(({ userID }) => userID),
      host: { userID: hostID, name, hasOpenMicrophone, mediaMode },
    }),
    [language, enabled, isExpanded, seats, audienceList, hostID, name, hasOpenMicrophone, mediaMode],
  );
}
