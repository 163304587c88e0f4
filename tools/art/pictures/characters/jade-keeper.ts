/*
 * Paints a robed figure with one open and one resting hand, from back to front: hair, robe, head,
 * forearms and clouds. Each arm is a single description drawn in two halves, the upper arm within
 * the robe and the forearm after the head, so both halves must get the same object to meet at the
 * elbow. Head shapes are written around the middle of the face and placed by `drawHead`; the rest
 * uses the frame of 1071 by 1608.
 */
import { type Arm, forearm, type Sleeve, upperArm } from '../../paper/arm.ts';
import { cloudFoot } from '../../paper/cloud-foot.ts';
import { cut, gild } from '../../paper/cut.ts';
import { brows, closedEyes, face, mouth, openEyes, SKIN } from '../../paper/face.ts';
import {
  circle,
  eachSide,
  line,
  mirror,
  outline,
  type Point,
  petal,
  place,
  ribbon,
  turnPath,
} from '../../paper/geometry.ts';
import { type HairStyle, hair } from '../../paper/hair.ts';
import { drawHead, headBetween } from '../../paper/head.ts';
import { type Lamp, pleated, pleatsBetween } from '../../paper/lamplight.ts';
import { neck } from '../../paper/neck.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Character } from './character.ts';

/** The scene puts the jade slips over the open palm and moves the eyes. */
const HEAD = headBetween([487, 372], [595, 380]);
/**
 * The light comes from the right, above the open hand. The sleeves reuse it with a shorter reach,
 * so their colours change over a smaller distance.
 */
const LAMP: Lamp = { x: 900, y: 520, reach: 1050, near: '#F0FFE9', far: '#062A24' };
const INK: HairStyle = {
  colours: ['#3A5A58', '#21403F', '#122B2C'],
  middle: '#2F5552',
  tip: '#6FB8A0',
  glint: '#A9E6CF',
  seepColour: '#8FE3C8',
  seep: 0.3,
  fullness: 1.6,
  lift: 5,
};
const JADE = ['#0F6B5E', '#178A77', '#2BA58D', '#4FC4A6'];

/**
 * The two falls of hair mirror each other about x 540 but are written out by hand: 470 pairs with
 * 610 and 400 with 680. A change on one side has to be repeated on the other.
 */
function backHair(stack: PaperStack): void {
  hair(
    stack,
    '470,420 440,560 420,720 440,880 410,1010',
    '400,320 330,520 300,700 320,880 270,1000',
    [1, 0.4, 1.2, 0.8],
    { ...INK, uneven: 0.12 },
  );
  hair(
    stack,
    '610,420 640,560 660,720 640,880 670,1010',
    '680,320 750,520 780,700 760,880 810,1000',
    [1, 0.4, 1.2, 0.8],
    { ...INK, uneven: 0.12 },
  );
}

/** The crossed collar in three steps, each so much further from the neck. */
const LAPELS = [
  [0, ['#FFFFFF', '#DDF5E6']],
  [16, ['#F6C56A', '#E0953A']],
  [25, ['#2BA58D', '#0F6B5E']],
] as const;

