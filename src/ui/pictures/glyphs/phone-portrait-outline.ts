/**
 * The second path hangs the notch from the top edge, between x 176 and 336, down to y 40.
 */
export const phonePortraitOutline = [
  {
    d: 'M176 16h160a48 48 0 0 1 48 48v384a48 48 0 0 1 -48 48h-160a48 48 0 0 1 -48 -48v-384a48 48 0 0 1 48 -48z',
    stroke: 32,
    filled: false,
  },
  {
    d: 'M176 16h24a8 8 0 0 1 8 8h0a16 16 0 0 0 16 16h64a16 16 0 0 0 16-16h0a8 8 0 0 1 8-8h24',
    stroke: 32,
    filled: false,
  },
];
