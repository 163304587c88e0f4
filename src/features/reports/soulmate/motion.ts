import { Animated, Easing, type EasingFunction } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';

const EASE_IN_OUT = Easing.bezier(0.42, 0, 0.58, 1);

interface Manner {
  delay?: number;
  easing?: EasingFunction;
  useNativeDriver?: boolean;
}

export const move = (value: Animated.Value, toValue: number, duration: number, manner?: Manner) =>
  Animated.timing(value, {
    toValue,
    duration,
    easing: EASE_IN_OUT,
    isInteraction: false,
    useNativeDriver: NATIVE_DRIVER,
    ...manner,
  });
