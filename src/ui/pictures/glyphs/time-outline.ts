/**
 * The hands meet at (256, 272), 16 units below the ring's centre.
 */
export const timeOutline = [
  {
    d: 'M256 64C150 64 64 150 64 256s86 192 192 192 192-86 192-192S362 64 256 64Z',
    stroke: 32,
    filled: false,
  },
  { d: 'M256 128v144h96', stroke: 32, filled: false },
];
