import { type Point, radians } from './geometry.ts';

interface CollarShape {
  lobes?: number;
  /** How far the ring reaches round the neck on each side, in degrees. */
  span?: number;
  /** How far the lobes sink over the shoulders at `reference` from the neck. */
  drop?: number;
  reference?: number;
  neck?: number;
}

/** The place of a collar's sheet at an angle round the neck, bent over the shoulders. */
export function onCollar(
  [neckX, neckY]: readonly [number, number],
  radius: number,
  angle: number,
  { drop = 84, reference = 210 }: CollarShape = {},
): readonly [number, number] {
  const across = Math.sin(radians(angle)) * radius;
  return [
    neckX + across,
    neckY + Math.cos(radians(angle)) * radius * 0.92 + (Math.abs(across) / reference) ** 2 * drop,
  ];
}

export const lobeAngles = ({ lobes = 7, span = 100 }: CollarShape = {}): number[] =>
  Array.from({ length: lobes }, (_, index) => span - ((span * 2) / lobes) * (index + 0.5));

/** A ring of pointed lobes round the neck. Cut it two or three times with a smaller radius. */
export function collar(neck: readonly [number, number], radius: number, shape: CollarShape = {}): Point[] {
  const { lobes = 7, span = 100, neck: opening = 62 } = shape;
  const points: Point[] = [];
  const add = (angle: number, reach: number, corner?: 1): void => {
    points.push([...onCollar(neck, radius * reach, angle, shape), corner]);
  };
  for (const angle of lobeAngles(shape)) {
    const half = span / lobes;
    add(angle + half, 0.84, 1);
    add(angle + half * 0.72, 0.95);
    add(angle + half * 0.34, 1);
    add(angle, 1.1, 1);
    add(angle - half * 0.34, 1);
    add(angle - half * 0.72, 0.95);
  }
  add(-span, 0.84, 1);
  const [x, y] = neck;
  points.push([x - opening, y - 6, 1], [x, y + opening * 0.65], [x + opening, y - 6, 1]);
  return points;
}
