/*
 * Wraps the native pressable so that a press fades and shrinks it gradually. Press events start
 * short timings on two animated values, which the style reads without a render per frame, while a
 * plain pressed state serves callers whose style is a function.
 */
import { useMemo, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Pressable as NativePressable,
  type PressableProps,
  StyleSheet,
} from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '../look/use-animated-value';

const AnimatedPressable = Animated.createAnimatedComponent(NativePressable);

const FEEDBACK_MS = 120;

interface EasedPressableProps extends PressableProps {
  activeOpacity: number;
  pressedScale: number;
}

export function EasedPressable({
  activeOpacity,
  pressedScale,
  onPressIn,
  onPressOut,
  style,
  ...props
}: EasedPressableProps) {
  const [pressed, setPressed] = useState(false);
  const opacity = useAnimatedValue(1);
  const scale = useAnimatedValue(1);

  const ownStyle = typeof style === 'function' ? style({ pressed, hovered: false }) : style;
  // A disabled control keeps the look that its caller gives it.
  const ownOpacity = props.disabled ? Number(StyleSheet.flatten(ownStyle)?.opacity ?? 1) : 1;
  // Multiplying keeps the two apart: a disabled control styled with 0.4 shows 1 × 0.4, and the
  // animated value still rests at 1. The memo avoids a new animated node on each render.
  const shownOpacity = useMemo(() => Animated.multiply(opacity, ownOpacity), [opacity, ownOpacity]);

  const ease = (isPressed: boolean) => {
    setPressed(isPressed);
    // A timing starts from the current value, so a release halfway through the press turns back
    // from there without a jump.
    const to = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: FEEDBACK_MS, useNativeDriver: NATIVE_DRIVER }).start();
    to(opacity, isPressed ? activeOpacity : 1);
    // At a scale of 1 the style below has no transform either, so there is nothing to animate.
    if (pressedScale !== 1) to(scale, isPressed ? pressedScale : 1);
  };

  return (
    <AnimatedPressable
      {...props}
      onPressIn={(event: GestureResponderEvent) => {
        ease(true);
        onPressIn?.(event);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        ease(false);
        onPressOut?.(event);
      }}
      style={[ownStyle, { opacity: shownOpacity }, pressedScale !== 1 && { transform: [{ scale }] }]}
    />
  );
}
