/**
 * Two rings of radius 128 and 64 share the centre (256, 160). The tails are open paths that start
 * at the outer ring.
 */
export const ribbonOutline = [
  { d: 'M128 160a128 128 0 1 0 256 0a128 128 0 1 0 -256 0', stroke: 32, filled: false },
  {
    d: 'M143.65 227.82 48 400l86.86-.42a16 16 0 0 1 13.82 7.8L192 480l88.33-194.32',
    stroke: 32,
    filled: false,
  },
  { d: 'M366.54 224 464 400l-86.86-.42a16 16 0 0 0-13.82 7.8L320 480l-64-140.8', stroke: 32, filled: false },
  { d: 'M192 160a64 64 0 1 0 128 0a64 64 0 1 0 -128 0', stroke: 32, filled: false },
];
