import { USUAL_HEARTS } from './received-likes';

/** The box in which hearts rise, above the button. */
export const STAGE = { width: 72, height: 220 };

/** How one heart flies. Lengths in points, times in milliseconds. */
export interface Heart {
  id: number;
  size: number;
  /** In degrees. */
  tilt: number;
  peakScale: number;
  startX: number;
  sway: number;
  rise: number;
  duration: number;
  delay: number;
}

let lastId = 0;

/** A few hearts, no two alike, that stay inside the stage. */
export function createBurst(count: number, most: number): Heart[] {
  const hearts = Math.min(Number.isFinite(count) && count >= 1 ? Math.floor(count) : USUAL_HEARTS, most);
  return Array.from({ length: hearts }, (_, index) => {
    const size = 36 + 8 * Math.random();
    const peakScale = 1.05 + 0.15 * Math.random();
    const tilt = 30 * Math.random() - 15;
    const turn = (tilt * Math.PI) / 180;
    const widest = size * peakScale * (Math.abs(Math.cos(turn)) + Math.abs(Math.sin(turn)));
    const room = (STAGE.width - widest) / 2;
    return {
      id: ++lastId,
      size,
      tilt,
      peakScale,
      startX: (2 * Math.random() - 1) * room,
      sway: (Math.random() < 0.5 ? -1 : 1) * room * (0.5 + 0.5 * Math.random()),
      rise: -STAGE.height + 40 * Math.random(),
      duration: 1200 + Math.round(600 * Math.random()),
      delay: index === 0 ? 0 : Math.round(260 * Math.random()),
    };
  });
}
