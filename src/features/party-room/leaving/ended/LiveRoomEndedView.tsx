/*
 * Lays out the ended room's page over a blurred, darkened background: a heading, the room's card,
 * and then what suits the user's role. A host gets a round close button, and the audience gets
 * other rooms and a wide button at the foot. It holds no state, and each press goes to a callback
 * from the screen.
 */
import type { VoiceRoomEndedSummary, VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { Picture } from '@/platform/picture';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { commonImages } from '@/ui/pictures/images/common-images';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { EndedRecommendations } from './EndedRecommendations';
import { EndedRoomCard } from './EndedRoomCard';
import type { EndedRoom } from './ended-route';

/**
 * Renamed with a capital because JSX takes a lower-case tag for a built-in element, not a
 * component.
 */
const { close: Close } = partyRoomIcons;

interface LiveRoomEndedViewProps {
  ended: EndedRoom;
  /**
   * Use this for the earnings and not ended.endedSummary, which stays null when the figures are
   * recovered from the server later.
   */
  settlement: VoiceRoomEndedSummary | null;
  /**
   * Ignored for a host, who gets the close button in their place.
   */
  recommendations: VoiceRoomSnapshot[];
  onBackToLobby: () => void;
  onRecommendationPress: (roomId: string) => void;
  /** Only while there are more rooms. */
  onRefreshRecommendations?: () => void;
  refreshDisabled: boolean;
  /** Where no picture of the host fills the page. */
  hasHare: boolean;
}

export function LiveRoomEndedView({
  ended,
  settlement,
  recommendations,
  onBackToLobby,
  onRecommendationPress,
  onRefreshRecommendations,
  refreshDisabled,
  hasHare,
}: LiveRoomEndedViewProps) {
  const { t } = useTranslation('party');
  // The insets are added to the page's own spacing. The foot button keeps at least 34 below it: an
  // inset of 0 gives max(34, 12) = 34, and an inset of 34 gives max(34, 46) = 46.
  const { top, bottom } = useSafeAreaInsets();
  // Decides where the way back sits. The host's close button scrolls with the page, while the
  // audience's button is outside the ScrollView and stays in view however long the content is.
  const isHost = ended.role === 'host';
  // The order of the children is the order of painting: blur, then scrim, then content. Moving
  // either of the first two down would cover the words.
  return (
    <View style={StyleSheet.absoluteFill} testID="live-room-ended">
      <Blur isUnderWords intensity={15} tint="dark" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.scrim]} />
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 56, paddingBottom: bottom + 24 }]}>
        <Text accessibilityRole="header" variant="title2" weight="semiBold" style={styles.title}>
          {t(ended.mediaMode === 'video' ? 'voiceRoom.ended.title' : 'voiceRoom.ended.voiceTitle')}
        </Text>
        <EndedRoomCard ended={ended} settlement={settlement} />
        {isHost ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('voiceRoom.a11y.backToLobby')}
            analytics="party.live_room.ended_back_to_lobby"
            tapGroup="party.room_door"
            hitSlop={4}
            onPress={onBackToLobby}
            style={styles.close}
          >
            <Close width={20} height={20} color={PALETTE.white} />
          </Pressable>
        ) : (
          <EndedRecommendations
            rooms={recommendations}
            onPress={onRecommendationPress}
            onRefresh={onRefreshRecommendations}
            refreshDisabled={refreshDisabled}
          />
        )}
        {hasHare && <Picture source={commonImages.emptyNoResults} fit="contain" style={styles.hare} />}
      </ScrollView>
      {!isHost && (
        <GradientActionButton
          accessibilityLabel={t('voiceRoom.a11y.backToLobby')}
          analytics="party.live_room.ended_back_to_lobby"
          label={t('voiceRoom.actions.backToLobby')}
          onPress={onBackToLobby}
          style={[styles.back, { marginBottom: Math.max(34, bottom + 12) }]}
          labelStyle={roomTextStyles.plain}
        />
      )}
    </View>
  );
}

/**
 * The page's flexGrow stretches short content to the full height. Without it, the hare's automatic
 * top margin would have no free space to push it down.
 */
const styles = StyleSheet.create({
  scrim: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  page: { flexGrow: 1, alignItems: 'center', gap: 28, paddingHorizontal: 24 },
  title: { color: PALETTE.white, textAlign: 'center' },
  close: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    borderRadius: 20,
    backgroundColor: ROOM_COLORS.glass,
  },
  // At the foot, where it stays when the other rooms come.
  hare: { width: 200, height: 150, marginTop: 'auto' },
  back: { marginHorizontal: 24, marginTop: 12 },
});
