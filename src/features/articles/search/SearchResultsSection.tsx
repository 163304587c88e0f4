/*
 * Shows the outcome of an article search as exactly one of four views: placeholders, a failure
 * with a retry, an empty notice or the list of results. The parent supplies the flags, the rows
 * and the texts, and a press on a card hands its whole row back. The row type is shared with the
 * hot articles.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowUp } from '@/ui/pictures/glyphs/arrow-up';
import { Pressable } from '@/ui/press/Pressable';
import { Empty } from '@/ui/states/Empty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { Text } from '@/ui/text/Text';

const PLACEHOLDERS = [1, 2, 3, 4, 5, 6];
/**
 * Used for both the placeholders and the least height of a card, so that the list hardly moves
 * when one-line results replace the bones.
 */
const ROW_HEIGHT = 52;

export interface ArticleRow {
  id: string;
  title: string;
  /**
   * Not drawn in this list; the hot articles show it.
   */
  readCount: number;
}

interface SearchResultsSectionProps {
  items: ArticleRow[];
  isLoading: boolean;
  isError: boolean;
  emptyTitle: string;
  emptyBody: string;
  errorText: string;
  retryLabel: string;
  onPressItem: (item: ArticleRow) => void;
  onRetry: () => unknown;
}

/**
 * The order of the checks matters. Loading comes first, so a retry replaces the failure with
 * placeholders. The error comes before the empty check, because a failed search may also arrive
 * with no items and would otherwise look like a search without matches.
 */
export function SearchResultsSection({
  items,
  isLoading,
  isError,
  onPressItem,
  onRetry,
  ...texts
}: SearchResultsSectionProps) {
  if (isLoading) {
    return (
      <Skeleton style={styles.list}>
        {PLACEHOLDERS.map((row) => (
          <Bone key={row} height={ROW_HEIGHT} radius={16} />
        ))}
      </Skeleton>
    );
  }
  if (isError) {
    return (
      <LoadFailed
        analytics="home.search.retry_search"
        message={texts.errorText}
        retryLabel={texts.retryLabel}
        onRetry={onRetry}
      />
    );
  }
  if (items.length === 0) return <Empty title={texts.emptyTitle} message={texts.emptyBody} />;
  return (
    <View style={styles.list}>
      {items.map((item) => (
        <SearchResultCard key={item.id} title={item.title} onPress={() => onPressItem(item)} />
      ))}
    </View>
  );
}

/**
 * The title is cut after two lines, but the accessibility label carries all of it.
 */
export const SearchResultCard = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable
    analytics="home.search.open_result"
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={onPress}
    style={styles.card}
  >
    <Text variant="subhead" weight="regular" numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <View style={styles.arrow}>
      <Glyph of={arrowUp} size={18} color={PALETTE.brand} />
    </View>
  </Pressable>
);

/**
 * Cards have a minimum height, not a fixed one, so a second line or a larger font can make them
 * grow. The arrow glyph points up, and the turn of 45 degrees aims it at the upper right.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  card: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
  title: { flex: 1, color: PALETTE.ink },
  arrow: { transform: [{ rotate: '45deg' }] },
});
