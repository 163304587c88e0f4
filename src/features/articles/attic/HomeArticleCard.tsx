/*
 * Draws an article card with a cover, a tag laid over it, a title and a read count; the whole card
 * is one button. `displayStyle` trades picture for text: the featured form has the taller cover
 * and one title line, the compact form a lower cover and up to two. The card fills its container
 * through `flex: 1` and holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { eyeOutline } from '@/ui/pictures/glyphs/eye-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface HomeArticleCardProps {
  coverImageUrl: string;
  title: string;
  tag: string;
  /**
   * Shown as given, so the number must be shortened and worded before it gets here.
   */
  readCountLabel: string;
  displayStyle: 'featured' | 'compact';
  onPress: () => void;
}

export function HomeArticleCard({
  coverImageUrl,
  title,
  tag,
  readCountLabel,
  displayStyle,
  onPress,
}: HomeArticleCardProps) {
  // Featured means a cover 158 high and one title line of 20, 178 together; compact means 110 and
  // up to two lines of 18, 146 together. Margins come on top.
  const isFeatured = displayStyle === 'featured';
  return (
    <Pressable
      analytics="home.home_article_card.open_article"
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={styles.card}
    >
      <RemotePicture fromAnyHost url={coverImageUrl} style={{ height: isFeatured ? 158 : 110 }} />
      <View style={styles.chip}>
        <Text weight="medium" style={styles.tag}>
          {tag}
        </Text>
      </View>
      <Text
        weight="medium"
        numberOfLines={isFeatured ? 1 : 2}
        style={[styles.title, { lineHeight: isFeatured ? 20 : 18 }]}
      >
        {title}
      </Text>
      <View style={styles.reads}>
        <Glyph of={eyeOutline} size={14} color={PALETTE.inkMuted} />
        <Text variant="caption1" weight="regular" style={styles.count}>
          {readCountLabel}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The card's hidden overflow cuts the square cover to the rounded corners. The chip is positioned
 * absolutely, so it takes no height from the column, and the automatic top margin of `reads`
 * pushes the count to the bottom, where it lines up across cards of equal height whatever their
 * titles need.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
    overflow: 'hidden',
  },
  chip: {
    position: 'absolute',
    top: 10,
    left: 10,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  tag: { fontSize: 10, lineHeight: 20, color: PALETTE.brandDeep },
  title: { marginHorizontal: 12, marginTop: 10, fontSize: 14, color: PALETTE.ink },
  reads: {
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 12,
    paddingTop: 6,
  },
  count: { color: PALETTE.inkMuted },
});
