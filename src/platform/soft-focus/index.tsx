import { Animated, StyleSheet, View } from 'react-native';
import type { SoftFocusProps } from './types';

// A blurred copy lies over the sharp one, and goes in the second half.
export function SoftFocus({ blur, fullBlur, children }: SoftFocusProps) {
  const opacity = blur.interpolate({
    inputRange: [0, fullBlur / 2],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View>
      {children(0)}
      <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity }]}>
        {children(fullBlur)}
      </Animated.View>
    </View>
  );
}
