/*
 * Puts a label, custom content or a spinner on a gradient inside a pressable. Loading and disabled
 * both block presses, but only a button that is disabled without loading looks faded. The caller's
 * `style` goes to the pressable and `gradientStyle` to the coloured surface.
 */
import type { ReactNode } from 'react';
import {
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '../look/colors';
import { DARK_SHEET, useSheetColors } from '../look/sheet-colors';
import { Pressable, type PressableProps } from '../press/Pressable';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { Text } from '../text/Text';

const COLORS = [PALETTE.brand, PALETTE.brandSoft];
const DISABLED_COLORS = ['#C8C8D0', '#B8B8C2'];

/**
 * `disabled` is declared anew as a plain boolean: React Native's also allows null, which a default
 * value doesn't replace.
 */
interface GradientActionButtonProps extends Omit<PressableProps, 'children' | 'disabled'> {
  label?: string;
  // Replaces the label.
  children?: ReactNode;
  colors?: readonly string[];
  disabled?: boolean;
  loading?: boolean;
  // Replaces the spinner.
  loadingContent?: ReactNode;
  loadingIndicatorColor?: string;
  loadingIndicatorSize?: ActivityIndicatorProps['size'];
  gradientStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function GradientActionButton({
  label,
  children,
  colors = COLORS,
  disabled = false,
  loading = false,
  loadingContent,
  loadingIndicatorColor = PALETTE.white,
  loadingIndicatorSize = 'small',
  gradientStyle,
  labelStyle,
  accessibilityRole = 'button',
  accessibilityState,
  style,
  ...props
}: GradientActionButtonProps) {
  const isInactive = disabled || loading;
  // A button that is both disabled and loading keeps its colours. A faint one turns grey on a
  // light ground and keeps its own colours at 0.45 opacity on a dark sheet.
  const isFaint = disabled && !loading;
  // Grey would shine there.
  const isOnDark = useSheetColors() === DARK_SHEET;
  // The order of props matters: a label from the caller replaces the one given here, while role,
  // state and `disabled` come after the spread and hold. Other entries of the caller's state, such
  // as `selected`, are kept.
  return (
    <Pressable
      // The spinner has no words.
      accessibilityLabel={loading && !loadingContent ? label : undefined}
      {...props}
      accessibilityRole={accessibilityRole}
      accessibilityState={{ ...accessibilityState, busy: loading, disabled: isInactive }}
      disabled={isInactive}
      style={(state) => [styles.outline, typeof style === 'function' ? style(state) : style]}
    >
      <Gradient
        colors={isFaint && !isOnDark ? DISABLED_COLORS : colors}
        style={[styles.surface, gradientStyle, isFaint && isOnDark && styles.faint]}
      >
        {loading
          ? (loadingContent ?? (
              <ActivityIndicator color={loadingIndicatorColor} size={loadingIndicatorSize} />
            ))
          : (children ?? <Text style={[styles.label, labelStyle]}>{label}</Text>)}
      </Gradient>
    </Pressable>
  );
}

/**
 * A minimum height lets taller content stretch the surface instead of being cut.
 */
const styles = StyleSheet.create({
  outline: { borderRadius: 50 },
  surface: {
    minHeight: 48,
    borderRadius: 50,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    justifyContent: 'center',
  },
  faint: { opacity: 0.45 },
  label: { color: PALETTE.white, fontSize: 18, fontWeight: '600', textAlign: 'center' },
});
