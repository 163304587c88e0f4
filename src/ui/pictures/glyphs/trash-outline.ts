/**
 * The bin narrows from 288 units at y 112 to 248 at y 432. The last path holds handle and ribs.
 */
export const trashOutline = [
  {
    d: 'm112 112 20 320c.95 18.49 14.4 32 32 32h184c17.67 0 30.87-13.51 32-32l20-320',
    stroke: 32,
    filled: false,
  },
  { d: 'M80 112h352', stroke: 32, filled: true },
  {
    d: 'M192 112V72h0a23.93 23.93 0 0 1 24-24h80a23.93 23.93 0 0 1 24 24h0v40M256 176v224M184 176l8 224M328 176l-8 224',
    stroke: 32,
    filled: false,
  },
];
