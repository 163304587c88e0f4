/*
 * Draws a pair of eyes, open or shut, at places measured in the figure, although the drawing
 * happens inside the head's own group. Each eye gets its own origin and a lid function that turns
 * a height into a curve from corner to corner. Pairs of such curves close into the outlines of lid
 * paper, eyeball, lashes and rim. Both states take the same measurements, so one can replace the
 * other in place.
 */
import { cut } from './cut.ts';
import { type Iris, irisArt, type Skin } from './face.ts';
import { outline, type Point } from './geometry.ts';
import type { HeadPlace } from './head.ts';
import type { PaperStack } from './stack.ts';

/** An eye as its scene measures it, in pixels of the figure: whatever lies between its lids moves and is covered. */
interface MeasuredEye {
  x: number;
  y: number;
  halfWidth: number;
  halfHeight: number;
  slope: number;
}

export type MeasuredEyes = readonly [left: MeasuredEye, right: MeasuredEye];

/**
 * Lid heights count in half heights from the axis, negative upwards: with a halfHeight of 20 the
 * open eye runs from -18.4 to 19.6 at its middle.
 */
const UPPER_LID = -0.92;
const LOWER_LID = 0.98;
/** The corners are sharper than an ellipse's. */
const ARCH = 0.74;
const PARTS = 12;

type Lid = (height: number, from?: number, to?: number) => Point[];

/** A line from corner to corner, `height` half heights below the eye's axis where it is farthest from it. */
const lidOf =
  ({ halfWidth, halfHeight, slope }: MeasuredEye): Lid =>
  (height, from = -1, to = 1) =>
    Array.from({ length: PARTS + 1 }, (_, part): Point => {
      const across = from + ((to - from) * part) / PARTS;
      // The cap at 1 keeps the base from going negative, since a negative number to a fractional
      // power is NaN.
      const arch = (1 - Math.min(1, across * across)) ** ARCH;
      const y = slope * halfWidth * across + height * halfHeight * arch;
      return [halfWidth * across, y, part === 0 || part === PARTS ? 1 : undefined];
    });

/**
 * Both curves must run left to right. The lower one is walked back without its two ends, so shared
 * corners aren't doubled: 13 + 11 points.
 */
const between = (upper: readonly Point[], lower: readonly Point[]): string =>
  outline([...upper, ...[...lower].reverse().slice(1, -1)]);

function eachEye(
  stack: PaperStack,
  { x, y, tilt, scale }: HeadPlace,
  eyes: MeasuredEyes,
  draw: (lid: Lid, eye: MeasuredEye, isRight: boolean) => void,
): void {
  // Undoes the transform of drawHead in reverse order, so this only lands right inside that head's
  // group, and scale must not be 0.
  stack.group(`scale(${1 / scale}) rotate(${-tilt}) translate(${-x} ${-y})`, () => {
    eyes.forEach((eye, index) => {
      stack.group(`translate(${eye.x} ${eye.y})`, () => draw(lidOf(eye), eye, index === 1));
    });
  });
}

const PAPER = {
  seep: 0.2,
  seepWidth: 3,
  shadow: 0.25,
  shadowColour: '#7A2A2A',
  edge: 0.5,
  edgeWidth: 1,
  underEdge: 0,
};

/** To be drawn on the head. */
export function openMeasuredEyes(
  stack: PaperStack,
  head: HeadPlace,
  eyes: MeasuredEyes,
  skin: Skin,
  colours?: Iris,
): void {
  eachEye(stack, head, eyes, (lid, { halfHeight }, isRight) => {
    cut(
      stack,
      between(lid(UPPER_LID - 0.5, -0.96, 0.96), lid(UPPER_LID)),
      isRight ? skin.rightLid : skin.leftLid,
      {
        ...PAPER,
        lift: 1.4,
      },
    );
    const shade = `<path d="${between(lid(UPPER_LID), lid(UPPER_LID + 0.42))}" fill="#2A1030" opacity="0.2"/>`;
    stack.sheet(between(lid(UPPER_LID), lid(LOWER_LID)), {
      fill: stack.linear(0, -halfHeight, 0, halfHeight, ['#E9DCEB', '#FFFFFF', '#FFF8F0']),
      lift: 0,
      seep: 0,
      edge: 0,
      underEdge: 0,
      art: `<g transform="translate(0 ${halfHeight * 0.06}) scale(${halfHeight / 22})">${irisArt(stack, colours)}</g>${shade}`,
    });
    // Drawn after lid and eyeball, from -1.04 to -0.75, so that the lashes hide the seam between
    // them at -0.92.
    const lashes = between(lid(UPPER_LID - 0.12), lid(UPPER_LID + 0.17));
    stack.raw(`<path d="${lashes}" fill="${skin.line}"/>`);
    const rim = between(lid(LOWER_LID - 0.04), lid(LOWER_LID + 0.04));
    stack.raw(`<path d="${rim}" fill="${skin.line}" opacity="0.4"/>`);
  });
}

/** The same eyes shut: the lids cover all that was open. */
export function closedMeasuredEyes(stack: PaperStack, head: HeadPlace, eyes: MeasuredEyes, skin: Skin): void {
  eachEye(stack, head, eyes, (lid, _, isRight) => {
    const paper = between(lid(UPPER_LID - 0.5, -0.96, 0.96), lid(LOWER_LID - 0.1));
    cut(stack, paper, isRight ? skin.rightLid : skin.leftLid, { ...PAPER, lift: 1.4 });
    const lashes = between(lid(LOWER_LID - 0.34), lid(LOWER_LID - 0.06));
    stack.raw(`<path d="${lashes}" fill="${skin.line}"/>`);
  });
}
