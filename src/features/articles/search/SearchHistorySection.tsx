/*
 * Shows earlier search terms as a wrapping line of chips, under a heading with a button to clear
 * them. It holds no state: the terms and labels come from the parent, and presses go back to it
 * through the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { trashOutline } from '@/ui/glyphs/trash-outline';
import { Pressable } from '@/ui/Pressable';
import { Text } from '@/ui/Text';

interface SearchHistorySectionProps {
  title: string;
  clearLabel: string;
  /**
   * May hold duplicates. They are shown once, at the place of their first appearance.
   */
  terms: string[];
  onClear: () => void;
  onPressTerm: (term: string) => void;
}

export function SearchHistorySection({
  title,
  clearLabel,
  terms,
  onClear,
  onPressTerm,
}: SearchHistorySectionProps) {
  // Without terms there is nothing to clear either, so the heading and its button disappear too.
  if (terms.length === 0) return null;
  // The set turns 'tea', 'milk', 'tea' into 'tea', 'milk'. As each term is also the key of its
  // chip, a duplicate would give two siblings the same key.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" variant="callout" weight="semiBold" style={styles.title}>
          {title}
        </Text>
        <Pressable
          analytics="home.search.clear_history"
          accessibilityRole="button"
          hitSlop={12}
          onPress={onClear}
          style={styles.clear}
        >
          <Glyph of={trashOutline} size={15} color={PALETTE.inkMuted} />
          <Text variant="footnote" weight="regular" style={styles.soft}>
            {clearLabel}
          </Text>
        </Pressable>
      </View>
      <View style={styles.chips}>
        {[...new Set(terms)].map((term) => (
          <SearchHistoryChip key={term} label={term} onPress={() => onPressTerm(term)} />
        ))}
      </View>
    </View>
  );
}

/**
 * A long term is cut to one line on screen, while the accessibility label keeps it whole. The
 * hitSlop of 4 on each side fills the gap of 8 between chips without making their touch areas
 * overlap.
 */
export const SearchHistoryChip = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    analytics="home.search.select_history_term"
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={4}
    onPress={onPress}
    style={styles.chip}
  >
    <Text variant="footnote" weight="regular" numberOfLines={1} style={styles.soft}>
      {label}
    </Text>
  </Pressable>
);

/**
 * The chip's maximum width keeps a very long term inside the section, where its text can be
 * shortened.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: PALETTE.ink },
  clear: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  soft: { color: PALETTE.inkMuted },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
});
