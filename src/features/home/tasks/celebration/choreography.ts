import { buildStarMotion, type Motion, scaling, track } from './motion';

export const RUN_MS = 2200;

const COLORS = ['#FFC24B', '#B05FFF', '#FC65B0', '#47C6FF'];

export const ROOT: Motion = {
  opacity: track(0, 0, [0.06, 1, 'pop'], [0.84, 1, 'linear'], [1, 0, 'fade']),
  translateY: track(0.8, 0, [1, -28, 'fade']),
};

export const AURA: Motion = {
  opacity: track(0.04, 0, [0.14, 1, 'pop'], [0.7, 0, 'fade']),
  ...scaling(track(0.04, 0.3, [0.24, 1.2, 'pop'], [0.7, 1.9, 'standard'])),
};

export const AURA_STROKE_WIDTH = track(0.04, 4.5, [0.4, 1.5, 'pop']);

// The hare leaps up, lands with a squash and sways.
export const CHARACTER: Motion = {
  translateY: track(0, 56, [0.16, -22, 'pop'], [0.26, 4, 'fade'], [0.34, 0, 'pop']),
  rotate: track(0.3, 0, [0.44, -0.08, 'standard'], [0.6, 0.06, 'standard'], [0.76, 0, 'standard']),
  scaleX: track(0, 0.3, [0.16, 0.96, 'pop'], [0.27, 1.1, 'fade'], [0.38, 1, 'overshoot']),
  scaleY: track(0, 0.3, [0.16, 1.08, 'pop'], [0.27, 0.9, 'fade'], [0.38, 1, 'overshoot']),
};

export const LABEL: Motion = {
  opacity: track(0.18, 0, [0.26, 1, 'pop']),
  translateY: track(0.18, 20, [0.34, 0, 'overshoot']),
};

export const WORD: Motion = scaling(track(0.18, 0.5, [0.36, 1, 'overshoot']));

export const ARROW: Motion = {
  opacity: track(0.3, 0, [0.38, 1, 'pop']),
  translateY: track(0.3, 14, [0.44, -5, 'pop'], [0.56, 1, 'standard'], [0.7, -4, 'standard']),
};

/** Spreads so many particles around the centre, every other one later and further out. */
const burst = (count: number, offset: number) =>
  Array.from({ length: count }, (_, id) => {
    const angle = offset + (id / count) * 2 * Math.PI;
    const isLate = id % 2 === 1;
    const reach = isLate ? 1.15 : 1;
    return {
      id,
      angle,
      isLate,
      delay: isLate ? 0.07 : 0,
      x: Math.cos(angle) * reach,
      y: Math.sin(angle) * reach,
      color: COLORS[id % COLORS.length],
    };
  });

export const RIBBONS = burst(6, 0.2).map(({ id, angle, isLate, delay, x, y, color }) => ({
  id,
  color,
  path: isLate ? 'M3 12Q9 2 16 12T29 12' : 'M3 16C9 2 24 4 18 13S24 20 29 9',
  motion: {
    opacity: track(0.1 + delay, 0, [0.22 + delay, 1, 'pop'], [0.78, 0, 'fade']),
    translateX: track(0.1 + delay, x * 40, [0.4 + delay, x * 112, 'pop'], [0.8, x * 124, 'linear']),
    translateY: track(0.1 + delay, y * 40, [0.4 + delay, y * 112, 'pop'], [0.8, y * 112 + 26, 'fade']),
    rotate: track(0.1, angle, [0.8, angle + 1.2, 'pop']),
  } satisfies Motion,
}));

export const MOTES = burst(14, 0).map(({ id, delay, x, y, color }) => ({
  id,
  color,
  motion: {
    opacity: track(0.12 + delay, 0, [0.26 + delay, 0.9, 'pop'], [0.9, 0, 'fade']),
    translateX: track(0.12 + delay, x * 50, [0.9, x * 132, 'pop']),
    translateY: track(0.12 + delay, y * 50, [0.9, y * 132 - 16, 'pop']),
  } satisfies Motion,
}));

export const STARS = burst(9, -1.2).map(({ id, isLate, delay, x, y, color }) => ({
  id,
  color,
  shape: id % 3 === 2 ? 'dot' : 'star',
  size: id % 3 === 2 ? 9 : 24,
  motion: buildStarMotion({
    start: 0.1 + delay,
    peak: 0.3 + delay,
    mid: 0.5 + delay,
    end: 0.8 + delay,
    x: [x * 92, x * 118],
    y: [y * 92, y * 118 - 10],
    turn: isLate ? [-0.5, -1.1] : [0.6, 1.3],
  }),
}));
