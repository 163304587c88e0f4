/**
 * The 60-unit stroke also covers the inside of the small 48 by 20 box.
 */
export const cardOutline = [
  {
    d: 'M104 96h304a56 56 0 0 1 56 56v208a56 56 0 0 1 -56 56h-304a56 56 0 0 1 -56 -56v-208a56 56 0 0 1 56 -56z',
    stroke: 32,
    filled: false,
  },
  { d: 'M48 192h416M128 300h48v20h-48z', stroke: 60, filled: false },
];
