import { clamp } from '@/core/clamp';

export const PILL_HEIGHT = 44;
/** A viewer's pill has a close button beside the area that is dragged and tapped. */
export const PILL_WIDTHS = {
  host: { pill: 85, touch: 85 },
  viewer: { pill: 114, touch: 75 },
};

const SIDE = 16;
const TOP = 56;
const BOTTOM = 76;

interface PillBounds {
  minX: number;
  maxX: number;
  minY: number;
  maxY: number;
}

export const getPillBounds = (window: { width: number; height: number }, pillWidth: number): PillBounds => ({
  minX: SIDE,
  maxX: Math.max(SIDE, window.width - pillWidth - SIDE),
  minY: TOP,
  maxY: Math.max(TOP, window.height - PILL_HEIGHT - BOTTOM),
});

/** Where a pill goes when the window or its width changes: one at the right edge stays there. */
export const fitPill = ({ x, y }: { x: number; y: number }, previousMaxX: number, bounds: PillBounds) => ({
  x: Math.abs(x - previousMaxX) < 1 ? bounds.maxX : clamp(x, bounds.minX, bounds.maxX),
  y: clamp(y, bounds.minY, bounds.maxY),
});
