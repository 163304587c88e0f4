/*
 * Shows a text folded to its first three lines, with a label at the end that unfolds it. An
 * invisible copy of the whole text is laid out behind it and reports its lines to fold, which
 * keeps the shortened text or null. The copy must share variant and weight with the visible text,
 * or the lines would break elsewhere.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextLines } from '@/platform/text-lines';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

const FOLDED_LINES = 3;

interface AboutParagraphProps {
  text: string;
  readMoreLabel: string;
}

// Another text is measured anew, and folded again.
export const AboutParagraph = (props: AboutParagraphProps) => <FoldedText key={props.text} {...props} />;

function FoldedText({ text, readMoreLabel }: AboutParagraphProps) {
  // Null means there is nothing to fold: either the lines aren't measured yet or there are at most
  // three. The full text is shown then.
  const [folded, setFolded] = useState<string | null>(null);
  const [isExpanded, setExpanded] = useState(false);
  // Four lines fold to the first three, joined without a separator. Line breaks at the end are cut
  // off, so the dots and the label follow the last word.
  const fold = (lines: string[]) =>
    setFolded(
      lines.length > FOLDED_LINES
        ? lines
            .slice(0, FOLDED_LINES)
            .join('')
            .replace(/[\r\n]+$/, '')
        : null,
    );

  return (
    <View style={styles.frame}>
      <View aria-hidden style={styles.measure}>
        <TextLines onLines={fold}>
          {(props) => (
            <Text {...props} variant="callout" weight="regular" testID="master-detail-about-text-measure">
              {text}
            </Text>
          )}
        </TextLines>
      </View>
      <Text variant="callout" weight="regular" style={styles.text} testID="master-detail-about-text">
        {folded === null || isExpanded ? (
          text
        ) : (
          <>
            {`${folded}... `}
            <Text
              variant="callout"
              weight="semiBold"
              accessibilityRole="button"
              onPress={() => setExpanded(true)}
              style={styles.more}
              testID="master-detail-about-text-read-more"
            >
              {readMoreLabel}
            </Text>
          </>
        )}
      </Text>
    </View>
  );
}

/**
 * The measure lies outside the layout and takes no height, yet left and right keep it as wide as
 * the frame.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  text: { color: PALETTE.inkSoft },
  more: { color: PALETTE.brand },
});
