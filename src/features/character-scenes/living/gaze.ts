import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, ReduceMotion, useSharedValue, withSpring } from 'react-native-reanimated';
import { type StageFit, toStagePoint } from '../stage/stage';

const REACH = { x: 150, y: 180 };
const GAZE_SPRING = { duration: 500, dampingRatio: 1, reduceMotion: ReduceMotion.Never };
const AHEAD = { x: 0, y: 0 };

const limit = (value: number) => {
  'worklet';
  return Math.min(Math.max(value, -1), 1);
};

/** Where eyes between which `centre` lies look for a finger at (x, y): each way from -1 to 1. */
function gazeAt(fit: StageFit, centre: { x: number; y: number }, x: number, y: number) {
  'worklet';
  const point = toStagePoint(fit, x, y);
  return { x: limit((point.x - centre.x) / REACH.x), y: limit((point.y - centre.y) / REACH.y) };
}

/** Eyes that follow a finger and then look ahead again. */
export function useGaze(fit: StageFit, centre: { x: number; y: number }, isAwake: boolean) {
  const gaze = useSharedValue(AHEAD);

  const follow = useMemo(() => {
    const look = ({ x, y }: { x: number; y: number }) => {
      'worklet';
      gaze.value = withSpring(gazeAt(fit, centre, x, y), GAZE_SPRING);
    };
    return Gesture.Pan()
      .enabled(isAwake)
      .minDistance(0)
      .maxPointers(1)
      .onBegin(look)
      .onUpdate(look)
      .onFinalize(() => {
        gaze.value = withSpring(AHEAD, GAZE_SPRING);
      });
  }, [fit, centre, isAwake, gaze]);

  useEffect(() => {
    if (isAwake) return;
    cancelAnimation(gaze);
    gaze.value = AHEAD;
  }, [isAwake, gaze]);

  return { gaze, follow };
}
