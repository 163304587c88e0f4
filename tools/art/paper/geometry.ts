/** A point of an outline: on a smooth curve, or, with a third member, a sharp corner. */
export type Point = readonly [x: number, y: number, corner?: 1];

/** The points of an outline, or their text: in "0,-78 44,-70 8,90*" the star marks a sharp corner. */
export type Shape = readonly Point[] | string;

/** A circle in a chain of circles, such as the head of a cloud. */
export type Disc = readonly [x: number, y: number, radius: number];

const entries = (list: string): string[] => list.trim().split(/\s+/);

export const points = (shape: Shape): readonly Point[] =>
  typeof shape !== 'string'
    ? shape
    : entries(shape).map((entry) => {
        const [x, y] = entry.split(',').map(Number.parseFloat) as [number, number];
        return entry.endsWith('*') ? [x, y, 1] : [x, y];
      });

/** Reads "20,640,56 98,582,40": x, y and radius of each disc. */
export const discs = (list: string): Disc[] =>
  entries(list).map((entry) => entry.split(',').map(Number) as unknown as Disc);

type Vector = readonly [x: number, y: number];

export const radians = (degrees: number): number => (degrees * Math.PI) / 180;
export const between = (from: number, to: number, share: number): number => from + (to - from) * share;
export const round = (value: number): number => Math.round(value * 100) / 100;

/** The item at an index that may run past either end of the list. */
export function around<Item>(list: readonly Item[], index: number): Item {
  return list[(index + list.length) % list.length] as Item;
}

const text = (x: number, y: number): string => `${round(x)} ${round(y)}`;
const length = ([x, y]: Vector): number => Math.hypot(x, y) || 1e-6;
const step = (from: Point | Vector, to: Point | Vector): Vector => [to[0] - from[0], to[1] - from[1]];
const unit = (vector: Vector): Vector => [vector[0] / length(vector), vector[1] / length(vector)];

/** The direction of the circle through a point and both its neighbours. */
function tangent(before: Point, point: Point, after: Point): Vector {
  const arriving = step(before, point);
  const leaving = step(point, after);
  const ratio = length(leaving) / length(arriving);
  return unit([arriving[0] * ratio + leaving[0] / ratio, arriving[1] * ratio + leaving[1] / ratio]);
}

function reflect(direction: Vector, chord: Vector): Vector {
  const [x, y] = unit(chord);
  const along = direction[0] * x + direction[1] * y;
  return [2 * along * x - direction[0], 2 * along * y - direction[1]];
}

const HANDLE = 0.36;

function trace(through: readonly Point[], closed: boolean): string {
  const last = through.length - 1;
  const tangents = through.map((point, index) => {
    if (point[2] || (!closed && (index === 0 || index === last))) return null;
    return tangent(around(through, index - 1), point, around(through, index + 1));
  });
  const [first] = through as readonly [Point];
  let path = `M${text(first[0], first[1])}`;
  for (let index = 0; index < (closed ? through.length : last); index++) {
    const from = around(through, index);
    const to = around(through, index + 1);
    const chord = step(from, to);
    const start = around(tangents, index);
    const end = around(tangents, index + 1);
    if (!start && !end) {
      path += `L${text(to[0], to[1])}`;
      continue;
    }
    const leaving = start ?? reflect(end as Vector, chord);
    const arriving = end ?? reflect(leaving, chord);
    const reach = length(chord) * HANDLE;
    path += `C${text(from[0] + leaving[0] * reach, from[1] + leaving[1] * reach)} ${text(to[0] - arriving[0] * reach, to[1] - arriving[1] * reach)} ${text(to[0], to[1])}`;
  }
  return path + (closed ? 'Z' : '');
}

/** A closed shape through the points. */
export const outline = (shape: Shape): string => trace(points(shape), true);
/** An open line through the points. */
export const line = (shape: Shape): string => trace(points(shape), false);

