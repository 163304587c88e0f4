import { type Animated, Easing, type EasingFunction } from 'react-native';

/** Where a value stands at each time, in milliseconds. A point may name the curve that leads to it. */
export type Track = readonly (readonly [ms: number, value: number, curve?: EasingFunction])[];

// The UI thread joins keyframes by straight lines only: it gets each curve as many short ones.
const LINES_PER_CURVE = 14;

/** A value that follows its track as the clock runs. */
export function follow(
  clock: Animated.Value,
  track: Track,
  { curve: usual = Easing.linear, unit = '' }: { curve?: EasingFunction; unit?: 'deg' | 'rad' | '' } = {},
) {
  const [[start, first] = [0, 0], ...rest] = track;
  const times = [start];
  const values = [first];
  let [before, from] = [start, first];
  for (const [ms, value, curve = usual] of rest) {
    const lines = curve === Easing.linear ? 1 : LINES_PER_CURVE;
    for (let line = 1; line <= lines; line++) {
      times.push(before + ((ms - before) * line) / lines);
      values.push(from + (value - from) * curve(line / lines));
    }
    [before, from] = [ms, value];
  }
  const outputRange = unit ? values.map((value) => `${value.toFixed(5)}${unit}`) : values;
  return clock.interpolate({ inputRange: times, outputRange, extrapolate: 'clamp' });
}
