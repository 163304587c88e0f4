import { bounds } from './geometry.ts';
import type { PaperStack, SheetStyle, Stop } from './stack.ts';

/** A small sheet, shaded from its top to its foot. */
export function cut(
  stack: PaperStack,
  path: string,
  colours: string | readonly Stop[],
  style: SheetStyle = {},
): void {
  const { top, bottom } = bounds(path);
  const fill = typeof colours === 'string' ? colours : stack.linear(0, top, 0, bottom, colours);
  stack.sheet(path, { fill, lift: 4, seepWidth: 4, ...style });
}

/** A small sheet of foil. */
export function gild(stack: PaperStack, path: string, style: SheetStyle = {}): void {
  const { left, top, right } = bounds(path);
  stack.sheet(path, {
    fill: stack.foil(left, top, Math.max(24, (right - left) * 0.8)),
    lift: 3,
    seep: 0,
    ...style,
  });
}

/** A line drawn on paper with a broad pen. */
export const stroke = (stack: PaperStack, path: string, colour: string, width: number): void => {
  stack.raw(
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
};
