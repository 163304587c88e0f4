import { useSharedValue } from 'react-native-reanimated';
import { useMoments } from '../living/moments';

const FALL = 1.2;

/** How far a meteor has fallen, so many seconds after it appeared: from 0 to 1, and 1 when none is seen. */
export function meteorProgressAfter(seconds: number): number {
  'worklet';
  return Math.min(Math.max(seconds / FALL, 0), 1);
}

/** Each meteor appears at a place of its own in the upper right and falls to the left. */
export function useMeteors(luck: number) {
  const { startedAt, step, isUnderWay } = useMoments({
    firstAt: 2 + 1.5 * luck,
    lasting: FALL,
    pause: 5,
    spread: 6,
  });
  const start = useSharedValue({ x: 260, y: 195 });
  const travel = useSharedValue({ x: -95, y: 55 });
  return {
    startedAt,
    isUnderWay,
    start,
    travel,
    step: (time: number) => {
      'worklet';
      if (!step(time)) return;
      start.value = { x: 170 + 140 * Math.random(), y: 178 + 75 * Math.random() };
      travel.value = { x: -75 - 35 * Math.random(), y: 40 + 25 * Math.random() };
    },
  };
}
