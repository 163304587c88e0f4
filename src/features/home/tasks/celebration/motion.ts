const CURVES = {
  linear: (share: number) => share,
  pop: (share: number) => 1 - (1 - share) ** 3,
  overshoot: (share: number) => 1 + 2.7 * (share - 1) ** 3 + 1.7 * (share - 1) ** 2,
  standard: (share: number) => share * share * (3 - 2 * share),
  fade: (share: number) => share * share,
};

type Curve = keyof typeof CURVES;

/** Keyframes over a progress from 0 to 1, with a curve for each stretch between two of them. */
export interface Track {
  times: number[];
  values: number[];
  easings: Curve[];
}

/** Turns are in radians. */
export type Motion = Partial<
  Record<'opacity' | 'translateX' | 'translateY' | 'rotate' | 'scaleX' | 'scaleY', Track>
>;

/** Holds its first value until the first time, and its last from the last time on. */
export function track(
  start: number,
  first: number,
  ...frames: [time: number, value: number, curve: Curve][]
): Track {
  return {
    times: [0, start, ...frames.map(([time]) => time), 1],
    values: [first, first, ...frames.map(([, value]) => value), frames.at(-1)?.[1] ?? first],
    easings: ['linear', ...frames.map(([, , curve]) => curve), 'linear'],
  };
}

export const scaling = (scale: Track): Motion => ({ scaleX: scale, scaleY: scale });

export function sampleTrack(progress: number, keyframes: Track | undefined, fallback: number): number {
  if (!keyframes) return fallback;
  const { times, values, easings } = keyframes;
  const index = times.findIndex((time) => time > progress) - 1;
  if (index < 0) return (progress < 0 ? values[0] : values.at(-1)) ?? fallback;
  const [from = 0, to = 1] = times.slice(index);
  const [before = fallback, after = fallback] = values.slice(index);
  return before + (after - before) * CURVES[easings[index] ?? 'linear']((progress - from) / (to - from));
}

interface StarFlight {
  start: number;
  peak: number;
  mid: number;
  end: number;
  x: [atPeak: number, atEnd: number];
  y: [atPeak: number, atEnd: number];
  turn: [atMid: number, atEnd: number];
}

export const buildStarMotion = ({ start, peak, mid, end, x, y, turn }: StarFlight): Motion => ({
  opacity: track(start, 0, [peak, 0.72, 'pop'], [mid, 0.52, 'pop'], [end, 0, 'fade']),
  rotate: track(start, 0, [mid, turn[0], 'pop'], [end, turn[1], 'standard']),
  translateX: track(start, 0, [peak, x[0], 'pop'], [end, x[1], 'standard']),
  translateY: track(start, 0, [peak, y[0], 'pop'], [end, y[1], 'standard']),
  ...scaling(track(start, 0.15, [peak, 1.12, 'overshoot'], [mid, 0.82, 'pop'], [end, 1.35, 'standard'])),
});
