/**
 * The upper arrow's tip is at x 416, the lower one's at 96.
 */
export const swapHorizontalOutline = [
  {
    d: 'm304 48 112 112-112 112M398.87 160H96M208 464 96 352l112-112M114 352h302',
    stroke: 32,
    filled: false,
  },
];
