import { mix } from './colour.ts';
import { outline, type Point, points, ribbon, type Shape } from './geometry.ts';
import type { PaperStack, SheetStyle } from './stack.ts';

/** The one light of a figure: what it holds. */
export interface Lamp {
  x: number;
  y: number;
  reach: number;
  /** The colour of paper right beside the lamp, and of paper far from it. */
  near: string;
  far: string;
}

/** The colour of one sheet, bright and warm near the lamp, deep and cool far from it. */
export const lit = (stack: PaperStack, { x, y, reach, near, far }: Lamp, colour: string): string =>
  stack.radial(x, y, reach, [
    [near, 0.12],
    [mix(colour, near, 0.7), 0.34],
    [mix(colour, near, 0.3), 0.56],
    [colour, 0.8],
    [mix(colour, far, 0.24), 1],
  ]);

interface Pleat {
  spine: Shape;
  halfWidth: number;
  colour: string;
}

/** A sheet of cloth with pleats that open from its first to its last point. */
export function pleated(
  stack: PaperStack,
  lamp: Lamp,
  shape: Shape,
  colour: string,
  pleats: readonly Pleat[],
  style: SheetStyle = {},
): void {
  const art = pleats.map(({ spine, halfWidth, colour: tone }) =>
    stack.sheetMarkup(
      ribbon(spine, (share) => halfWidth * (0.1 + 0.9 * share), { steps: 10, ends: 'blunt' }),
      { fill: lit(stack, lamp, tone), lift: 4, shadow: 0.3, seepWidth: 5 },
    ),
  );
  stack.sheet(outline(shape), {
    fill: lit(stack, lamp, colour),
    lift: 9,
    seep: 0.5,
    art: art.join(''),
    ...style,
  });
}

/** Pleats between two edges of a cloth, as evenly as hands fold them. */
export function pleatsBetween(
  first: Shape,
  last: Shape,
  colours: readonly string[],
  halfWidth: number,
): Pleat[] {
  const [from, to] = [points(first), points(last)];
  return colours.map((colour, index) => {
    const share = (index + 0.5) / colours.length;
    const spine = from.map(([x, y], step): Point => {
      const [endX, endY] = to[step] ?? [x, y];
      return [x + (endX - x) * share, y + (endY - y) * share];
    });
    return { spine, halfWidth: halfWidth * (index % 2 ? 1.1 : 0.9), colour };
  });
}
