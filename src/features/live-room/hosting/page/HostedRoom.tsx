/*
 * Puts a host's room on screen and decides what it may do at the moment. The hosting phase
 * supplies the room's identity, the sync store says whether the server has confirmed it, and both
 * meet in `feed`, which is undefined until confirmation and again while the host leaves. Sharing,
 * rankings and the surroundings take that feed, so none of them has a room to work on before then.
 * The media mode picks the lazily loaded voice page or the video page, and a connection notice
 * accompanies either.
 */
import { lazy, Suspense, useMemo } from 'react';
import { useStore } from 'zustand';
import { keepLoading } from '@/core/keep-loading';
import { useTranslation } from '@/i18n';
import { LiveInformationPanels } from '../../people/LiveInformationPanels';
import { LiveRoomRankingProvider } from '../../people/rankings/ranking-feed';
import { useLiveInformationPanels } from '../../people/use-live-information-panels';
import { useBusinessLivePresentation } from '../../presentation/business-live.store';
import { sayLiveEnded } from '../../screen/farewell';
import { ConnectionNotice } from '../../screen/frame/ConnectionNotice';
import { useBusinessLiveShare } from '../../screen/use-live-share';
import { BusinessPending } from '../../stay/BusinessPending';
import type { BusinessLiveContext } from '../../stay/business-live-context';
import type { Hosting } from '../create-hosting';
import { type HostingPhase, identityOf } from '../hosting-phase';
import type { LivePageBusiness } from '../live-page-business';
import { type LiveRoomHostSync, warningOf } from '../server/create-live-room-host-sync';
import type { LiveRoomIdentity } from '../server/live-room-flow';
import { createPageBattle } from '../server/page-battle';
import { createAudienceRemoval, createCoHostCandidates } from '../server/room-management';
import { AnchorPage } from './AnchorPage';
import { HostSurroundings } from './HostSurroundings';

/**
 * Loaded on the first render of a voice room, so a video room doesn't ask for it. `lazy` wants a
 * default export, hence the mapping of the named one.
 */
const HostedVoiceLive = lazy(() =>
  keepLoading(() => import('../../voice-only/HostedVoiceLive')).then((part) => ({
    default: part.HostedVoiceLive,
  })),
);

interface HostedRoomProps {
  context: BusinessLiveContext;
  hosting: Hosting;
  phase: HostingPhase;
  sync: LiveRoomHostSync;
}

/** The host's room, from the moment it is asked for, with all that belongs to it. */
export function HostedRoom({ context, hosting, phase, sync }: HostedRoomProps) {
  const { accountId, leaving, exit } = context;
  const { mediaMode } = useStore(hosting.mode);
  const { t } = useTranslation('tencentLive');
  const warning = useStore(sync.store, (state) => warningOf(state.phase));
  const isConfirmed = useStore(sync.store, (state) => state.phase.name === 'live');
  const isPresented = useBusinessLivePresentation(({ presentation }) => presentation === 'expanded');
  const panels = useLiveInformationPanels();
  const identity = identityOf(phase);
  const business = usePageBusiness(context, identity, mediaMode === 'video', isConfirmed);
  // When the room isn't confirmed, the host is leaving or there is no identity, the left side is
  // falsy and `{}` leaves both ids undefined. A leaving host thus loses the feed even while the
  // phase still holds an identity.
  const { roomId, sessionId } = (isConfirmed && !leaving && identity) || {};
  /** Only of a room that others can see by now. */
  const feed = useMemo(
    () => (roomId && sessionId ? { accountId, roomId, sessionId } : undefined),
    [accountId, roomId, sessionId],
  );
  const share = useBusinessLiveShare(feed, context.isCurrent);
  // The farewell is said only if ending reports success; a falsy answer leaves the host here
  // without one.
  async function end() {
    if (await hosting.end()) sayLiveEnded();
  }
  const room = { phase, business, feed, onEnd: end, onRetry: hosting.retry };

  // Rankings get a feed only while the room is both confirmed and expanded; minimizing hands them
  // null though `feed` itself stays.
  return (
    <LiveRoomRankingProvider
      feed={isPresented && feed ? { ...feed, hostUserId: accountId, voiceCapable: true } : null}
    >
      <HostSurroundings
        feed={feed}
        binding={identity?.binding}
        mediaMode={mediaMode}
        isPresented={isPresented}
        isCurrent={context.isCurrent}
      >
        {mediaMode === 'voice' ? (
          <Suspense fallback={<BusinessPending context={context} anchor />}>
            <HostedVoiceLive {...room} context={context} />
          </Suspense>
        ) : (
          <>
            <AnchorPage
              {...room}
              hasMedia={!leaving}
              isPresented={isPresented}
              onGiveUp={() => void exit(true)}
              onMinimize={context.minimize}
              onShare={share}
              onUserPress={panels.showUser}
            />
            <LiveInformationPanels state={panels} roomId={identity?.roomId} hostSession={feed} />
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
  identity: LiveRoomIdentity | null,
  isVideo: boolean,
  isConfirmed: boolean,
): LivePageBusiness {
  // Memoized so the page keeps the same callbacks until the account, identity, mode or
  // confirmation changes. No identity gives an empty object. Co-host candidates need only video,
  // removal only confirmation, and a battle both: a confirmed voice room gets just the removal, an
  // unconfirmed video room just the candidates.
  return useMemo(() => {
    if (!identity) return {};
    return {
      coHostCandidates: isVideo ? createCoHostCandidates(accountId, identity, isCurrent) : undefined,
      onAudienceRemovalRequested: isConfirmed
        ? createAudienceRemoval(accountId, identity, isCurrent)
        : undefined,
      battle: isConfirmed && isVideo ? createPageBattle(identity.roomId, isCurrent) : undefined,
    };
  }, [accountId, isCurrent, identity, isVideo, isConfirmed]);
}
