/*
 * Draws a rounded button with an icon and a one-line label, either filled with a gradient or
 * outlined. The variant picks the colour that icon and label share, while the remaining props go
 * straight to Pressable.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '../look/colors';
import { useSheetColors } from '../look/sheet-colors';
import { Glyph, type GlyphShapes } from '../pictures/Glyph';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

interface ProfileActionButtonProps {
  label: string;
  icon: GlyphShapes;
  variant: 'primary' | 'outline';
  accessibilityLabel: string;
  analytics: AnalyticsId;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * The rest props are spread first, so the role, disabled state and style set here win over them.
 */
export function ProfileActionButton({
  label,
  icon,
  variant,
  disabled = false,
  ...press
}: ProfileActionButtonProps) {
  // Read for both variants, since a hook may not be called conditionally, though only the outline
  // uses the accent.
  const { accent } = useSheetColors();
  const isPrimary = variant === 'primary';
  const color = isPrimary ? PALETTE.white : accent;
  return (
    <Pressable
      {...press}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={2}
      style={[styles.button, !isPrimary && styles.outline, disabled && styles.disabled]}
    >
      {isPrimary && <Gradient colors={[PALETTE.brand, PALETTE.brandVivid]} style={StyleSheet.absoluteFill} />}
      <View style={styles.content}>
        <Glyph of={icon} size={16} color={color} />
        <Text variant="subhead" weight="medium" numberOfLines={1} style={[styles.label, { color }]}>
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The radius of 20 is half the height of 40, which makes round ends, and overflow hidden cuts the
 * gradient to them. A long label shrinks and is cut off before it can push the icon out.
 */
const styles = StyleSheet.create({
  button: { flex: 1, height: 40, justifyContent: 'center', borderRadius: 20, overflow: 'hidden' },
  outline: { borderWidth: 1, borderColor: PALETTE.brandBright },
  disabled: { opacity: 0.6 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
  },
  label: { flexShrink: 1 },
});
