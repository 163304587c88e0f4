import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text, type TextProps } from '@/ui/text/Text';
import { shared } from './page';

interface ExpandableTextProps {
  text: string;
  collapsedLines?: number;
  fullyVisibleLines?: number;
  expandLabel: string;
  collapseLabel: string;
  defaultExpanded?: boolean;
  textClassName?: string;
  textStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
  measureTextStyle?: StyleProp<TextStyle>;
  toggleTextClassName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  toggleContainerStyle?: StyleProp<ViewStyle>;
  renderToggleIcon?: (isExpanded: boolean) => ReactNode;
  analytics?: AnalyticsId;
  testID?: string;
}

// Another text starts afresh.
export const ExpandableText = (props: ExpandableTextProps) => (
  <MeasuredText key={`${props.defaultExpanded}:${props.text}`} {...props} />
);

function MeasuredText({
  text,
  collapsedLines = 4,
  fullyVisibleLines = 5,
  defaultExpanded = false,
  analytics = 'common.expandable_text.toggle_expanded',
  testID,
  ...look
}: ExpandableTextProps) {
  const [isExpanded, setExpanded] = useState(defaultExpanded);
  const [height, setHeight] = useState(0);
  const [lineHeight, setLineHeight] = useState(0);
  // A browser doesn't tell a text's lines, and each script has a line height of its own: both are measured.
  const lineCount = height && lineHeight ? Math.round(height / lineHeight) : undefined;
  const hasToggle = lineCount !== undefined && lineCount > fullyVisibleLines;
  const copy = {
    className: look.textClassName,
    style: [shared.prose, look.textStyle, look.measureTextStyle],
  };

  return (
    <View style={look.containerStyle}>
      <View aria-hidden style={styles.measure}>
        <Text
          {...copy}
          testID={testID && `${testID}-measure`}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {text}
        </Text>
        <Text
          {...copy}
          numberOfLines={1}
          onLayout={({ nativeEvent }) => setLineHeight(nativeEvent.layout.height)}
        >
          {text}
        </Text>
      </View>
      <Text
        {...look.textProps}
        className={look.textClassName}
        numberOfLines={!isExpanded && (hasToggle || lineCount === undefined) ? collapsedLines : undefined}
        style={[shared.prose, look.textStyle]}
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
          style={[shared.toggle, look.toggleContainerStyle]}
          testID={testID && `${testID}-toggle`}
        >
          <Text variant="footnote" className={look.toggleTextClassName} style={styles.label}>
            {isExpanded ? look.collapseLabel : look.expandLabel}
          </Text>
          {look.renderToggleIcon?.(isExpanded)}
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  measure: { position: 'absolute', bottom: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  label: { color: PALETTE.brand },
});
