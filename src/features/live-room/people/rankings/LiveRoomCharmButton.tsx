/*
 * Draws a small gradient pill that calls onPress, provided the room's ranking context holds a
 * feed. The feed is only tested for presence; what a press opens is left to the caller.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { sparkles } from '@/ui/pictures/glyphs/sparkles';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { useLiveRoomRankingFeed } from './ranking-feed';

/** Opens the charm board. Nothing where a room has no boards. */
export function LiveRoomCharmButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('liveRankings');
  // The context's default is null and the provider turns an undefined feed into null, so one test
  // covers a room without boards and a missing provider.
  if (!useLiveRoomRankingFeed()) return null;
  return (
    <Pressable accessibilityRole="button" analytics="live.rankings.charm.open" hitSlop={10} onPress={onPress}>
      <Gradient colors={['#7A2FD8', '#3F6FD0']} style={styles.pill}>
        <Glyph of={sparkles} size={14} color="#FFDF8A" />
        <Text variant="caption1" weight="medium" numberOfLines={1} style={styles.label}>
          {t('charm')}
        </Text>
      </Gradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
  },
  label: { color: PALETTE.white },
});
