/*
 * Paints a turbaned figure holding a quill and an open book. `paint` works from back to front, and
 * the arms are split: upper arms go under the coat, while the forearms follow the quill and the
 * book so that the fingers lie over them. Features, beard and turban are written around the middle
 * of the face inside `drawHead`; the turban's tail and jewel reach the same place through
 * `onHead`. The book's spine and the lamp lie close together, which makes coat and sleeves look
 * lit by the pages.
 */
import { type Arm, forearm, type Sleeve, upperArm } from '../../paper/arm.ts';
import { cloudFoot } from '../../paper/cloud-foot.ts';
import { mix } from '../../paper/colour.ts';
import { cut, gild } from '../../paper/cut.ts';
import { brows, face, SKIN } from '../../paper/face.ts';
import { feather } from '../../paper/feather.ts';
import {
  circle,
  eachSide,
  line,
  outline,
  type Point,
  petal,
  place,
  points,
  sparkle,
  star,
} from '../../paper/geometry.ts';
import { type HairStyle, hair } from '../../paper/hair.ts';
import { drawHead, headBetween, onHead } from '../../paper/head.ts';
import { type Lamp, pleated, pleatsBetween } from '../../paper/lamplight.ts';
import { closedMeasuredEyes, type MeasuredEyes, openMeasuredEyes } from '../../paper/measured-eyes.ts';
import { neck } from '../../paper/neck.ts';
import { planet, sun } from '../../paper/sky.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Character } from './character.ts';

/** The scene moves his eyes, plume, quill, forearm and pages: each lies where its shader looks for it. */
const HEAD = headBetween([411, 313], [519, 294]);
/**
 * The centres repeat the points of HEAD and must change with them. The second eye is narrower, 30
 * against 39.
 */
const EYES: MeasuredEyes = [
  { x: 411, y: 313, halfWidth: 39, halfHeight: 24.5, slope: 0.15 },
  { x: 519, y: 294, halfWidth: 30, halfHeight: 24.5, slope: -0.3 },
];
/**
 * Cover, pages, wires and ornaments of the book are offsets from this point, so the whole book
 * moves with it.
 */
const SPINE = [846, 449] as const;

/**
 * Straight above the spine by 29, but written as separate numbers: if the book moves, the lamp has
 * to be moved too.
 */
const LAMP: Lamp = { x: 846, y: 420, reach: 900, near: '#FFF6DC', far: '#B4431E' };
const SKIN_TONE = SKIN.brown;
/**
 * Names no list of colours, because each cloth drawn with it brings its own.
 */
const TURBAN: HairStyle = {
  middle: '#E0486A',
  tip: '#F56A66',
  glint: '#FFD9A0',
  thinning: 0,
  seepColour: '#FFD9B8',
  lift: 6,
};
/**
 * More steps than the other styles ask for, and no thinning. The cut pieces around the mouth
 * repeat its first colour so that they match.
 */
const BEARD: HairStyle = {
  colours: ['#6A3F66', '#4E2A4B', '#35173A'],
  middle: '#5E365B',
  tip: '#5E365B',
  glint: '#CFA9C6',
  thinning: 0,
  lift: 3.5,
  seepColour: '#B98AB0',
  seep: 0.25,
  steps: 40,
};

function turbanTail(stack: PaperStack): void {
  // The edges begin at the tilted head and go on in figure coordinates, so only their upper ends
  // follow a change of HEAD.
  const near = [...onHead(HEAD, '-90,-40'), ...points('334,420 336,530 310,660 276,800')];
  const far = [...onHead(HEAD, '-134,-110'), ...points('284,400 290,500 204,610 160,770')];
  // The tip and thinning stand after the spread so that they replace the turban's own values.
  hair(stack, near, far, [1, 0.4, 1.2, 0.8], {
    ...TURBAN,
    colours: ['#D8406E', '#A82864'],
    tip: '#FFB47C',
    thinning: 0.35,
  });
}

