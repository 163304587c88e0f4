/**
 * The dots have radius 26 and centres 90 apart, at x 166, 256 and 346. Being filled, they name no
 * stroke.
 */
export const ellipsisHorizontalCircleOutline = [
  { d: 'M230 256a26 26 0 1 0 52 0a26 26 0 1 0 -52 0', filled: true },
  { d: 'M320 256a26 26 0 1 0 52 0a26 26 0 1 0 -52 0', filled: true },
  { d: 'M140 256a26 26 0 1 0 52 0a26 26 0 1 0 -52 0', filled: true },
  {
    d: 'M448 256c0-106-86-192-192-192S64 150 64 256s86 192 192 192 192-86 192-192Z',
    stroke: 32,
    filled: false,
  },
];
