/*
 * Draws two decorative dividers, mirror images of each other: a tapering line that ends in a star,
 * hidden from screen readers.
 */
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

const divider = (drawing: string) => () => (
  <Svg aria-hidden width={56} height={10}>
    <Path d={drawing} fill={PALETTE.brandLight} />
  </Svg>
);

export const GenderDividerLeft = divider('M0 5l42 -1v2ZM51 0q1 4 5 5q-4 1 -5 5q-1 -4 -5 -5q4 -1 5 -5Z');
export const GenderDividerRight = divider('M56 5l-42 -1v2ZM5 0q1 4 5 5q-4 1 -5 5q-1 -4 -5 -5q4 -1 5 -5Z');
