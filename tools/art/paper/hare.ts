import { collar, lobeAngles, onCollar } from './collar.ts';
import { cut, gild } from './cut.ts';
import { eachSide, outline, type Point, place, ribbon, sparkle, star, symmetric } from './geometry.ts';
import type { ColourPair } from './sky.ts';
import type { PaperStack } from './stack.ts';
import { goldStar, type Thing } from './things.ts';

const CLOSED_LID = '19,-3* 6,7 -9,6 -25,-10* -11,12 6,13';
const EAR = [
  '-22,-40* -50,-110 -56,-170 -40,-218* -14,-178 0,-120 14,-40*',
  '-14,-52* -37,-112 -42,-160 -36,-194* -20,-160 -10,-112 2,-52*',
  '-8,-62* -28,-112 -33,-152 -32,-172* -22,-146 -17,-110 -6,-62*',
];
const HEAD = '0,-78 44,-70 84,-30 100,18 74,56 30,72 0,76';
/** The shade sheet over the right half of the face: its edge is a quiet profile. */
const PROFILE = '4,-90* 9,-50 4,-20 6,6 14,18 4,27* 6,44 2,90* 130,90* 130,-90*';

/** The head of the hare, centred between the eyes; the ears reach up to y = -218. */
export function hareHead(stack: PaperStack): void {
  eachSide((side, sign) => {
    const [outer, inner, light] = EAR.map((sheet) => outline(place(side(sheet), sign * 40, 0))) as [
      string,
      string,
      string,
    ];
    stack.sheet(outer, { fill: stack.linear(0, -210, 0, -40, ['#FFFFFF', '#F3E0FF', '#D9B8FF']), lift: 7 });
    stack.sheet(inner, {
      fill: stack.linear(0, -190, 0, -50, ['#FF9CCB', '#FFB9A0']),
      lift: 0,
      seepColour: '#FFE9D8',
      edgeColour: '#A03A80',
      edge: 0.45,
    });
    stack.sheet(light, {
      fill: stack.linear(0, -170, 0, -60, ['#FFE3C0', '#FFD0A8']),
      lift: 0,
      seep: 0.6,
      edgeColour: '#C0504A',
      edge: 0.4,
    });
  });
  const blush = (x: number): string =>
    `<ellipse cx="${x}" cy="30" rx="26" ry="18" fill="${stack.radial(x, 30, 26, [
      ['#FF6FA0', 0, 0.5],
      ['#FF6FA0', 1, 0],
    ])}"/>`;
  stack.sheet(outline(symmetric(HEAD)), {
    fill: stack.radial(-20, 20, 120, ['#FFFFFF', '#F8EEFF', '#DCBDFF']),
    lift: 9,
    art: `<path d="${outline(PROFILE)}" fill="#A56CEB" opacity="0.36"/>${blush(-62)}${blush(64)}`,
  });
  eachSide((side, sign) => {
    const lid = place(side(CLOSED_LID), sign * 45, 0);
    stack.raw(`<path d="${outline(lid)}" fill="#351050"/>`);
  });
  stack.sheet(outline('-8,20* 0,17 8,20* 0,29'), { fill: '#E0487E', lift: 1, seep: 0 });
  stack.raw(
    '<path d="M0 29C0 38 -9 40 -14 35M0 29C0 38 9 40 14 35" fill="none" stroke="#5A2A6A" stroke-width="2.4" stroke-linecap="round"/>',
  );
}

/** The same head in one colour, with its eyes and ears left open, for where a phone wants an outline. */
export function hareOutline(stack: PaperStack): void {
  const [ear, innerEar] = EAR as [string, string, string];
  let face = outline(symmetric(HEAD));
  eachSide((side, sign) => {
    stack.sheet([ear, innerEar].map((sheet) => outline(place(side(sheet), sign * 40, 0))).join(''));
    face += outline(place(side(CLOSED_LID), sign * 45, 0));
  });
  stack.sheet(face);
  stack.raw('<rect x="-300" y="-300" width="600" height="600" fill="#FFF"/>');
}

