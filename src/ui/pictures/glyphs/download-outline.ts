/**
 * The tray's top is open from x 176 to 336, where the arrow enters.
 */
export const downloadOutline = [
  {
    d: 'M336 176h40a40 40 0 0 1 40 40v208a40 40 0 0 1-40 40H136a40 40 0 0 1-40-40V216a40 40 0 0 1 40-40h40',
    stroke: 32,
    filled: false,
  },
  { d: 'm176 272 80 80 80-80M256 48v288', stroke: 32, filled: false },
];
