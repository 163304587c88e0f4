/*
 * Draws an article card as one button: a cover, a title, and below them the tag and the read count
 * at opposite ends of a row. The form chosen by `displayStyle` sets the height of the cover and
 * how many lines the title may take. The card keeps no state and shows its labels as given.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/colors';
import { Pressable } from '@/ui/Pressable';
import { RemotePicture } from '@/ui/RemotePicture';
import { Text } from '@/ui/Text';

interface HomeArticleCardProps {
  coverImageUrl: string;
  title: string;
  tag: string;
  readCountLabel: string;
  /**
   * Also the key of the cover's style, so `styles` needs an entry under each of these names.
   */
  displayStyle: 'featured' | 'compact';
  onPress: () => void;
}

export const HomeArticleCard = ({
  coverImageUrl,
  title,
  tag,
  readCountLabel,
  displayStyle,
  onPress,
}: HomeArticleCardProps) => (
  <Pressable
    analytics="home.home_article_card.open_article"
    accessibilityRole="button"
    onPress={onPress}
    style={styles.card}
  >
    <RemotePicture url={coverImageUrl} style={styles[displayStyle]} />
    <Text
      variant="footnote"
      weight="medium"
      numberOfLines={displayStyle === 'featured' ? 1 : 2}
      style={styles.title}
    >
      {title}
    </Text>
    <View style={styles.facts}>
      <Text variant="caption2" weight="medium" style={styles.tag}>
        {tag}
      </Text>
      <Text variant="caption2" weight="regular" style={styles.reads}>
        {readCountLabel}
      </Text>
    </View>
  </Pressable>
);

/**
 * Covers are 160 high when featured and 120 when compact. The title grows into the height left
 * over, which holds the row of facts at the bottom of the card even when the title is short.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 20, backgroundColor: PALETTE.white, overflow: 'hidden' },
  featured: { height: 160 },
  compact: { height: 120 },
  title: { flexGrow: 1, paddingHorizontal: 12, paddingTop: 10, color: PALETTE.ink },
  facts: { flexDirection: 'row', justifyContent: 'space-between', padding: 12, paddingTop: 6 },
  tag: { color: PALETTE.brand },
  reads: { color: PALETTE.inkMuted },
});
