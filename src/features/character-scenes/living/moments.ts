import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** Something that a scene does now and then. */
export interface Moments {
  startedAt: SharedValue<number>;
  // To be called on every step of the clock. Tells whether it begins now.
  step: (time: number) => boolean;
}

/** Begins at `firstAt` and then again after `pause` seconds and up to `spread` more. */
export function useMoments(firstAt: number, pause: number, spread: number): Moments {
  const startedAt = useSharedValue(-10);
  const nextAt = useSharedValue(firstAt);
  const step = (time: number) => {
    'worklet';
    if (time < nextAt.value) return false;
    startedAt.value = time;
    nextAt.value = time + pause + spread * Math.random();
    return true;
  };
  return { startedAt, step };
}
