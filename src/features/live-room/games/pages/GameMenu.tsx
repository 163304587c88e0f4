/*
 * Draws a small floating menu from a list of items. It holds no state: whether it is open, and
 * closing it after a press, is up to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface GameMenuProps {
  items: readonly {
    /**
     * Also the React key, so labels within a menu must differ.
     */
    label: string;
    accessibilityLabel?: string;
    analytics: AnalyticsId;
    onPress: () => void;
  }[];
  /**
   * Comes after the menu's own style and so wins over it. The menu is positioned absolutely but
   * has no offsets, so the caller sets them here.
   */
  style: StyleProp<ViewStyle>;
}

/** Hangs under a game's button with the dots. */
export const GameMenu = ({ items, style }: GameMenuProps) => (
  <View style={[styles.menu, style]}>
    {items.map(({ label, ...press }) => (
      <Pressable key={label} {...press} accessibilityRole="menuitem" style={styles.item}>
        <Text variant="footnote" weight="medium" style={styles.label}>
          {label}
        </Text>
      </Pressable>
    ))}
  </View>
);

/**
 * Rows are at least 44 high, to be easy to hit.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    minWidth: 132,
    paddingVertical: 4,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: DARK_SHEET.edge,
    backgroundColor: '#3D2A68',
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.4)',
  },
  item: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  label: { color: PALETTE.white },
});
