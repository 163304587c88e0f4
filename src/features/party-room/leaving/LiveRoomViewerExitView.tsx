/*
 * Draws the full-screen choice between minimizing the room, following and exiting, and exiting
 * directly, with a grid of recommended rooms above the buttons. It keeps no state and leaves
 * nothing by itself: a tap calls the callback that was handed in, and the parent does the rest.
 * The content lies in a scroll view, so that it stays within reach on a low screen or with large
 * text.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { roomTextStyles } from '@/ui/look/room-look';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { RecommendationCard } from './RecommendationCard';

/**
 * The cards stand two to a row, so four of them fill two rows.
 */
export const LIVE_ROOM_VIEWER_EXIT_RECOMMENDATION_LIMIT = 4;

const { close: Close } = partyRoomIcons;
/**
 * Counted twice in the page's maxWidth because the padding lies inside it: 320 + 2 * 20 = 360,
 * which leaves at most 320 points for the content.
 */
const MARGIN = 20;

interface LiveRoomViewerExitViewProps {
  /**
   * Dims that one button and blocks its press; the other two ways out stay open.
   */
  followAndExitDisabled?: boolean;
  onExitDirectly: () => void;
  onFollowAndExit: () => void;
  onMinimize: () => void;
  /**
   * Gets the id of the room on the tapped card, not of the room being left.
   */
  onRecommendationPress: (roomId: string) => void;
  /**
   * Shown in the order given. Whatever comes after the fourth is dropped, and with an empty list
   * the grid is left out altogether, so that no gap stays behind.
   */
  recommendations: VoiceRoomSnapshot[];
}

/** Lies over the room of a viewer who wants to leave it, and offers other rooms. */
export function LiveRoomViewerExitView({
  followAndExitDisabled = false,
  onExitDirectly,
  onFollowAndExit,
  onMinimize,
  onRecommendationPress,
  recommendations,
}: LiveRoomViewerExitViewProps) {
  const { t } = useTranslation('party');
  // The overlay reaches under the system bars, so the insets are added to the padding by hand: a
  // top inset of 47 gives 47 + 16 = 63 points above the content.
  const { top, bottom } = useSafeAreaInsets();
  const rooms = recommendations.slice(0, LIVE_ROOM_VIEWER_EXIT_RECOMMENDATION_LIMIT);
  // Later children cover earlier ones, so the blur has to come first and the scroll view with its
  // dark tint after it. The two choices side by side are at least 40 points high, and a hitSlop of
  // 2 on each side brings their touch area to 44.
  return (
    <View style={StyleSheet.absoluteFill} testID="party-room-leave-overlay">
      <Blur isUnderWords intensity={30} tint="dark" style={StyleSheet.absoluteFill} />
      <ScrollView
        style={styles.scrim}
        contentContainerStyle={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}
      >
        <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.title}>
          {t('voiceRoom.leaveOverlay.title')}
        </Text>
        {rooms.length > 0 && (
          <View style={styles.rooms}>
            {rooms.map((snapshot) => (
              <RecommendationCard
                key={snapshot.room.roomId}
                snapshot={snapshot}
                onPress={onRecommendationPress}
              />
            ))}
          </View>
        )}
        <View style={styles.choices}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('voiceRoom.a11y.minimizeRoom')}
            analytics="party.live_room_viewer_exit.minimize"
            tapGroup="party.room_door"
            hitSlop={2}
            onPress={onMinimize}
            style={[styles.choice, styles.minimize]}
          >
            <Text variant="subhead" weight="medium" style={[roomTextStyles.plain, styles.choiceText]}>
              {t('voiceRoom.actions.minimize')}
            </Text>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('voiceRoom.a11y.followAndExit')}
            analytics="party.live_room_viewer_exit.follow_and_exit"
            tapGroup="party.room_door"
            disabled={followAndExitDisabled}
            hitSlop={2}
            onPress={onFollowAndExit}
            style={[styles.choice, styles.follow, followAndExitDisabled && styles.disabled]}
          >
            <Text variant="subhead" weight="medium" style={[roomTextStyles.plain, styles.choiceText]}>
              {t('voiceRoom.actions.followAndExit')}
            </Text>
          </Pressable>
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.a11y.exitDirectly')}
          analytics="party.live_room_viewer_exit.exit_directly"
          tapGroup="party.room_door"
          onPress={onExitDirectly}
          style={styles.exit}
        >
          <Close width={32} height={32} color={PALETTE.white} />
          <Text variant="footnote" weight="medium" style={roomTextStyles.plain}>
            {t('voiceRoom.actions.exitDirectly')}
          </Text>
        </Pressable>
      </ScrollView>
    </View>
  );
}

/**
 * In page, flexGrow lets short content fill the scroll view, so that justifyContent can centre it,
 * while long content still grows past the screen and scrolls. A fixed height would cut that off.
 * In rooms, space-between puts two cards at the outer edges, and a card alone in its row stands at
 * the start.
 */
const styles = StyleSheet.create({
  scrim: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 320 + 2 * MARGIN,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: MARGIN,
  },
  title: { color: PALETTE.white, textAlign: 'center' },
  rooms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  choices: { flexDirection: 'row', gap: 12 },
  choice: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 20,
  },
  choiceText: { textAlign: 'center' },
  minimize: {
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.4)',
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  follow: { backgroundColor: PALETTE.brand },
  disabled: { opacity: 0.62 },
  exit: { alignSelf: 'center', alignItems: 'center', gap: 6, padding: 8 },
});
