/**
 * The line stops at (448, 352), just inside the arrowhead's corner, (464, 368).
 */
export const trendingDownOutline = [
  { d: 'M352 368h112V256', stroke: 32, filled: false },
  {
    d: 'm48 144 121.37 121.37a32 32 0 0 0 45.26 0l50.74-50.74a32 32 0 0 1 45.26 0L448 352',
    stroke: 32,
    filled: false,
  },
];
