/**
 * The ridges end on the frame: one at its left edge, x 48, the other at its bottom and right
 * edges.
 */
export const imageOutline = [
  {
    d: 'M96 80h320a48 48 0 0 1 48 48v256a48 48 0 0 1 -48 48h-320a48 48 0 0 1 -48 -48v-256a48 48 0 0 1 48 -48z',
    stroke: 32,
    filled: false,
  },
  { d: 'M304 176a32 32 0 1 0 64 0a32 32 0 1 0 -64 0', stroke: 32, filled: false },
  {
    d: 'm304 335.79-90.66-90.49a32 32 0 0 0-43.87-1.3L48 352M224 432l123.34-123.34a32 32 0 0 1 43.11-2L464 368',
    stroke: 32,
    filled: false,
  },
];