function robe(stack: PaperStack): void {
  pleated(
    stack,
    LAMP,
    '470,596* 376,656 340,860 320,1120 246,1500* 836,1500* 760,1120 742,860 708,656 612,596*',
    '#178A77',
    pleatsBetween(
      '460,700 340,1100 230,1540',
      '620,700 740,1100 850,1540',
      ['#0F6B5E', '#178A77', '#E9F7EC', '#FFFFFF', '#E9F7EC', '#178A77', '#0F6B5E'],
      62,
    ),
  );
  // Both poses are constants declared further down. That works because `robe` runs only when the
  // figure is painted, after the module has loaded. The upper arms go on before the lapels, which
  // cover their inner edge.
  for (const pose of [OPEN_ARM, RESTING_ARM]) upperArm(stack, SLEEVE, pose);
  neck(stack, HEAD, SKIN.light, 538, 606, 46);
  // The unmirrored lapel is complete before the mirrored one begins, so the mirrored one crosses
  // over it. Within a lapel each sheet starts further out, which leaves strips of about 16 white
  // and 9 amber beside the neck.
  for (const sign of [1, -1])
    for (const [inset, tone] of LAPELS) {
      // Distances from the middle at 539, with y as in the figure. An inset of 16 starts the sheet
      // at 76,577.2, which is x 615 on the unmirrored side.
      const lapel = `${60 + inset},${566 + inset * 0.7}* ${128 + inset * 1.3},${618 + inset * 0.9}* ${96 + inset},790 ${inset - 90},1020* -176,990* ${inset - 44},${740 + inset * 0.4} ${30 + inset},650`;
      cut(stack, outline(place(sign > 0 ? lapel : mirror(lapel), 539, 0)), tone, { lift: 4 });
    }
  // The sash hides the lower ends of the lapels, which stop between 990 and 1020, so it must
  // follow them.
  cut(stack, outline('352,960* 540,1000 730,960* 738,1050* 540,1092 344,1050*'), ['#FFD98A', '#E88A4A'], {
    lift: 7,
  });
  stack.press(line('350,976 540,1016 732,976'), { width: 3 });
  stack.press(line('346,1036 540,1077 736,1036'), { width: 3 });
  // The hanging band widens from 12 at the knot to 20 at its lower end.
  cut(
    stack,
    ribbon('540,1040 530,1160 552,1280 536,1400', (share) => 12 + 8 * share, { ends: 'blunt' }),
    ['#FFD98A', '#E88A4A'],
    { lift: 5 },
  );
  // Two circle paths joined into one gilded piece. It sits on the point where the band starts and
  // covers its upper end.
  gild(stack, circle(540, 1040, 32) + circle(540, 1040, 12), { lift: 5 });
}

/**
 * The knot of hair and the dark sheet go under the face, the side locks over it, and the ornaments
 * over the hair. The eyes are the only part that depends on `eyesClosed`.
 */
function head(stack: PaperStack, eyesClosed: boolean): void {
  drawHead(stack, HEAD, () => {
    bun(stack);
    cut(
      stack,
      outline('-126,30* -142,-80 -96,-180 0,-204 96,-180 142,-80 126,30* 100,90* -100,90*'),
      '#173433',
      { lift: 5 },
    );
    face(stack, SKIN.light);
    if (eyesClosed) closedEyes(stack);
    else openEyes(stack, SKIN.light, ['#6FC9A6', '#1F7A66', '#0A3330']);
    brows(stack, { ...SKIN.light, brow: '#1F3B3A' });
    mouth(stack);
    // This lock starts at 10, right of the middle, and its counterpart at -10, so the two overlap
    // at the parting and leave no gap. The second one lies on top.
    hair(
      stack,
      '10,-132 -60,-112 -104,-56 -118,10 -116,120 -128,220',
      '20,-206 -90,-186 -150,-90 -162,10 -158,130 -176,250',
      [1.1, 0.3, 1, 0.5, 0.8],
      INK,
    );
    hair(
      stack,
      '-10,-132 60,-112 104,-56 118,10 116,120 128,220',
      '0,-206 90,-186 150,-90 162,10 158,130 176,250',
      [1.1, 0.3, 1, 0.5, 0.8],
      INK,
    );
    ornaments(stack);
  });
}

function bun(stack: PaperStack): void {
  eachSide((side) => {
    // Two loops of even width, one for each side. The oval laid after them covers the place where
    // they meet.
    const loop = ribbon(side('-10,-190 -70,-220 -96,-276 -50,-312 -6,-280 0,-210'), () => 25, { steps: 24 });
    cut(stack, loop, ['#3A5A58', '#173433'], { lift: 6, seepColour: '#8FE3C8' });
  });
  cut(stack, circle(0, -244, 46, 52), ['#3A5A58', '#122B2C'], { lift: 6, seepColour: '#8FE3C8' });
}

