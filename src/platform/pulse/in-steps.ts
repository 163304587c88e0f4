/*
 * Turns a motion into evenly spaced pictures. `inSteps` moves the delay up to a whole step and
 * asks `lookAt` for the blend at each picture's moment, including the time that the longer wait
 * has added.
 */
import type { PulseFrame } from './types';

const RESTING: Required<Omit<PulseFrame, 'at'>> = { opacity: 1, scale: 1, scaleY: 1, x: 0, y: 0, turn: 0 };

function lookAt(frames: readonly PulseFrame[], at: number): Omit<PulseFrame, 'at'> {
  const next = Math.max(
    1,
    frames.findIndex((frame) => frame.at > at),
  );
  const [from, to] = [frames[next - 1], frames[next]];
  // With fewer than two frames there is nothing to blend.
  if (!from || !to) return {};
  const way = (at - from.at) / (to.at - from.at);
  const between = (field: keyof typeof RESTING) => {
    const [start, end] = [from[field] ?? RESTING[field], to[field] ?? RESTING[field]];
    return start + (end - start) * way;
  };
  // A field that only one of the two frames names is blended with its resting value.
  const fields = Object.keys({ ...from, ...to }).filter((field) => field !== 'at');
  return Object.fromEntries(fields.map((field) => [field, between(field as keyof typeof RESTING)]));
}

interface Motion {
  frames: readonly PulseFrame[];
  cycleMs: number;
  delayMs: number;
}

// The same motion in pictures that stand for `stepMs`. Those of all delays change at the same moments.
export function inSteps({ frames, cycleMs, delayMs }: Motion, stepMs: number): Motion {
  // Whole steps must fill the cycle: 1000 ms in steps of 300 become 3 of 333.3 ms.
  const count = Math.round(cycleMs / stepMs);
  const step = cycleMs / count;
  const begin = Math.ceil(delayMs / step) * step;
  // One more than the steps, to reach 1. The remainder wraps round, so the last picture equals the
  // first.
  const pictures = Array.from({ length: count + 1 }, (_, index) => ({
    ...lookAt(frames, ((index * step + begin - delayMs) / cycleMs) % 1),
    at: index / count,
  }));
  return { frames: pictures, cycleMs, delayMs: begin };
}