/** Evenly spaced points along the smooth line through a shape's points. */
export function sample(shape: Shape, steps: number): Vector[] {
  const through = points(shape);
  const last = through.length - 1;
  const at = (index: number): Vector => {
    const [x, y] = around(through, Math.max(0, Math.min(last, index)));
    if (index >= 0 && index <= last) return [x, y];
    const [innerX, innerY] = around(through, index < 0 ? 1 : last - 1);
    return [2 * x - innerX, 2 * y - innerY];
  };
  return Array.from({ length: steps + 1 }, (_, count) => {
    const position = (count / steps) * last;
    const index = Math.min(last - 1, Math.floor(position));
    const t = position - index;
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const spline = (axis: 0 | 1): number =>
      0.5 *
      (2 * b[axis] +
        (c[axis] - a[axis]) * t +
        (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t * t +
        (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t * t * t);
    return [spline(0), spline(1)] as const;
  });
}

/** The unit normal of a sampled line at one of its points. */
export function normalAt(spine: readonly Vector[], index: number): Vector {
  const from = around(spine, Math.max(0, index - 1));
  const to = around(spine, Math.min(spine.length - 1, index + 1));
  const [x, y] = unit(step(from, to));
  return [-y, x];
}

/** A strip along a line, `halfWidth` wide at each share of its length: hair, cloth, feathers. */
export function ribbon(
  spineShape: Shape,
  halfWidth: (share: number) => number,
  { steps = 14, ends = 'pointed' }: { steps?: number; ends?: 'pointed' | 'blunt' } = {},
): string {
  const spine = sample(spineShape, steps);
  const side = (direction: 1 | -1): Point[] =>
    spine.map(([x, y], index) => {
      const [normalX, normalY] = normalAt(spine, index);
      const reach = halfWidth(index / steps) * direction;
      const corner = ends === 'blunt' && (index === 0 || index === steps) ? 1 : undefined;
      return [x + normalX * reach, y + normalY * reach, corner];
    });
  const left = side(1);
  const right = side(-1).reverse();
  if (ends === 'blunt') return outline([...left, ...right]);
  const [startX, startY] = around(spine, 0);
  const [endX, endY] = around(spine, -1);
  return outline([[startX, startY, 1], ...left.slice(1, -1), [endX, endY, 1], ...right.slice(1, -1)]);
}

export function circle(x: number, y: number, radiusX: number, radiusY = radiusX): string {
  const [bowX, bowY] = [radiusX * 0.5523, radiusY * 0.5523];
  const [left, right, top, bottom] = [x - radiusX, x + radiusX, y - radiusY, y + radiusY];
  return (
    `M${text(left, y)}C${text(left, y - bowY)} ${text(x - bowX, top)} ${text(x, top)}` +
    `C${text(x + bowX, top)} ${text(right, y - bowY)} ${text(right, y)}` +
    `C${text(right, y + bowY)} ${text(x + bowX, bottom)} ${text(x, bottom)}` +
    `C${text(x - bowX, bottom)} ${text(left, y + bowY)} ${text(left, y)}Z`
  );
}

export function roundedBox(x: number, y: number, width: number, height: number, radius: number): string {
  const bow = radius * 0.4477;
  const [right, bottom] = [x + width, y + height];
  return (
    `M${text(x + radius, y)}L${text(right - radius, y)}C${text(right - bow, y)} ${text(right, y + bow)} ${text(right, y + radius)}` +
    `L${text(right, bottom - radius)}C${text(right, bottom - bow)} ${text(right - bow, bottom)} ${text(right - radius, bottom)}` +
    `L${text(x + radius, bottom)}C${text(x + bow, bottom)} ${text(x, bottom - bow)} ${text(x, bottom - radius)}` +
    `L${text(x, y + radius)}C${text(x, y + bow)} ${text(x + bow, y)} ${text(x + radius, y)}Z`
  );
}

interface StarShape {
  points?: number;
  /** The inner radius as a share of the outer one. */
  inner?: number;
  turn?: number;
}

const starPoints = (
  x: number,
  y: number,
  radius: number,
  { points = 5, inner = 0.5, turn = 0 }: StarShape,
  hollow: boolean,
): Point[] =>
  Array.from({ length: points * 2 }, (_, index) => {
    const angle = radians(turn - 90 + (index * 180) / points);
    const reach = index % 2 ? radius * inner : radius;
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach, hollow && index % 2 ? undefined : 1];
  });

/** A star with straight edges. */
export const star = (x: number, y: number, radius: number, shape: StarShape = {}): string =>
  outline(starPoints(x, y, radius, shape, false));
/** A star with hollow sides, four-pointed unless told otherwise. */
export const sparkle = (x: number, y: number, radius: number, shape: StarShape = {}): string =>
  outline(starPoints(x, y, radius, { points: 4, inner: 0.34, ...shape }, true));

/** A pointed petal that stands on (x, y) and leans by `angle` degrees, clockwise from upright. */
export function petal(
  x: number,
  y: number,
  size: number,
  halfWidth: number,
  angle = 0,
  { belly = 0.52, tip = 0.2 }: { belly?: number; tip?: number } = {},
): string {
  const [cos, sin] = [Math.cos(radians(angle)), Math.sin(radians(angle))];
  const at = (across: number, up: number): string =>
    text(x + across * halfWidth * cos + up * size * sin, y + across * halfWidth * sin - up * size * cos);
  const shoulder = belly + (1 - belly) * 0.5;
  const neck = belly + (1 - belly) * 0.76;
  return (
    `M${at(0, 0)}C${at(-0.55, 0.07)} ${at(-1, belly * 0.5)} ${at(-1, belly)}` +
    `C${at(-1, shoulder)} ${at(-tip, neck)} ${at(0, 1)}` +
    `C${at(tip, neck)} ${at(1, shoulder)} ${at(1, belly)}C${at(1, belly * 0.5)} ${at(0.55, 0.07)} ${at(0, 0)}Z`
  );
}

/** A petal whose spine bends from one angle at the root to another at the tip. */
export function bentPetal(
  x: number,
  y: number,
  size: number,
  halfWidth: number,
  rootAngle: number,
  tipAngle: number,
): string {
  const steps = 10;
  const spine: Point[] = [[x, y]];
  for (let index = 0; index < steps; index++) {
    const angle = radians(between(rootAngle, tipAngle, ((index + 0.5) / steps) ** 0.8));
    const [lastX, lastY] = around(spine, -1);
    spine.push([lastX + (Math.sin(angle) * size) / steps, lastY - (Math.cos(angle) * size) / steps]);
  }
  return ribbon(spine, (share) => halfWidth * Math.sin(Math.PI * share) ** (share > 0.5 ? 0.9 : 0.75), {
    steps,
  });
}

/** A crescent moon that opens to the right, then turned. */
export function crescent(x: number, y: number, radius: number, turn = 0): string {
  const [tip, inset] = [58, 0.42];
  const [tipX, tipY] = [Math.cos(radians(tip)) - inset, Math.sin(radians(tip))];
  const innerTip = (Math.atan2(tipY, tipX) * 180) / Math.PI;
  const arcPoints = (centre: number, reach: number, from: number): Point[] =>
    [0, 1, 2, 3, 4, 5, 6].map((step) => {
      const angle = radians(between(from, 360 - from, step / 6));
      return [centre + Math.cos(angle) * reach, Math.sin(angle) * reach, step % 6 ? undefined : 1];
    });
  const inner = arcPoints(inset, Math.hypot(tipX, tipY), innerTip).reverse().slice(1, -1);
  return outline(place(rotate([...arcPoints(0, 1, tip), ...inner], turn), x, y, radius));
}

function arc([x, y, radius]: Disc, from: Vector, to: Vector): string {
  const start = Math.atan2(from[1] - y, from[0] - x);
  let end = Math.atan2(to[1] - y, to[0] - x);
  while (end < start) end += Math.PI * 2;
  const pieces = Math.max(1, Math.ceil((end - start) / 1.2));
  const size = (end - start) / pieces;
  const bow = (4 / 3) * Math.tan(size / 4);
  let path = '';
  for (let index = 0; index < pieces; index++) {
    const [a, b] = [start + index * size, start + (index + 1) * size];
    const on = (angle: number, pull: number): string =>
      text(
        x + radius * (Math.cos(angle) - pull * Math.sin(angle)),
        y + radius * (Math.sin(angle) + pull * Math.cos(angle)),
      );
    path += `C${on(a, bow)} ${on(b, -bow)} ${on(b, 0)}`;
  }
  return path;
}

/** Where two neighbouring discs meet, on their upper side. */
function meeting([x0, y0, r0]: Disc, [x1, y1, r1]: Disc): Vector {
  const distance = Math.hypot(x1 - x0, y1 - y0);
  const along = (r0 * r0 - r1 * r1 + distance * distance) / (2 * distance);
  const height = Math.sqrt(Math.max(0, r0 * r0 - along * along));
  const [x, y] = [(x1 - x0) / distance, (y1 - y0) / distance];
  return [x0 + x * along + y * height, y0 + y * along - x * height];
}

function overHeads(heads: readonly Disc[], start: Vector, end: Vector): string {
  const joints = heads.slice(1).map((head, index) => meeting(around(heads, index), head));
  const stops = [start, ...joints, end];
  return heads.map((head, index) => arc(head, around(stops, index), around(stops, index + 1))).join('');
}

/** A floating cloud, listed left to right. Its underside is straight; the outer heads stand on it. */
export function floatingCloud(heads: readonly Disc[], foot: number): string {
  const standing = heads.map(
    (head, index): Disc =>
      index === 0 || index === heads.length - 1 ? [head[0], foot - head[2], head[2]] : head,
  );
  const start: Vector = [around(heads, 0)[0], foot];
  return `M${text(...start)}${overHeads(standing, start, [around(heads, -1)[0], foot])}Z`;
}

/** A bank of clouds that fills everything below it down to `foot`. */
export function cloudBank(heads: readonly Disc[], foot: number): string {
  const [left, right] = [around(heads, 0), around(heads, -1)];
  const start: Vector = [left[0] - left[2], left[1]];
  const end: Vector = [right[0] + right[2], right[1]];
  return `M${text(start[0], foot)}L${text(...start)}${overHeads(heads, start, end)}L${text(end[0], foot)}Z`;
}

export function rotate(shape: Shape, degrees: number): Point[] {
  const [cos, sin] = [Math.cos(radians(degrees)), Math.sin(radians(degrees))];
  return points(shape).map(([x, y, corner]) => [x * cos - y * sin, x * sin + y * cos, corner]);
}
export const place = (shape: Shape, x: number, y: number, scale = 1): Point[] =>
  points(shape).map(([pointX, pointY, corner]) => [pointX * scale + x, pointY * scale + y, corner]);
export const mirror = (shape: Shape, axis = 0): Point[] =>
  points(shape).map(([x, y, corner]) => [2 * axis - x, y, corner]);
/** The right half of a shape, top to bottom, completed by its mirror image. */
export const symmetric = (rightHalf: Shape, axis = 0): Point[] => [
  ...points(rightHalf),
  ...mirror(rightHalf, axis).reverse().slice(1, -1),
];

/** Draws a pair of parts: `side` keeps a shape for the left one and mirrors it for the right one. */
export function eachSide(draw: (side: (shape: Shape) => Point[], sign: -1 | 1) => void): void {
  draw((shape) => place(shape, 0, 0), -1);
  draw(mirror, 1);
}

const NUMBER_PAIR = /(-?\d*\.?\d+)[\s,]+(-?\d*\.?\d+)/g;

/** Moves every point of a finished path, so that light and shadow keep their direction. */
const transform = (path: string, move: (x: number, y: number) => Vector): string =>
  path.replace(NUMBER_PAIR, (_, x: string, y: string) => text(...move(Number(x), Number(y))));

export function turnPath(path: string, degrees: number, centreX: number, centreY: number): string {
  const [cos, sin] = [Math.cos(radians(degrees)), Math.sin(radians(degrees))];
  return transform(path, (x, y) => [
    centreX + (x - centreX) * cos - (y - centreY) * sin,
    centreY + (x - centreX) * sin + (y - centreY) * cos,
  ]);
}
export function bounds(path: string): { left: number; top: number; right: number; bottom: number } {
  const pairs = [...path.matchAll(NUMBER_PAIR)].map((pair) => [Number(pair[1]), Number(pair[2])] as const);
  const xs = pairs.map(([x]) => x);
  const ys = pairs.map(([, y]) => y);
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}
