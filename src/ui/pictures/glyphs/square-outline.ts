/**
 * The last corner's arc ends at (416, 448), where the path began.
 */
export const squareOutline = [
  {
    d: 'M416 448H96a32.09 32.09 0 0 1-32-32V96a32.09 32.09 0 0 1 32-32h320a32.09 32.09 0 0 1 32 32v320a32.09 32.09 0 0 1-32 32',
    stroke: 32,
    filled: false,
  },
];
