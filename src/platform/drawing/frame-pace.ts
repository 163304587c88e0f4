const FRAMES_WATCHED = 24;
const SLOW_FRAME = 22;
const PAUSE = 200;
const STEP = 0.75;

/**
 * How many pixels a point gets: as many as the display has, or fewer where frames come too slowly.
 * Tell it the time of every frame drawn.
 */
export function createFramePace(displayRatio: number) {
  let ratio = displayRatio;
  let last = Number.NEGATIVE_INFINITY;
  let gaps: number[] = [];

  return {
    get ratio() {
      return ratio;
    },
    note(now: number) {
      const gap = now - last;
      last = now;
      if (gap > PAUSE) return;
      gaps.push(gap);
      if (gaps.length < FRAMES_WATCHED) return;
      const median = gaps.sort((one, other) => one - other)[FRAMES_WATCHED / 2] as number;
      gaps = [];
      if (median > SLOW_FRAME) ratio = Math.max(Math.min(1, displayRatio), ratio * STEP);
    },
  };
}
