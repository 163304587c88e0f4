/*
 * Draws a pill with a mode's picture, its label and a chevron, and hands presses to the caller.
 * `variant` picks a set of colours and sizes from `LOOKS`, and `size` then adjusts the label and
 * the chevron on top of it. The chip holds no state and opens nothing by itself.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PALETTE } from '../look/colors';
import { getChartModeIconSource } from '../pictures/chart-mode-icon';
import { Glyph } from '../pictures/Glyph';
import { chevronDown } from '../pictures/glyphs/chevron-down';
import { Pressable, type PressableProps } from '../press/Pressable';
import { Text } from '../text/Text';

interface ChartModeChipProps {
  /**
   * Selects the picture only; the words come from `label`.
   */
  mode: string;
  label: string;
  onPress: PressableProps['onPress'];
  accessibilityLabel?: string;
  variant?: 'masterChat' | 'aiTalk' | 'grey';
  /**
   * "xl" replaces the variant's label size and line height and sets the chevron to 16, whichever
   * variant is used.
   */
  size?: 'normal' | 'xl';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ChartModeChip({
  mode,
  label,
  onPress,
  accessibilityLabel,
  variant = 'masterChat',
  size = 'normal',
  style,
  testID,
}: ChartModeChipProps) {
  // The chevron's colour and size are props of the glyph, not styles, so they are taken apart from
  // the style entries.
  const { chevron, ...look } = LOOKS[variant];
  const isLarge = size === 'xl';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      analytics="common.chart_mode_chip.open_mode_picker"
      onPress={onPress}
      style={[styles.chip, style]}
      testID={testID}
    >
      <View style={[styles.surface, look.surface]}>
        <Image source={getChartModeIconSource(mode)} resizeMode="contain" style={styles.picture} />
        <Text numberOfLines={1} style={[styles.label, look.label, isLarge && styles.largeLabel]}>
          {label}
        </Text>
        <Glyph of={chevronDown} size={isLarge ? 16 : chevron.size} color={chevron.color} />
      </View>
    </Pressable>
  );
}

/**
 * The negative margin moves the picture into the padding of 12, so it starts 7 from the border.
 * `minWidth: 0` lets a long label shrink and be cut off instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  chip: { width: '100%', borderRadius: 999 },
  surface: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 999,
    borderWidth: 1,
  },
  picture: { width: 20, height: 20, marginLeft: -5 },
  label: { flex: 1, minWidth: 0 },
  largeLabel: { fontSize: 16, fontWeight: '600', lineHeight: 20 },
});

/**
 * Each look needs `chevron`, `surface` and `label`, and its key must be in the `variant` union.
 */
const LOOKS = {
  masterChat: {
    chevron: { color: '#8A8F9D', size: 14 },
    ...StyleSheet.create({
      surface: {
        minHeight: 32,
        backgroundColor: PALETTE.white,
        borderColor: '#f5f5f5',
        boxShadow: '0 2px 8px rgba(53,62,185,0.12)',
      },
      label: { color: PALETTE.slate, fontSize: 12, lineHeight: 16 },
    }),
  },
  aiTalk: {
    chevron: { color: PALETTE.slate, size: 16 },
    ...StyleSheet.create({
      surface: { height: 32, backgroundColor: PALETTE.white, borderColor: '#D9D9D9', overflow: 'hidden' },
      label: { color: PALETTE.slate, fontSize: 14, lineHeight: 20 },
    }),
  },
  grey: {
    chevron: { color: PALETTE.white, size: 14 },
    ...StyleSheet.create({
      surface: {
        minHeight: 32,
        backgroundColor: '#FFFFFF4D',
        borderColor: '#FFFFFF4D',
        boxShadow: '0 2px 8px rgba(0,0,0,0.16)',
      },
      label: { color: PALETTE.white, fontSize: 12, lineHeight: 16 },
    }),
  },
} as const;
