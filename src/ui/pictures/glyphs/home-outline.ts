/**
 * The walls' path also cuts the doorway, which is open below from x 192 to 320.
 */
export const homeOutline = [
  {
    d: 'M80 212v236a16 16 0 0 0 16 16h96V328a24 24 0 0 1 24-24h80a24 24 0 0 1 24 24v136h96a16 16 0 0 0 16-16V212',
    stroke: 32,
    filled: false,
  },
  { d: 'M480 256 266.89 52c-5-5.28-16.69-5.34-21.78 0L32 256M400 179V64h-48v69', stroke: 32, filled: false },
];
