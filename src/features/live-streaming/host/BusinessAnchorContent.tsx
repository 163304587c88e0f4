/*
 * Decides what a host sees by walking through the hosting snapshot in a fixed order: pending,
 * error, missing permission, the room itself, and otherwise the form that sets one up. One hosting
 * and one sync are made per mount and share the context's coordinator; the first says which room
 * there is, the second whether the server has confirmed it. That confirmation opens the feed, on
 * which sharing, ranking and the surroundings depend. The page's business is put together here too
 * and handed to the video or the voice page, which act on the room through it.
 */
import { lazy, Suspense, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { systemClock } from '@/core/clock';
import { keepLoading } from '@/core/keep-loading';
import { useLoginState } from '@/features/live-kit/public/state';
import { PUBLIC_ACCESS } from '@/features/party/public/room-access';
import { useTranslation } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { LiveCreatePage, type LiveDraft } from '../create/LiveCreatePage';
import { LiveCreationModeTabs } from '../create/LiveCreationModeTabs';
import { getLiveRoomBusinessCapabilities } from '../discovery/discovery.service';
import { ConnectionNotice } from '../frame/ConnectionNotice';
import { createHosting, type Hosting, type HostingSnapshot } from '../hosting/create-hosting';
import { LiveRoomHostSync } from '../hosting/LiveRoomHostSync';
import type { LivePageBusiness } from '../hosting/live-page-business';
import { createPageBattle } from '../hosting/page-battle';
import { pickLiveCover } from '../hosting/pick-cover';
import { createAudienceRemoval, createCoHostCandidates } from '../hosting/room-management';
import { watchRoomConnection } from '../hosting/watch-connection';
import { watchForeground } from '../hosting/watch-foreground';
import { LiveInformationPanels } from '../people/LiveInformationPanels';
import { useLiveInformationPanels } from '../people/use-live-information-panels';
import { BusinessLiveSurface } from '../presentation/BusinessLiveSurface';
import { activateBusinessLive, useBusinessLivePresentation } from '../presentation/business-live.store';
import { LiveRoomRankingProvider } from '../rankings/ranking-feed';
import {
  getLiveRoom,
  getLiveRoomOperation,
  heartbeatLiveRoom,
  requestLiveRoomAdmission,
  sendLiveRoomStatisticsEvent,
} from '../rooms/live-room.service';
import { useBusinessLiveShare } from '../share/use-live-share';
import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { AnchorPage } from './AnchorPage';
import { HostSurroundings } from './HostSurroundings';

/**
 * React's lazy wants a default export, so the named page is wrapped as one. The module is loaded
 * when a voice room is first rendered, and the Suspense boundary in HostedRoom covers the wait.
 */
const VoiceRoomPage = lazy(() =>
  keepLoading(() => import('../voice-room/VoiceRoomPage')).then((part) => ({ default: part.VoiceRoomPage })),
);

/** The kinds of room that have a host's page. */
const MODES = ['video', 'voice'] as const;

/**
 * Hosting and sync must be built over the same coordinator, clock and isCurrent, since they speak
 * of the same room. Sync is made first because hosting takes it as a port.
 */
function openHosting(context: BusinessLiveContext) {
  const { accountId, coordinator, isCurrent } = context;
  const sync = new LiveRoomHostSync({
    coordinator,
    heartbeat: heartbeatLiveRoom,
    statisticsEvent: sendLiveRoomStatisticsEvent,
    makeRequestId: newUuid,
    isCurrent,
    clock: systemClock,
  });
  const hosting = createHosting({
    clock: systemClock,
    context,
    sync,
    server: {
      admit: requestLiveRoomAdmission,
      getRoom: getLiveRoom,
      getOperation: getLiveRoomOperation,
      getCapabilities: getLiveRoomBusinessCapabilities,
    },
    // Hosting knows only the room here; the account is bound from the context it was opened with.
    watchConnection: (room, onChange) => watchRoomConnection(accountId, room, onChange),
    watchForeground,
  });
  return { hosting, sync };
}

/** The host's side of a live room: finding one that is still on air, setting one up, and the room itself. */
export function BusinessAnchorContent({ context }: { context: BusinessLiveContext }) {
  const { ready, leaving } = context;
  // The initialiser runs once, so a new context object doesn't replace a running hosting. What
  // changes in the context later, ready and leaving, reaches it through noticeStay below.
  const [{ hosting, sync }] = useState(() => openHosting(context));
  const snapshot = useSyncExternalStore(hosting.subscribe, hosting.getSnapshot);
  const { confirmed, warning } = useSyncExternalStore(sync.subscribe, sync.getSnapshot);
  // The function that start returns is the effect's cleanup. Effects run in the order they are
  // written, so on mount hosting is started before it hears of the stay.
  useEffect(() => hosting.start(), [hosting]);
  useEffect(() => hosting.noticeStay({ ready, leaving }), [hosting, ready, leaving]);

  const [draft, setDraft] = useDraft();
  const { isInitialising, error, isPermitted, startRequest, existingBinding } = snapshot;
  // The order of these returns matters. Nothing in the snapshot is acted on before the first look
  // is over, and an error hides a room that is still named in it.
  if (!ready || isInitialising) return <BusinessPending context={context} anchor />;
  // Showing the error unmounts HostedRoom, so a retry that brings the room back mounts it afresh,
  // with none of its earlier local state.
  if (error) return <BusinessPending context={context} anchor error={error} onRetry={hosting.retry} />;
  if (!isPermitted) return <PermissionMissing context={context} hosting={hosting} snapshot={snapshot} />;
  // Either a request for a new room or a binding to an existing one is enough; the room's page
  // sorts out which of the two it has to follow.
  if (startRequest || existingBinding)
    return (
      <HostedRoom
        context={context}
        hosting={hosting}
        snapshot={snapshot}
        isConfirmed={confirmed}
        warning={warning}
      />
    );
  return (
    <LiveCreatePage
      accountId={context.accountId}
      draft={draft}
      modes={MODES}
      mediaMode={snapshot.mediaMode}
      modeError={snapshot.modeError}
      disabled={leaving || snapshot.isChangingMode || snapshot.isLocked}
      onChangeDraft={setDraft}
      onChangeMode={(mode, release) => void hosting.changeMode(mode, release)}
      onSelectCover={() => pickLiveCover(context.isCurrent)}
      onStart={hosting.begin}
      onBack={() => context.exit()}
    />
  );
}

/** Named after its host until they write another title. */
function useDraft() {
  const { loginUserInfo: { nickname, userName, avatarURL } = {} } = useLoginState();
  const [edited, setEdited] = useState<Partial<LiveDraft>>({});
  // Edits are spread last, so they win over the profile even when they are empty: with the
  // nickname 'Ann' and a title edited to '', the title stays ''. Without an edit, an empty
  // nickname falls through to the user name, and an avatar that isn't served over https gives no
  // cover. The profile is read on each render, so one that arrives late still fills the fields
  // that nobody has touched.
  const draft: LiveDraft = {
    title: nickname || userName || '',
    // The server takes no other address.
    coverUrl: avatarURL?.startsWith('https://') ? avatarURL : null,
    category: 'chill',
    access: PUBLIC_ACCESS,
    ...edited,
  };
  // Merges into the latest edits and not into those of this render, so two patches in a row both
  // survive.
  const change = (patch: Partial<LiveDraft>) => setEdited((before) => ({ ...before, ...patch }));
  return [draft, change] as const;
}

interface HostingProps {
  context: BusinessLiveContext;
  hosting: Hosting;
  snapshot: HostingSnapshot;
}

function PermissionMissing({ context, hosting, snapshot }: HostingProps) {
  // No namespace is given, so the keys carry their own: the message comes from the voice or the
  // video texts, depending on the mode.
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // While the mode is changing there is no retry and the tabs are disabled, so a second request
  // can't be started from here. A locked mode takes the tabs away altogether.
  const { mediaMode, isChangingMode, isLocked, modeError } = snapshot;
  return (
    <BusinessLiveSurface
      loading={false}
      message={t(mediaMode === 'voice' ? 'tencentVoice:permission' : 'tencentLive:permission')}
      onRetry={isChangingMode ? undefined : hosting.retry}
      onExit={() => void context.exit(true)}
    >
      {!isLocked && MODES.length > 1 && (
        <View style={[styles.modes, { top: top + 8 }]}>
          <LiveCreationModeTabs
            modes={MODES}
            value={mediaMode}
            disabled={isChangingMode || context.leaving}
            error={modeError && t(modeError)}
            onChange={(mode) => void hosting.changeMode(mode)}
          />
        </View>
      )}
    </BusinessLiveSurface>
  );
}

interface HostedRoomProps extends HostingProps {
  /**
   * Comes from the sync's snapshot, not from hosting: the identity can be known well before this
   * turns true.
   */
  isConfirmed: boolean;
  warning: 'heartbeat' | 'confirmation' | null;
}

function HostedRoom({ context, hosting, snapshot, isConfirmed, warning }: HostedRoomProps) {
  const { accountId, coordinator, target, leaving, exit } = context;
  const { t } = useTranslation('tencentLive');
  // Any presentation other than 'expanded' counts as not presented; the room stays mounted but,
  // among other things, its ranking feed becomes null.
  const isPresented = useBusinessLivePresentation((state) => state.presentation === 'expanded');
  const panels = useLiveInformationPanels();
  const business = usePageBusiness(context, hosting, snapshot, isConfirmed);
  // If the room is unconfirmed, being left or without an identity, the chain ends in an empty
  // object, and both ids are undefined. The feed is then undefined as well. Because the memo below
  // depends on the ids and not on the identity object, a new snapshot of the same session keeps
  // the same feed.
  const { roomId, sessionId } = (isConfirmed && !leaving && snapshot.identity) || {};
  /** Only of a room that others can see by now. */
  const feed = useMemo(
    () => (roomId && sessionId ? { accountId, roomId, sessionId } : undefined),
    [accountId, roomId, sessionId],
  );
  const share = useBusinessLiveShare(feed, context.isCurrent);

  return (
    <LiveRoomRankingProvider
      feed={isPresented && feed ? { ...feed, hostUserId: accountId, voiceCapable: true } : null}
    >
      <HostSurroundings
        feed={feed}
        binding={snapshot.identity?.binding}
        mediaMode={snapshot.mediaMode}
        isPresented={isPresented}
        isCurrent={context.isCurrent}
      >
        {snapshot.mediaMode === 'voice' ? (
          <Suspense fallback={<BusinessPending context={context} anchor />}>
            <VoiceRoomPage context={context} role="host" business={business} feed={feed} />
          </Suspense>
        ) : (
          <>
            <AnchorPage
              business={business}
              feed={feed}
              hasMedia={!leaving}
              isPresented={isPresented}
              onReady={() => activateBusinessLive(target.key)}
              onEnded={() => void exit()}
              onRemoteEnded={hosting.endedElsewhere}
              onRetry={hosting.retry}
              onGiveUp={() => void exit(true)}
              onMinimize={context.minimize}
              onShare={share}
              onUserPress={panels.showUser}
            />
            <LiveInformationPanels
              state={panels}
              roomId={coordinator.getPending()?.roomId}
              hostSession={feed}
            />
          </>
        )}
      </HostSurroundings>
      <ConnectionNotice
        warning={
          warning
            ? t(warning === 'confirmation' ? 'business.confirmationPending' : 'business.syncPending')
            : undefined
        }
      />
    </LiveRoomRankingProvider>
  );
}

function usePageBusiness(
  { accountId, isCurrent }: BusinessLiveContext,
  { page }: Hosting,
  { startRequest, existingBinding, identity, mediaMode }: HostingSnapshot,
  isConfirmed: boolean,
): LivePageBusiness {
  // Rebuilt only when one of its parts changes, so renders for other reasons, such as a new
  // warning, pass the same business on. The confirmation is one of those parts, as it adds
  // operations.
  return useMemo(() => {
    // Without an identity none of the three room operations are set here. With one, a confirmed
    // voice room gets audience removal but neither co-host candidates nor a battle; a video room
    // that isn't confirmed yet gets the candidates alone.
    const isVideo = mediaMode === 'video';
    return {
      ...page,
      startRequest,
      existingBinding,
      // Spread after the page's own entries, so these win where the names are the same.
      onSelectCover: () => pickLiveCover(isCurrent),
      ...(identity && {
        coHostCandidates: isVideo ? createCoHostCandidates(accountId, identity, isCurrent) : undefined,
        onAudienceRemovalRequested: isConfirmed
          ? createAudienceRemoval(accountId, identity, isCurrent)
          : undefined,
        battle: isConfirmed && isVideo ? createPageBattle(identity.roomId, isCurrent) : undefined,
      }),
    };
  }, [accountId, isCurrent, page, startRequest, existingBinding, identity, mediaMode, isConfirmed]);
}

const styles = StyleSheet.create({
  modes: { position: 'absolute', left: 88, right: 88 },
});
