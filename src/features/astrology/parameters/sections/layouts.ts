// The boxes and the text styles of the tables' columns, as style classes.

const text = (size: number, color: string, more = '') => `text-[${size}px] text-[${color}] ${more}`.trim();
/**
 * Makes the classes of a column of fixed width: box(88) gives 'w-[88px] px-1'.
 */
const box = (width: number) => `w-[${width}px] px-1`;
const REST = 'flex-1 px-1';
/**
 * One constant both writes the alignment into the cell classes and finds it again in
 * getAlignFromClassName, so the two can't drift apart.
 */
const RIGHT = 'text-right';

const INK = '#2B2F35';
const SIGN = '#7000FF';
const CUSP = '#0062FF';
const MUTED = '#585C62';

const HOUSE_CELL = text(10, '#6F6E7F', 'font-semibold');
const CUSP_CELL = text(12, CUSP);
const ASPECT_CELLS = [text(12, INK), text(12, '#6C5A00', 'font-medium'), text(12, INK)];
const OVERLAY_CELLS = [text(12, INK), text(12, SIGN), text(11, INK)];

/**
 * Boxes and cells are matched by position, so lists used together need equal length and order.
 * These widths add up to 88 + 96 + 64 + 47 = 295 px.
 */
export const SIGN_PLACEMENT_BOXES = [box(88), box(96), box(64), box(47)];
export const NATAL_CONTACT_BOXES = [box(88), box(96), box(88), box(47)];
export const SIGN_PLACEMENT_CELLS = [
  text(12, INK),
  text(12, SIGN, RIGHT),
  text(10, '#212121', `font-medium ${RIGHT}`),
  text(12, INK, RIGHT),
];

/**
 * The fourth column shrinks to a transparent pixel, which keeps four columns where no retrograde
 * mark is shown.
 */
export const PLAIN_OVERLAY_BOXES = [box(92), box(112), REST, 'w-[1px]'];
export const PLAIN_OVERLAY_CELLS = [...OVERLAY_CELLS, 'text-[1px] text-transparent'];
export const RETROGRADE_OVERLAY_BOXES = [box(92), box(112), REST, box(47)];
export const RETROGRADE_OVERLAY_CELLS = [...OVERLAY_CELLS, text(12, INK, RIGHT)];

export const NATAL_HOUSE_CELLS = [HOUSE_CELL, CUSP_CELL, text(11, INK), text(11, INK)];
export const HOUSE_CELLS = [HOUSE_CELL, CUSP_CELL, text(11, INK), text(11, INK, RIGHT)];
export const SOLAR_RETURN_HOUSE_CELLS = [
  HOUSE_CELL,
  text(11, CUSP),
  text(11, INK),
  text(11, INK),
  text(11, SIGN),
  text(11, INK, RIGHT),
];

export const OWN_ASPECT_CELLS = [...ASPECT_CELLS, text(12, MUTED)];
export const PAIR_ASPECT_CELLS = [...ASPECT_CELLS, text(11, MUTED), text(11, MUTED)];

/**
 * Looks for substrings, and right wins over center. A class name that is missing or names neither
 * gives 'left'.
 */
export function getAlignFromClassName(className = '') {
  if (className.includes(RIGHT)) return 'right';
  return className.includes('text-center') ? 'center' : 'left';
}

/** A header is aligned like the cells under it. */
export const getHeaderTextClassName = (cellClassName?: string) =>
  text(12, MUTED, `font-medium text-${getAlignFromClassName(cellClassName)}`);
