/*
 * Draws the newest captions as a stack of cards, with the speaker on one line and the original
 * above its translation. A translation equal to the original is left out, so the same words don't
 * show twice. The stack takes no touches, which leaves whatever lies beneath it usable.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

export interface LiveCaptionItem {
  id: string;
  speakerLabel: string;
  originalText?: string | null;
  translatedText?: string | null;
}

interface LiveCaptionOverlayProps {
  /** Oldest first. */
  items: readonly LiveCaptionItem[];
  numberOfLines?: number;
}

const SHOWN = 2;
const SPEAKER_LILAC = '#DCC4FF';
const TRANSLATION_GOLD = '#FFE08A';

export function LiveCaptionOverlay({ items, numberOfLines = 3 }: LiveCaptionOverlayProps) {
  // Filtering has to come before slicing, or an item without words would use up a place: of A, a
  // blank one and B, both A and B are shown. The end of the list is kept because the newest stand
  // last.
  const shown = items.filter((item) => item.originalText || item.translatedText).slice(-SHOWN);
  if (shown.length === 0) return null;
  return (
    <View style={styles.stack} testID="live-caption-overlay">
      {shown.map(({ id, speakerLabel, originalText, translatedText }) => (
        <View key={id} style={styles.card}>
          <Text variant="caption2" weight="medium" numberOfLines={1} style={styles.speaker}>
            {speakerLabel}
          </Text>
          {originalText ? (
            <Text variant="footnote" numberOfLines={numberOfLines} style={styles.original}>
              {originalText}
            </Text>
          ) : null}
          {translatedText && translatedText !== originalText ? (
            <Text variant="footnote" numberOfLines={numberOfLines} style={styles.translation}>
              {translatedText}
            </Text>
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 6, pointerEvents: 'none' },
  card: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: 'rgba(12, 6, 32, 0.7)',
  },
  speaker: { color: SPEAKER_LILAC },
  original: { color: PALETTE.white },
  translation: { color: TRANSLATION_GOLD },
});
