/*
 * Takes a viewer from opening a live room to the page that shows it. An admission store asks the
 * server, with a password where needed, and its callbacks set the media mode and role, move a host
 * over to the anchor route, or leave on a denial. While no page can be shown, a pending screen
 * stands in with the password sheet; afterwards the voice or video page is drawn inside the
 * rankings, message filter and captions that both share.
 */
import { router } from 'expo-router';
import { lazy, type ReactNode, Suspense, useEffect, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { keepLoading } from '@/core/keep-loading';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { RoomPasswordSheet } from '@/features/rooms/public/password';
import { appI18n } from '@/i18n';
import { useUserBehaviorLiveVisit } from '@/services/behavior/live-visit';
import { showErrorToast } from '@/store/toast.store';
import { ViewerCaptions } from '../captions/ViewerCaptions';
import { LiveRoomMessageVisibility } from '../chat/LiveRoomMessageVisibility';
import { LiveRoomRankingProvider } from '../people/rankings/ranking-feed';
import {
  promoteBusinessLiveHost,
  setBusinessLiveMediaMode,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { liveRoomRoute } from '../presentation/live-routes';
import { ConnectionNotice } from '../screen/frame/ConnectionNotice';
import { requestLiveRoomAdmission } from '../server/live-room.service';
import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { type AdmittedRoom, createAdmission } from './create-admission';
import { LiveAudiencePage } from './LiveAudiencePage';
import { usePlaybackWatch } from './use-playback-watch';
import { useWatchKeeper } from './watch-time/use-watch-keeper';

/**
 * React.lazy needs a default export, so the named component is wrapped as one. The module loads
 * when a voice room is first drawn.
 */
const VisitedVoiceLive = lazy(() =>
  keepLoading(() => import('../voice-only/VisitedVoiceLive')).then((part) => ({
    default: part.VisitedVoiceLive,
  })),
);

interface AudienceContentProps {
  context: BusinessLiveContext;
}

/** The viewer's side of a live room. */
export function BusinessAudienceContent({ context }: AudienceContentProps) {
  const { roomId, sessionId } = context.target;
  if (!roomId || !sessionId) return <BusinessPending context={context} error="unavailable" />;
  // Splitting here gives Viewer two non-empty ids and keeps its hooks clear of the early return
  // above.
  return <Viewer context={context} roomId={roomId} sessionId={sessionId} />;
}

interface RoomIds {
  roomId: string;
  sessionId: string;
}

function openAdmission({ accountId, target, isCurrent, exit, setRole }: BusinessLiveContext, ids: RoomIds) {
  const { key, mediaMode: wantedMode } = target;
  return createAdmission({
    ...ids,
    accountId,
    isVoiceOnly: wantedMode === 'voice',
    request: requestLiveRoomAdmission,
    isCurrent,
    onAdmitted({ mediaMode }) {
      setBusinessLiveMediaMode(key, mediaMode);
      setRole('audience');
    },
    onHost(mediaMode) {
      // The store hears of the promotion before the route changes, and replace leaves no viewer
      // page to go back to.
      setBusinessLiveMediaMode(key, mediaMode);
      promoteBusinessLiveHost(key);
      router.replace(liveRoomRoute({ kind: 'anchor', mediaMode, ...ids }));
    },
    onDenied(reason) {
      showErrorToast(appI18n.t(reason));
      void exit();
    },
  });
}

function Viewer({ context, ...ids }: AudienceContentProps & RoomIds) {
  const { ready, leaving, exit } = context;
  // The initializer runs once, so one admission, with its typed password, lasts across retries and
  // renders. Its callbacks keep the context of the first render.
  const [admission] = useState(() => openAdmission(context, ids));
  // Raising this number reruns the effect below, which first runs the cleanup that start returned
  // and then starts again.
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => (ready ? admission.start() : undefined), [ready, admission, attempt]);

  const { room, failure, isPasswordAsked, password, passwordStatus } = useStore(admission.store);
  const ownID = useLoginState().loginUserInfo?.userID;
  const keeper = useWatchKeeper(ready && !leaving ? room : null, ownID);
  const isObserved = usePlaybackWatch(ready ? room : null, ownID, keeper);

  // A video room must also be observed by the playback watch, while a voice room isn't held back
  // by it. An admitted video room with isObserved false thus stays on the pending screen.
  const hasPage = ready && room !== null && (room.mediaMode === 'voice' || isObserved) && !leaving;
  // Otherwise the page leaves its room first.
  const isAskedToLeave = useBusinessLivePresentation((state) => state.phase === 'exiting') && !hasPage;
  useEffect(() => {
    if (isAskedToLeave) void exit();
  }, [isAskedToLeave, exit]);

  if (hasPage)
    return (
      <RoomSurroundings room={room}>
        {room.mediaMode === 'voice' ? (
          <Suspense fallback={<BusinessPending context={context} />}>
            <VisitedVoiceLive context={context} room={room} onJoinFailed={admission.giveUp} />
          </Suspense>
        ) : (
          <LiveAudiencePage context={context} room={room} onJoinFailed={admission.giveUp} />
        )}
      </RoomSurroundings>
    );
  return (
    <>
      <BusinessPending
        context={context}
        error={failure}
        onRetry={failure ? () => setAttempt(attempt + 1) : undefined}
      />
      <RoomPasswordSheet
        onDark
        visible={ready && isPasswordAsked}
        value={password}
        status={passwordStatus}
        onChange={admission.type}
        onSubmit={admission.submitPassword}
        onCancel={() => void exit()}
      />
    </>
  );
}

/** What belongs to every kind of room: its boards, its captions, and a chat without what the moderation has hidden. */
function RoomSurroundings({ room, children }: { room: AdmittedRoom; children: ReactNode }) {
  const { feed, liveID } = room;
  const isInView = useBusinessLivePresentation(
    ({ presentation, phase }) => presentation === 'expanded' && phase === 'active',
  );
  // Looser than isInView: a minimized room that is still active keeps counting as a visit, while
  // its ranking feed is withheld and its message filter is inactive.
  const isInRoom = useBusinessLivePresentation(({ phase }) => phase === 'active');
  useUserBehaviorLiveVisit(isInRoom ? [feed.accountId, feed.roomId, feed.sessionId].join(':') : null);
  // The spread makes a new object, so without the memo the provider would get a changed feed on
  // each render.
  const rankingFeed = useMemo(() => ({ ...feed, voiceCapable: true }), [feed]);
  return (
    <LiveRoomRankingProvider feed={isInView ? rankingFeed : null}>
      <LiveRoomMessageVisibility feed={feed} liveID={liveID} active={isInView}>
        <ViewerCaptions room={room}>{children}</ViewerCaptions>
        <ConnectionNotice />
      </LiveRoomMessageVisibility>
    </LiveRoomRankingProvider>
  );
}
