/*
 * Holds the two pictures of the login backdrop as data: one whose gradient points and discs swing,
 * and one that stands still. Both draw on the same colours and disc looks and differ only in the
 * places, so a changed look shows in both.
 */
import type { Drift, DriftingPicture } from '@/platform/drifting-canvas';

/**
 * Names the parts of a swing by position: swing(0.04, 11000, 0.16, 0.4) has base 0.04, duration
 * 11000, amplitude 0.16 and phase 0.4.
 */
const swing = (base: number, duration: number, amplitude: number, phase: number): Drift => ({
  base,
  duration,
  amplitude,
  phase,
});

type DiscLook = Pick<DriftingPicture['discs'][number], 'rgb' | 'opacity' | 'blur'>;
/**
 * A Drift may also be a plain number, which is how the still picture states its places.
 */
type DiscPlace = [x: Drift, y: Drift, radius: Drift];

const TOP_LAVENDER: DiscLook = { rgb: '198, 166, 255', opacity: 0.92, blur: 138 };
const TOP_RIGHT_PINK: DiscLook = { rgb: '251, 213, 255', opacity: 0.76, blur: 124 };
const BOTTOM_BLUE: DiscLook = { rgb: '193, 223, 255', opacity: 0.98, blur: 148 };
const RIGHT_VIOLET: DiscLook = { rgb: '216, 198, 255', opacity: 0.74, blur: 128 };
const CENTER_PEARL: DiscLook = { rgb: '255, 251, 255', opacity: 0.52, blur: 68 };
const FLOATING_HIGHLIGHT: DiscLook = { rgb: '241, 247, 255', opacity: 0.58, blur: 52 };
const SHIMMER_ORB: DiscLook = { rgb: '255, 236, 248', opacity: 0.5, blur: 44 };

const disc = (look: DiscLook, [x, y, radius]: DiscPlace) => ({ ...look, x, y, radius });

const COLORS = {
  colors: ['#FBF2FF', '#F2E5FF', '#E7E9FF', '#DEECFF'],
  locations: [0, 0.34, 0.68, 1],
};

/**
 * The durations differ within each disc, so x, y and radius do not swing in step.
 */
export const DRIFTING_LOGIN_BACKGROUND: DriftingPicture = {
  gradient: {
    ...COLORS,
    start: { x: swing(0.04, 11000, 0.16, 0.4), y: swing(0, 9000, 0.14, 1.3) },
    end: { x: swing(0.94, 13000, 0.12, 2.2), y: swing(1, 10500, 0.16, 0.7) },
  },
  discs: [
    disc(TOP_LAVENDER, [
      swing(0.17, 13000, 0.11, 0.4),
      swing(0.04, 11000, 0.085, 1.2),
      swing(0.54, 14000, 0.07, 0.8),
    ]),
    disc(TOP_RIGHT_PINK, [
      swing(0.88, 12500, 0.11, 2.2),
      swing(0.1, 10200, 0.08, 0.3),
      swing(0.46, 11800, 0.065, 1.6),
    ]),
    disc(BOTTOM_BLUE, [
      swing(0.16, 12000, 0.12, 2.4),
      swing(0.8, 14000, 0.1, 0.9),
      swing(0.62, 13000, 0.08, 2.7),
    ]),
    disc(RIGHT_VIOLET, [
      swing(0.98, 14500, 0.09, 1.1),
      swing(0.62, 11800, 0.085, 2.1),
      swing(0.4, 12000, 0.06, 0.5),
    ]),
    disc(CENTER_PEARL, [
      swing(0.64, 6800, 0.22, 0.2),
      swing(0.34, 8400, 0.16, 2.4),
      swing(0.18, 6200, 0.065, 0.6),
    ]),
    disc(FLOATING_HIGHLIGHT, [
      swing(0.38, 5200, 0.28, 1.8),
      swing(0.56, 6800, 0.22, 0.5),
      swing(0.14, 5600, 0.045, 2.2),
    ]),
    disc(SHIMMER_ORB, [
      swing(0.56, 6100, 0.2, 2.6),
      swing(0.2, 7600, 0.11, 1.1),
      swing(0.12, 4800, 0.03, 1.7),
    ]),
  ],
};

/**
 * Lists the discs in the same order as the drifting picture, each number within that swing's
 * amplitude of its base: the lavender x of 0.2121 lies between 0.17 - 0.11 and 0.17 + 0.11. When a
 * swing changes, its number here needs another look, or the two pictures grow apart.
 */
export const STILL_LOGIN_BACKGROUND: DriftingPicture = {
  gradient: { ...COLORS, start: { x: 0.1023, y: 0.1345 }, end: { x: 1.0369, y: 1.1031 } },
  discs: [
    disc(TOP_LAVENDER, [0.2121, 0.1192, 0.5902]),
    disc(TOP_RIGHT_PINK, [0.9688, 0.1236, 0.5248]),
    disc(BOTTOM_BLUE, [0.2417, 0.8783, 0.6541]),
    disc(RIGHT_VIOLET, [1.0603, 0.6919, 0.4288]),
    disc(CENTER_PEARL, [0.6837, 0.4481, 0.2167]),
    disc(FLOATING_HIGHLIGHT, [0.6528, 0.6655, 0.1002]),
    disc(SHIMMER_ORB, [0.4546, 0.299, 0.0907]),
  ],
};
