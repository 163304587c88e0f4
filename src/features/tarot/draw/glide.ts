import { Easing, type EasingFunction, ReduceMotion, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export const EASE_OUT = Easing.out(Easing.cubic);
const EASE = Easing.inOut(Easing.quad);

interface Glide {
  easing?: EasingFunction;
  /** An animation that is stopped on its way tells nobody. */
  onArrived?: () => void;
}

// The library reads the wish for less motion only once, at its start. The draw follows that wish by itself.
export const glide = (to: number, duration: number, { easing = EASE, onArrived }: Glide = {}) =>
  withTiming(to, { duration, easing, reduceMotion: ReduceMotion.Never }, (isFinished) => {
    'worklet';
    if (isFinished && onArrived) scheduleOnRN(onArrived);
  });
