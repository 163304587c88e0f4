/*
 * Lays out a panel's heading, with an optional action at the right and a note below. An empty view
 * on the left mirrors the action's measured width, which centres the title in the whole line and
 * not just in the space that the action leaves.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSheetColors } from '@/ui/look/sheet-colors';
import { Text } from '@/ui/text/Text';

interface PanelTitleProps {
  children: string;
  note?: string;
  /** At the right edge. */
  action?: ReactNode;
}

/** Begins a panel. */
export function PanelTitle({ children, note, action }: PanelTitleProps) {
  const colors = useSheetColors();
  // Is 0 until the action has been laid out. An action 80 wide then sets the empty view to 80 too,
  // and a later change of its width is followed.
  const [actionWidth, setActionWidth] = useState(0);
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        {action && <View style={[styles.counterweight, { width: actionWidth }]} />}
        <Text
          variant="heading"
          accessibilityRole="header"
          numberOfLines={2}
          style={[styles.title, { color: colors.text }]}
        >
          {children}
        </Text>
        {action && (
          <View onLayout={({ nativeEvent }) => setActionWidth(nativeEvent.layout.width)}>{action}</View>
        )}
      </View>
      {note && (
        <Text variant="footnote" style={[styles.note, { color: colors.soft }]}>
          {note}
        </Text>
      )}
    </View>
  );
}

/**
 * The title may shrink as well, but with a factor of 1 against 1000 the empty view gives way
 * first.
 */
const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: 20, paddingBottom: 12 },
  line: { minHeight: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { flexGrow: 1, flexShrink: 1, textAlign: 'center' },
  // Keeps the title in the middle, as long as there is room for that.
  counterweight: { flexShrink: 1000 },
  note: { textAlign: 'center' },
});
