/**
 * The A's apex is at (368, 224) and its crossbar at y 384.
 */
export const languageOutline = [
  {
    d: 'M48 112h288M192 64v48M272 448l96-224 96 224M301.5 384h133M281.3 112S257 206 199 277 80 384 80 384',
    stroke: 32,
    filled: false,
  },
  { d: 'M256 336s-35-27-72-75-56-85-56-85', stroke: 32, filled: false },
];
