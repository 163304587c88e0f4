/**
 * The second path joins three parts: the handle above y 128, the belt at 240 and the clasp below
 * it.
 */
export const briefcaseOutline = [
  {
    d: 'M80 128h352a48 48 0 0 1 48 48v224a48 48 0 0 1 -48 48h-352a48 48 0 0 1 -48 -48v-224a48 48 0 0 1 48 -48z',
    stroke: 32,
    filled: false,
  },
  {
    d: 'M144 128V96a32 32 0 0 1 32-32h160a32 32 0 0 1 32 32v32M480 240H32M320 240v24a8 8 0 0 1-8 8H200a8 8 0 0 1-8-8v-24',
    stroke: 32,
    filled: false,
  },
];
