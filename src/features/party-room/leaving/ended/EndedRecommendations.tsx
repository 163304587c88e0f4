/*
 * Shows a row of other rooms to join once a room has ended, with an optional button that asks for
 * different ones. The rooms and both actions come from the parent, and a press on a card hands
 * back that room's id. Neither component keeps state of its own, so loading and failures are the
 * parent's concern.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { getVoiceRoomDisplayAudienceCount } from '../../screen/frame/header';
import { AudiencePill } from '../AudiencePill';
import { getLiveRoomRecommendationCategoryMeta } from '../recommendation-look';

interface EndedRecommendationsProps {
  rooms: VoiceRoomSnapshot[];
  onPress: (roomId: string) => void;
  /**
   * Without it no refresh button is drawn at all, whereas refreshDisabled keeps the button in
   * place, faded and unpressable.
   */
  onRefresh?: () => void;
  refreshDisabled: boolean;
}

export function EndedRecommendations({
  rooms,
  onPress,
  onRefresh,
  refreshDisabled,
}: EndedRecommendationsProps) {
  const { t } = useTranslation('party');
  // An empty list hides the refresh button too, even when onRefresh is given.
  if (rooms.length === 0) return null;
  return (
    <>
      <View style={styles.rooms}>
        {rooms.map((snapshot) => (
          <LiveRoomEndedRecommendationCard
            key={snapshot.room.roomId}
            snapshot={snapshot}
            onPress={() => onPress(snapshot.room.roomId)}
          />
        ))}
      </View>
      {onRefresh && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.a11y.refreshEndedSuggestions')}
          analytics="party.live_room.ended_refresh_recommendations"
          disabled={refreshDisabled}
          hitSlop={6}
          onPress={onRefresh}
          style={[styles.refresh, refreshDisabled && styles.disabled]}
        >
          <Glyph of={refresh} size={16} color={PALETTE.white} />
          <Text variant="footnote" weight="medium" style={roomTextStyles.plain}>
            {t('voiceRoom.actions.refresh')}
          </Text>
        </Pressable>
      )}
    </>
  );
}

/**
 * One room as a square cover with its title beneath. The dark gradient starts 60% of the way down
 * and reaches half black at the foot, behind the audience count. The category label has a gradient
 * of its own and sits at the top.
 */
function LiveRoomEndedRecommendationCard({
  snapshot,
  onPress,
}: {
  snapshot: VoiceRoomSnapshot;
  onPress: () => void;
}) {
  const { t } = useTranslation('party');
  // The cover may be missing or padded with spaces, so it is trimmed if present, and the shared
  // avatar is given as the fallback.
  const { roomId, title, category, coverUrl } = snapshot.room;
  // The colours are a readonly pair, so they are spread into a new array for Gradient.
  const { colors, labelKey } = getLiveRoomRecommendationCategoryMeta(category);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('voiceRoom.a11y.joinRoom', { title })}
      analytics={{ name: 'party.live_room.ended_join_recommendation', params: { roomId } }}
      onPress={onPress}
      style={styles.card}
      testID={`live-room-ended-recommendation-${roomId}`}
    >
      <View style={styles.cover}>
        <RemotePicture
          url={coverUrl?.trim()}
          fallback={sharedAssets.avatar}
          style={StyleSheet.absoluteFill}
        />
        <Gradient
          colors={['transparent', 'rgba(0, 0, 0, 0.5)']}
          locations={[0.6, 1]}
          {...DOWNWARDS}
          style={StyleSheet.absoluteFill}
        />
        <Gradient colors={[...colors]} style={styles.category}>
          <Text variant="caption2" weight="medium" numberOfLines={1} style={roomTextStyles.overPicture}>
            {t(labelKey)}
          </Text>
        </Gradient>
        <View style={styles.count}>
          <AudiencePill count={getVoiceRoomDisplayAudienceCount(snapshot)} />
        </View>
      </View>
      <Text variant="footnote" weight="medium" numberOfLines={1} style={roomTextStyles.overPicture}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * The widest a card gets. Three cards with two gaps of 12 take 3 × 104 + 24 = 336. Where only 312
 * is available, flexShrink narrows each to (312 − 24) / 3 = 96, and aspectRatio keeps the cover
 * square.
 */
const CARD = 104;

/**
 * In the cover, space-between holds the category at the top and the count at the foot, while
 * overflow clips the picture and gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  rooms: { maxWidth: '100%', flexDirection: 'row', gap: 12 },
  card: { width: CARD, flexShrink: 1, gap: 6 },
  cover: {
    aspectRatio: 1,
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    padding: 6,
    borderRadius: 16,
    overflow: 'hidden',
  },
  category: { maxWidth: '100%', paddingHorizontal: 6, paddingVertical: 1, borderRadius: 8 },
  count: { alignSelf: 'flex-end' },
  refresh: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: ROOM_COLORS.glass,
  },
  disabled: { opacity: 0.6 },
});
