/**
 * Four separate corner brackets between 64 and 448, rounded by 56.
 */
export const scanOutline = [
  {
    d: 'M336 448h56a56 56 0 0 0 56-56v-56M448 176v-56a56 56 0 0 0-56-56h-56M176 448h-56a56 56 0 0 1-56-56v-56M64 176v-56a56 56 0 0 1 56-56h56',
    stroke: 32,
    filled: false,
  },
];