const RIBS: readonly ColourPair[] = [
  ['#FFFFF4', '#B57BFF'],
  ['#FFFFF4', '#D9A0F5'],
  ['#FFFFF4', '#FFC2C8'],
  ['#FFFFF4', '#FFE6B8'],
];

/** The mark of a master: a foil band with a star between the ears. */
export function starBand(stack: PaperStack): void {
  gild(
    stack,
    ribbon('-72,-40 -40,-60 0,-67 40,-60 72,-40', () => 6, { ends: 'blunt' }),
    { lift: 4 },
  );
  cut(stack, star(0, -70, 19), ['#FFFFFF', '#FFE28A'], { grow: 4, lift: 5 });
}

export interface HareStyle {
  /** Draws what the paws hold, centred on the origin and about 90 wide. */
  holds?: Thing;
  cape?: ColourPair;
  tilt?: number;
  /** How much wider than usual the paws reach. */
  reach?: number;
  /** Drawn over the head, in its space: a hat, glasses. */
  wears?: Thing;
}

/** The moon hare: folded paper lit from inside, in a cape of petals. It fills a frame of 512 by 512. */
export function hare(
  stack: PaperStack,
  { holds = goldStar, cape = ['#4B1C9C', '#8D35FF'], tilt = 5, reach = 0, wears }: HareStyle = {},
): void {
  const ribs = [222, 176, 128, 76].map((width, index) => {
    const rib: Point[] = [
      [256 - width * 0.14, 290, 1],
      [256 - width / 2, 420],
      [256 - width * 0.4, 500, 1],
      [256 + width * 0.4, 500, 1],
      [256 + width / 2, 420],
      [256 + width * 0.14, 290, 1],
    ];
    return stack.sheetMarkup(outline(rib), {
      fill: stack.radial(256, 410, 130, RIBS[index] ?? ['#FFFFFF']),
      lift: 4,
      shadow: 0.22,
    });
  });
  stack.sheet(outline('256,296* 190,330 152,420 162,478 256,490 350,478 360,420 322,330'), {
    fill: '#8D48F0',
    lift: 8,
    art: ribs.join(''),
  });
  eachSide((side) => {
    const foot = side('-78,478 -50,462 -22,472 -16,490 -44,498 -76,494');
    stack.sheet(outline(place(foot, 256, 0)), {
      fill: stack.linear(0, 460, 0, 498, ['#FFFFFF', '#EBD2FF']),
      lift: 5,
    });
  });

  const neck = [256, 286] as const;
  const shape = { drop: 52, reference: 120, neck: 34, span: 96 };
  stack.sheet(outline(collar(neck, 134, shape)), {
    fill: stack.linear(0, 300, 0, 430, ['#FFC9B0', '#FF8FB8']),
    lift: 7,
    seepColour: '#FFF0DA',
    seepWidth: 6,
  });
  stack.sheet(outline(collar(neck, 122, shape)), {
    fill: stack.linear(0, 300, 0, 420, cape),
    lift: 5,
    seepColour: '#E0BCFF',
    seep: 0.5,
    seepWidth: 6,
  });
  for (const angle of lobeAngles(shape)) stack.hole(sparkle(...onCollar(neck, 104, angle, shape), 10), 4);
  stack.sheet(outline(collar(neck, 76, shape)), {
    fill: stack.linear(0, 300, 0, 370, ['#FFE9D0', '#FFC4DA']),
    lift: 5,
    seep: 0.5,
    seepWidth: 5,
  });

  stack.glow(256, 406, 110, { colour: '#FFD36B', strength: 0.85 });
  stack.group('translate(256 406)', () => holds(stack));
  eachSide((side, sign) => {
    const paw = side('-68,412 -48,400 -24,414 -20,434 -36,444 -62,434');
    stack.sheet(outline(place(paw, 256 + sign * reach, reach * 0.5)), {
      fill: stack.linear(0, 400, 0, 444, ['#FFFFFF', '#F0DCFF']),
      lift: 5,
    });
  });
  stack.group(`translate(254 236) rotate(${tilt})`, () => {
    hareHead(stack);
    wears?.(stack);
  });
}