function coat(stack: PaperStack): void {
  const tones = ['#F09A52', '#FAB46C', '#FFCB8E', '#F5A55C', '#FFD49A', '#F09A52', '#FAB46C', '#FFCB8E'];
  pleated(
    stack,
    LAMP,
    '424,500* 362,550 318,640 330,800 300,960 246,1126* 770,1126* 716,960 690,800 700,640 644,550 584,500*',
    '#F5A55C',
    pleatsBetween('430,640 380,860 250,1140', '590,640 640,860 770,1140', tones, 44),
  );
  // Seven buttons, 62 apart, from y 640 to 1012. They share x 506 with the axis of the front
  // panels.
  for (let button = 0; button < 7; button++) gild(stack, circle(506, 640 + button * 62, 7), { lift: 2 });
  eachSide((side, sign) => {
    // Shapes are distances from the coat's axis at 506, with y as in the figure.
    const at = (shape: string): Point[] => place(side(shape), 506, 0);
    const panel = outline(
      at(
        '-70,492* -112,520 -150,548* -146,650 -146,760 -168,900 -182,1084* -76,1096* -62,900 -40,720 -8,600*',
      ),
    );
    // One outline is laid three times at shrinking sizes, which leaves a coral rim of 7 and a gold
    // line of 3 around the violet. Changing one `grow` changes the width of both neighbouring
    // rims.
    cut(stack, panel, '#FF9A7A', { lift: 8, seepColour: '#FFE6C8' });
    gild(stack, panel, { grow: -7 });
    stack.sheet(panel, {
      grow: -10,
      fill: stack.radial(LAMP.x, LAMP.y, 760, ['#FFD9A8', '#FF9FB0', '#B85CF5', '#7A35E0', '#3B1478']),
      lift: 0,
      seepColour: '#E0BCFF',
      edge: 0.3,
    });
    // Stars and dots take turns in a zigzag: even marks are stars 100 from the axis, odd ones dots
    // 128 from it, going down from 690 to 1000 in steps of 62. They come after the violet sheet
    // because they are holes in it.
    for (let mark = 0; mark < 6; mark++) {
      const [x, y] = [506 + sign * (114 + (mark % 2 ? 14 : -14)), 690 + mark * 62];
      stack.hole(mark % 2 ? circle(x, y, 4) : sparkle(x, y, 15, { inner: 0.32 }));
    }
  });
}

/**
 * Laid over the coat, so that neck and band cover its neckline. The coral band is 3.5 smaller than
 * the gold below it, which leaves a gold edge.
 */
function collarAndNeck(stack: PaperStack): void {
  neck(stack, HEAD, SKIN_TONE, 502, 536, 56);
  eachSide((side) => {
    const band = outline(place(side('-66,470* -54,520 0,572* -2,610* -66,552 -92,496*'), 504, 0));
    gild(stack, band, { lift: 6 });
    cut(stack, band, ['#FF9A7A', '#D8406E'], { grow: -3.5, lift: 0, seepColour: '#FFD9C0' });
  });
}

function headAndTurban(stack: PaperStack, eyesClosed: boolean): void {
  drawHead(stack, HEAD, () => {
    eachSide((side, sign) => {
      // The ears go under the face, which hides their inner edge. One takes the skin's edge tone
      // and the other its middle tone, so the two sides differ in shade.
      cut(
        stack,
        outline(side('-106,-16* -128,-24 -138,2 -128,34 -106,44*')),
        sign > 0 ? SKIN_TONE.edge : SKIN_TONE.middle,
      );
      gild(stack, circle(sign * 129, 44, 7), { lift: 2 });
    });
    // A dark ground behind the forehead, without lift or edge. It must come before the face, and
    // the turban later covers its upper part.
    cut(stack, circle(0, -50, 125, 110), '#2F1434', { lift: 0, seep: 0, edge: 0 });
    face(stack, SKIN_TONE, { shade: 0.34, blush: 0.25 });
    if (eyesClosed) closedMeasuredEyes(stack, HEAD, EYES, SKIN_TONE);
    else openMeasuredEyes(stack, HEAD, EYES, SKIN_TONE);
    // The beard needs the face below it and the turban comes last, so that its folds cover the
    // upper ends of the beard.
    brows(stack, SKIN_TONE, { thickness: 16, raise: 7 });
    beard(stack);
    turban(stack);
  });
}

