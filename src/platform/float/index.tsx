import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { eased } from './eased';
import type { FloatProps } from './types';

// A view that follows its path round and round, with no work on the script's thread.
export function Float({ path: { x, y }, cycleMs, isRunning, style, children }: FloatProps) {
  const [{ cycles, transform }] = useState(() => {
    const cycles = new Animated.Value(0);
    const along = (offsets: number[]) => Animated.modulo(cycles, 1).interpolate(eased(offsets));
    return { cycles, transform: [{ translateX: along(x) }, { translateY: along(y) }] };
  });
  const pausedAt = useRef(0);
  useEffect(() => {
    if (!isRunning) return;
    const cycle = Animated.timing(cycles, {
      toValue: pausedAt.current + 1,
      duration: cycleMs,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: true,
    });
    Animated.loop(cycle).start();
    return () =>
      cycles.stopAnimation((reached) => {
        pausedAt.current = reached;
      });
  }, [cycles, cycleMs, isRunning]);
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}
