import { type Animated, Easing, type EasingFunction } from 'react-native';

/** Where a value stands at each time, in milliseconds. A point may name the curve that leads to it. */
export type Track = readonly (readonly [ms: number, value: number, curve?: EasingFunction])[];

export function valueAt(track: Track, ms: number, usualCurve: EasingFunction): number {
  const next = track.findIndex(([time]) => time >= ms);
  const [end, value, curve = usualCurve] = track[next] ?? track.at(-1) ?? [0, 0];
  const [start, from] = track[next - 1] ?? [end, value];
  return end > start ? from + (value - from) * curve((ms - start) / (end - start)) : value;
}

// The UI thread joins keyframes by straight lines only: it gets each curve as many short ones.
const LINES_PER_CURVE = 14;

/** A value that follows its track as the clock runs. */
export function follow(clock: Animated.Value, track: Track, curve: EasingFunction, unit: 'deg' | '' = '') {
  const inputRange = track.flatMap(([ms, , own = curve], index) => {
    const before = track[index - 1]?.[0];
    if (before === undefined || own === Easing.linear) return [ms];
    return Array.from(
      { length: LINES_PER_CURVE },
      (_, line) => before + ((ms - before) * (line + 1)) / LINES_PER_CURVE,
    );
  });
  const values = inputRange.map((ms) => valueAt(track, ms, curve));
  const outputRange = unit ? values.map((value) => `${value.toFixed(4)}${unit}`) : values;
  return clock.interpolate<number | string>({ inputRange, outputRange, extrapolate: 'clamp' });
}
