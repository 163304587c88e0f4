import { useEffect } from 'react';
import { Animated } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/look/use-animated-value';

/** Scales, each with the time it takes to get there. */
export type Beat = readonly (readonly [scale: number, ms: number])[];

const BEAT: Beat = [
  [1.16, 180],
  [0.98, 120],
  [1, 140],
];

/** The scale of a sign that beats whenever the key changes. */
export function useBeat(key: string | number, beat: Beat = BEAT): Animated.Value {
  const scale = useAnimatedValue(1);
  // biome-ignore lint/correctness/useExhaustiveDependencies: beats once for each key
  useEffect(() => {
    scale.setValue(1);
    const motion = Animated.sequence(
      beat.map(([toValue, duration]) =>
        Animated.timing(scale, { toValue, duration, useNativeDriver: NATIVE_DRIVER }),
      ),
    );
    motion.start();
    return () => motion.stop();
  }, [key, scale]);
  return scale;
}
