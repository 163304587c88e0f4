/**
 * Three rings of radius 48. The links start and end on the rings' edges, so no line enters a ring.
 */
export const shareSocialOutline = [
  { d: 'M80 256a48 48 0 1 0 96 0a48 48 0 1 0 -96 0', stroke: 32, filled: false },
  { d: 'M336 112a48 48 0 1 0 96 0a48 48 0 1 0 -96 0', stroke: 32, filled: false },
  { d: 'M336 400a48 48 0 1 0 96 0a48 48 0 1 0 -96 0', stroke: 32, filled: false },
  { d: 'm169.83 279.53 172.34 96.94M342.17 135.53l-172.34 96.94', stroke: 32, filled: false },
];
