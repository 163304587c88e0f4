/*
 * Chooses what a voice room page shows by the phase its hook reports: a pending view while
 * preparing or joining, the same with a retry after a failure, the room while active or exiting,
 * and a progress view while exiting or ended. Whether the page is expanded decides the status bar,
 * the wake lock and whether the room counts as in view.
 */
import type { LiveRoomVoiceConfig } from '@orlavo/shared-types/live-streaming';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useLiveRoomKeepAwake } from '@/features/voice-live/public/keep-awake';
import type { LiveAudienceFeed } from '../audience/use-live-audience-display';
import { LiveRoomProgress } from '../frame/LiveRoomProgress';
import type { LivePageBusiness } from '../hosting/live-page-business';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';
import { useVoiceRoom } from './room/use-voice-room';
import { VoiceBackground } from './VoiceBackground';
import { VoiceRoom } from './VoiceRoom';

interface VoiceRoomPageProps {
  context: BusinessLiveContext;
  role: 'host' | 'audience';
  /** A viewer's room in the SDK. */
  liveID?: string;
  /** A host's, by which the room is opened, entered and ended. */
  business?: LivePageBusiness;
  /**
   * Left out, it comes from the business's existing binding. Where that has none either, the room
   * falls back to its own seat count.
   */
  voiceConfig?: LiveRoomVoiceConfig;
  /** The room on the server, once it is known. */
  feed: LiveAudienceFeed | undefined;
  /** Without it, the page itself offers to try again. */
  onJoinFailed?: () => void;
}

/** A voice room, for its host and for those who listen. */
export function VoiceRoomPage({
  context,
  role,
  liveID: givenID,
  business,
  voiceConfig = business?.existingBinding?.voiceConfig,
  feed,
  onJoinFailed,
}: VoiceRoomPageProps) {
  const isExpanded = useBusinessLivePresentation((state) => state.presentation === 'expanded');
  // From here on the id the hook returns is used, since a host's page may be given none. It is
  // also the room's key, so another live starts with fresh state.
  const { room, phase, liveID } = useVoiceRoom({ context, role, liveID: givenID, business, onJoinFailed });
  // Exiting still counts, so the room stays mounted beneath the progress view and is there if the
  // phase returns to active.
  const isIn = phase === 'active' || phase === 'exiting';
  // A minimised room doesn't ask for the screen to stay awake.
  useLiveRoomKeepAwake(isIn && isExpanded);

  return (
    <View style={styles.page} testID="voice-room-page">
      {isExpanded && <StatusBar barStyle="light-content" />}
      <VoiceBackground />
      {isIn && (
        <VoiceRoom
          key={liveID}
          context={context}
          role={role}
          liveID={liveID}
          seatCount={voiceConfig?.seatCount}
          feed={feed}
          business={business}
          isInView={isExpanded && phase === 'active'}
          onLeave={() => void room.exit()}
        />
      )}
      {(phase === 'preparing' || phase === 'joining') && (
        <BusinessPending context={context} anchor={role === 'host'} />
      )}
      {phase === 'failed' && (
        <BusinessPending
          context={context}
          anchor={role === 'host'}
          error="unavailable"
          onRetry={() => void room.enter()}
        />
      )}
      {(phase === 'exiting' || phase === 'ended') && <LiveRoomProgress leaving />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
