/**
 * The rear sheet is left open: it starts at y 128 and ends at x 128, the front sheet's edges.
 */
export const copyOutline = [
  {
    d: 'M185 128h222a57 57 0 0 1 57 57v222a57 57 0 0 1 -57 57h-222a57 57 0 0 1 -57 -57v-222a57 57 0 0 1 57 -57z',
    stroke: 32,
    filled: false,
  },
  {
    d: 'm383.5 128 .5-24a56.16 56.16 0 0 0-56-56H112a64.19 64.19 0 0 0-64 64v216a56.16 56.16 0 0 0 56 56h24',
    stroke: 32,
    filled: false,
  },
];
