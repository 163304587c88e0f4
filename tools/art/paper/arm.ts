/*
 * Draws a sleeved arm as layers of paper, from the shoulder to the hand. Both parts of the sleeve
 * are described along a straight bone and then turned and moved into the picture, so one set of
 * numbers fits any pose. The sleeve's measures come from `girth` and the length of the bone.
 * Sheets are laid from back to front, so the order of the calls decides what covers what.
 */
import { mix } from './colour.ts';
import { cut, gild } from './cut.ts';
import { outline, type Point, place, points, rotate, type Shape } from './geometry.ts';
import { type Hand, hand } from './hand.ts';
import { type Lamp, pleated, pleatsBetween } from './lamplight.ts';
import type { ColourPair } from './sky.ts';
import type { PaperStack } from './stack.ts';

type Joint = readonly [x: number, y: number];

export interface Sleeve {
  lamp: Lamp;
  /** The tones of its pleats, from deep to pale. */
  tones: readonly string[];
  lining: ColourPair;
  /** Half its width at the elbow. */
  girth: number;
}

export interface Arm {
  shoulder: Joint;
  elbow: Joint;
  hand: Hand;
  /** The lowest point of the cloth that hangs from the forearm, where the sleeve is a wide one. */
  hangsTo?: Joint;
}

/** The space of one bone: x runs from its first joint to its second, and positive y is its lower side. */
function bone([x, y]: Joint, [endX, endY]: Joint) {
  const direction = (Math.atan2(endY - y, endX - x) * 180) / Math.PI;
  // Turning a bone that points left would bring its lower side to the top, so `across` is flipped
  // first. From 0,0 to -100,0 the point 50,10 becomes 50,-10 and, after half a turn, -50,10: still
  // below.
  const below = endX < x ? -1 : 1;
  const at = (shape: Shape): Point[] => {
    const sided = points(shape).map(([along, across, corner]): Point => [along, across * below, corner]);
    return place(rotate(sided, direction), x, y);
  };
  return { direction, length: Math.hypot(endX - x, endY - y), at };
}

export function upperArm(stack: PaperStack, { lamp, tones, girth }: Sleeve, { shoulder, elbow }: Arm): void {
  const { length, at } = bone(shoulder, elbow);
  const top = girth * 0.8;
  const side = (sign: number): Point[] => [
    [-top * 0.5, sign * top * 0.66],
    [top * 0.5, sign * top],
    [length - girth * 0.3, sign * girth],
    [length + girth * 0.6, sign * girth * 0.7],
  ];
  // The second side is reversed so that the outline runs once round the cloth instead of crossing
  // itself. The cloth goes on past the elbow, where the forearm will cover it.
  const cloth = at([[-top * 0.85, 0], ...side(1), [length + girth * 0.92, 0], ...side(-1).reverse()]);
  const edge = (sign: number): Point[] =>
    at(`${-top},${sign * top * 0.5} ${length / 2},${sign * girth * 0.9} ${length + girth},${sign * girth}`);
  pleated(
    stack,
    lamp,
    cloth,
    tones[0] ?? lamp.far,
    pleatsBetween(edge(-1), edge(1), tones.slice(0, 2), girth * 0.6),
    {
      lift: 6,
      seep: 0.25,
    },
  );
}

/** The sleeve opens round the forearm, so that the hand comes out of it in the arm's own line. */
export function forearm(
  stack: PaperStack,
  sleeve: Sleeve,
  { elbow, hand: held, hangsTo }: Omit<Arm, 'shoulder'>,
): void {
  const { lamp, tones, lining, girth } = sleeve;
  const { direction, length, at } = bone(elbow, held.wrist);
  // The sleeve ends 34 before the wrist: with 120 from elbow to wrist, the mouth is at 86.
  const [mouth, lip] = [length - 34, girth * 0.8];
  const colour = tones[1] ?? lamp.far;
  const back = `${girth * -0.6},${girth * 0.72} ${-girth * 0.96},0 ${girth * -0.6},${girth * -0.72}`;
  if (hangsTo) {
    const [lowerLip, heel] = at(`${mouth},${lip}* ${-girth * 0.8},0*`) as [Point, Point];
    const [tipX, tipY] = hangsTo;
    // Is 1 when the forearm points right and -1 when it points left, so the drape swings out
    // towards the hand on either side.
    const outwards = Math.sign(lowerLip[0] - heel[0]);
    const front: Point = [(lowerLip[0] + tipX) / 2 + outwards * 22, (lowerLip[1] + tipY) / 2];
    const rear: Point = [heel[0] + (tipX - heel[0]) * 0.22, heel[1] + (tipY - heel[1]) * 0.62];
    const drape: Point[] = [lowerLip, front, [tipX, tipY, 1], rear, heel];
    const pleats = pleatsBetween(
      [heel, rear, [tipX - outwards * 60, tipY + 20]],
      [lowerLip, front, [tipX + outwards * 30, tipY]],
      tones.slice(0, 3),
      34,
    );
    // Laid before the drape and shifted 12 outwards and 6 down, so a strip of lining shows past
    // its front edge.
    cut(stack, outline([lowerLip, ...place(drape.slice(1, 3), outwards * 12, 6), heel]), lining, { lift: 6 });
    pleated(stack, lamp, drape, mix(colour, lamp.far, 0.2), pleats, { lift: 3, seep: 0.25 });
  }
  cut(stack, outline(at(`${mouth},${-lip}* ${mouth + 17},0 ${mouth},${lip}* ${mouth - 30},0`)), lining);
  // The hand comes after the lining of the mouth and before the outer cloth, so it seems to come
  // out of the sleeve.
  hand(stack, held, direction);
  const cloth = at(
    `${mouth},${-lip}* ${mouth - 13},0 ${mouth},${lip}* ${mouth * 0.35},${girth} ${back} ${mouth * 0.35},${-girth * 0.86}`,
  );
  const edge = (sign: number): Point[] =>
    at(`${mouth},${sign * lip * 0.9} ${mouth * 0.4},${sign * girth * 0.9} ${-girth},${sign * girth}`);
  pleated(stack, lamp, cloth, colour, pleatsBetween(edge(1), edge(-1), tones.slice(1, 3), girth * 0.5), {
    lift: 6,
    seep: 0.25,
  });
  // Two wider than the mouth on each side, so the foil covers the edge of the cloth.
  const rim = lip + 2;
  const cuff = `${mouth + 1},${-rim}* ${mouth - 12},0 ${mouth + 1},${rim}* ${mouth - 15},${rim + 2}* ${mouth - 29},0 ${mouth - 15},${-rim - 1}*`;
  gild(stack, outline(at(cuff)));
}

/**
 * The upper arm must come first, since the forearm's round end lies over the elbow.
 */
export function arm(stack: PaperStack, sleeve: Sleeve, pose: Arm): void {
  upperArm(stack, sleeve, pose);
  forearm(stack, sleeve, pose);
}
