/**
 * The slash ends on the ring: 147.08 × √2 is its radius, 208.
 */
export const banOutline = [
  { d: 'M48 256a208 208 0 1 0 416 0a208 208 0 1 0 -416 0', stroke: 32, filled: false },
  { d: 'm108.92 108.92 294.16 294.16', stroke: 32, filled: false },
];
