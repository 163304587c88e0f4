/*
 * Draws small muted texts: a hint with an icon beside it, and a centred footnote without one.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import type { VectorIconProps } from '@/ui/pictures/images/vector-icon';
import { Text } from '@/ui/text/Text';

export type Icon = ComponentType<VectorIconProps>;

export const Hint = ({
  icon: Mark,
  tinted,
  children,
}: {
  icon: Icon;
  /**
   * Puts the row in a padded, rounded box with a tinted background; otherwise it has no box of its
   * own.
   */
  tinted?: boolean;
  children: string;
}) => (
  <View style={[styles.row, tinted && styles.tinted]}>
    <Mark width={16} color={PALETTE.brand} style={styles.mark} />
    <Text variant="caption1" weight="regular" style={styles.text}>
      {children}
    </Text>
  </View>
);

export const Footnote = ({ children }: { children: string }) => (
  <Text variant="caption1" weight="regular" style={styles.footnote}>
    {children}
  </Text>
);

/**
 * The hint's text takes the width left by the icon and wraps there. The mark's top margin moves
 * the icon down a little, towards the middle of the first 18-high line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  tinted: { padding: 12, borderRadius: 12, backgroundColor: PALETTE.brandTint },
  mark: { marginTop: 1 },
  text: { flex: 1, color: PALETTE.inkMuted, lineHeight: 18 },
  footnote: { color: PALETTE.inkMuted, lineHeight: 18, textAlign: 'center' },
});
