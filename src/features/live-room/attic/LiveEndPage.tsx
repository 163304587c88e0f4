/*
 * Shows the figures of a finished live on a page of its own, with a button to leave it. The data
 * comes in as unknown and goes through readLiveSummary; its numbers are then made into texts and
 * laid out as two rows of three, each above its translated label. The page keeps no state and
 * leaves it to onBack where to go next.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatCoins } from '@/core/text/format-number';
import { formatLongDuration } from '@/core/time/duration';
import { StaticImages } from '@/features/live-kit/images/static-images';
import { type LiveTextKey, useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { readLiveSummary } from './live-summary';

interface LiveEndPageProps {
  /** As the SDK gives it. Without it, that of the live hosted last counts. */
  summaryData?: unknown;
  /**
   * Called by the close button. Without it, a press does nothing here.
   */
  onBack?: () => void;
}

/** What came of a live. */
export function LiveEndPage({ summaryData, onBack }: LiveEndPageProps) {
  const { t } = useTranslation('liveKit');
  // Taken as padding on all four sides, so the background still fills the whole screen while the
  // content stays clear of notches and bars. The margins in the styles come on top: with a top
  // inset of 47, the close button begins at 97.
  const { top, bottom, left, right } = useSafeAreaInsets();
  // Read again when another object comes in, not at each render. A page that stays mounted without
  // summaryData keeps the figures that it read first.
  const summary = useMemo(() => readLiveSummary(summaryData), [summaryData]);
  // Pairs of a text key and a finished value. The key is translated for the label and also serves
  // as the React key, so it must not come twice within a row, nor may two rows begin with the same
  // one. To add a figure, add a pair here; the layout below follows.
  const rows: [LiveTextKey, string][][] = [
    [
      ['liveEnd.duration', formatLongDuration(summary.durationMs)],
      ['liveEnd.totalViewers', String(summary.viewers)],
      ['liveEnd.messageCount', String(summary.messages)],
    ],
    [
      ['liveEnd.giftIncome', formatCoins(summary.giftCoins)],
      ['liveEnd.giftSenders', String(summary.gifters)],
      ['liveEnd.likeCount', String(summary.likes)],
    ],
  ];
  return (
    <View
      style={[
        styles.page,
        { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right },
      ]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('common.confirm')}
        analytics="live.end.close"
        hitSlop={10}
        onPress={onBack}
        style={styles.close}
      >
        <Picture source={StaticImages.close} fit="contain" style={styles.closeIcon} />
      </Pressable>
      <Text accessibilityRole="header" variant="title1" weight="semiBold" style={styles.title}>
        {t('liveEnd.title')}
      </Text>
      <View style={styles.card}>
        {rows.map((row) => (
          <View key={row[0]?.[0]} style={styles.row}>
            {row.map(([label, value]) => (
              <View key={label} style={styles.figure}>
                <Text variant="title3" weight="semiBold" numberOfLines={1} style={roomTextStyles.plain}>
                  {value}
                </Text>
                <Text variant="caption1" style={styles.label}>
                  {t(label)}
                </Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Each figure has flex 1, so those of a row share its width equally, and the columns line up as
 * long as both rows hold the same number.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: '#120828' },
  close: { alignSelf: 'flex-end', marginTop: 50, marginRight: 40 },
  closeIcon: { width: 24, height: 24 },
  title: { marginTop: 76, marginBottom: 32, color: PALETTE.white, textAlign: 'center' },
  card: {
    width: '93%',
    gap: 28,
    paddingVertical: 28,
    paddingHorizontal: 8,
    borderRadius: 24,
    backgroundColor: ROOM_COLORS.disc,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  figure: { flex: 1, alignItems: 'center', gap: 6, paddingHorizontal: 4 },
  label: { color: ROOM_COLORS.soft, textAlign: 'center' },
});
