import { SKIN, type Skin } from './face.ts';
import {
  around,
  between,
  mirror,
  normalAt,
  outline,
  type Point,
  place,
  type Shape,
  sample,
} from './geometry.ts';
import type { PaperStack, SheetStyle } from './stack.ts';

/** A strip with a round tip. */
export function finger(spine: Shape, rootRadius: number, tipRadius: number): string {
  const steps = 12;
  const points = sample(spine, steps);
  const side = (direction: 1 | -1): Point[] =>
    points.map(([x, y], index) => {
      const [normalX, normalY] = normalAt(points, index);
      const reach = between(rootRadius, tipRadius, index / steps) * direction;
      return [x + normalX * reach, y + normalY * reach, index === 0 ? 1 : undefined];
    });
  const [endX, endY] = around(points, -1);
  const [normalX, normalY] = normalAt(points, steps);
  const tip = (
    [
      [0.72, 0.72],
      [0, 1],
      [-0.72, 0.72],
    ] as const
  ).map(
    ([across, along]): Point => [
      endX + (normalX * across + normalY * along) * tipRadius,
      endY + (normalY * across - normalX * along) * tipRadius,
    ],
  );
  return outline([...side(1), ...tip, ...side(-1).reverse()]);
}

/** From the little finger up to the first: the length of each. */
const FINGERS = [92, 110, 121, 120];

interface HandStyle {
  skin?: Skin;
  turn?: number;
  scale?: number;
  /** Fingers to the left instead of the right. */
  left?: boolean;
  /** Draws the held thing, between fingers and thumb. */
  holds?: () => void;
}

/** One hand serves everywhere: the wrist at (x, y) under a gold cuff, the fingers to the right. */
export function hand(
  stack: PaperStack,
  x: number,
  y: number,
  { skin = SKIN.light, turn = 0, scale = 1, left = false, holds }: HandStyle = {},
): void {
  const sign = left ? -1 : 1;
  const facing = (shape: Shape): Point[] => (left ? mirror(shape) : place(shape, 0, 0));
  const paper: SheetStyle = {
    fill: stack.linear(-10 * sign, -40, 130 * sign, 40, [skin.edge, skin.light]),
    lift: 3,
    shadowColour: '#5A1E30',
    seep: 0.3,
    seepWidth: 5,
    seepColour: skin.light,
  };
  stack.group(`translate(${x} ${y}) rotate(${turn}) scale(${scale})`, () => {
    FINGERS.forEach((length, index) => {
      const row = FINGERS.length - 1 - index;
      const spine: Point[] = [
        [24, -22 + row * 17],
        [70, -6 + row * 16],
        [30 + 0.8 * length, -5 + row * 14],
      ];
      stack.sheet(finger(facing(spine), 10.5, 8.5), paper);
    });
    stack.sheet(outline(facing('-8,-50* 40,-40 64,-16 66,14 50,46 -8,44*')), paper);
    holds?.();
    stack.sheet(finger(facing('16,-34 50,-36 82,-26'), 11, 8.5), paper);
    const cuff = facing('-30,-62* 4,-56* 14,0 4,58* -28,56* -20,0');
    stack.sheet(outline(cuff), { fill: stack.foil(-20 * sign, -60, 120), lift: 5 });
  });
}
