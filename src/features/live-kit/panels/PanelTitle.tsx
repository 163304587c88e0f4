import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/colors';
import { Text } from '@/ui/Text';

interface PanelTitleProps {
  children: string;
  note?: string;
  /** At the right edge. */
  action?: ReactNode;
}

/** Begins a panel. */
export const PanelTitle = ({ children, note, action }: PanelTitleProps) => (
  <View style={styles.header}>
    <View style={styles.line}>
      {action && <View style={styles.side} />}
      <Text variant="heading" accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {children}
      </Text>
      {action && <View style={[styles.side, styles.action]}>{action}</View>}
    </View>
    {note && (
      <Text variant="footnote" style={styles.note}>
        {note}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: 20, paddingBottom: 12 },
  line: { minHeight: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { flexShrink: 1, color: PALETTE.ink, textAlign: 'center' },
  side: { flex: 1, minWidth: 0 },
  action: { alignItems: 'flex-end' },
  note: { color: PALETTE.inkMuted, textAlign: 'center' },
});
