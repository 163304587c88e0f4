/*
 * Draws a switch whose knob and colour follow the value prop. A press only reports the opposite
 * value; nothing moves until the caller passes it back, which starts the animation. One animated
 * position from 0 to 1 drives both the gradient's opacity and the knob's shift, so they stay in
 * step.
 */
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { NATIVE_DRIVER } from '@/platform/motion';
import { PALETTE } from '../look/colors';
import { useSheetColors } from '../look/sheet-colors';
import { useAnimatedValue } from '../look/use-animated-value';
import { type AnalyticsId, Pressable } from '../press/Pressable';

const MOVE_MS = 180;
/**
 * The track's width less its padding and the knob: 40 - 2 × 3 - 18 = 16. Change it together with
 * those sizes, or the knob stops short of the edge or runs past it.
 */
const KNOB_TRAVEL = 16;

interface ToggleProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  analytics?: AnalyticsId;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export function Toggle({
  value,
  onValueChange,
  analytics,
  disabled = false,
  accessibilityLabel,
  testID,
}: ToggleProps) {
  const { edge } = useSheetColors();
  // Starts at the end that fits the first value, so a switch that is already on does not slide
  // there when it appears.
  const position = useAnimatedValue(value ? 1 : 0);

  // Only opacity and transform depend on position, both of which the native driver can animate; a
  // width or a colour could not be added here.
  useEffect(() => {
    Animated.timing(position, {
      toValue: value ? 1 : 0,
      duration: MOVE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [value, position]);

  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ checked: value, disabled }}
      analytics={analytics}
      disabled={disabled}
      hitSlop={10}
      onPress={() => onValueChange(!value)}
      style={[styles.track, { backgroundColor: edge }]}
      testID={testID}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: position }]}>
        <Gradient colors={[PALETTE.brand, PALETTE.brandSoft]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View
        style={[styles.knob, { transform: [{ translateX: Animated.multiply(position, KNOB_TRAVEL) }] }]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: {
    width: 40,
    height: 24,
    borderRadius: 12,
    paddingHorizontal: 3,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  knob: { width: 18, height: 18, borderRadius: 9, backgroundColor: PALETTE.white },
});
