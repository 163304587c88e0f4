import { useState } from 'react';
import { Animated } from 'react-native';

// Browsers lack the platform's own hook of this name.
export function useAnimatedValue(initial: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(initial));
  return value;
}
