/*
 * Paints a seated figure by laying sheets on a paper stack, and the order of calls in `paint`
 * decides what covers what: hair and gown first, then the head, arms and orb. Face, hood and
 * jewels are given in coordinates around the middle of the face and go through `drawHead`; the
 * other shapes are given in the 1000 by 1200 frame. The head's place, the orb's centre and the
 * lamp are shared constants, so gown, sleeves and orb stay in agreement when one of them moves.
 */
import { arm, type Sleeve } from '../../paper/arm.ts';
import { cut, gild } from '../../paper/cut.ts';
import { brows, face, mouth, SKIN, type Skin } from '../../paper/face.ts';
import {
  circle,
  crescent,
  eachSide,
  line,
  outline,
  type Point,
  place,
  points,
  ribbon,
  sparkle,
} from '../../paper/geometry.ts';
import { type HairStyle, hair } from '../../paper/hair.ts';
import { drawHead, headBetween } from '../../paper/head.ts';
import { type Lamp, pleated, pleatsBetween } from '../../paper/lamplight.ts';
import { closedMeasuredEyes, type MeasuredEyes, openMeasuredEyes } from '../../paper/measured-eyes.ts';
import { neck } from '../../paper/neck.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Character } from './character.ts';

/** Her eyes are wide apart: the pupils lie this far from the middle of the face. */
const SPREAD = 74;
/** The scene moves her eyes and front locks and turns the orb, whose centre is fixed. */
const HEAD = headBetween([421, 411], [599, 402], SPREAD);
/**
 * The two centres repeat the points that HEAD is built from. Change them together, or the eyes
 * part from the face they belong to.
 */
const EYES: MeasuredEyes = [
  { x: 421, y: 411, halfWidth: 51, halfHeight: 32, slope: 0.39 },
  { x: 599, y: 402, halfWidth: 51, halfHeight: 32, slope: -0.39 },
];
const ORB = [500, 675] as const;
/**
 * The lamp sits at the orb's centre, so the light on the gown and, through SLEEVE, on the arms
 * follows ORB.
 */
const LAMP: Lamp = { x: ORB[0], y: ORB[1], reach: 460, near: '#D870C0', far: '#160D22' };

/**
 * Face, eyes, brows, mouth and neck take this one tone, so a change here reaches them together.
 */
const SKIN_TONE: Skin = { ...SKIN.light, brow: '#2B1038', lips: ['#9C2464', '#D8507E'] };
const RAVEN: HairStyle = {
  colours: ['#6A2A78', '#461A5C', '#2B1038'],
  middle: '#8A2B8C',
  tip: '#D8507E',
  glint: '#E3A0E8',
  seepColour: '#D9A8FF',
  seep: 0.3,
  fullness: 1.6,
};
const VELVET = ['#4B1650', '#6A1F66', '#8A2B7C', '#A83C8E'];

function backHair(stack: PaperStack): void {
  eachSide((side) => {
    // Both edges are written around 0,0 for one side, mirrored by `side` and then moved to
    // 508,420: the point -60,-180 becomes 448,240 on one side and 568,240 on the other.
    const near = place(side('-60,-180 -150,-60 -170,120 -150,300 -170,470'), 508, 420);
    const far = place(side('-60,-250 -230,-110 -290,110 -270,300 -320,470'), 508, 420);
    hair(stack, near, far, [1, 0.4, 1.3, 0.8, 0.3, 1], { ...RAVEN, uneven: 0.1 });
  });
  // Closes the space between the two falls of hair behind the neck, whose inner edges start 60
  // either side of the middle.
  cut(stack, outline('320,300* 300,560 380,720* 640,720* 720,560 700,300* 510,180'), ['#2B1038', '#461A5C']);
}

/**
 * The pleat colours run through VELVET, one pink and VELVET backwards, nine in a row that reads
 * alike from both ends. The list is copied before `reverse`, which works in place and would
 * otherwise turn the sleeves' tones round as well.
 */
