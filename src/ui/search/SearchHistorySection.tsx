/*
 * Shows earlier search terms as chips under a heading with a clear button. It keeps no state: the
 * terms come from the caller, and both kinds of press go back to the caller, which must pass a new
 * list for anything to change on screen.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '../look/colors';
import { Glyph } from '../pictures/Glyph';
import { trashOutline } from '../pictures/glyphs/trash-outline';
import { Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

/**
 * The analytics prefix is extended for each control, and Pressable also uses the full name as
 * testID. All chips thus share one name, and the term itself isn't part of it.
 */
interface SearchHistorySectionProps {
  // Area and screen.
  analytics: string;
  title: string;
  clearLabel: string;
  /**
   * Shown in the given order. Duplicates are dropped at their later places, since the term is also
   * the React key: a, b, a gives a, b.
   */
  terms: string[];
  onClear: () => void;
  /**
   * Gets the term exactly as it stands in the list, even where the chip cuts it to one line.
   */
  onPressTerm: (term: string) => void;
}

export function SearchHistorySection({
  analytics,
  title,
  clearLabel,
  terms,
  onClear,
  onPressTerm,
}: SearchHistorySectionProps) {
  // With no terms the heading and the clear button go too.
  if (terms.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text role="heading" variant="callout" weight="semiBold" style={styles.title}>
          {title}
        </Text>
        <Pressable
          analytics={`${analytics}.clear_history`}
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
          <Pressable
            key={term}
            analytics={`${analytics}.select_history_term`}
            accessibilityRole="button"
            accessibilityLabel={term}
            hitSlop={4}
            onPress={() => onPressTerm(term)}
            style={styles.chip}
          >
            <Text variant="footnote" weight="regular" numberOfLines={1} style={styles.soft}>
              {term}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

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
