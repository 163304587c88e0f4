/*
 * Draws placeholder shapes and fades them as one. Skeleton owns a single animated opacity and lays
 * it over its whole subtree, so a Bone is a plain view without an animation of its own. The
 * wrapper is hidden from screen readers and takes no touches.
 */
import { type ReactNode, useEffect } from 'react';
import {
  Animated,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useAnimatedValue } from '../look/use-animated-value';

/**
 * One way of the pulse: 900 ms up and 900 ms down make a cycle of 1.8 seconds.
 */
const HALF_PULSE_MS = 900;
const FAINT = 0.5;
const STRONG = 0.82;

interface SkeletonProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Stands in for content whose shape is known while it loads: the bones inside it pulse together. */
export function Skeleton({ children, style, testID = 'skeleton' }: SkeletonProps) {
  const opacity = useAnimatedValue(FAINT);
  const isStill = useReducedMotion();
  useEffect(() => {
    // With reduced motion no loop starts, and the bones rest at FAINT. If the setting changes
    // during a pulse, the cleanup has already stopped the loop.
    if (isStill) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF_PULSE_MS, useNativeDriver: NATIVE_DRIVER });
    // Ends where it began, so that the loop starts over without a jump.
    const pulse = Animated.loop(Animated.sequence([fade(STRONG), fade(FAINT)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, isStill]);

  return (
    <Animated.View aria-hidden style={[styles.skeleton, style, { opacity }]} testID={testID}>
      {children}
    </Animated.View>
  );
}

interface BoneProps {
  width?: DimensionValue;
  height?: number;
  /**
   * Half the height by default, which rounds the ends fully: a height of 10 gives 5.
   */
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** A line of text, unless it is told otherwise. */
export const Bone = ({ width = '100%', height = 10, radius = height / 2, style }: BoneProps) => (
  <View style={[styles.bone, { width, height, borderRadius: radius }, style]} />
);

const styles = StyleSheet.create({
  skeleton: { pointerEvents: 'none' },
  bone: { backgroundColor: 'rgba(141, 100, 200, 0.22)' },
});
