/*
 * Paints a standing astronomer in layers from back to front, with eyes open or closed. The body,
 * the arms and the pointer use the coordinates of the whole picture, while the parts of the head
 * are drawn round the head's own centre and placed by one shared frame. A common lamp shades the
 * pleated cloth, so its folds agree about where the light comes from. The paint function fixes the
 * order of the layers, and the exported character hands it on with the size and the head frame.
 */
import { type Arm, forearm, type Sleeve, upperArm } from '../../paper/arm.ts';
import { cloudFoot } from '../../paper/cloud-foot.ts';
import { cut, gild } from '../../paper/cut.ts';
import { brows, face, mouth, SKIN } from '../../paper/face.ts';
import { circle, line, outline, type Point, points, sparkle, star } from '../../paper/geometry.ts';
import { type HairStyle, hair } from '../../paper/hair.ts';
import { drawHead, headBetween, onHead } from '../../paper/head.ts';
import { type Lamp, pleated, pleatsBetween } from '../../paper/lamplight.ts';
import { closedMeasuredEyes, type MeasuredEyes, openMeasuredEyes } from '../../paper/measured-eyes.ts';
import { neck } from '../../paper/neck.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Character } from './character.ts';

/** The scene puts its orrery over the open palm and moves the eyes, the tip of the cap and the cape. */
const HEAD = headBetween([474, 287], [581, 307]);
/**
 * Measured in the picture, not in the head's frame. Both centres repeat the two points from which
 * the head frame is made, so a change to one needs the same change in the other.
 */
const EYES: MeasuredEyes = [
  { x: 474, y: 287, halfWidth: 40, halfHeight: 27, slope: 0.15 },
  { x: 581, y: 307, halfWidth: 37, halfHeight: 26, slope: -0.18 },
];
/**
 * The lamp stands to the right of the body. The cap and the sleeves take copies with other values,
 * so a change here reaches them only in part.
 */
const LAMP: Lamp = { x: 850, y: 560, reach: 1050, near: '#FBEBFF', far: '#1C1F6E' };
const SILVER: HairStyle = {
  colours: ['#F3F5FF', '#C3CFFF', '#8FA0EE', '#6674D0'],
  middle: '#B9C6FF',
  tip: '#FFFFFF',
  glint: '#FFFFFF',
  seepColour: '#FFFFFF',
  fullness: 1.6,
  lift: 5,
};

function cape(stack: PaperStack): void {
  const night = ['#3B45C0', '#4A56D8', '#5F6DEB', '#4A56D8', '#3B45C0', '#4E5BDD', '#6675F0'];
  // The pleats fan out between the two guide lines, from the shoulders to the hem, and take their
  // tones from the night list.
  pleated(
    stack,
    LAMP,
    '470,520* 366,566 262,700 190,920 132,1160 96,1420* 240,1500 520,1530 800,1500 950,1420* 900,1160 860,920 770,680 664,560 570,520*',
    '#3F4ACB',
    pleatsBetween('440,580 240,900 70,1560', '610,580 850,900 980,1560', night, 78),
    { seepColour: '#B9C6FF' },
  );
  // Even places get size 18 and become sparkles. Odd ones get 11, which only selects the round
  // hole; its radius is always 5.
  for (const [x, y, size] of points('236,980 186,1190 292,1180 236,1360 842,1010 884,1200 806,1330').map(
    ([x, y], index) => [x, y, index % 2 ? 11 : 18] as const,
  ))
    stack.hole(size > 12 ? sparkle(x, y, size) : circle(x, y, 5));
}

