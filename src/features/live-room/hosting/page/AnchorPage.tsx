/*
 * Shows a video room to its host, with the phase deciding what lies on top. The stream view stays
 * mounted underneath for as long as hasMedia is true, while the layer above changes from a waiting
 * surface to HostRoom once the room is live. Presses on the stage and on the owner come together
 * in showPerson(), which works out how that person can be managed and hands the result to
 * onUserPress.
 */
import { useEffect, useRef } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import cameraOff from '@/assets/live/camera-off.webp';
import { acquireForegroundService } from '@/features/live-kit/devices/foreground-service';
import { useDeviceState } from '@/features/live-kit/devices/use-device-state';
import { useCoHostState } from '@/features/live-kit/hosts/co-host-state';
import { useLiveListState } from '@/features/live-kit/live-list/use-live-list-state';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { LiveStreamView } from '@/features/live-kit/stream-view/LiveStreamView';
import type { LiveStreamViewHandle, StageBackground } from '@/features/live-kit/stream-view/StreamStage';
import { useLiveRoomKeepAwake } from '@/features/rooms/public/keep-awake';
import { appI18n, useTranslation } from '@/i18n';
import { useBattleContributors } from '../../battle/use-battle-contributors';
import type { LiveAudienceFeed } from '../../people/audience/use-live-audience-display';
import type { LivePerson } from '../../people/use-live-information-panels';
import { BusinessLiveSurface } from '../../presentation/BusinessLiveSurface';
import { LiveRoomProgress } from '../../screen/frame/LiveRoomProgress';
import { VideoLiveBackground } from '../../screen/frame/VideoLiveBackground';
import { type HostingPhase, identityOf } from '../hosting-phase';
import type { LivePageBusiness } from '../live-page-business';
import { HostRoom, type HostRoomHandle } from './HostRoom';
import { useCameraPause } from './use-camera-pause';
import { useFirstFrame } from './use-first-frame';

export interface AnchorPageProps {
  phase: HostingPhase;
  business: LivePageBusiness;
  /** The room on the server, once it is known to be live. */
  feed: LiveAudienceFeed | undefined;
  /** False while the room is being taken down. */
  hasMedia: boolean;
  /** Not minimised. */
  isPresented: boolean;
  onEnd: () => void;
  /** The room couldn't be entered again. */
  onRetry: () => void;
  /** The host doesn't want to wait for the room. */
  onGiveUp: () => void;
  onMinimize: () => void;
  /** While there is an invitation to give. */
  onShare: (() => void) | undefined;
  /**
   * Gets onManage only where there is something to open for this person.
   */
  onUserPress: (user: LivePerson) => void;
}

/** A video room as its host sees it, from the moment it is asked for. */
export function AnchorPage(props: AnchorPageProps) {
  const { phase, hasMedia, isPresented, onUserPress } = props;
  const { t } = useTranslation('tencentLive');
  // Empty while the phase has no identity, as in 'asking'; the id arrives with 'opening'.
  const liveID = identityOf(phase)?.binding.providerRoomId ?? '';
  const isLeaving = phase.name === 'ending' || phase.name === 'ended';
  // Leaving counts as living, so HostRoom, the foreground service and keep-awake don't drop out
  // between 'live' and 'ended'.
  const isLiving = phase.name === 'live' || isLeaving;
  // False from 'ending' on, even while the media is still there; the leaving cover then goes over
  // the page.
  const isShown = hasMedia && !isLeaving;

  const stage = useRef<LiveStreamViewHandle>(null);
  // Shown to everybody while the camera is closed.
  useEffect(() => {
    // The view is given the image anew for each room id; without an id there is no room to set it
    // for.
    if (liveID) stage.current?.setLocalVideoMuteImage(cameraOff, cameraOff);
  }, [liveID]);
  // The effect's cleanup is what acquireForegroundService() returns. The texts are read once here,
  // so a change of language doesn't restart the service.
  useEffect(() => {
    const say = appI18n.getFixedT(null, 'liveKit');
    if (isLiving) return acquireForegroundService(say('keepAlive.title'), say('keepAlive.description'));
  }, [isLiving]);
  useLiveRoomKeepAwake(isLiving);
  useCameraPause(isLiving);
  const { cameraStatus } = useDeviceState();
  // Only a room just created is covered until its first picture: with 'reentry' or 'reused', or
  // with the camera off, nothing is awaited.
  const isNew = phase.name === 'live' && phase.entry === 'initial';
  const { isAwaited, frameArrived } = useFirstFrame(isNew && cameraStatus !== 'OFF');
  const contributors = useBattleContributors(liveID, props.feed, isShown && isPresented);

  const owner = useLiveListState().currentLive?.liveOwner;
  const { connected } = useCoHostState(liveID);
  const hostRoom = useRef<HostRoomHandle>(null);
  // A linked host opens the hosts' panel of HostRoom; everybody else, the owner included, gets the
  // panel that the press brought along, if any. Someone without a userID is ignored.
  function showPerson({ userID, ...person }: Partial<LiveUser>, openPanel?: () => void) {
    if (!userID) return;
    const isAnchor = userID === owner?.userID;
    const isLinked = !isAnchor && connected.some((host) => host.userID === userID);
    // The ref is read when the action is used, not now, so it reaches the HostRoom mounted at that
    // moment.
    const openHosts = () => hostRoom.current?.openHosts();
    onUserPress({ ...person, userID, isAnchor, onManage: isLinked ? openHosts : openPanel });
  }

  return (
    <View style={styles.page}>
      {isPresented && <StatusBar barStyle="light-content" />}
      {hasMedia && (
        <LiveStreamView
          ref={stage}
          liveID={liveID}
          isLiving={isLiving}
          onLocalVideoStarted={frameArrived}
          onUserPress={showPerson}
          enableClickPanel
          battleContributors={contributors}
          renderBackground={isLiving ? renderBackground : undefined}
          style={StyleSheet.absoluteFill}
        />
      )}
      {isLiving ? (
        <HostRoom
          {...props}
          key={liveID}
          ref={hostRoom}
          liveID={liveID}
          isEnding={isLeaving}
          isActive={isShown && isPresented}
          onOwnerPress={() => owner && showPerson(owner, () => void stage.current?.openSelfActionPanel())}
        />
      ) : (
        <BusinessLiveSurface
          loading={phase.name !== 'shutOut'}
          message={t(
            phase.name === 'shutOut'
              ? 'business.failed'
              : phase.name === 'entering'
                ? 'business.entering'
                : 'business.recovering',
          )}
          onRetry={props.onRetry}
          onExit={props.onGiveUp}
        />
      )}
      {isShown && isLiving && isAwaited && <LiveRoomProgress opaque />}
      {!isShown && <LiveRoomProgress leaving opaque />}
    </View>
  );
}

/**
 * Kept outside the component, so the stream view gets the same function on every render.
 */
const renderBackground = (layout: StageBackground) => <VideoLiveBackground layout={layout} />;

const styles = StyleSheet.create({ page: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' } });
