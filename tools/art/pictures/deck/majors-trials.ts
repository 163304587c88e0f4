/*
 * Composes the seven middle cards of the major row, each scene laying its papers from the sky
 * forward. Figures come from person and take their props in hand, while things that belong to one
 * card only, such as the great wheel, are built here. Several details, among them a rope, a poured
 * stream and a lantern's glow, are given in card coordinates and meet a figure only because the
 * numbers agree, so they must be worked out again when the figure moves.
 */
import { gild } from '../../paper/cut.ts';
import { SKIN } from '../../paper/face.ts';
import { circle, eachSide, petal, sparkle, turnPath } from '../../paper/geometry.ts';
import { lantern, type Thing } from '../../paper/things.ts';
import { hare, lion } from './animals.ts';
import { butterfly, cup, endlessLoop, scales, scythe, staff, sword } from './emblems.ts';
import type { Scene } from './frame.ts';
import { garland, HAIR, petalCrown } from './heads.ts';
import { cloud, sky, stars, sun } from './heavens.ts';
import { MIDDLE, moved, PAPER, put, putAll, shape, sheet, strip } from './kit.ts';
import { bareTree, flower, hill, LAKE, peaks, stairs, stream, water, waterLily } from './land.ts';
import { featheredWings, person } from './person.ts';

const strength: Scene = (stack) => {
  sky(stack, 'gold', 150, 200);
  peaks(stack, '320,350', PAPER.lilac);
  hill(stack, [470, 490, 460], PAPER.mint);
  hill(stack, [570, 550, 566], PAPER.jade);
  put(stack, endlessLoop, 140, 134);
  const figure = person({
    dress: PAPER.white,
    trim: PAPER.rose,
    hasLongHair: true,
    wears: garland,
    left: ['chest'],
    right: ['low'],
    tilt: 13,
  });
  // The right hand ends near 232,407, beside the lion. The lion is put second and so lies over the
  // figure where they overlap.
  put(stack, figure, 130, 598, 1.04);
  put(stack, lion, 262, 614, 0.98);
};

const hermit: Scene = (stack) => {
  // The point 98,272 is close to the raised left hand, which lands near 104,306 with the lantern.
  // Moving the figure means moving this point too.
  sky(stack, 'night', 98, 272, 54);
  stars(stack, '290,110,11 330,190,7 200,84,8 92,130,7');
  peaks(stack, '50,480 350,450', PAPER.violet, '#E3C9FF');
  // Five heights stand 98 apart, so the top of the rise is at x 196, near the figure's feet at
  // 220,580.
  hill(stack, [660, 590, 560, 580, 640], PAPER.ice);
  const figure = person({
    dress: PAPER.blue,
    trim: PAPER.lilac,
    cape: PAPER.night,
    hood: PAPER.blue,
    hair: HAIR.silver,
    hasBeard: true,
    left: ['wide', moved(lantern, 0, 54, 0.9)],
    right: ['out', staff(150, 240)],
    tilt: -10,
  });
  put(stack, figure, 220, 580, 0.98);
};

const wheel: Thing = (stack) => {
  // The list is used twice for eight petals at 45 degrees, which gives opposite petals the same
  // colour: rose lies at 0 and at 180.
  const papers = [PAPER.rose, PAPER.violet, PAPER.jade, PAPER.blue];
  sheet(stack, circle(0, 0, 124), PAPER.cream, { lift: 6 });
  for (const [index, colours] of [...papers, ...papers].entries())
    sheet(stack, petal(0, 0, 108, 26, index * 45, { belly: 0.66 }), colours);
  // A band is one path of an outer and an inner circle. The crimson one, from 112 to 130, leaves 6
  // of the gilt band's 106 to 136 on either side.
  gild(stack, circle(0, 0, 136) + circle(0, 0, 106), { lift: 4 });
  sheet(stack, circle(0, 0, 130) + circle(0, 0, 112), PAPER.crimson, { lift: 0 });
  // Sixteen marks at 22.5 degrees go once round, at radius 121, the middle of the crimson band.
  for (let mark = 0; mark < 16; mark++) stack.hole(turnPath(sparkle(0, -121, 7), mark * 22.5, 0, 0), 2);
  put(stack, sun, 0, 0, 0.5);
};

const wheelOfFortune: Scene = (stack) => {
  sky(stack, 'frost', MIDDLE, 330, 150);
  putAll(stack, cloud, '76,160,0.8 322,190,0.7');
  hill(stack, [540, 560, 530], PAPER.mint);
  // Both legs start at the hub and widen towards the ground. The wheel laid later hides their
  // joint, and the hill hides their feet at 610.
  sheet(stack, strip('196,340 120,610', 10, 16), PAPER.night);
  sheet(stack, strip('196,340 272,610', 10, 16), PAPER.night);
  hill(stack, [606, 586, 606], PAPER.jade);
  put(stack, wheel, MIDDLE, 344, 1.06);
  // The rim's outer radius of 136 at scale 1.06 puts its top at about 200, so a hare at 202 sits
  // on the wheel.
  put(stack, hare, MIDDLE + 4, 202);
  putAll(stack, flower(PAPER.rose), '66,620 326,620');
};

