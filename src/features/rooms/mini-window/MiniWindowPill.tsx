/*
 * Draws the small floating pill of a minimised room, with a pulsing avatar, live bars and, for a
 * viewer, a close button. Its width follows the role; `usePillDrag` turns that width into a place
 * on the page and a gesture, and `useShowsPill` counts the pill while it is visible. Hiding it
 * draws nothing but leaves the component mounted, which is how its place survives.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/i18n';
import { withoutSecondTap } from '@/platform/modal';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { PulseRing } from '@/ui/pictures/PulseRing';
import { Pressable } from '@/ui/press/Pressable';
import { AnimatedLiveBars } from '../cards/AnimatedLiveBars';
import { VoiceRoomAvatar } from '../seats/VoiceRoomAvatar';
import { useShowsPill } from './pill-in-view';
import { PILL_HEIGHT, PILL_WIDTHS } from './pill-place';
import { usePillDrag } from './use-pill-drag';

interface MiniWindowPillProps {
  /** Hidden, it keeps its place. */
  isVisible: boolean;
  /** A host ends the room from its own page. */
  isHost: boolean;
  coverUrl: string | null | undefined;
  onOpen: () => void;
  onClose: () => void;
  /**
   * Disables the close button; opening and dragging don't depend on it.
   */
  isClosing?: boolean;
  /** Begins the names of what is pressed. */
  analytics: string;
  testID: string;
}

/** A minimised room that floats over the app's pages. */
export function MiniWindowPill(props: MiniWindowPillProps) {
  const { isVisible, isHost, coverUrl, onOpen, onClose, isClosing = false, analytics, testID } = props;
  const { t } = useTranslation('party');
  // While it is hidden, it keeps its size too: otherwise one at the edge would come back elsewhere.
  const wasHost = useRef(isHost);
  // Follows the role only while the pill is visible. A viewer's pill that is hidden at 114 stays
  // 114 even if `isHost` turns true meanwhile, and becomes 85 when it is shown again.
  if (isVisible) wasHost.current = isHost;
  const width = wasHost.current ? PILL_WIDTHS.host : PILL_WIDTHS.viewer;
  // Beneath it, the page has buttons of its own.
  const open = withoutSecondTap(onOpen);
  // The bounds need the whole pill's width, not that of the touch area. The same guarded handler
  // goes to the tap gesture and to the Pressable that lies under the touch area.
  const { gesture, place } = usePillDrag(width.pill, open);
  useShowsPill(isVisible);
  const Close = partyRoomIcons.miniClose;
  // Must come after the hooks: React needs the same ones in each render, the shared values of the
  // drag have to outlive the hidden time, and the count of visible pills has to fall again.
  if (!isVisible) return null;

  return (
    <Animated.View style={[styles.frame, { width: width.pill }, place]} testID={`${testID}-frame`}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('voiceRoom.a11y.expandMinimizedRoom')}
        analytics={`${analytics}.expand`}
        onPress={open}
        style={styles.body}
        testID={testID}
      >
        <PulseRing size={36} style={styles.cover} testID={`${testID}-avatar-pulse`} />
        <VoiceRoomAvatar
          avatarUrl={coverUrl}
          size={36}
          style={styles.cover}
          imageTestID={`${testID}-avatar`}
        />
        <AnimatedLiveBars
          barColor={PALETTE.brandLight}
          style={styles.bars}
          testID={`${testID}-live-icon`}
          barTestID={`${testID}-live-bar`}
        />
      </Pressable>
      <GestureDetector gesture={gesture}>
        <View style={[styles.touch, { width: width.touch }]} testID={`${testID}-gesture-hit-area`} />
      </GestureDetector>
      {!isHost && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.a11y.exitMinimizedRoom')}
          analytics={`${analytics}.exit`}
          disabled={isClosing}
          onPress={withoutSecondTap(onClose)}
          style={styles.close}
          testID={`${testID}-close-button`}
        >
          <Close width={16} height={16} />
        </Pressable>
      )}
    </Animated.View>
  );
}

/**
 * The sizes fit together. The ring and the avatar share `cover`, and 4 + 36 + 4 fills the height
 * of 44. A viewer's touch area ends at 75 of 114, which leaves 39: the close button's 36 and its 3
 * from the right edge.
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
