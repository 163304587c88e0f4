/*
 * Draws a small pink gradient pill with a fixed word in white. It takes no props, so whoever
 * renders it decides when a report counts as new.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

const PINK = ['#DB2F85', PALETTE.rose] as const;

// A mark, and the same in every language.
export const ReportNewBadge = () => (
  <Gradient colors={PINK} style={styles.pill}>
    <Text variant="caption2" weight="semiBold" style={styles.text}>
      New
    </Text>
  </Gradient>
);

/**
 * Without shrinking, the pill keeps its width in a crowded row.
 */
const styles = StyleSheet.create({
  pill: { flexShrink: 0, paddingHorizontal: 6, borderRadius: 8 },
  text: { color: PALETTE.white, fontSize: 10 },
});
