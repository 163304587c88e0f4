const FIRST_FRAMES = 5;
const FRAMES_WATCHED = 12;
const WANTED_GAP = 1000 / 60;
const SLOW_GAP = 20;
const PAUSE = 1000;

/**
 * How many pixels a point gets: as many as the display has, or fewer where frames come too slowly to be smooth.
 * Tell it the time of every frame drawn.
 */
export function createFramePace(displayRatio: number) {
  const leastRatio = Math.min(1, displayRatio);
  let ratio = displayRatio;
  let last = Number.NEGATIVE_INFINITY;
  let gaps: number[] = [];
  let unwatched = 0;

  return {
    get ratio() {
      return ratio;
    },
    note(now: number) {
      const gap = now - last;
      last = now;
      // What has just appeared is still loading.
      if (gap > PAUSE) unwatched = FIRST_FRAMES;
      if (gap === 0 || unwatched-- > 0) return;
      gaps.push(gap);
      if (gaps.length < FRAMES_WATCHED) return;
      const median = gaps.sort((one, other) => one - other)[FRAMES_WATCHED / 2] as number;
      gaps = [];
      if (median > SLOW_GAP) ratio = Math.max(leastRatio, ratio * Math.sqrt(WANTED_GAP / median));
    },
  };
}
