/*
 * Draws the parts of a paper face: the head, open or closed eyes, brows and mouth. They share one
 * space and one `Skin`, so they fit together without measuring each other. The head has to be
 * drawn first, since its sheet would cover the rest. Eyes and brows are written once and set at
 * both sides, while the mouth is placed directly in the face's space.
 */
import { cut } from './cut.ts';
import { eachSide, outline, type Point, place, symmetric } from './geometry.ts';
import type { ColourPair } from './sky.ts';
import type { PaperStack } from './stack.ts';

export interface Skin {
  light: string;
  middle: string;
  edge: string;
  shade: string;
  blush: string;
  neck: ColourPair;
  /**
   * Lids are laid over the head and so aren't darkened by its shade. In both skins the right pair
   * is therefore deeper than the left.
   */
  leftLid: ColourPair;
  rightLid: ColourPair;
  line: string;
  brow: string;
  /**
   * The first colour fills the upper lip, the second the lower one.
   */
  lips: ColourPair;
}

export const SKIN = {
  light: {
    light: '#FFECD8',
    middle: '#FCD5B2',
    edge: '#EFB58E',
    shade: '#DD8560',
    blush: '#FF6F8F',
    neck: ['#C67B59', '#F3BB97'],
    leftLid: ['#F3B590', '#FFE2CC'],
    rightLid: ['#E9A27E', '#F7CDB0'],
    line: '#351050',
    brow: '#54244F',
    lips: ['#CF4A6C', '#F0808F'],
  },
  brown: {
    light: '#E9B07C',
    middle: '#CF8D5B',
    edge: '#A9663F',
    shade: '#7E3F25',
    blush: '#E0563F',
    neck: ['#7E4528', '#C07F50'],
    leftLid: ['#B4734A', '#DDA06E'],
    rightLid: ['#9C5E3B', '#C58857'],
    line: '#2A1030',
    brow: '#3B1A33',
    lips: ['#A34436', '#CF6F58'],
  },
} as const satisfies Record<string, Skin>;

const HEAD = '0,-150 66,-140 106,-92 117,-20 109,48 82,108 42,150 0,163';
/** The shade sheet over the right half: its edge is a quiet profile, and the only nose. */
const PROFILE =
  '8,-160* 15,-90 17,-50 12,-20 9,10 17,44 23,61 16,73 4,79* 7,90 10,98 3,106* 9,118 3,131 7,148 5,185* 150,185* 150,-160*';

/** The face in its own space: the origin between the eyes, pupils at x = -55 and 55, the chin at y = 163. */
export function face(
  stack: PaperStack,
  skin: Skin = SKIN.light,
  { shade = 0.25, blush = 0.36, widen = 1 }: { shade?: number; blush?: number; widen?: number } = {},
): void {
  // Only x is stretched, so the chin and the eye line stay in place. With `widen` at 1.1 the
  // widest point goes from 117 to 128.7.
  const head = symmetric(HEAD).map(([x, y]): Point => [x * widen, y]);
  const cheek = (x: number): string =>
    `<ellipse cx="${x}" cy="56" rx="50" ry="38" fill="${stack.radial(x, 56, 50, [
      [skin.blush, 0, blush],
      [skin.blush, 0.5, blush * 0.5],
      [skin.blush, 1, 0],
    ])}"/>`;
  stack.sheet(outline(head), {
    fill: stack.radial(-14, 66, 230, [skin.light, skin.middle, skin.edge]),
    art: `${cheek(-66)}${cheek(70)}<path d="${outline(PROFILE)}" fill="${skin.shade}" opacity="${shade}"/>`,
    lift: 8,
    shadowColour: '#5A1E3A',
    seep: 0.3,
  });
}

const fillPath = (stack: PaperStack, path: string, colour: string, opacity = 1): void => {
  stack.raw(`<path d="${path}" fill="${colour}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`);
};

type EyeShape = (leftEye: string) => string;

/** Draws each eye in its own space, its pupil on the origin. */
function eachEye(stack: PaperStack, draw: (at: EyeShape, isRight: boolean) => void): void {
  eachSide((side, sign) => {
    // The group moves an eye but doesn't mirror it; only shapes passed through `at` go by side.
    // The sparks of the iris therefore sit on the same side in both eyes.
    stack.group(`translate(${sign * 55} 0)`, () => draw((shape) => outline(side(shape)), sign > 0));
  });
}

/**
 * Shared by open and closed lids. Spread it first and put a lid's own values after it, or these
 * would win.
 */