const justice: Scene = (stack) => {
  sky(stack, 'gold', MIDDLE, 220);
  hill(stack, [520, 520], PAPER.violet);
  // The curtains are written once, for the left of the middle, and eachSide draws them for both
  // sides.
  stack.group(`translate(${MIDDLE} 0)`, () =>
    eachSide((side) => {
      shape(stack, side('0,20* -70,130 -156,250* -150,570* -200,570* -200,20*'), PAPER.violet, { lift: 6 });
      // The darker cloth lies over the upper part of the curtain and ends near its fold at 250.
      shape(stack, side('-60,20* -104,130 -166,244* -200,244* -200,20*'), PAPER.night);
    }),
  );
  stairs(stack, 566, PAPER.white);
  // The sword is lifted 62 above the hand, so that the hand meets it below its origin.
  const figure = person({
    dress: PAPER.crimson,
    cape: PAPER.jade,
    skin: SKIN.brown,
    hair: HAIR.raven,
    hasLongHair: true,
    wears: petalCrown,
    isSeated: true,
    left: ['out', moved(sword, 0, -62, 1.45)],
    right: ['out', scales],
    tilt: 0,
  });
  put(stack, figure, MIDDLE - 4, 584, 0.99);
};

const hangedMan: Scene = (stack) => {
  sky(stack, 'spring', MIDDLE, 450, 70);
  hill(stack, [560, 580, 556], PAPER.mint);
  sheet(stack, strip('50,640 58,400 46,220 70,90', 22, 11), PAPER.wood);
  sheet(stack, strip('48,190 110,132 220,124 380,140', 13, 7), PAPER.wood);
  // The leaves alternate their lean by index, 30 against -24 above and 160 against 200 below, so
  // the row doesn't look stamped.
  for (const [index, x] of [70, 104, 140, 250, 284, 318, 346].entries()) {
    sheet(stack, petal(x, 130, 52, 13, index % 2 ? 30 : -24), PAPER.jade);
    sheet(stack, petal(x + 8, 134, 48, 12, index % 2 ? 160 : 200), PAPER.jade);
  }
  hill(stack, [596, 610, 590], PAPER.jade);
  // Turned by 180 degrees, the figure hangs from its standing point: the feet are at 146 and the
  // head ends near 538, above the last hill.
  put(
    stack,
    person({
      dress: PAPER.blue,
      trim: PAPER.crimson,
      legs: 'crossed',
      hair: HAIR.copper,
      left: ['lap'],
      right: ['lap'],
      tilt: 0,
    }),
    200,
    146,
    0.98,
    180,
  );
  // The straight leg's ankle at -6,-12 lands near 206,158 after the turn, so the rope crosses it
  // and is tied at 172. It is pressed last to lie over the leg.
  stack.press('M200 112L204 170M212 112L208 170M194 172L218 172', { width: 5 });
  putAll(stack, flower(PAPER.rose), '110,628 300,622,1.1');
};

const death: Scene = (stack) => {
  sky(stack, 'ember', 100, 450, 70);
  stars(stack, '320,130,8 70,150,7');
  // The near edge of the hill laid next covers the lower part of this sun.
  put(stack, sun, 92, 456, 0.8);
  hill(stack, [480, 474, 450], PAPER.violet);
  put(stack, bareTree, 338, 490, 0.9);
  hill(stack, [570, 550, 566], PAPER.night);
  // The skin starts from the light one and overrides chosen tones, so whatever isn't named keeps
  // its value. The hands use middle and edge, and the neck has a pair of its own.
  const reaper = person({
    dress: PAPER.night,
    trim: PAPER.lilac,
    hood: PAPER.night,
    cape: PAPER.violet,
    hair: HAIR.silver,
    skin: {
      ...SKIN.light,
      light: '#FFFFFF',
      middle: '#F0E8FF',
      edge: '#CDBCF0',
      shade: '#7A58C8',
      blush: '#C9A6F5',
      neck: PAPER.lilac,
      lips: PAPER.violet,
    },
    left: ['out', moved(butterfly, -14, -34, 0.9, -16)],
    right: ['out', moved(scythe, 0, -24)],
    tilt: -9,
  });
  put(stack, reaper, 206, 598);
  putAll(stack, flower(PAPER.white), '62,612,1.2 112,630,0.9 340,626');
};

const temperance: Scene = (stack) => {
  sky(stack, 'day', MIDDLE, 210);
  peaks(stack, '60,420 340,440', PAPER.lilac, '#FFFFFF');
  hill(stack, [520, 510, 524], PAPER.mint);
  // The wings must come before the figure, so that the body hides the place where they join.
  put(stack, featheredWings, MIDDLE, 570, 1.04);
  const figure = person({
    dress: PAPER.violet,
    hair: HAIR.copper,
    hasLongHair: true,
    left: ['out', moved(cup, 4, -18, 0.62, 84)],
    right: ['lap', moved(cup, 16, -4, 0.62, -16)],
    tilt: 9,
  });
  put(stack, figure, MIDDLE, 584, 1.04);
  // In these poses the upper cup lands near 85,315 and the lower near 233,406, so a spine from
  // 112,316 to 222,386 runs from one to the other.
  put(stack, stream('112,316 160,332 202,366 222,386'), 0, 0);
  water(stack, 572, LAKE.slice(0, 3), 24);
  putAll(stack, waterLily, '70,600 324,610,0.9');
};

/**
 * Eight cards come before these, so the order gives them the numbers 8 to 14.
 */
export const STRENGTH_TO_TEMPERANCE = [
  strength,
  hermit,
  wheelOfFortune,
  justice,
  hangedMan,
  death,
  temperance,
];
