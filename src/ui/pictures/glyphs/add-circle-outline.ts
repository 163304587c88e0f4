/**
 * A ring of radius 192 around a plus with 160-unit bars.
 */
export const addCircleOutline = [
  {
    d: 'M448 256c0-106-86-192-192-192S64 150 64 256s86 192 192 192 192-86 192-192Z',
    stroke: 32,
    filled: false,
  },
  { d: 'M256 176v160M336 256H176', stroke: 32, filled: false },
];