/** Short, along the jaw, with a calm moustache. */
function beard(stack: PaperStack): void {
  // Takes the right half from the ear down and returns the whole edge: the left half mirrored, the
  // chin, then the right half upwards. Five points give eleven, from -107,-60 through 0,130 to
  // 107,-60. Both edges need the same number of points to run side by side.
  const jaw = (shape: string, chin: Point): Point[] => {
    const right = points(shape);
    return [...right.map(([x, y]): Point => [-x, y]), chin, ...[...right].reverse()];
  };
  hair(
    stack,
    jaw('107,-60 101,20 86,66 52,104 24,125', [0, 130]),
    jaw('120,-60 122,20 112,92 74,146 36,171', [0, 179]),
    [1, 0.26, 1.1, 0.26, 0.9],
    BEARD,
  );
  // The mouth is painted on top of the beard as two plain paths, the second a half-transparent
  // light on the lower lip. The moustache is cut after them and covers the mouth's upper corners.
  stack.raw(`<path d="${outline('-27,105* 0,102 27,105* 0,123')}" fill="#B25A48"/>`);
  stack.raw(`<path d="${outline('-13,112.5* 0,115 13,112.5* 0,118.5')}" fill="#F0B49C" opacity="0.5"/>`);
  cut(stack, outline('-11,126* 0,123.5 11,126* 7,138 0,147* -7,138'), '#6A3F66', { lift: 2, seep: 0 });
  eachSide((side) =>
    cut(stack, outline(side('0,84* -22,81 -48,93 -68,107* -46,110 -22,106 0,101*')), ['#6A3F66', '#45203F'], {
      lift: 3.5,
    }),
  );
}

function turban(stack: PaperStack): void {
  // A dark sheet under the folds, so that any gap between them shows deep red and not the head.
  // Its lower edge arches up to -118 to leave the brow free.
  cut(
    stack,
    outline('-122,-20* -150,-110 -118,-206 0,-250 118,-206 150,-110 122,-20* 96,-90 0,-118 -96,-90'),
    '#7E1A4B',
    { lift: 8 },
  );
  hair(
    stack,
    '-128,-30 -136,-110 -60,-170 40,-170 112,-112',
    '-128,-60 -146,-200 -40,-262 90,-230 144,-120',
    [1, 1, 0.35, 1.1],
    {
      ...TURBAN,
      colours: ['#E8506A', '#C9386C', '#9C2464'],
    },
  );
  // The second cloth runs from right to left, against the first, and is laid later, so it crosses
  // over it on the forehead.
  hair(
    stack,
    '124,-4 106,-80 10,-114 -94,-92 -124,-6',
    '129,-10 154,-130 60,-208 -84,-202 -129,-12',
    [1.2, 0.35, 1, 0.9, 1],
    {
      ...TURBAN,
      colours: ['#FF9A5C', '#F56A66', '#D8406E', '#A82864'],
    },
  );
}

function plume(stack: PaperStack): void {
  // The feather is in figure coordinates and does not follow HEAD by itself, unlike the gold leaf
  // and the jewel below, which go through `onHead`.
  const spine = points('376,176 346,112 292,70 226,92');
  feather(stack, spine, 27, { colours: ['#FFFFFF', '#BFF3DC'], deep: '#3FB89A' });
  const [[x, y], [jewelX, jewelY]] = onHead(HEAD, '-62,-104 -68,-132') as [Point, Point];
  // `plume` runs outside `drawHead`, so the head's tilt has to be added to the leaf's angle by
  // hand.
  gild(stack, petal(x, y, 62, 24, HEAD.tilt - 14, { belly: 0.45, tip: 0.3 }), { lift: 5 });
  stack.sheet(circle(jewelX, jewelY, 13), {
    fill: stack.radial(jewelX - 4, jewelY - 6, 20, ['#B9FFE6', '#12A084', '#075247']),
    lift: 2,
  });
}

const SLEEVE: Sleeve = {
  lamp: { ...LAMP, reach: 620 },
  tones: ['#E8803E', '#F09A52', '#FAB46C', '#FFC684'],
  lining: ['#D8406E', '#8E1A50'],
  girth: 54,
};
/**
 * The quill's stem ends at 228,516, just above this wrist at 244,586. Move the two together, or
 * the fingers close on nothing.
 */
const QUILL_ARM: Arm = {
  shoulder: [352, 594],
  elbow: [300, 790],
  hand: {
    pose: 'pinching',
    wrist: [244, 586],
    direction: -124,
    isMirrored: true,
    scale: 0.94,
    skin: SKIN_TONE,
  },
};
const BOOK_ARM: Arm = {
  shoulder: [660, 594],
  elbow: [712, 780],
  hand: { pose: 'open', wrist: [792, 556], direction: -39, skin: SKIN_TONE },
};

/** From the nib in his fingers to the tip far up at the left. */
function quill(stack: PaperStack): void {
  // Drawn before the forearm, so that the pinching fingers lie over the stem.
  feather(stack, '198,468 168,424 134,374 100,325', 25, {
    colours: ['#FFFFFF', '#FFE9C8'],
    deep: '#FF9A7A',
    stem: [228, 516],
    quill: 4,
  });
}

