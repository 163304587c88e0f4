/*
 * Stacks a figure, a title, a message and an action in a centred column, with one set of sheet
 * colours for them. The words take their colours directly, while the figure and the action are
 * wrapped in SheetColors and can read theirs with useSheetColors. What is left of the props, such
 * as testID, lands on the outer view.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { DARK_SHEET, SheetColors, useSheetColors } from '../look/sheet-colors';
import { Text } from '../text/Text';

export interface StateLook {
  // Within a card or a sheet. Otherwise it fills what is left of the page.
  compact?: boolean;
  onDark?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The role goes to the texts and not to the frame, because Text announces its own content. With
 * both a title and a message, both carry it.
 */
interface StateFrameProps extends StateLook {
  /** Of its words. */
  role?: ViewProps['role'];
  figure?: ReactNode;
  title?: string;
  message?: string;
  action?: ReactNode;
}

/** What Loading, LoadFailed and Empty have in common. */
export function StateFrame({
  compact,
  onDark,
  figure,
  title,
  message,
  action,
  role,
  style,
  ...props
}: StateFrameProps) {
  const around = useSheetColors();
  // onDark overrules the sheet around the frame; without it the colours are inherited.
  const colors = onDark ? DARK_SHEET : around;
  return (
    <View {...props} style={[styles.frame, compact ? styles.compact : styles.page, style]}>
      <SheetColors value={colors}>{figure}</SheetColors>
      <View style={styles.words}>
        {title ? (
          <Text
            role={role}
            variant={compact ? 'footnote' : 'callout'}
            weight="medium"
            style={[styles.centred, { color: colors.text }]}
          >
            {title}
          </Text>
        ) : null}
        {message ? (
          <Text
            role={role}
            variant={compact || title ? 'footnote' : 'subhead'}
            weight="regular"
            style={[styles.centred, { color: colors.soft }]}
          >
            {message}
          </Text>
        ) : null}
      </View>
      <SheetColors value={colors}>{action}</SheetColors>
    </View>
  );
}

/**
 * The larger bottom padding of a page lifts the centred content by (64 - 24) / 2 = 20 above the
 * true middle.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  page: { flexGrow: 1, gap: 16, paddingHorizontal: 32, paddingTop: 24, paddingBottom: 64 },
  compact: { gap: 8, padding: 16 },
  words: { maxWidth: 280, gap: 4 },
  centred: { textAlign: 'center' },
});
