import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { type StageFit, toStagePoint } from '../stage/stage';
import type { Pointer } from './reader';

/** Where the finger is, or was last, on the stage. */
export function usePointer(fit: StageFit, isActive: boolean) {
  const pointer = useSharedValue<Pointer>({ x: 187.5, y: 340, down: false });
  const pointing = useMemo(() => {
    const note = ({ x, y }: { x: number; y: number }) => {
      'worklet';
      pointer.value = { ...toStagePoint(fit, x, y), down: true };
    };
    return Gesture.Pan()
      .enabled(isActive)
      .minDistance(0)
      .maxPointers(1)
      .onBegin(note)
      .onUpdate(note)
      .onFinalize(() => {
        pointer.value = { ...pointer.value, down: false };
      });
  }, [fit, isActive, pointer]);
  return { pointer, pointing };
}