const PAPER_LID = { seep: 0.3, shadow: 0.25, shadowColour: '#7A2A2A', edge: 0.6, edgeWidth: 1, underEdge: 0 };

export function closedEyes(stack: PaperStack, skin: Skin = SKIN.light): void {
  eachEye(stack, (at, isRight) => {
    const lid = isRight ? skin.rightLid : skin.leftLid;
    cut(stack, at('31,3* 10,17 -14,15 -35,-4* -16,-20 10,-18'), lid, { ...PAPER_LID, lift: 1.6 });
    // Comes after the lid, so the dark line lies on the lid's lower edge.
    fillPath(stack, at('33,1* 10,15 -14,13 -44,-14* -18,20 10,21'), skin.line);
  });
}

export function brows(
  stack: PaperStack,
  skin: Skin = SKIN.light,
  { thickness = 8, raise = 0 }: { thickness?: number; raise?: number } = {},
): void {
  eachSide((side, sign) => {
    // The leaf's upper edge is at -51 and `thickness` moves only the lower one: 8 puts it at -43.
    // As y runs downwards, `raise` is subtracted.
    const leaf = side(`30,-38* -4,-51 -42,-36* -6,${-51 + thickness}`);
    fillPath(stack, outline(place(leaf, sign * 55, -raise)), skin.brow);
  });
}

export function mouth(stack: PaperStack, skin: Skin = SKIN.light): void {
  fillPath(stack, outline('-28,99* -9,96 0,99 9,96 28,99* 0,110'), skin.lips[0]);
  // Starts at 101, above the upper lip's lowest point at 110, so the two overlap and no skin shows
  // between them.
  fillPath(stack, outline('-25,101* 0,108 25,101* 0,122'), skin.lips[1]);
  fillPath(stack, outline('-9,112* 0,114 9,112* 0,117'), '#FFFFFF', 0.35);
}

export type Iris = readonly [light: string, middle: string, rim: string];

/** An iris about the origin, with its pupil and two sparks. */
export const irisArt = (stack: PaperStack, colours: Iris = ['#E09A4A', '#8A4A1E', '#3B1810']): string =>
  `<circle r="18.5" fill="${stack.radial(0, 9, 25, colours)}"/><circle r="18.5" fill="none" stroke="${colours[2]}" stroke-width="1.6"/>` +
  '<circle r="8.6" fill="#190A14"/><circle cx="-6" cy="-7" r="4.6" fill="#fff"/><circle cx="6" cy="7" r="2.2" fill="#fff" opacity="0.7"/>';

/** Open eyes, pupils exactly on their places. */
export function openEyes(stack: PaperStack, skin: Skin = SKIN.light, colours?: Iris): void {
  eachEye(stack, (at, isRight) => {
    // Fades to nothing at 46, the ellipse's half width, so the shade has no visible edge at the
    // corners of the eye.
    const socket = stack.radial(0, -4, 46, [
      [skin.shade, 0, 0.5],
      [skin.shade, 1, 0],
    ]);
    stack.raw(`<ellipse cx="0" cy="-4" rx="46" ry="30" fill="${socket}"/>`);
    // Added after the iris in the sheet's art, so the lid's shadow also falls on the iris.
    const lidShade = `<path d="${at('38,10* 14,-14 -10,-19 -40,-3* -10,-9 14,-5')}" fill="#2A1030" opacity="0.22"/>`;
    // The eyeball has no lift and no edges, so it lies flat beneath the lid, which is raised by
    // 1.4.
    stack.sheet(at('34,8* 14,-14 -10,-19 -36,-3* -16,16 10,18'), {
      fill: stack.linear(0, -20, 0, 18, ['#E9DCEB', '#FFFFFF', '#FFF8F0']),
      lift: 0,
      seep: 0,
      edge: 0,
      underEdge: 0,
      art: irisArt(stack, colours) + lidShade,
    });
    const lid = isRight ? skin.rightLid : skin.leftLid;
    cut(stack, at('34,6* 14,-16 -10,-21 -36,-4* -14,-30 14,-26'), lid, {
      ...PAPER_LID,
      lift: 1.4,
      seep: 0.2,
      seepWidth: 3,
    });
    // Drawn over the lid to cover the seam where it meets the eyeball.
    fillPath(stack, at('34,9* 14,-14 -10,-18 -38,-4* -12,-23 14,-19'), skin.line);
    // A fainter line for the lower lid, at less than half opacity.
    fillPath(stack, at('20,16.5* -4,19.5 -30,7* -4,21.5'), skin.line, 0.45);
  });
}