/** A jade pin through the knot and a leaf of foil on the brow's parting. */
function ornaments(stack: PaperStack): void {
  // The pin is drawn nearly level and then turned by -10 about its own middle at 0,-222.
  cut(
    stack,
    turnPath(
      ribbon('-132,-226 0,-222 132,-218', () => 7, { ends: 'blunt' }),
      -10,
      0,
      -222,
    ),
    ['#D2F7DC', '#4FC4A6'],
    { lift: 5 },
  );
  // The turn takes the pin's end from 132,-218 to about 131,-241, and the bead is set there by
  // hand. Another angle needs new numbers here. `place` with 0,0 moves nothing; it only makes a
  // point of the text.
  const [[endX, endY]] = place('128,-240', 0, 0) as [Point];
  cut(stack, circle(endX, endY, 17), ['#E9FBEF', '#4FC4A6'], { lift: 5 });
  for (const [shift, drop] of [
    [-6, 40],
    [8, 62],
  ] as const) {
    // The threads start 12 below the bead's middle, still within its radius of 17, so they appear
    // to hang from it.
    stack.press(`M${endX + shift} ${endY + 12}L${endX + shift} ${endY + drop}`, {
      width: 2,
      silhouette: true,
    });
    cut(stack, petal(endX + shift, endY + drop + 20, 24, 7, 0, { belly: 0.35 }), ['#D2F7DC', '#2BA58D'], {
      lift: 2,
    });
  }
  // The leaves at the sides are shorter than the middle one: 46 - 46 * 0.2 = 36.8 against 46. The
  // small jade disc then covers the point they share.
  for (const angle of [-46, 0, 46])
    gild(stack, petal(0, -186, 46 - Math.abs(angle) * 0.2, 11, angle), { lift: 4 });
  cut(stack, circle(0, -186, 10), ['#E9FBEF', '#2BA58D'], { lift: 3 });
}

const SLEEVE: Sleeve = {
  lamp: { ...LAMP, reach: 640 },
  tones: JADE,
  lining: ['#FFFFFF', '#BFE3D2'],
  girth: 62,
};
/**
 * The wrist lies to the right of and above the elbow, so this forearm rises outwards, away from
 * the body.
 */
const OPEN_ARM: Arm = {
  shoulder: [686, 682],
  elbow: [738, 920],
  hand: { pose: 'open', wrist: [852, 748], direction: -27 },
  hangsTo: [820, 1170],
};
const RESTING_ARM: Arm = {
  shoulder: [392, 682],
  elbow: [316, 940],
  hand: { pose: 'resting', wrist: [506, 916], direction: -14, scale: 0.95 },
  hangsTo: [420, 1280],
};

/**
 * The forearms follow the head so that hands and sleeves lie over robe and long hair. The clouds
 * are moved down by 400 because this frame is 1608 high, and they cover the lower part of the
 * robe.
 */
function paint(stack: PaperStack, eyesClosed: boolean): void {
  backHair(stack);
  robe(stack);
  head(stack, eyesClosed);
  for (const pose of [OPEN_ARM, RESTING_ARM]) forearm(stack, SLEEVE, pose);
  stack.group('translate(42 400)', () =>
    cloudFoot(stack, {
      back: [
        ['#7FC9B0', '#3F8F7A'],
        ['#B0E3CF', '#6FB8A0'],
      ],
      front: [
        ['#A9DCC8', '#7FC0AB'],
        ['#D6F3E6', '#B0DECF'],
        ['#FFFFFF', '#EAFBF2'],
      ],
      leak: '#FFE0A0',
    }),
  );
}

/** The keeper of the jade slips, for the four pillars: jade, ivory and amber. */
export const jadeKeeper: Character = { width: 1071, height: 1608, head: HEAD, shadow: '#06231F', paint };
