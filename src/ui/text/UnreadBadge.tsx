/*
 * Shows a count on a small gradient pill, or nothing when there is nothing to count.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { formatUnreadBadgeCount } from '@/core/text/unread-count';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '../look/colors';
import { Text } from './Text';

interface UnreadBadgeProps {
  count: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function UnreadBadge({ count, style, testID }: UnreadBadgeProps) {
  // Zero, negative numbers, NaN, Infinity and fractions below 1 draw no badge. Above that,
  // fractions are cut: 2.7 counts as 2.
  if (!Number.isFinite(count) || count < 1) return null;
  const label = formatUnreadBadgeCount(Math.floor(count));
  return (
    <Gradient
      colors={[PALETTE.pink, '#F13994']}
      style={[styles.pill, label.length > 1 && styles.wide, style]}
      testID={testID}
    >
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Gradient>
  );
}

/**
 * A label of one character sits in a circle of 16; a longer one adds wide, which must follow pill
 * to undo its fixed width.
 */
const styles = StyleSheet.create({
  pill: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  wide: { width: 'auto', minWidth: 18, paddingHorizontal: 2 },
  label: { color: PALETTE.white, fontSize: 9, fontWeight: '700', lineHeight: 12 },
});
