/*
 * Plays the frames as a loop on the native driver. One progress value runs from 0 to 1 in each
 * cycle, and the whole look is interpolated from it. The look is built once, while the effect
 * starts the loop anew when the times or the wish for reduced motion change.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from '../reduced-motion';
import type { PulseFrame, PulseProps } from './types';

export type { PulseFrame } from './types';

// A view that goes through its frames over and over, with no work on the script's thread.
export function Pulse({ frames, cycleMs, delayMs = 0, stepMs, style, testID, children }: PulseProps) {
  const isStill = useReducedMotion();
  const [{ progress, look }] = useState(() => {
    const progress = new Animated.Value(0);
    const inputRange = frames.map(({ at }) => at);
    const through = (read: (frame: PulseFrame) => number | undefined, resting = 1) =>
      progress.interpolate({ inputRange, outputRange: frames.map((frame) => read(frame) ?? resting) });
    // Fixed digits keep a tiny angle from being written with an exponent.
    const turn = progress.interpolate({
      inputRange,
      outputRange: frames.map((frame) => `${(frame.turn ?? 0).toFixed(4)}deg`),
    });
    return {
      progress,
      look: {
        opacity: through(({ opacity }) => opacity),
        transform: [
          { translateX: through(({ x }) => x, 0) },
          { translateY: through(({ y }) => y, 0) },
          { rotate: turn },
          { scale: through(({ scale }) => scale) },
          { scaleY: through(({ scaleY }) => scaleY) },
        ],
      },
    };
  });
  useEffect(() => {
    if (isStill) return;
    // With steps, progress is rounded down to the last whole one: at 0.3 of 1000 ms in steps of
    // 250, it stands at 0.25.
    const cycle = Animated.timing(progress, {
      toValue: 1,
      duration: cycleMs,
      easing: stepMs ? (way) => Math.floor((way * cycleMs) / stepMs) / (cycleMs / stepMs) : Easing.linear,
      isInteraction: false,
      useNativeDriver: true,
    });
    // Waiting outside the loop keeps the delay from coming back in every cycle.
    const start = setTimeout(() => Animated.loop(cycle).start(), delayMs);
    return () => {
      // Drops a start that is still waiting, or stops the loop, and goes back to the first frame.
      clearTimeout(start);
      progress.stopAnimation();
      progress.setValue(0);
    };
  }, [progress, cycleMs, delayMs, stepMs, isStill]);
  return (
    <Animated.View style={[style, look]} testID={testID}>
      {children}
    </Animated.View>
  );
}
