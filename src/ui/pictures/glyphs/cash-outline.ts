/**
 * The note spans y 80 to 336, with two lines below it. The last path rounds its four corners with
 * arcs of radius 80.
 */
export const cashOutline = [
  {
    d: 'M48 80h416a16 16 0 0 1 16 16v224a16 16 0 0 1 -16 16h-416a16 16 0 0 1 -16 -16v-224a16 16 0 0 1 16 -16z',
    stroke: 32,
    filled: false,
  },
  { d: 'M64 384h384M96 432h320', stroke: 32, filled: false },
  { d: 'M176 208a80 80 0 1 0 160 0a80 80 0 1 0 -160 0', stroke: 32, filled: false },
  {
    d: 'M480 160a80 80 0 0 1-80-80M32 160a80 80 0 0 0 80-80M480 256a80 80 0 0 0-80 80M32 256a80 80 0 0 1 80 80',
    stroke: 32,
    filled: false,
  },
];
