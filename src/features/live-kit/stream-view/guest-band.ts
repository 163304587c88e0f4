import type { LiveSeat } from '../seats/seat-state';
import type { Frame, Rect } from './shapes';

/** Guests side by side across a tall canvas, shown in the frame of the wide picture that was there before them. */
export interface StageBand {
  scale: number;
  /** The band's corner on the canvas. */
  x: number;
  y: number;
  /** From the frame's top to the band's. */
  offset: number;
  frame: Frame;
  /** The whole canvas, as it lies in the frame. */
  content: Rect;
}

const LEAST_WIDTH = 0.8;
const MOST_HEIGHT = 0.9;

function findBand(canvas: { w: number; h: number } | null, seats: LiveSeat[]) {
  if (!canvas || !(canvas.h > canvas.w && canvas.w > 0 && Number.isFinite(canvas.h))) return null;
  const regions = seats.flatMap(({ userInfo, region }) =>
    userInfo?.userID && region && Object.values(region).every(Number.isFinite) && region.w > 0 && region.h > 0
      ? [region]
      : [],
  );
  if (regions.length < 2) return null;
  const x = Math.min(...regions.map((region) => region.x));
  const y = Math.min(...regions.map((region) => region.y));
  const w = Math.max(...regions.map((region) => region.x + region.w)) - x;
  const h = Math.max(...regions.map((region) => region.y + region.h)) - y;
  return w > h && w > LEAST_WIDTH * canvas.w && h < MOST_HEIGHT * canvas.h ? { x, y, w, h } : null;
}

export function layOutBand(
  canvas: { w: number; h: number } | null,
  seats: LiveSeat[],
  frame: Frame | null,
): StageBand | null {
  const band = findBand(canvas, seats);
  if (!band || !canvas || !frame) return null;
  const { x, y, w, h } = band;
  const scale = frame.width / w;
  const left = frame.height - h * scale;
  // What doesn't fit is cut off above.
  const offset = left >= 0 ? left / 2 : left;
  return {
    scale,
    x,
    y,
    offset,
    frame,
    content: { x: -x * scale, y: offset - y * scale, width: canvas.w * scale, height: canvas.h * scale },
  };
}
