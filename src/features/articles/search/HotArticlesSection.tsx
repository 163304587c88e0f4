/*
 * Draws a ranked card of articles, each with its number, title and read count. The order of the
 * items is the ranking; nothing is sorted here. Until there are items the card keeps its heading
 * and shows either a loader or a failure with a retry, depending on the error.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { flame } from '@/ui/pictures/glyphs/flame';
import { Pressable } from '@/ui/press/Pressable';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Loading } from '@/ui/states/Loading';
import { Text } from '@/ui/text/Text';
import { formatArticleReadCount } from '../list/article-labels';
import type { ArticleRow } from './SearchResultsSection';

const HOT = '#E7166B';
/**
 * Looked up by zero-based index: indexes 0 to 2 colour ranks 1 to 3, and index 3, the fourth
 * article, finds nothing and falls back to the later colour.
 */
const RANK_COLORS = [HOT, '#FEAD2A', '#821CED'];
const LATER_RANK_COLOR = '#919191';

interface HotArticlesSectionProps {
  /**
   * Undefined means not loaded yet, while an empty array counts as loaded and leaves just the
   * heading.
   */
  items?: ArticleRow[];
  // Why there are no items, once nothing is being asked any more.
  error: unknown;
  onPressItem: (item: ArticleRow) => void;
  /**
   * The result is ignored, so a query's refetch can be passed as it is, whatever it returns.
   */
  onRetry: () => unknown;
}

/**
 * Items take precedence over the error: if a refresh fails while earlier items are still given,
 * they stay visible and no failure is drawn.
 */
export function HotArticlesSection({ items, error, onPressItem, onRetry }: HotArticlesSectionProps) {
  const { t } = useTranslation('home');
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Glyph of={flame} size={20} color={HOT} />
        <Text role="heading" variant="callout" weight="semiBold" style={styles.title}>
          {t('search.hotTitle')}
        </Text>
      </View>
      {!items &&
        (error ? (
          <LoadFailed compact analytics="home.search.retry_hot" error={error} onRetry={onRetry} />
        ) : (
          <Loading compact />
        ))}
      {items?.map((item, index) => (
        <Pressable
          key={item.id}
          analytics="home.search.open_hot_article"
          accessibilityRole="button"
          onPress={() => onPressItem(item)}
          style={styles.row}
        >
          <Text weight="bold" style={[styles.rank, { color: RANK_COLORS[index] ?? LATER_RANK_COLOR }]}>
            {index + 1}
          </Text>
          <Text variant="subhead" weight="regular" numberOfLines={2} style={styles.title}>
            {item.title}
          </Text>
          <View style={styles.heat}>
            <Glyph of={flame} size={12} color={PALETTE.pink} />
            <Text variant="caption1" weight="regular" style={styles.count}>
              {formatArticleReadCount(item.readCount)}
            </Text>
          </View>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The rank has a fixed width so that the titles start at the same place, whatever the digit. The
 * title style is shared by the heading and the rows; its flex takes up the free space and pushes
 * the read count to the far edge.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 8 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  rank: { width: 16, textAlign: 'center' },
  title: { flex: 1, color: PALETTE.ink },
  heat: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  count: { color: PALETTE.inkMuted },
});
