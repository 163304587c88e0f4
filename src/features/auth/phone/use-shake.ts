/*
 * Gives a style that moves a view sideways and back when a flag turns true.
 */
import { useEffect } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';

const OFFSETS = [-8, 8, -6, 6, 0];
const STEP_MS = 44;

// Shakes once each time `isWrong` turns true.
export function useShake(isWrong: boolean) {
  const offset = useAnimatedValue(0);

  useEffect(() => {
    if (!isWrong) {
      // Setting the value also stops a shake that is still running.
      offset.setValue(0);
      return;
    }
    // Five steps of 44 ms take 220 ms, and the last returns to 0.
    const steps = OFFSETS.map((toValue) =>
      Animated.timing(offset, { toValue, duration: STEP_MS, useNativeDriver: NATIVE_DRIVER }),
    );
    Animated.sequence(steps).start();
  }, [isWrong, offset]);

  return { transform: [{ translateX: offset }] };
}
