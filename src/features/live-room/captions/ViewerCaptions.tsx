/*
 * Wraps a viewer's page, hands its controls the caption switch through context, and lays one of
 * two kinds of captions over it. Without server captions, a signed-in viewer gets them through the
 * room's chat: effects pass the reader's settings and the message list to one captions object,
 * whose store is then rendered. With server captions, their component is mounted only while the
 * switch is on. Both kinds need the presentation's phase to be active.
 */
import { mapLocaleToLiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import { type ReactNode, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { useBarrageState } from '@/features/live-kit/chat/use-barrage-state';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { useLocaleStore } from '@/store/locale.store';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import type { AdmittedRoom } from '../viewer/create-admission';
import { CaptionSettingsContext, useLiveCaptionPreference } from './caption-settings';
import { createViewerCaptions } from './create-viewer-captions';
import { ServerCaptions } from './ServerCaptions';
import { SpokenCaptions, useCaptionNotice } from './SpokenCaptions';
import { sendCaptionMessage } from './send-caption-message';

interface ViewerCaptionsProps {
  room: AdmittedRoom;
  children: ReactNode;
}

/** The captions over a viewer's page, and their switch for the page's controls. */
export function ViewerCaptions({ room, children }: ViewerCaptionsProps) {
  const { liveID, feed, hasServerCaptions } = room;
  const settings = useLiveCaptionPreference(feed.accountId, `${feed.roomId}:${feed.sessionId}`);
  const userID = useLoginState().loginUserInfo?.userID;
  const isIn = useBusinessLivePresentation(({ phase }) => phase === 'active');
  const isExpanded = useBusinessLivePresentation(({ presentation }) => presentation === 'expanded');
  return (
    <CaptionSettingsContext.Provider value={settings}>
      {children}
      {isIn && userID && !hasServerCaptions && (
        <HostsCaptions
          key={`${liveID}:${userID}`}
          room={room}
          userID={userID}
          enabled={settings.enabled}
          isExpanded={isExpanded}
        />
      )}
      {isIn && hasServerCaptions && settings.enabled && (
        <ServerCaptions key={feed.sessionId} feed={feed} active={isExpanded} />
      )}
    </CaptionSettingsContext.Provider>
  );
}

interface HostsCaptionsProps {
  room: AdmittedRoom;
  userID: string;
  enabled: boolean;
  isExpanded: boolean;
}

/** They come from the host's phone, through the room's chat. */
function HostsCaptions({ room, userID, enabled, isExpanded }: HostsCaptionsProps) {
  const { liveID, hostID, mediaMode } = room;
  const language = useLocaleStore(({ locale }) => mapLocaleToLiveCaptionLanguage(locale));
  // Any presentation but the expanded one counts as not reading. The captions object lives on and
  // keeps announcing, with its demand switched off.
  const isShown = enabled && isExpanded;
  // Made once per mount: later renders pass no new ports, so another room or user needs a remount,
  // which the key of liveID and userID brings about.
  const [captions] = useState(() =>
    createViewerCaptions(
      { clock: systemClock, liveID, hostID, userID, send: sendCaptionMessage },
      { language, isShown },
    ),
  );
  const { messageList } = useBarrageState(liveID);
  // React runs these effects in this order, so the captions are running before the first notice
  // and read. What start returns becomes the cleanup.
  useEffect(() => captions.start(), [captions]);
  useEffect(() => captions.notice({ language, isShown }), [captions, language, isShown]);
  useEffect(() => captions.read(messageList), [captions, messageList]);

  const state = useStore(captions.store);
  // Switching on before the host does shows the waiting notice. Once the host follows, the changed
  // key shows the other one.
  useCaptionNotice(enabled, state.isOn ? 'captions.on' : 'captions.waiting');
  return isShown && <SpokenCaptions {...state} mediaMode={mediaMode} language={language} />;
}
