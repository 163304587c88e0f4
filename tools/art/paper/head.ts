import { type Point, place, rotate, type Shape } from './geometry.ts';
import type { PaperStack } from './stack.ts';

/** Where a head stands in its figure. */
export interface HeadPlace {
  x: number;
  y: number;
  tilt: number;
  scale: number;
}

/** The place of a head whose pupils lie on two given points. */
export function headBetween(
  left: readonly [number, number],
  right: readonly [number, number],
  spread = 55,
): HeadPlace {
  const [acrossX, acrossY] = [right[0] - left[0], right[1] - left[1]];
  return {
    x: (left[0] + right[0]) / 2,
    y: (left[1] + right[1]) / 2,
    tilt: (Math.atan2(acrossY, acrossX) * 180) / Math.PI,
    scale: Math.hypot(acrossX, acrossY) / (2 * spread),
  };
}

/** Points of the head in the space of the figure. */
export const onHead = ({ x, y, tilt, scale }: HeadPlace, shape: Shape): Point[] =>
  place(rotate(shape, tilt), x, y, scale);

export const drawHead = (stack: PaperStack, { x, y, tilt, scale }: HeadPlace, draw: () => void): void => {
  stack.group(`translate(${x} ${y}) rotate(${tilt}) scale(${scale})`, draw);
};
