import { type SharedValue, useSharedValue } from 'react-native-reanimated';

/** Something that a scene does now and then. */
export interface Moments {
  startedAt: SharedValue<number>;
  // To be called on every step of the clock. Tells whether it begins now.
  step: (time: number) => boolean;
  isUnderWay: (time: number) => boolean;
}

interface Schedule {
  firstAt: number;
  // All in seconds: how long it takes, and from one beginning to the next `pause` and up to `spread` more.
  lasting: number;
  pause: number;
  spread: number;
}

export function useMoments({ firstAt, lasting, pause, spread }: Schedule): Moments {
  const startedAt = useSharedValue(-10);
  const nextAt = useSharedValue(firstAt);
  const step = (time: number) => {
    'worklet';
    if (time < nextAt.value) return false;
    startedAt.value = time;
    nextAt.value = time + pause + spread * Math.random();
    return true;
  };
  const isUnderWay = (time: number) => {
    'worklet';
    return time < startedAt.value + lasting;
  };
  return { startedAt, step, isUnderWay };
}
