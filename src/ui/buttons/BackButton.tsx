/*
 * Draws a round button with an arrow, whose ground and arrow colour follow what lies beneath it.
 * It doesn't navigate by itself: that is up to `onPress`.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PALETTE } from '../look/colors';
import { DARK_SHEET, useSheetColors } from '../look/sheet-colors';
import { Glyph } from '../pictures/Glyph';
import { arrowBack } from '../pictures/glyphs/arrow-back';
import { type AnalyticsId, Pressable, type PressableProps } from '../press/Pressable';

export interface BackButtonProps {
  onPress?: (event: GestureResponderEvent) => void;
  analytics?: AnalyticsId;
  accessibilityLabel?: string;
  hitSlop?: PressableProps['hitSlop'];
  // Replaces the arrow.
  icon?: ReactNode;
  iconColor?: string;
  // On a dark picture or page.
  onDark?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Under a white icon that stands on a dark ground or a picture. */
export const DARK_GLASS = { backgroundColor: 'rgba(43, 15, 85, 0.6)' };

export function BackButton({
  onPress,
  analytics,
  accessibilityLabel,
  hitSlop = 10,
  icon,
  onDark,
  iconColor,
  style,
  testID,
}: BackButtonProps) {
  // Compared by identity, so only the `DARK_SHEET` object itself counts as dark. The hook runs
  // even when `onDark` is given, as hooks may not be skipped between renders.
  const isOnDarkSheet = useSheetColors() === DARK_SHEET;
  // An explicit false wins over a dark sheet; only a missing value falls back to it.
  const isOnDark = onDark ?? isOnDarkSheet;
  // The slop of 10 widens the 40-point circle to a touch area of 60. `iconColor` applies to the
  // arrow and not to an icon that replaces it.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      analytics={analytics}
      hitSlop={hitSlop}
      onPress={onPress}
      style={[styles.circle, isOnDark && DARK_GLASS, style]}
      tapGroup="back"
      testID={testID}
    >
      {icon ?? (
        <Glyph of={arrowBack} size={22} color={iconColor ?? (isOnDark ? PALETTE.white : PALETTE.inkSoft)} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 0.5,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
