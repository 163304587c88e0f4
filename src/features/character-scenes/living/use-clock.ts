import { useEffect } from 'react';
import { type SharedValue, useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { isDue, NO_WAIT, waitOn } from './pace';

// What sways and drifts moves by less than the eye can tell from one picture to the next at this rate.
const CALM_RATE = 15;

/**
 * Seconds of a scene's own time, which stands while the scene does. It moves on `rate` times a second, and with every
 * frame while `onStep` says that something quick is under way: each time the scene is drawn anew.
 */
export function useClock(
  isRunning: boolean,
  onStep?: (time: number) => boolean,
  rate = CALM_RATE,
): SharedValue<number> {
  const time = useSharedValue(0);
  const wait = useSharedValue(NO_WAIT);
  const isQuick = useSharedValue(false);
  const frames = useFrameCallback(({ timeSincePreviousFrame }) => {
    const waited = waitOn(wait.value, timeSincePreviousFrame);
    const isDrawn = isQuick.value || isDue(waited, rate);
    wait.value = isDrawn ? NO_WAIT : waited;
    if (!isDrawn) return;
    time.value += waited.passed / 1000;
    isQuick.value = onStep?.(time.value) ?? false;
  }, false);

  useEffect(() => {
    frames.setActive(isRunning);
    return () => frames.setActive(false);
  }, [frames, isRunning]);

  return time;
}
