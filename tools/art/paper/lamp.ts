/*
 * Draws a moon as two sheets: a pale full disc, then a gold lit shape on top whose inner edge
 * moves from right to left as the share grows. The crown adds foil rays beneath the same moon at
 * full share.
 */
import { circle, outline, type Point, radians } from './geometry.ts';
import type { PaperStack } from './stack.ts';
import { rays } from './things.ts';

/** The lamp as a moon that fills from its right side: share 0 is new, 1 is full. */
export function waxingMoon(stack: PaperStack, x: number, y: number, radius: number, share: number): void {
  stack.sheet(circle(x, y, radius), {
    fill: stack.radial(x - radius * 0.2, y - radius * 0.2, radius * 1.2, ['#E9DBFF', '#CDB4F5']),
    lift: 5,
    leak: '#FFD0B0',
    leakStrength: 0.3 + share * 0.5,
    leakWidth: 10,
  });
  const side = (reach: number, downwards: boolean): Point[] =>
    Array.from({ length: 9 }, (_, index): Point => {
      const angle = radians(-90 + (downwards ? index : 8 - index) * 22.5);
      return [x + Math.cos(angle) * reach, y + Math.sin(angle) * radius, index % 8 ? undefined : 1];
    });
  // The inner edge reaches radius * (1 - 2 * share): for radius 40, a share of 0.25 gives 20 to
  // the right, 0.5 a straight line, 0.75 20 to the left. The slice drops the tips, which the outer
  // edge already holds.
  const lit = [...side(radius, true), ...side(radius * (1 - 2 * share), false).slice(1, -1)];
  stack.sheet(share > 0.97 ? circle(x, y, radius) : outline(lit), {
    fill: stack.radial(x, y, radius * 1.05, ['#FFFFFF', '#FFF0BE', '#FFCB5E']),
    lift: 4,
    seep: 0.5,
    shadowColour: '#A4541A',
  });
}

/** A full moon in a crown of foil rays. */
export function crownedMoon(stack: PaperStack, x: number, y: number, radius: number): void {
  stack.group(`translate(${x} ${y})`, () => rays(stack, 20, radius - 10, 58, 11));
  waxingMoon(stack, x, y, radius, 1);
}
