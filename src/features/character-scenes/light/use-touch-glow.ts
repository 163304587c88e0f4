import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, ReduceMotion, useSharedValue, withSpring } from 'react-native-reanimated';
import { type StageFit, toStagePoint } from '../stage/stage';

const TOUCH_SPRING = { duration: 400, dampingRatio: 1, reduceMotion: ReduceMotion.Never };

/** Light that gathers under a finger, and stays there while it goes out. */
export function useTouchGlow(fit: StageFit, isActive: boolean) {
  const point = useSharedValue({ x: 188, y: 365 });
  const strength = useSharedValue(0);

  const touch = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isActive)
        .minDistance(0)
        .maxPointers(1)
        .onBegin(({ x, y }) => {
          point.value = toStagePoint(fit, x, y);
          strength.value = withSpring(1, TOUCH_SPRING);
        })
        .onUpdate(({ x, y }) => {
          point.value = toStagePoint(fit, x, y);
        })
        .onFinalize(() => {
          strength.value = withSpring(0, TOUCH_SPRING);
        }),
    [fit, isActive, point, strength],
  );

  useEffect(() => {
    if (isActive) return;
    cancelAnimation(strength);
    strength.value = 0;
  }, [isActive, strength]);

  return { point, strength, touch };
}
