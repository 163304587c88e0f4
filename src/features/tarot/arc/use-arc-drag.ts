import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, ReduceMotion, useSharedValue, withDecay } from 'react-native-reanimated';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useStageScale } from '../reading/FittedStage';

const DRAG_DISTANCE = 12;
// A browser follows a drag that began and ended on one card with a click on it.
const CLICK_AFTER_DRAG_MS = 300;

/** Turns the ring with the finger, and lets it coast. */
export function useArcDrag(isEnabled: boolean) {
  const isReduced = useReducedMotion();
  const scale = useStageScale();
  const offset = useSharedValue(0);
  const start = useSharedValue({ offset: 0, x: 0 });
  const dragEndsAt = useSharedValue(0);

  const pan = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isEnabled)
        .minDistance(DRAG_DISTANCE)
        .onBegin(({ absoluteX }) => {
          cancelAnimation(offset);
          start.value = { offset: offset.value, x: absoluteX };
          dragEndsAt.value = 0;
        })
        .onStart(({ absoluteX }) => {
          dragEndsAt.value = Number.POSITIVE_INFINITY;
          offset.value = start.value.offset + (absoluteX - start.value.x) / scale;
        })
        .onUpdate(({ absoluteX }) => {
          offset.value = start.value.offset + (absoluteX - start.value.x) / scale;
        })
        .onEnd(({ velocityX }) => {
          dragEndsAt.value = Date.now() + CLICK_AFTER_DRAG_MS;
          const velocity = velocityX / scale;
          if (!isReduced) offset.value = withDecay({ velocity, reduceMotion: ReduceMotion.Never });
        }),
    [isEnabled, isReduced, scale, offset, start, dragEndsAt],
  );
  return { pan, offset, wasDrag: () => Date.now() < dragEndsAt.value };
}
