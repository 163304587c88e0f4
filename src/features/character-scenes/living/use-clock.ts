import { useEffect } from 'react';
import { type SharedValue, useFrameCallback, useSharedValue } from 'react-native-reanimated';

const LONGEST_STEP = 40;

/** Seconds of a scene's own time. It stands while the scene does, and a late frame doesn't make it jump. */
export function useClock(isRunning: boolean, onStep?: (time: number) => void): SharedValue<number> {
  const time = useSharedValue(0);
  const frames = useFrameCallback(({ timeSincePreviousFrame }) => {
    time.value += Math.min(timeSincePreviousFrame ?? 0, LONGEST_STEP) / 1000;
    onStep?.(time.value);
  }, false);

  useEffect(() => {
    frames.setActive(isRunning);
    return () => frames.setActive(false);
  }, [frames, isRunning]);

  return time;
}
