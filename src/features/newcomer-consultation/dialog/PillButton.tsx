/*
 * Draws a pill-shaped button that is filled with a gradient, outlined or plain, with an optional
 * icon before the label. The looks share one face and differ in background, border and the colour
 * that icon and label have in common. Everything about pressing is passed on to Pressable.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { useSheetColors } from '@/ui/look/sheet-colors';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * The button doesn't use this one itself; it is exported for the small pill in
 * NewcomerBenefitBadge.
 */
export const VIOLET_GRADIENT = [PALETTE.brandLight, PALETTE.brandVivid];
// Darker, so that a label in white reads across it.
const BUTTON_GRADIENT = [PALETTE.brand, PALETTE.brandSoft];

interface PillButtonProps extends Omit<PressableProps, 'children'> {
  label: string;
  look?: 'filled' | 'outlined' | 'plain';
  icon?: GlyphShapes;
  /**
   * With the default of 1 a disabled button looks the same as an enabled one, so a caller that
   * wants it faded has to pass a value.
   */
  disabledOpacity?: number;
}

/**
 * A style from the caller lands on the Pressable around the face, so it can move the button but
 * not restyle the pill.
 */
export function PillButton({ label, look = 'filled', icon, disabledOpacity = 1, ...props }: PillButtonProps) {
  const { accent, soft } = useSheetColors();
  // The outlined and plain colours come from the surrounding sheet and follow its light or dark
  // set, while a filled button is white on its gradient in both.
  const color = { filled: PALETTE.white, outlined: accent, plain: soft }[look];
  return (
    <Pressable role="button" {...props}>
      <View
        style={[
          styles.face,
          look === 'outlined' && styles.outlined,
          props.disabled && { opacity: disabledOpacity },
        ]}
      >
        {look === 'filled' && <Gradient colors={BUTTON_GRADIENT} style={styles.fill} />}
        {icon && (
          <View>
            <Glyph of={icon} size={18} color={color} />
          </View>
        )}
        <Text variant="subhead" weight="medium" numberOfLines={2} style={[styles.label, { color }]}>
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Two label lines of 21 make 42 and fit the minimum height of 48. The fill repeats the radius
 * because the face doesn't clip its children.
 */
const styles = StyleSheet.create({
  face: {
    minHeight: 48,
    borderRadius: 24,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  outlined: { borderWidth: 1, borderColor: PALETTE.brandBright },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 24 },
  label: { flexShrink: 1, lineHeight: 21, textAlign: 'center' },
});
