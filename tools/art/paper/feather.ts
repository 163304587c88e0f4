/*
 * Draws a feather by sampling its spine once and building two vanes, a pressed quill line and, if
 * a stem is given, a foil quill from those points. Each vane runs out along its own edge and
 * returns along the shared spine, so the halves meet without a gap. The parts go onto the stack in
 * call order.
 */
import { mix } from './colour.ts';
import { around, line, normalAt, outline, type Point, ribbon, type Shape, sample } from './geometry.ts';
import type { ColourPair } from './sky.ts';
import type { PaperStack } from './stack.ts';

interface FeatherStyle {
  colours?: ColourPair;
  /** The tone of the shaded half. */
  deep?: string;
  /** Where the bare quill ends, when it has one. */
  stem?: readonly [x: number, y: number];
  quill?: number;
}

const STEPS = 20;

/** A vane in two tones with cut barbs, on a quill of foil. */
export function feather(
  stack: PaperStack,
  spineShape: Shape,
  halfWidth: number,
  { colours = ['#FFFFFF', '#FFE3C0'], deep = '#F0A060', stem, quill = 3 }: FeatherStyle = {},
): void {
  const spine = sample(spineShape, STEPS);
  const [start, end] = [around(spine, 0), around(spine, -1)];
  const vane = (side: 1 | -1, width: number, barbs: readonly number[]): string => {
    const edge: Point[] = [[start[0], start[1], 1]];
    for (let index = 1; index < STEPS; index++) {
      const [x, y] = around(spine, index);
      const [normalX, normalY] = normalAt(spine, index);
      const [alongX, alongY] = [normalY, -normalX];
      // Widest near step 8 of 20 and narrower towards both ends. The cap at 1 keeps the sine from
      // turning negative, where a fractional power gives NaN.
      const swell = Math.sin(Math.PI * Math.min(1, (index / STEPS) * 0.97 + 0.02) ** 0.8) ** 0.7;
      const reach = halfWidth * width * swell * side;
      const isCut = barbs.includes(index);
      edge.push([x + normalX * reach, y + normalY * reach, isCut ? 1 : undefined]);
      if (!isCut) continue;
      const notch = halfWidth * 0.3;
      // The notch goes in to 35% of the reach and back towards the start: 6 units for a half width
      // of 20. Corners keep its sides straight.
      edge.push([
        x + normalX * reach * 0.35 - alongX * notch,
        y + normalY * reach * 0.35 - alongY * notch,
        1,
      ]);
      edge.push([x + normalX * reach * 0.98 + alongX * 2.5, y + normalY * reach * 0.98 + alongY * 2.5, 1]);
    }
    const back = spine.slice(1, -1).reverse();
    return outline([...edge, [end[0], end[1], 1], ...back]);
  };
  const shade = (pair: ColourPair): string => stack.linear(start[0], start[1], end[0], end[1], pair);
  stack.sheet(vane(1, 1, [6, 11]), { fill: shade(colours), lift: 5, seep: 0.5, seepWidth: 6 });
  stack.sheet(vane(-1, 0.8, [9, 14]), {
    fill: shade([mix(...colours, 0.45), mix(colours[1], deep, 0.35)]),
    lift: 3,
    seep: 0.5,
    seepWidth: 6,
  });
  stack.press(line(stem ? [stem, ...spine] : spine), { width: quill, silhouette: true });
  if (!stem) return;
  // With a quill of 3 the strip widens from 3 at the stem to 5.4 at spine step 3, overlapping the
  // vane's root.
  const bare = ribbon([stem, start, around(spine, 3)], (share) => quill * (0.5 + 0.4 * share), {
    steps: 6,
    ends: 'blunt',
  });
  stack.sheet(bare, { fill: stack.foil(), lift: 2 });
}