/** Open at the spine, its pages rising to both sides: one of them turns now and then. */
function book(stack: PaperStack): void {
  const [x, y] = SPINE;
  stack.glow(x, y - 60, 190, { colour: '#FFC45A', strength: 0.7 });
  // Ends of the five wires as offsets from the spine: -96,-190 becomes 750,259.
  const wires = points('-96,-190 -48,-236 8,-268 62,-226 106,-176').map(
    ([wireX, wireY]): Point => [x + wireX, y + wireY],
  );
  // The wires are pressed first, because the ornaments then cover their upper ends and the pages
  // their lower ones.
  for (const [endX, endY] of wires) {
    // A wire leaves the book near the spine and bends outwards. The one that ends at 750,259
    // starts at 831.6,409 and passes 788.4,335.
    const wire: Point[] = [
      [x + (endX - x) * 0.15, y - 40],
      [x + (endX - x) * 0.6, y + (endY - y) * 0.6],
      [endX, endY],
    ];
    stack.press(line(wire), { width: 2.2, silhouette: true });
  }
  // The cast tells the compiler that there are five points. It is not checked at run time, so the
  // text above must keep five.
  const [first, second, third, fourth, fifth] = wires as [Point, Point, Point, Point, Point];
  gild(stack, star(first[0], first[1], 20), { grow: 2, lift: 4 });
  planet(stack, second[0], second[1], 19, ['#C23C84', '#FC65B0', '#FFA9CF'], { ring: true });
  sun(stack, third[0], third[1], 42);
  planet(stack, fourth[0], fourth[1], 21, ['#9F86D8', '#D3C2FF', '#FFFFFF'], { ring: true });
  gild(stack, sparkle(fifth[0], fifth[1], 22), { lift: 4 });
  // Each half is finished, with cover, pages and writing, before the next is begun.
  eachSide((side, sign) => {
    const at = (shape: string): string => outline(place(side(shape), x, y));
    cut(stack, at('0,32* -70,8 -140,-38* -126,-112* -64,-74 0,-52*'), ['#14907C', '#0C6459'], {
      lift: 6,
      seepColour: '#8FF0CF',
    });
    // The lowest and darkest page comes first, 18 down, and the palest lies on top without a drop,
    // so the lower edges show as a stack.
    for (const [drop, colour] of [
      [18, '#E8B878'],
      [12, '#F6D3A0'],
      [6, '#FFE8C4'],
      [0, '#FFF9E8'],
    ] as const) {
      const page = outline(place(side('0,4* -66,-18 -130,-48* -116,-104* -60,-70 0,-50*'), x, y + drop));
      // The pages of one half are mixed with a quarter of a warm tone, so the two halves do not
      // look alike.
      cut(stack, page, sign > 0 ? colour : mix(colour, '#FFD9A0', 0.25), { lift: 2, shadow: 0.25 });
    }
    for (const row of [0, 1, 2]) {
      // Rows rise by 11 near the spine and by 13 further out, so they spread slightly, as the page
      // does. They are placed without a drop because they belong to the top page.
      const written = place(side(`-16,${-14 - row * 11} -58,${-32 - row * 13} -104,${-58 - row * 13}`), x, y);
      stack.press(line(written), { width: 2, dent: 0.1 });
    }
  });
}

/**
 * The coat must follow the upper arms to cover the shoulders, and the forearms must follow quill
 * and book to hold them. The clouds come last and hide the hem, which ends at 1126.
 */
function paint(stack: PaperStack, eyesClosed: boolean): void {
  turbanTail(stack);
  for (const pose of [QUILL_ARM, BOOK_ARM]) upperArm(stack, SLEEVE, pose);
  coat(stack);
  collarAndNeck(stack);
  headAndTurban(stack, eyesClosed);
  plume(stack);
  quill(stack);
  book(stack);
  for (const pose of [QUILL_ARM, BOOK_ARM]) forearm(stack, SLEEVE, pose);
  cloudFoot(stack, {
    back: [
      ['#8FD9BE', '#4FA890'],
      ['#BFF0D9', '#7CC9AE'],
    ],
    front: [
      ['#BFEBD6', '#8FCFB8'],
      ['#E2FAEC', '#BFE8D6'],
      ['#FFFFFF', '#EAFBF2'],
    ],
    leak: '#FFD08A',
  });
}

/** The scholar of the vedic reading: apricot and violet in a green world. */
export const scholar: Character = { width: 1000, height: 1200, head: HEAD, shadow: '#3A1430', paint };
