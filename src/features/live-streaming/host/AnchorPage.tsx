/*
 * Stacks the layers of a host's video room: a waiting or failure surface until the room is up on
 * this device, the room's controls once it is, and opaque covers while the first picture is
 * missing or the room is being left. The state comes from useAnchorRoom, which takes the business
 * and the callbacks to its owner. The video stage is mounted whenever there is media, even before
 * the room is up, and hands its first local frame back through room.frameArrived.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { type StageBackground, StreamStage } from '@/features/live-kit/public/stream-view';
import { useTranslation } from '@/i18n';
import type { LiveAudienceFeed } from '../audience/use-live-audience-display';
import { LiveRoomProgress } from '../frame/LiveRoomProgress';
import { VideoLiveBackground } from '../frame/VideoLiveBackground';
import type { LivePageBusiness } from '../hosting/live-page-business';
import type { LivePerson } from '../people/use-live-information-panels';
import { BusinessLiveSurface } from '../presentation/BusinessLiveSurface';
import { HostRoom } from './HostRoom';
import { useAnchorRoom } from './use-anchor-room';

export interface AnchorPageProps {
  business: LivePageBusiness;
  /** The room on the server, once it is known to be live. */
  feed: LiveAudienceFeed | undefined;
  /** False while the room is being taken down. */
  hasMedia: boolean;
  /** Not minimised. */
  isPresented: boolean;
  onReady: () => void;
  onEnded: () => void;
  onRemoteEnded: () => void;
  /** The host doesn't want to wait for the room. */
  onGiveUp: () => void;
  onMinimize: () => void;
  onUserPress: (user: LivePerson) => void;
}

/** A video room as its host sees it, from the moment it is asked for. */
export function AnchorPage(props: AnchorPageProps) {
  const { business, hasMedia, isPresented, onReady, onEnded, onRemoteEnded } = props;
  const { t } = useTranslation('tencentLive');
  const { room, liveID, isLiving, isLeaving, awaitsFrame, hasRecoveryFailed } = useAnchorRoom({
    business,
    onReady,
    onEnded,
    onRemoteEnded,
  });
  // False as soon as either side begins the end: the parent by taking the media away, or the room
  // itself by leaving. HostRoom, if it is up, then goes inactive, and the leaving cover replaces
  // the one for the first frame.
  const isShown = hasMedia && !isLeaving;

  return (
    <View style={styles.page}>
      {isPresented && <StatusBar barStyle="light-content" />}
      {hasMedia && (
        <StreamStage
          liveID={liveID}
          isLiving={isLiving}
          onLocalVideoStarted={room.frameArrived}
          renderBackground={isLiving ? renderBackground : undefined}
          style={StyleSheet.absoluteFill}
        />
      )}
      {isLiving ? (
        <HostRoom {...props} room={room} liveID={liveID} isActive={isShown && isPresented} />
      ) : (
        <BusinessLiveSurface
          loading={!hasRecoveryFailed}
          message={t(
            hasRecoveryFailed
              ? 'business.failed'
              : business.existingBinding
                ? 'business.entering'
                : 'business.recovering',
          )}
          onRetry={room.retryRecovery}
          onExit={props.onGiveUp}
        />
      )}
      {isShown && isLiving && awaitsFrame && <LiveRoomProgress opaque />}
      {!isShown && <LiveRoomProgress leaving opaque />}
    </View>
  );
}

/**
 * Lives outside the component so that StreamStage gets the same function on each render while the
 * room is living.
 */
const renderBackground = (layout: StageBackground) => <VideoLiveBackground layout={layout} />;

const styles = StyleSheet.create({ page: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' } });
