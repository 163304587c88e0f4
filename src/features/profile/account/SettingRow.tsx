/*
 * Draws one row of a settings list: an optional icon, a label, and an answer on the right. The row
 * holds no state; what it shows and whether it can be pressed follow from its props alone. A row
 * without `onPress` is plain information: it is disabled and gets no button role. While `isBusy`
 * is set, presses are off and a spinner stands where the chevron would be.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

interface SettingRowProps {
  icon?: ReactNode;
  label: string;
  value: string;
  /**
   * Changes only the colour of the value: `PALETTE.ink` when true, `PALETTE.grey` otherwise.
   */
  isLinked: boolean;
  /**
   * Leaves out the bottom hairline, which otherwise divides this row from the next.
   */
  isLast?: boolean;
  showChevron?: boolean;
  /**
   * Wins over `showChevron`: the two share one place.
   */
  isBusy?: boolean;
  onPress?: () => void;
  testID: string;
}

export const SettingRow = ({
  icon,
  label,
  value,
  isLinked,
  isLast = false,
  showChevron = false,
  isBusy = false,
  onPress,
  testID,
}: SettingRowProps) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    accessibilityState={{ busy: isBusy }}
    disabled={!onPress || isBusy}
    onPress={onPress}
    style={[styles.row, !isLast && styles.divided]}
    testID={testID}
  >
    {icon && <View style={styles.icon}>{icon}</View>}
    <Text numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    <View style={styles.answer}>
      <Text numberOfLines={1} ellipsizeMode="tail" style={[styles.value, isLinked && styles.linked]}>
        {value}
      </Text>
      {isBusy ? (
        <ActivityIndicator size="small" color={PALETTE.brand} />
      ) : (
        showChevron && <Glyph of={chevronForward} size={16} color={PALETTE.edge} />
      )}
    </View>
  </Pressable>
);

/**
 * The label doesn't shrink but the value does, so a long value is cut with an ellipsis.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: 'rgba(75, 28, 156, 0.16)' },
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  label: {
    flexShrink: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 15,
    lineHeight: 23,
  },
  answer: {
    flexShrink: 1,
    maxWidth: '64%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginLeft: 'auto',
  },
  value: {
    flexShrink: 1,
    color: PALETTE.grey,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
  },
  linked: { color: PALETTE.ink },
});