function robe(stack: PaperStack): void {
  const pale = ['#DDE2FF', '#F1F3FF', '#FFFFFF', '#F6EFFF', '#E6E4FF', '#D6DBFF'];
  pleated(
    stack,
    LAMP,
    '470,530* 400,590 388,800 350,1100 300,1540* 760,1540* 710,1100 668,800 656,590 580,530*',
    '#E6E9FF',
    pleatsBetween('450,640 390,1000 300,1580', '600,640 670,1000 770,1580', pale, 62),
  );
  // The sash goes over the finished robe. The gilded strip after it follows the same curve 8 units
  // lower and so leaves a rim of the sash above it.
  cut(stack, outline('396,850* 530,880 664,850* 668,900* 530,934 392,900*'), ['#FFB37A', '#F0648A'], {
    lift: 6,
  });
  gild(stack, outline('396,858* 530,888 664,858* 664,866* 530,897 396,866*'), { lift: 1 });
  // Two stars on one centre: the pale one of 19 leaves a golden border of the one of 34.
  gild(stack, star(530, 906, 34), { grow: 4, lift: 5 });
  cut(stack, star(530, 906, 19), ['#FFFFFF', '#FFE9A0'], { grow: 2, lift: 2 });
}

function shoulders(stack: PaperStack): void {
  const mantle = outline(
    '446,484* 392,522 316,606 290,712* 380,694 452,740* 530,704 608,740* 680,694 770,712* 744,606 660,524 594,484* 522,546',
  );
  // The same outline is laid twice. This rose sheet is the full size, and the night blue one above
  // it is drawn in by 10, so the rose shows as a border all round.
  cut(stack, mantle, ['#FFC9B0', '#FF9CCB'], { lift: 9, seepColour: '#FFF0DA' });
  stack.sheet(mantle, {
    grow: -10,
    fill: stack.radial(LAMP.x, LAMP.y, 620, ['#FFE3C0', '#B9A6FF', '#5F6DEB', '#2F35A0']),
    lift: 4,
    seepColour: '#C3CFFF',
  });
  for (const [x, y] of points('360,634 442,670 618,670 700,634')) stack.hole(sparkle(x, y, 15));
  gild(stack, outline('450,476* 521,540 590,476* 604,492* 522,560 436,492*'), { lift: 4 });
}

/**
 * Layers inside the head run from the dark shape behind it, through face and features, to the hair
 * and at last the cap, which hides the roots of the hair.
 */
function head(stack: PaperStack, eyesClosed: boolean): void {
  drawHead(stack, HEAD, () => {
    cut(
      stack,
      outline('-128,20* -140,-80 -90,-170 0,-190 90,-170 140,-80 128,20* 100,90* -100,90*'),
      '#4A56C0',
      { lift: 4 },
    );
    face(stack, SKIN.light);
    // Both branches use the same measures, so the eyes stay in place when they open and close. The
    // head frame is passed along because the measures belong to the picture.
    if (eyesClosed) closedMeasuredEyes(stack, HEAD, EYES, SKIN.light);
    else openMeasuredEyes(stack, HEAD, EYES, SKIN.light, ['#8FB8FF', '#3F5FD0', '#1C1F6E']);
    // The spread makes a copy with another brow colour; the shared skin tones stay as they are.
    brows(stack, { ...SKIN.light, brow: '#6674B8' }, { thickness: 12 });
    mouth(stack, { ...SKIN.light, lips: ['#C9607A', '#E89A9A'] });
    // The two locks part near the middle of the forehead, this one to the left and the next to the
    // right. Their starts overlap a little, so no gap opens between them.
    hair(
      stack,
      '-20,-118 -74,-96 -106,-50 -112,10 -104,66',
      '-30,-190 -120,-166 -160,-80 -166,20 -126,112',
      [1.2, 0.35, 1, 0.5, 0.9],
      SILVER,
    );
    hair(
      stack,
      '-34,-112 30,-112 84,-84 110,-34 110,34',
      '-20,-186 70,-186 142,-130 164,-30 132,96',
      [1, 0.35, 1.2, 0.5, 0.9],
      SILVER,
    );
    cap(stack);
  });
}

