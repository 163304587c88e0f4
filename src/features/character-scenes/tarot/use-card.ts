import { useEffect, useMemo } from 'react';
import { Gesture, type LegacyPanGesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  type SharedValue,
  useDerivedValue,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { followFinger, letsGo, orbitOf, placeCard } from './cards';

const RETURN_SPRING = { duration: 400, dampingRatio: 0.8 };
const LIFTING = { duration: 120 };
const SINKING = { duration: 180 };
const IN_PLACE = { x: 0, y: 0 };

interface CardRoom {
  time: SharedValue<number>;
  // Points of the screen for each unit of the stage.
  scale: number;
  isActive: boolean;
  // The scene follows the same finger.
  pointing: LegacyPanGesture;
}

/** A card that floats by itself, and that a finger can pull a little way. */
export function useCard(index: number, seed: number, { time, scale, isActive, pointing }: CardRoom) {
  const drag = useSharedValue(IN_PLACE);
  const lifted = useSharedValue(0);
  const touchedAt = useSharedValue(IN_PLACE);
  const captured = useSharedValue(IN_PLACE);
  const isDetached = useSharedValue(false);

  const pull = useMemo(() => {
    const letGo = () => {
      'worklet';
      drag.value = withSpring(IN_PLACE, RETURN_SPRING);
      lifted.value = withTiming(0, SINKING);
    };
    return Gesture.Pan()
      .enabled(isActive)
      .minDistance(2)
      .simultaneousWithExternalGesture(pointing)
      .onBegin(({ absoluteX, absoluteY }) => {
        touchedAt.value = { x: absoluteX, y: absoluteY };
      })
      .onStart(() => {
        isDetached.value = false;
        cancelAnimation(drag);
        const orbit = orbitOf(index, time.value, seed);
        captured.value = { x: orbit.x + drag.value.x, y: orbit.y + drag.value.y };
        lifted.value = withTiming(1, LIFTING);
      })
      .onUpdate(({ absoluteX, absoluteY }) => {
        if (isDetached.value) return;
        const travel = {
          x: (absoluteX - touchedAt.value.x) / scale,
          y: (absoluteY - touchedAt.value.y) / scale,
        };
        if (letsGo(travel)) {
          isDetached.value = true;
          letGo();
        } else {
          drag.value = followFinger(captured.value, orbitOf(index, time.value, seed), travel);
        }
      })
      .onEnd(letGo);
  }, [index, seed, time, scale, isActive, pointing, drag, lifted, touchedAt, captured, isDetached]);

  useEffect(() => {
    if (isActive) return;
    cancelAnimation(drag);
    cancelAnimation(lifted);
    drag.value = IN_PLACE;
    lifted.value = 0;
  }, [isActive, drag, lifted]);

  const place = useDerivedValue(() =>
    placeCard(index, orbitOf(index, time.value, seed), drag.value, lifted.value),
  );
  const isInFront = useDerivedValue(() => lifted.value > 0.01);
  return { index, place, isInFront, pull };
}

export type Card = ReturnType<typeof useCard>;
