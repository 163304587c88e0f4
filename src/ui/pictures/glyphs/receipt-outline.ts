/**
 * The second path starts at (480, 272), just where the first ends, so the two meet on the paper's
 * right edge.
 */
export const receiptOutline = [
  {
    d: 'M160 336V48l32 16 32-16 31.94 16 32.37-16L320 64l31.79-16 31.93 16L416 48l32.01 16L480 48v224',
    stroke: 32,
    filled: false,
  },
  {
    d: 'M480 272v112a80 80 0 0 1-80 80 80 80 0 0 1-80-80v-48H48a15.86 15.86 0 0 0-16 16c0 64 6.74 112 80 112h288',
    stroke: 32,
    filled: false,
  },
  { d: 'M224 144h192M288 224h128', stroke: 32, filled: false },
];