/** A soft cap that leans back, with a star at its tip. */
function cap(stack: PaperStack): void {
  const cloth =
    '-132,-104* -122,-180 -84,-222 -128,-240* -50,-262 50,-244 112,-186 134,-104* 60,-138 -60,-138';
  // The cap is drawn in the head's frame, where the lamp's place in the picture would be wrong. It
  // therefore gets a nearer lamp in local coordinates.
  pleated(
    stack,
    { ...LAMP, x: 300, y: 100, reach: 560 },
    cloth,
    '#4A56D8',
    pleatsBetween(
      '-120,-110 -96,-210 -110,-320',
      '128,-110 80,-220 -40,-330',
      ['#3B45C0', '#5F6DEB', '#4A56D8', '#7F8CF8'],
      36,
    ),
    { lift: 7 },
  );
  for (const [x, y] of points('-52,-178 30,-216 70,-160')) stack.hole(sparkle(x, y, 14));
  // The band lies over the lower edge of the cloth and hides where the pleats end.
  cut(
    stack,
    outline('-146,-92* -80,-146 0,-158 80,-146 146,-92* 140,-124 84,-180 0,-194 -84,-180 -140,-124'),
    ['#FFC9B0', '#FF8FB8'],
    { lift: 6, seepColour: '#FFF0DA' },
  );
  stack.press(line('-134,-108 -78,-156 0,-169 78,-156 134,-108'), { width: 3.4 });
  // The glow in the paint function is set on this same point of the head, so the two have to move
  // together.
  gild(stack, star(-130, -238, 20), { grow: 3, lift: 5 });
}

/**
 * The shorter reach, 420 instead of 1050, lets the light fall off within the length of a sleeve.
 */
const SLEEVE: Sleeve = {
  lamp: { ...LAMP, reach: 420 },
  tones: ['#3B45C0', '#4E5BDD', '#6675F0', '#8B97FF'],
  lining: ['#FFB37A', '#F0648A'],
  girth: 56,
};
/** The hand that explains: close to the chin, with a slim pointer. */
const POINTING_ARM: Arm = {
  shoulder: [376, 630],
  elbow: [372, 810],
  hand: { pose: 'pinching', wrist: [556, 668], direction: -50, scale: 0.94 },
  hangsTo: [452, 1010],
};
const OPEN_ARM: Arm = {
  shoulder: [684, 630],
  elbow: [704, 856],
  hand: { pose: 'open', wrist: [812, 712], direction: -24 },
  hangsTo: [770, 1060],
};

/**
 * The lower end starts near the wrist of the pointing arm, and the star sits just past the tip.
 * These are fixed places, so a new pose for that hand needs new numbers here.
 */
function pointer(stack: PaperStack): void {
  stack.press('M586 598L690 456', { width: 6, silhouette: true });
  gild(stack, star(694, 450, 15), { grow: 2 });
}

function paint(stack: PaperStack, eyesClosed: boolean): void {
  cape(stack);
  robe(stack);
  neck(stack, HEAD, SKIN.light, 520, 516, 47);
  // Arms are drawn in two passes. The upper parts come before the mantle, which covers where they
  // join the shoulders.
  for (const pose of [OPEN_ARM, POINTING_ARM]) upperArm(stack, SLEEVE, pose);
  shoulders(stack);
  head(stack, eyesClosed);
  pointer(stack);
  // The forearms follow the pointer, so the hand closes over it and the sleeves lie in front of
  // the robe.
  for (const pose of [OPEN_ARM, POINTING_ARM]) forearm(stack, SLEEVE, pose);
  // Turns the star's place on the head into picture coordinates, since the glow is drawn outside
  // the head's frame. One pair goes in, so the result is read as a list of one point.
  const [tip] = onHead(HEAD, '-130,-238') as [Point];
  stack.glow(tip[0], tip[1], 70, { colour: '#FFE9A0', strength: 0.5 });
  // The cloud comes last and covers the hems of cape and robe, which end near 1530 and 1540.
  stack.group('translate(28 452)', () =>
    cloudFoot(stack, {
      back: [
        ['#A9B8FF', '#8A98F5'],
        ['#D0D9FF', '#B5C0FF'],
      ],
      front: [
        ['#C3CFFF', '#A9B8FF'],
        ['#E6EBFF', '#CDD6FF'],
        ['#FFFFFF', '#F1F3FF'],
      ],
    }),
  );
}

/** The astronomer of the western reading: night blue, silver and rose. */
export const astronomer: Character = { width: 1056, height: 1656, head: HEAD, shadow: '#14154A', paint };
