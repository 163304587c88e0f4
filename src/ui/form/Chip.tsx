/*
 * Draws a choice as a small pill, and a wrapping row to hold several. A chip keeps no state: the
 * caller passes selected and changes it when onPress fires.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

interface ChipProps extends Pick<PressableProps, 'analytics' | 'onPress' | 'testID'> {
  label: string;
  selected: boolean;
  // One of several that may be chosen: a press takes the choice back, and it shows a cross for that.
  showSelectedClose?: boolean;
}

/**
 * With the cross enabled the chip is announced as a checkbox, without it as a radio button. The
 * accessibility label stays the plain label, so the cross is not read out with it.
 */
export const Chip = ({ label, selected, showSelectedClose = true, ...press }: ChipProps) => (
  <Pressable
    {...press}
    accessibilityRole={showSelectedClose ? 'checkbox' : 'radio'}
    accessibilityLabel={label}
    aria-checked={selected}
    hitSlop={4}
    style={[styles.chip, selected && styles.chosen]}
  >
    <Text variant="footnote" weight="medium" style={selected ? styles.chosenLabel : styles.label}>
      {selected && showSelectedClose ? `${label}  ×` : label}
    </Text>
  </Pressable>
);

export const Chips = ({ children }: { children: ReactNode }) => <View style={styles.chips}>{children}</View>;

/**
 * The gap of 8 equals the hitSlop of 4 on two neighbouring chips, so their press areas meet
 * without overlapping.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  chosen: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brand },
  label: { color: PALETTE.inkSoft },
  chosenLabel: { color: PALETTE.white },
});