function gown(stack: PaperStack): void {
  pleated(
    stack,
    LAMP,
    '430,622* 330,672 256,740 214,900 170,1190* 846,1190* 802,900 760,740 686,672 596,622*',
    '#6A1F66',
    pleatsBetween(
      '430,680 220,860 120,1240',
      '590,680 800,860 900,1240',
      [...VELVET, '#C95AA0', ...[...VELVET].reverse()],
      66,
    ),
  );
  neck(stack, HEAD, SKIN_TONE, 506, 650, 46);
}

function hood(stack: PaperStack): void {
  // Each outline runs over the outside of the hood and comes back along the inside, so the face
  // stays open. The inner one starts at -138 where the outer starts at -150, which leaves a border
  // of the outer sheet and its gilding in view.
  const [outer, inner] = [
    '-150,150* -186,20 -168,-110 -96,-206 0,-252* 96,-206 168,-110 186,20 150,150* 128,40 130,-60 74,-148 0,-172 -74,-148 -130,-60 -128,40',
    '-138,130* -166,14 -148,-100 -84,-184 0,-222* 84,-184 148,-100 166,14 138,130* 126,36 128,-60 72,-146 0,-170 -72,-146 -128,-60 -126,36',
  ];
  cut(stack, outline(outer), ['#A83C8E', '#4B1650'], { lift: 8, seepColour: '#FFC9E6' });
  // The same outline drawn 6 smaller, so a rim of velvet remains around the gold.
  gild(stack, outline(outer), { grow: -6, lift: 1 });
  cut(stack, outline(inner), ['#8A2B7C', '#3A1242'], { lift: 2, seepColour: '#E3A0E8' });
  for (const [x, y] of points('-122,-104 -76,-164 76,-164 122,-104')) stack.hole(sparkle(x, y, 12));
}

function jewels(stack: PaperStack): void {
  stack.press(line('-112,-78 -60,-112 0,-122 60,-112 112,-78'), { width: 3.5 });
  // The beads hang 8 below the listed points: -78,-104 gives a bead at -78,-96.
  for (const [x, y] of points('-78,-104 -40,-118 40,-118 78,-104'))
    cut(stack, circle(x, y + 8, 5), ['#FFFFFF', '#FFD27A'], { lift: 2 });
  gild(stack, crescent(0, -112, 25, 90), { lift: 4 });
  eachSide((side) => {
    // `side` returns a list even for a single point, hence the double unpacking. The moon hangs 22
    // below the bead on both sides.
    const [[x, y]] = side('-139,70') as [Point];
    gild(stack, circle(x, y, 7), { lift: 2 });
    gild(stack, crescent(x, y + 22, 14, 90), { lift: 3 });
  });
}

/**
 * The head is drawn in two passes because the front locks are given in frame coordinates and must
 * lie over the face but under the hood. Moving them into either `drawHead` callback would shift
 * them by the head's place.
 */
function head(stack: PaperStack, eyesClosed: boolean): void {
  drawHead(stack, HEAD, () => {
    face(stack, SKIN_TONE, { widen: 1.18, blush: 0.42 });
    if (eyesClosed) closedMeasuredEyes(stack, HEAD, EYES, SKIN_TONE);
    else openMeasuredEyes(stack, HEAD, EYES, SKIN_TONE, ['#E3A0F5', '#8A3BC4', '#3A1060']);
    // Widens the brows by 1.3 without making them taller, and raises them by 6.
    stack.group('scale(1.3 1) translate(0 -6)', () => brows(stack, SKIN_TONE, { thickness: 9 }));
    mouth(stack, SKIN_TONE);
    hair(stack, '0,-140 -70,-118 -118,-62 -132,10', '0,-176 -90,-156 -150,-90 -158,30', [1, 0.35, 1], RAVEN);
    hair(stack, '0,-140 70,-118 118,-62 132,10', '0,-176 90,-156 150,-90 158,30', [1, 0.35, 1], RAVEN);
  });
  frontLocks(stack);
  drawHead(stack, HEAD, () => {
    hood(stack);
    jewels(stack);
  });
}

