/*
 * Turns short lists of timed points into evenly spaced frames for everything that moves on the
 * egg's stage. `cycle` samples each track with `valueAt`, and the exported constants are computed
 * once, when the module loads. All tracks share one cycle length and end on the value they began
 * with, so a repeated cycle has no jump.
 */
import { Easing } from 'react-native';
import type { PulseFrame } from '@/platform/pulse';
import { type Track, valueAt } from '../track';

/**
 * Every track must end at this time. The hand-written ones below spell out 4000, so they have to
 * change along with it.
 */
export const CYCLE_MS = 4000;
/**
 * Gives 4000 / 100 + 1 = 41 frames, the one at the end included. The frame at index 10 lies at
 * 1000 ms, which is `at` 0.25.
 */
const FRAME_MS = 100;
const EASE_IN_OUT = Easing.bezier(0.42, 0, 0.58, 1);

/**
 * A part names only what moves. Tracks left out don't appear in its frames at all.
 */
type Tracks = Partial<Record<'opacity' | 'x' | 'y' | 'turn', Track>>;

/** One cycle as frames. Angles are in degrees. */
const cycle = (tracks: Tracks, curve = EASE_IN_OUT): PulseFrame[] =>
  Array.from({ length: CYCLE_MS / FRAME_MS + 1 }, (_, index) => ({
    at: (index * FRAME_MS) / CYCLE_MS,
    ...Object.fromEntries(
      Object.entries(tracks).map(([name, track]) => [name, valueAt(track, index * FRAME_MS, curve)]),
    ),
  }));

/** Points at even times. */
const evenly = (...values: number[]): Track =>
  values.map((value, index) => [(index * CYCLE_MS) / (values.length - 1), value]);

/**
 * Five values lie 1000 ms apart: 0, 1000, 2000, 3000 and 4000. `evenly` needs at least two values,
 * as it divides by their number less one.
 */
export const EGG = cycle({
  x: evenly(0, 0.7, 1.2, -0.7, 0),
  y: evenly(0, -3, 0, 2, 0),
  turn: evenly(0, -0.55, 0, 0.7, 0),
});

/**
 * The turn reaches its extremes at other times than the height, at 900 ms against 1100 for the
 * first, so the two don't move in step.
 */
export const HAMMER = cycle({
  y: [
    [0, 0],
    [1100, -5],
    [2500, 4.5],
    [4000, 0],
  ],
  turn: [
    [0, 0],
    [900, -7.5],
    [1900, 8.5],
    [2900, -7],
    [4000, 0],
  ],
});

/**
 * Points such as 1050 fall between the frames at 1000 and 1100, so their exact value is not itself
 * a frame.
 */
export const LEFT_LIGHT = cycle({
  opacity: [
    [0, 0.19],
    [1050, 0.34],
    [2050, 0.23],
    [3150, 0.13],
    [4000, 0.19],
  ],
  x: [
    [0, 0],
    [1000, 9],
    [2100, 13],
    [3100, 2],
    [4000, 0],
  ],
  turn: [
    [0, 11.33],
    [1050, 5.83],
    [2200, 3.83],
    [3150, 9.33],
    [4000, 11.33],
  ],
});

/**
 * The tuple type demands one value for each of the five times, so the fallback to 0 is there for
 * the type checker.
 */
const rightLight = (...values: [number, number, number, number, number]): Track =>
  [0, 1050, 2100, 3200, 4000].map((ms, index) => [ms, values[index] ?? 0]);

/**
 * Leans and drifts against the left light: its angles and offsets are negative where the other's
 * are positive.
 */
export const RIGHT_LIGHT = cycle({
  opacity: rightLight(0.18, 0.13, 0.31, 0.33, 0.18),
  x: rightLight(0, -7, -11, -4, 0),
  turn: rightLight(-21.78, -16.18, -14.18, -19.38, -21.78),
});

/**
 * One speck of light, with its place and size on the stage and its own frames.
 */
interface Particle {
  id: string;
  x: number;
  y: number;
  size: number;
  color: string;
  isStar?: boolean;
  /** Over the egg, and not behind it. */
  isInFront?: boolean;
  frames: PulseFrame[];
}

const GOLD = '#FFE28A';
const ROSE = '#FFC9DE';
const WHITE = '#FFFFFF';

/** Twinkles once in a cycle, brightest at `peakMs`, and drifts upwards meanwhile. */
const twinkle = (peakMs: number, rise = 6, brightest = 0.95): PulseFrame[] =>
  cycle(
    {
      opacity: [
        [0, 0.15],
        [peakMs, brightest],
        [Math.min(peakMs + 900, CYCLE_MS - 1), 0.15],
        [CYCLE_MS, 0.15],
      ],
      y: [
        [0, 0],
        [peakMs, -rise],
        [CYCLE_MS, 0],
      ],
    },
    Easing.linear,
  );

/**
 * Peaks are multiples of 100 ms, so the brightest moment is itself a frame. The fade ends 900 ms
 * after the peak: the latest, at 3000, is dim again at 3900. `twinkle` caps that time at 3999 to
 * keep its points in order before the last one at 4000.
 */
export const PARTICLES: Particle[] = [
  { id: 'a', x: 62, y: 250, size: 11, color: GOLD, isStar: true, frames: twinkle(600) },
  { id: 'b', x: 88, y: 206, size: 5, color: WHITE, frames: twinkle(1400) },
  { id: 'c', x: 118, y: 232, size: 4, color: ROSE, frames: twinkle(2300) },
  { id: 'd', x: 300, y: 330, size: 12, color: GOLD, isStar: true, frames: twinkle(1900) },
  { id: 'e', x: 322, y: 288, size: 5, color: WHITE, frames: twinkle(900) },
  { id: 'f', x: 46, y: 344, size: 5, color: ROSE, frames: twinkle(2900) },
  { id: 'g', x: 188, y: 196, size: 9, color: WHITE, isStar: true, frames: twinkle(2600) },
  { id: 'h', x: 232, y: 214, size: 4, color: GOLD, frames: twinkle(400) },
  { id: 'i', x: 66, y: 404, size: 9, color: WHITE, isStar: true, frames: twinkle(1600) },
  { id: 'j', x: 310, y: 416, size: 6, color: ROSE, frames: twinkle(3000) },
  {
    id: 'k',
    x: 142,
    y: 300,
    size: 12,
    color: WHITE,
    isStar: true,
    isInFront: true,
    frames: twinkle(1100, 3),
  },
  { id: 'l', x: 224, y: 386, size: 9, color: GOLD, isStar: true, isInFront: true, frames: twinkle(2400, 3) },
  { id: 'm', x: 116, y: 430, size: 5, color: WHITE, isInFront: true, frames: twinkle(3000, 10) },
  { id: 'n', x: 250, y: 446, size: 5, color: GOLD, isInFront: true, frames: twinkle(700, 12) },
  { id: 'o', x: 182, y: 462, size: 4, color: WHITE, isInFront: true, frames: twinkle(2000, 14) },
];
