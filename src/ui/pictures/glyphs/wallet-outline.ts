/**
 * The flap is an open path above the body, and the clasp is a filled dot of radius 32 at (368,
 * 288).
 */
export const walletOutline = [
  {
    d: 'M96 144h320a48 48 0 0 1 48 48v192a48 48 0 0 1 -48 48h-320a48 48 0 0 1 -48 -48v-192a48 48 0 0 1 48 -48z',
    stroke: 32,
    filled: false,
  },
  { d: 'M411.36 144v-30A50 50 0 0 0 352 64.9L88.64 109.85A50 50 0 0 0 48 159v49', stroke: 32, filled: false },
  { d: 'M368 320a32 32 0 1 1 32-32 32 32 0 0 1-32 32', filled: true },
];
