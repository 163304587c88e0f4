/**
 * An arc of radius 160 around (256, 294), with a separate arrowhead.
 */
export const refresh = [
  { d: 'M320 146s24.36-12-64-12a160 160 0 1 0 160 160', stroke: 32, filled: false },
  { d: 'm256 58 80 80-80 80', stroke: 32, filled: false },
];
