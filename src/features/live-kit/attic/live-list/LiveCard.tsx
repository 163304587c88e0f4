/*
 * Draws one live room as a pressable card: cover with viewer count above, room name and host
 * below. It keeps no state. The parent says through isJoining when a join is under way, and the
 * card then blocks presses, reports itself busy and lays an indicator over everything.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { DEFAULT_COVER_URL } from '../../before-live/covers';
import { Avatar } from '../../images/Avatar';
import type { LiveInfo } from '../../live-list/live-list-store';
import { formatViewerCount } from './format-viewer-count';

interface LiveCardProps {
  live: LiveInfo;
  isJoining?: boolean;
  /**
   * Gets the whole live object back, so a list can pass the same handler to all its cards.
   */
  onPress: (live: LiveInfo) => void;
}

export function LiveCard({ live, isJoining = false, onPress }: LiveCardProps) {
  const { t, i18n } = useTranslation('liveKit');
  // Names fall back with ||, so empty strings count as missing too: the host's userName, then
  // userID, then a translated text. The viewer badge is left out only when the count is undefined;
  // a count of 0 is still shown.
  const { liveID, liveName, coverURL, liveOwner, totalViewerCount } = live;
  // The joining layer comes last among the children, so it is drawn over the cover and texts. The
  // three bars use their heights as React keys, so those must differ. The viewer count is already
  // formatted for the language, and the cast to never gets it past the type of the count option.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ busy: isJoining }}
      analytics="live_kit.live_list.join"
      disabled={isJoining}
      onPress={() => onPress(live)}
      style={styles.card}
      testID={`live-card-${liveID}`}
    >
      <View style={styles.cover}>
        <RemotePicture
          url={coverURL}
          fallback={<RemotePicture url={DEFAULT_COVER_URL} style={styles.picture} />}
          style={styles.picture}
        />
        {totalViewerCount !== undefined && (
          <View style={styles.viewers}>
            <View style={styles.bars}>
              {[6, 10, 7].map((height) => (
                <View key={height} style={[styles.bar, { height }]} />
              ))}
            </View>
            <Text variant="caption2" weight="medium" numberOfLines={1} style={styles.viewersLabel}>
              {t('liveCard.viewerCount', {
                count: formatViewerCount(totalViewerCount, i18n.language) as never,
              })}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text variant="footnote" weight="medium" numberOfLines={1} style={styles.title}>
          {liveName || t('liveCard.unknownRoom')}
        </Text>
        <View style={styles.host}>
          <Avatar url={liveOwner?.avatarURL} size={18} />
          <Text variant="caption1" numberOfLines={1} style={styles.hostName}>
            {liveOwner?.userName || liveOwner?.userID || t('liveCard.unknownUser')}
          </Text>
        </View>
      </View>
      {isJoining && (
        <View style={styles.joining}>
          <ActivityIndicator color={PALETTE.white} />
          <Text variant="footnote" weight="medium" style={styles.joiningLabel}>
            {t('liveCard.joining')}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The card's shape sets all heights: at a width of 200 it is 280 high, the cover takes 75%, or
 * 210, and the texts share the remaining 70. Hidden overflow clips cover and joining layer to the
 * rounded corners. The badge may take 88% of the width and its label can shrink, so a long count
 * is cut short inside it. In the same way, minWidth 0 lets a long host name shrink beside the
 * avatar.
 */
const styles = StyleSheet.create({
  card: { aspectRatio: 1 / 1.4, borderRadius: 18, overflow: 'hidden', backgroundColor: PALETTE.white },
  cover: { height: '75%' },
  picture: { width: '100%', height: '100%' },
  viewers: {
    position: 'absolute',
    top: 8,
    left: 8,
    maxWidth: '88%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 11,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  bars: { flexDirection: 'row', alignItems: 'flex-end', gap: 2 },
  bar: { width: 2, borderRadius: 1, backgroundColor: PALETTE.white },
  viewersLabel: { flexShrink: 1, color: PALETTE.white },
  texts: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 10 },
  title: { color: PALETTE.ink },
  host: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  hostName: { flex: 1, minWidth: 0, color: PALETTE.inkMuted },
  joining: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  joiningLabel: { color: PALETTE.white },
});