/** Two slim locks in front. They swing when she turns, so they hang clear of face, hands and orb. */
function frontLocks(stack: PaperStack): void {
  // The lock narrows as it falls: its edges are 34 apart at the top (360 and 326) and 4 apart at
  // the end (349 and 345).
  hair(
    stack,
    '360,330 368,420 370,510 362,610 349,730',
    '326,330 336,420 342,510 344,610 345,738',
    [1, 0.4, 1],
    {
      ...RAVEN,
      lift: 4,
    },
  );
  hair(
    stack,
    '656,320 652,420 652,510 656,610 661,730',
    '690,320 684,420 680,510 674,610 665,738',
    [1, 0.4, 1],
    {
      ...RAVEN,
      lift: 4,
    },
  );
}

/** Cool inside and out: whatever is warm near it stays when it turns. */
function orb(stack: PaperStack): void {
  // The gradient's centre lies 14 left of and 16 above the orb's, so the palest part sits towards
  // the upper left.
  const [x, y] = ORB;
  stack.sheet(circle(x, y, 84), {
    fill: stack.radial(x - 14, y - 16, 100, ['#F6ECFF', '#B98CFF', '#6A35D8', '#3A1490']),
    lift: 7,
    leak: '#C98BFF',
    leakWidth: 8,
    seepColour: '#D9C2FF',
    seep: 0.7,
    edgeColour: '#F0E6FF',
  });
  // The bands and sparkles are kept within radius 80 of an orb of radius 84, which leaves a plain
  // rim of 4.
  stack.within(circle(x, y, 80), () => {
    // Each band is written around the orb's centre and swells from nothing at its ends to 7 in the
    // middle. The index picks its colour; the fallback would only be reached by a fourth band.
    for (const [index, band] of [
      '-66,16 -34,-7 8,20 40,-6 64,10',
      '-61,-24 -26,-42 20,-18 57,-33',
      '-42,48 -12,34 18,54 42,44',
    ].entries())
      cut(
        stack,
        ribbon(place(band, x, y), (share) => 7 * Math.sin(Math.PI * share), { steps: 20 }),
        ['#E3D0FF', '#9A6CF0', '#C9A6FF'][index] ?? '#E3D0FF',
        { lift: 3, edge: 0.5 },
      );
    cut(stack, sparkle(x - 20, y - 22, 24), '#F6F0FF', { lift: 2 });
    cut(stack, sparkle(x + 34, y + 18, 14), '#F6F0FF', { lift: 2 });
  });
}

const SLEEVE: Sleeve = {
  lamp: { ...LAMP, reach: 380 },
  tones: VELVET,
  lining: ['#FF9CCB', '#C9386C'],
  girth: 62,
};

/** The orb lies on her fingers, so that none of them reaches over it while it turns. */
function arms(stack: PaperStack): void {
  // The left arm (sign -1) gets its shoulder at 304, elbow at 210, wrist at 344 and direction -14;
  // the right one gets 712, 790, 656 and -166. The shoulders are centred on 508 like the hair, the
  // elbows and wrists on the orb.
  for (const sign of [-1, 1])
    arm(stack, SLEEVE, {
      shoulder: [ORB[0] + 8 + sign * 204, 744],
      elbow: [ORB[0] + sign * 290, 910],
      hand: {
        pose: 'open',
        wrist: [ORB[0] + sign * 156, 812],
        direction: -90 - sign * 76,
        isMirrored: sign > 0,
      },
    });
}

/**
 * The orb has to come after the arms to lie on the fingers. The glow is laid before the arms, over
 * the gown and head.
 */
function paint(stack: PaperStack, eyesClosed: boolean): void {
  backHair(stack);
  gown(stack);
  head(stack, eyesClosed);
  stack.glow(...ORB, 170, { colour: '#C98BFF', strength: 0.7 });
  arms(stack);
  orb(stack);
}

/** The reader of the cards: plum velvet, rose and gold. The table hides what is below her hands. */
export const cardReader: Character = { width: 1000, height: 1200, head: HEAD, shadow: '#1A0A2A', paint };
