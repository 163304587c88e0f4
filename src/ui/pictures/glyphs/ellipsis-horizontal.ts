/**
 * Three filled dots of radius 48, with centres 160 units apart.
 */
export const ellipsisHorizontal = [
  { d: 'M208 256a48 48 0 1 0 96 0a48 48 0 1 0 -96 0', filled: true },
  { d: 'M368 256a48 48 0 1 0 96 0a48 48 0 1 0 -96 0', filled: true },
  { d: 'M48 256a48 48 0 1 0 96 0a48 48 0 1 0 -96 0', filled: true },
];
