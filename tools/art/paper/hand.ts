import { SKIN, type Skin } from './face.ts';
import {
  around,
  between,
  normalAt,
  outline,
  type Point,
  place,
  points,
  rotate,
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

/**
 * Each pose has its wrist on the origin, its fingers to the right and its thumb above. `near` runs from the upper side
 * of the wrist to the lower one and is cut in one piece with the forearm; the `far` fingers lie behind it.
 */
const POSES = {
  open: {
    near: '18,-29 42,-43 64,-52 82,-59 90,-53 85,-44 69,-34 64,-20 78,-8 116,-1 144,-6 153,-1 148,8 118,19 78,25 40,28',
    far: ['40,-14 92,-22 120,-39', '44,-6 104,-13 138,-31', '50,4 112,-3 151,-19'],
  },
  pinching: {
    near: '20,-31 50,-41 78,-41 100,-39 107,-32 100,-24 78,-22 62,-16 64,-5 84,-2 102,-9 112,-23 121,-25 124,-16 114,5 92,21 62,28 30,27',
    far: ['50,16 100,30 134,22', '50,12 106,18 138,-2', '50,6 104,5 132,-20'],
  },
  resting: {
    near: '20,-29 46,-42 72,-48 88,-48 91,-40 80,-33 66,-26* 104,-23 138,-16 145,-8 137,-2 106,-5 84,-4* 82,16 70,33 34,30',
    far: ['50,22 92,29 120,37', '50,12 100,17 138,25', '50,0 104,3 148,10'],
  },
} as const;

const WRIST = 21;

export interface Hand {
  pose: keyof typeof POSES;
  wrist: readonly [x: number, y: number];
  /** Where the fingers point, in degrees clockwise from the right. Keep it within 30 of the forearm. */
  direction: number;
  /** The mirror image, for an arm on the left of the picture that reaches outwards. */
  isMirrored?: boolean;
  scale?: number;
  skin?: Skin;
}

/** A hand and the bare end of its forearm, which points in the given direction. */
export function hand(stack: PaperStack, style: Hand, forearm = style.direction): void {
  const { pose, wrist, direction, isMirrored = false, scale = 1, skin = SKIN.light } = style;
  const laid = (shape: Shape, angle = direction): Point[] => {
    const sided = points(shape).map(([x, y, corner]): Point => [x, isMirrored ? -y : y, corner]);
    return place(rotate(sided, angle), ...wrist, scale);
  };
  const [[fromX, fromY], [toX, toY]] = laid('-70,20 110,-20') as [Point, Point];
  const paper = (colours: readonly string[]): SheetStyle => ({
    fill: stack.linear(fromX, fromY, toX, toY, colours),
    lift: 2.5,
    shadowColour: '#5A1E30',
    seep: 0.25,
    seepWidth: 4,
    seepColour: skin.light,
    edge: 0.5,
  });
  for (const spine of POSES[pose].far)
    stack.sheet(finger(laid(spine), 12 * scale, 7.5 * scale), paper([skin.shade, skin.edge, skin.middle]));
  const joint = (direction + forearm) / 2;
  const piece = [
    ...laid('-96,-31* -44,-24', forearm),
    ...laid([[-6, -WRIST]], joint),
    ...laid(POSES[pose].near),
    ...laid([[-2, WRIST]], joint),
    ...laid('-44,25 -96,31*', forearm),
  ];
  stack.sheet(outline(piece), paper([skin.edge, skin.middle, skin.light]));
}
