/*
 * Turns the phase of a visit into what a voice room shows: a pending screen while joining, the
 * same with a retry after a failure, the live room while active, and a leaving notice that joins
 * the room while exiting and stands alone once ended. The page decides nothing about the phase; it
 * comes in from the caller, and leaving and retrying go back out as callbacks. The phase also
 * governs two effects on the device, the foreground service and keeping the screen awake.
 */
import type { LiveRoomVoiceConfig } from '@orlavo/shared-types/live-streaming';
import { useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { acquireForegroundService } from '@/features/live-kit/devices/foreground-service';
import { useLiveRoomKeepAwake } from '@/features/rooms/public/keep-awake';
import type { LivePageBusiness } from '../hosting/live-page-business';
import type { LiveAudienceFeed } from '../people/audience/use-live-audience-display';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import { LiveRoomProgress } from '../screen/frame/LiveRoomProgress';
import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';
import type { VisitPhase } from '../viewer/visit/create-room-visit';
import { VoiceBackground } from './VoiceBackground';
import { VoiceLive } from './VoiceLive';

interface VoiceRoomPageProps {
  context: BusinessLiveContext;
  role: 'host' | 'audience';
  phase: VisitPhase;
  /** In the SDK. Empty until it is known. */
  liveID: string;
  /**
   * When this is absent, VoiceLive gets an undefined seatCount.
   */
  voiceConfig?: LiveRoomVoiceConfig;
  /** The room on the server, once it is known. */
  feed: LiveAudienceFeed | undefined;
  /** Only for the host. */
  business?: LivePageBusiness;
  onLeave: () => void;
  onRetry: () => void;
}

/** A voice room, for its host and for those who listen. */
export function VoiceRoomPage(props: VoiceRoomPageProps) {
  const { context, role, phase, liveID, voiceConfig, feed, business, onLeave, onRetry } = props;
  const isExpanded = useBusinessLivePresentation(({ presentation }) => presentation === 'expanded');
  // Exiting still counts as in, so VoiceLive stays mounted beneath the leaving notice until the
  // phase moves on. It is keyed by liveID, so another ID mounts it afresh.
  const isIn = phase === 'active' || phase === 'exiting';
  useLiveRoomKeepAwake(isIn && isExpanded);
  // What acquiring returns becomes the effect's cleanup, which runs on unmount or once isIn turns
  // false. As the dependency is the boolean, going from active to exiting neither releases the
  // service nor takes it again.
  useEffect(() => (isIn ? acquireForegroundService() : undefined), [isIn]);

  return (
    <View style={styles.page} testID="voice-room-page">
      {isExpanded && <StatusBar barStyle="light-content" />}
      <VoiceBackground />
      {isIn && (
        <VoiceLive
          key={liveID}
          context={context}
          role={role}
          liveID={liveID}
          seatCount={voiceConfig?.seatCount}
          feed={feed}
          business={business}
          isInView={isExpanded && phase === 'active'}
          onLeave={onLeave}
        />
      )}
      {phase === 'joining' && <BusinessPending context={context} anchor={role === 'host'} />}
      {phase === 'failed' && (
        <BusinessPending context={context} anchor={role === 'host'} error="unavailable" onRetry={onRetry} />
      )}
      {(phase === 'exiting' || phase === 'ended') && <LiveRoomProgress leaving />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
