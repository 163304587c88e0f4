/*
 * Shows a text cut to a few lines, with a button to open and close it when it is long enough to
 * need one. An invisible copy of the text is laid out twice, in full and as a single line, and the
 * ratio of the two heights gives the number of lines. That number decides both the cut and the
 * button. Until both heights are in, the text is cut and has no button.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { shared } from './page';

/**
 * Lower than the default limit of 5: a text of five lines is shown whole, and one of six is cut to
 * four, so opening it reveals at least two lines.
 */
const COLLAPSED_LINES = 4;

interface ExpandableTextProps {
  text: string;
  fullyVisibleLines?: number;
  expandLabel: string;
  collapseLabel: string;
  renderToggleIcon?: (isExpanded: boolean) => ReactNode;
  analytics?: AnalyticsId;
  testID?: string;
}

// Another text starts afresh.
export const ExpandableText = (props: ExpandableTextProps) => <MeasuredText key={props.text} {...props} />;

function MeasuredText({
  text,
  fullyVisibleLines = 5,
  expandLabel,
  collapseLabel,
  renderToggleIcon,
  analytics = 'common.expandable_text.toggle_expanded',
  testID,
}: ExpandableTextProps) {
  const [isExpanded, setExpanded] = useState(false);
  // Zero stands for not yet measured, here and for the line height.
  const [height, setHeight] = useState(0);
  const [lineHeight, setLineHeight] = useState(0);
  // A browser doesn't tell a text's lines, and each script has a line height of its own: both are measured.
  const lineCount = height && lineHeight ? Math.round(height / lineHeight) : undefined;
  const hasToggle = lineCount !== undefined && lineCount > fullyVisibleLines;

  return (
    <View>
      <View aria-hidden style={styles.measure}>
        <Text
          style={shared.prose}
          testID={testID && `${testID}-measure`}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {text}
        </Text>
        <Text
          style={shared.prose}
          numberOfLines={1}
          onLayout={({ nativeEvent }) => setLineHeight(nativeEvent.layout.height)}
        >
          {text}
        </Text>
      </View>
      <Text
        numberOfLines={!isExpanded && (hasToggle || lineCount === undefined) ? COLLAPSED_LINES : undefined}
        style={shared.prose}
        testID={testID && `${testID}-content`}
      >
        {text}
      </Text>
      {hasToggle && (
        <Pressable
          accessibilityRole="button"
          analytics={analytics}
          hitSlop={10}
          onPress={() => setExpanded(!isExpanded)}
          style={shared.toggle}
          testID={testID && `${testID}-toggle`}
        >
          <Text variant="footnote" style={styles.label}>
            {isExpanded ? collapseLabel : expandLabel}
          </Text>
          {renderToggleIcon?.(isExpanded)}
        </Pressable>
      )}
    </View>
  );
}

/**
 * The copy is transparent rather than removed, since it must be laid out to be measured. Pinned
 * left and right, it has the width of the visible text and breaks its lines in the same places.
 */
const styles = StyleSheet.create({
  measure: { position: 'absolute', bottom: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  label: { color: PALETTE.brand },
});
