/*
 * Turns a variant into a look and a size into measures, then sets a pressable into a surface that
 * carries both. The surface is a plain view or, for looks without one, a gradient. Being disabled
 * changes the look, while loading keeps it and swaps the text for a spinner in the same colour.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '../look/colors';
import { Pressable, type PressableProps } from '../press/Pressable';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { Text } from '../text/Text';

/**
 * A null `surface` marks the look that is drawn with the gradient. `content` colours the text as
 * well as the spinner.
 */
const LOOKS = {
  primary: { surface: null, content: PALETTE.white },
  secondary: { surface: { backgroundColor: PALETTE.charcoal }, content: PALETTE.white },
  outline: { surface: { borderWidth: 1, borderColor: PALETTE.grey }, content: PALETTE.ink },
  outlinePurple: { surface: { borderWidth: 1, borderColor: PALETTE.brand }, content: PALETTE.brand },
  outlineDanger: { surface: { borderWidth: 1, borderColor: PALETTE.danger }, content: PALETTE.danger },
  disabled: { surface: { backgroundColor: PALETTE.disabled }, content: PALETTE.white },
} as const;

const PRIMARY_GRADIENT = [PALETTE.brandLight, PALETTE.brandVivid];

/**
 * Several variants may share a look. "disabled" is missing here, so it can't be asked for as a
 * variant.
 */
const LOOK_BY_VARIANT = {
  primary: 'primary',
  theme: 'primary',
  secondary: 'secondary',
  outline: 'outline',
  default: 'outline',
  outlinePurple: 'outlinePurple',
  outlineDanger: 'outlineDanger',
} as const;

type OrlavoButtonVariant = keyof typeof LOOK_BY_VARIANT;
type OrlavoButtonSize = 'full' | 'medium' | 'small' | 'mini';

export interface OrlavoButtonProps extends Omit<PressableProps, 'children' | 'disabled'> {
  children: ReactNode;
  variant?: OrlavoButtonVariant;
  size?: OrlavoButtonSize;
  loading?: boolean;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

export function OrlavoButton({
  children,
  variant = 'default',
  size = 'medium',
  loading = false,
  disabled = false,
  style,
  textStyle,
  accessibilityRole = 'button',
  ...props
}: OrlavoButtonProps) {
  // Disabled goes before the variant, also while loading. The fallback catches a variant that the
  // types didn't stop, which would otherwise leave nothing to destructure.
  const { surface, content } = LOOKS[disabled ? 'disabled' : (LOOK_BY_VARIANT[variant] ?? 'outline')];
  // An unknown size such as "huge" becomes "medium", so that the lookups in `sizes` and `labels`
  // both find an entry.
  const knownSize = size in sizes ? size : 'medium';
  const surfaceStyle = [styles.surface, sizes[knownSize], surface];

  // Only a plain string can stand in as the label while loading; with other children the caller
  // has to pass `accessibilityLabel`. Role, state and `disabled` follow the spread props, so
  // callers can't undo the block during loading.
  const button = (
    <Pressable
      // The spinner has no words.
      accessibilityLabel={loading && typeof children === 'string' ? children : undefined}
      {...props}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ ...props.accessibilityState, busy: loading, disabled: disabled || loading }}
      disabled={disabled || loading}
      style={(state) => [
        styles.press,
        knownSize === 'mini' && styles.miniPress,
        typeof style === 'function' ? style(state) : style,
      ]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={content} testID="orlavo-button-loading" />
      ) : (
        <Text
          numberOfLines={1}
          ellipsizeMode="tail"
          style={[styles.label, labels[knownSize], { color: content }, textStyle]}
        >
          {children}
        </Text>
      )}
    </Pressable>
  );

  // The caller's `style` has gone to the pressable inside, not to this surface. The outer measures
  // come from `size` alone.
  if (surface) return <View style={surfaceStyle}>{button}</View>;
  return (
    <Gradient colors={PRIMARY_GRADIENT} style={surfaceStyle}>
      {button}
    </Gradient>
  );
}

/**
 * The pressable fills its surface, so its full height relies on the fixed heights in `sizes`.
 */
const styles = StyleSheet.create({
  surface: { width: '100%', borderRadius: 999 },
  press: {
    width: '100%',
    height: '100%',
    borderRadius: 999,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  miniPress: { width: 'auto' },
  label: { maxWidth: '100%', textAlign: 'center' },
});

/**
 * "mini" is as wide as its text. That takes the automatic width here and `miniPress` on the
 * pressable, which would otherwise ask for the full width.
 */
const sizes = StyleSheet.create({
  full: { height: 48 },
  medium: { height: 40 },
  small: { height: 32 },
  mini: { height: 26, width: 'auto', alignSelf: 'flex-start' },
});

/**
 * The font padding that Android adds is dropped for the low buttons, where it could push the text
 * off centre: "mini" leaves 8 points around a line of 18.
 */
const labels = StyleSheet.create({
  full: { fontSize: 16, fontWeight: '500', lineHeight: 20 },
  medium: { fontSize: 16, fontWeight: '600', lineHeight: 18 },
  small: { fontSize: 14, fontWeight: '600', lineHeight: 20, includeFontPadding: false },
  mini: {
    fontSize: 14,
    fontWeight: '400',
    lineHeight: 18,
    includeFontPadding: false,
    textAlignVertical: 'center',
  },
});
