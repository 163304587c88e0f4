/**
 * The arrow leaves through a gap from y 176 to 336.
 */
export const logOutOutline = [
  {
    d: 'M304 336v40a40 40 0 0 1-40 40H104a40 40 0 0 1-40-40V136a40 40 0 0 1 40-40h152c22.09 0 48 17.91 48 40v40M368 336l80-80-80-80M176 256h256',
    stroke: 32,
    filled: false,
  },
];
