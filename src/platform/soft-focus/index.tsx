import { Animated, Platform, StyleSheet } from 'react-native';
import type { SoftFocusProps } from './types';

// In shares of the full blur, from the picture itself upwards.
const STEPS = [0, 0.2, 0.5, 1];

// React Native halves a radius, and Android counts it in the picture's own pixels, of which there are more.
const RADIUS_PER_POINT = Platform.OS === 'ios' ? 2 : 3;

// Phones blur pictures alone, and each once. So copies lie on the sharp one, each softer than the one below, into which
// it fades.
export function SoftFocus({ blur, fullBlur, copy, children }: SoftFocusProps) {
  const copies = STEPS.slice(1).map((step, below) => {
    const inputRange = [fullBlur * (STEPS[below] ?? 0), fullBlur * step];
    const opacity = blur.interpolate({ inputRange, outputRange: [0, 1], extrapolate: 'clamp' });
    return (
      <Animated.View key={step} aria-hidden style={[StyleSheet.absoluteFill, { opacity }]}>
        {copy(fullBlur * step * RADIUS_PER_POINT)}
      </Animated.View>
    );
  });
  return children(copies);
}
