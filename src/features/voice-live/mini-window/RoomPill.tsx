/*
 * Shows the active room as a small floating pill that can be dragged, opened again or, for anyone
 * but the host, left. The envelope decides whether there is anything to show and how wide it is,
 * while `usePillDrag` supplies the position and the gesture. Opening expands the room in the
 * runtime and then navigates to its screen; the close button leaves the room altogether.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { partyRoomIcons } from '@/ui/images/party-room-icons';
import { Pressable } from '@/ui/Pressable';
import { getLiveRoomRoute } from '../entry/room-route';
import { clearAuthenticatedVoiceRoomState } from '../hand-over/leave-room';
import { ROOM_COLORS } from '../look';
import { isVoiceRoomHost } from '../runtime/own-seat';
import { expandActiveVoiceRoom } from '../runtime/room';
import { getActiveRoom } from '../runtime/room-state';
import { AnimatedLiveBars } from '../stage/AnimatedLiveBars';
import { PulseRing } from '../stage/PulseRing';
import { VoiceRoomAvatar } from '../stage/VoiceRoomAvatar';
import { PILL_HEIGHT, PILL_WIDTHS } from './pill-place';
import { usePillDrag } from './use-pill-drag';

/**
 * Serves both the pressable body and the drag hook. The media mode is read from the store on each
 * call, so the route fits the room that is active then.
 */
function openRoom() {
  expandActiveVoiceRoom();
  router.navigate(getLiveRoomRoute(getActiveRoom()?.mediaMode));
}

/** The minimised room. Without one it is only hidden, and comes back where it was. */
export function RoomPill({ envelope }: { envelope: VoiceRoomJoinEnvelope | null }) {
  const { t } = useTranslation('party');
  // Without an envelope the pill counts as a viewer's, so the drag hook still gets a valid width.
  const isHost = envelope !== null && isVoiceRoomHost(envelope);
  const width = isHost ? PILL_WIDTHS.host : PILL_WIDTHS.viewer;
  // Has to run before the early return below: hooks must be called in the same order on each
  // render, and the drag state survives while there is no room to show.
  const { gesture, place } = usePillDrag(width.pill, openRoom);
  const Close = partyRoomIcons.miniClose;
  if (!envelope) return null;

  // The order of the children matters, since later ones lie on top. The gesture area covers the
  // body from the left for `width.touch` and takes the touches there, while the body keeps the
  // button role and label. The close button comes last, so that a tap on it isn't taken by the
  // layers below.
  return (
    <Animated.View style={[styles.frame, { width: width.pill }, place]} testID="voice-room-mini-window-frame">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('voiceRoom.a11y.expandMinimizedRoom')}
        analytics="party.voice_room_mini_window.expand"
        onPress={openRoom}
        style={styles.body}
        testID="voice-room-mini-window"
      >
        <PulseRing size={36} style={styles.cover} testID="voice-room-mini-window-avatar-pulse" />
        <VoiceRoomAvatar
          avatarUrl={envelope.snapshot.room.coverUrl}
          size={36}
          style={styles.cover}
          imageTestID="voice-room-mini-window-avatar"
        />
        <AnimatedLiveBars
          barColor={PALETTE.brandLight}
          style={styles.bars}
          testID="voice-room-mini-window-live-icon"
          barTestID="voice-room-mini-window-live-bar"
        />
      </Pressable>
      <GestureDetector gesture={gesture}>
        <View
          style={[styles.touch, { width: width.touch }]}
          testID="voice-room-mini-window-gesture-hit-area"
        />
      </GestureDetector>
      {!isHost && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.a11y.exitMinimizedRoom')}
          analytics="party.voice_room_mini_window.exit"
          onPress={clearAuthenticatedVoiceRoomState}
          style={styles.close}
          testID="voice-room-mini-window-close-button"
        >
          <Close width={16} height={16} />
        </Pressable>
      )}
    </Animated.View>
  );
}

/**
 * The frame sits at the top left corner and `place` moves it from there. Inside, positions are
 * fixed: the cover starts at 4 and is 36 wide, so the bars at 46 leave a gap of 6. Changing the
 * cover's size means moving the bars too.
 */
const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, height: PILL_HEIGHT, zIndex: 50 },
  body: {
    ...StyleSheet.absoluteFill,
    borderRadius: PILL_HEIGHT / 2,
    backgroundColor: ROOM_COLORS.deepGlass,
    boxShadow: '0 4px 4px rgba(0, 0, 0, 0.25)',
  },
  cover: { position: 'absolute', left: 4, top: 4 },
  bars: { position: 'absolute', left: 46, top: 10, width: 24 },
  touch: { position: 'absolute', top: 0, left: 0, height: PILL_HEIGHT },
  close: {
    position: 'absolute',
    top: 4,
    right: 3,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
