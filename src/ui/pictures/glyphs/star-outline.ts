/**
 * Ten corners make five tips; Z draws the last edge.
 */
export const starOutline = [
  { d: 'M480 208H308L256 48l-52 160H32l140 96-54 160 138-100 138 100-54-160Z', stroke: 32, filled: false },
];
