/*
 * Draws a small pill-shaped button in the dark sheet's colours. The caller's press props are
 * spread first, so the role, state and disabled flag set here win over them.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface PanelButtonProps
  extends Pick<PressableProps, 'accessibilityLabel' | 'analytics' | 'testID' | 'tapGroup'> {
  label: string;
  /** The one that a row is there for. */
  isMain?: boolean;
  disabled?: boolean;
  /**
   * Is announced to screen readers, but neither blocks presses nor changes the look; pass
   * `disabled` as well for that.
   */
  isBusy?: boolean;
  onPress: () => void;
}

/** A small button at the end of a row, or beside a title. */
export const PanelButton = ({ label, isMain, disabled = false, isBusy, ...press }: PanelButtonProps) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    accessibilityState={{ disabled, busy: isBusy }}
    disabled={disabled}
    hitSlop={6}
    style={[styles.button, isMain && styles.main, disabled && styles.disabled]}
  >
    <Text variant="footnote" weight="medium" numberOfLines={2} style={styles.label}>
      {label}
    </Text>
  </Pressable>
);

/**
 * A radius of 17 is half the least height of 34, which rounds the ends fully. With the hit slop of
 * 6 on both sides, a button of that height can be touched over 46.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 34,
    maxWidth: 132,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: DARK_SHEET.edge,
    backgroundColor: DARK_SHEET.raised,
  },
  main: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brand },
  disabled: { opacity: 0.5 },
  label: { color: DARK_SHEET.text, textAlign: 'center' },
});
