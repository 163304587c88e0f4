import { gild } from '../../paper/cut.ts';
import { petal, roundedBox, sparkle } from '../../paper/geometry.ts';
import type { ColourPair } from '../../paper/sky.ts';
import { PaperStack } from '../../paper/stack.ts';
import { HEIGHT, MIDDLE, sheet, WIDTH } from './kit.ts';

export type Scene = (stack: PaperStack) => void;

/** The sheets round the window, the inner one first. */
export type Mount = readonly [inner: ColourPair, outer: ColourPair];

/** A pointed arch on a level sill, so many pixels inside the card's edge. */
function arch(inset: number): string {
  const [left, right, top, sill] = [inset, WIDTH - inset, inset, HEIGHT - inset - 22];
  return (
    `M${left} ${sill}L${left} ${top + 112}C${left} ${top + 16} ${MIDDLE - 44} ${top + 34} ${MIDDLE} ${top}` +
    `C${MIDDLE + 44} ${top + 34} ${right} ${top + 16} ${right} ${top + 112}L${right} ${sill}Z`
  );
}

/** A scene behind its window. The arch and the lotus on the sill tell up from down on every card. */
export function framed(scene: Scene, [inner, outer]: Mount): PaperStack {
  const stack = new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain: 0.07, shadowColour: '#24094E' });
  scene(stack);
  const page = roundedBox(-30, -30, WIDTH + 60, HEIGHT + 60, 4);
  sheet(stack, page + arch(23), inner, { lift: 5 });
  sheet(stack, page + arch(16), outer, { lift: 3, edge: 0.3 });
  stack.press(arch(15), { width: 2.4 });
  for (const x of [38, WIDTH - 38]) stack.hole(sparkle(x, 36, 12), 4);
  for (const angle of [-76, 76, -38, 38, 0])
    gild(stack, petal(MIDDLE, HEIGHT - 16, 40 - Math.abs(angle) / 20, 9, angle), { lift: 2 });
  return stack;
}
