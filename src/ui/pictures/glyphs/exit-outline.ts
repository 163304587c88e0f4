/**
 * The frame's right side is open from y 176 to 336 for the arrow.
 */
export const exitOutline = [
  {
    d: 'M320 176v-40a40 40 0 0 0-40-40H88a40 40 0 0 0-40 40v240a40 40 0 0 0 40 40h192a40 40 0 0 0 40-40v-40M384 176l80 80-80 80M191 256h273',
    stroke: 32,
    filled: false,
  },
];
