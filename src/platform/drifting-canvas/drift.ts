import type { Drift } from './types';

export function driftAt(drift: Drift, time: number): number {
  'worklet';
  if (typeof drift === 'number') return drift;
  return drift.base + Math.sin((time / drift.duration) * 2 * Math.PI + drift.phase) * drift.amplitude;
}

const EDGE_STEPS = 12;

// Past this many times its blur, a disc's edge can't be seen.
export const EDGE_REACH = 2.4;

// How much of a blurred disc's colour is left, from its centre to the end of its reach.
export function softEdge(radius: number, blur: number): { offset: number; opacity: number }[] {
  const reach = radius + EDGE_REACH * blur;
  const fall = (distance: number) => 1 / (1 + Math.exp((1.7 * (distance - radius)) / blur));
  const centre = (1 - Math.exp(-(radius ** 2) / (2 * blur ** 2))) / fall(0);
  return Array.from({ length: EDGE_STEPS + 1 }, (_, step) => {
    const offset = step / EDGE_STEPS;
    return { offset, opacity: step === EDGE_STEPS ? 0 : centre * fall(offset * reach) };
  });
}
