/*
 * Draws a saddled horse, a seated lion and a hare as layered paper cut-outs. The lion and the hare
 * are Things as they stand, while the horse first takes its colours and gait and then gives back a
 * Thing. Nothing is kept between calls; the stack that is handed in collects the sheets. They go
 * on from back to front, so the order of the calls decides what covers what. The origin is the
 * ground and y grows downwards, which is why heights are negative.
 */
import { mix } from '../../paper/colour.ts';
import { stroke } from '../../paper/cut.ts';
import { bentPetal, circle, eachSide, line, petal, place, sparkle } from '../../paper/geometry.ts';
import type { ColourPair } from '../../paper/sky.ts';
import type { Thing } from '../../paper/things.ts';
import { mirrored, PAPER, pointAt, shape, sheet, strip } from './kit.ts';

const INK = '#351050';

/** The legs on the far side, front and hind, then those on the near side. */
const GAITS = {
  standing: [
    '-40,-100 -38,-50 -34,-6',
    '62,-110 60,-70 74,-46 68,-6',
    '-62,-116 -64,-54 -64,-6',
    '84,-126 88,-76 104,-48 102,-6',
  ],
  prancing: [
    '-46,-100 -48,-50 -46,-6',
    '62,-110 54,-70 64,-44 50,-6',
    '-60,-116 -112,-108 -128,-88 -114,-50',
    '84,-126 88,-76 106,-48 106,-6',
  ],
  leaping: [
    '-56,-110 -112,-126 -134,-112 -146,-78',
    '62,-110 60,-70 84,-48 84,-6',
    '-56,-106 -102,-88 -110,-68 -90,-40',
    '84,-126 94,-78 122,-56 132,-14',
  ],
} as const;

export interface Horse {
  coat: ColourPair;
  mane: ColourPair;
  cloth: ColourPair;
  /**
   * Taken from the keys of GAITS, so a new row there is at once a valid gait. It needs its far
   * legs first, because horse shades the legs by their position.
   */
  gait: keyof typeof GAITS;
}

/** It stands on the origin and looks to the left; its saddle is 168 high. */
export const horse =
  ({ coat, mane, cloth, gait }: Horse): Thing =>
  (stack) => {
    // The tail comes first, so that the body laid later covers its root at 104,-152.
    for (const lean of [150, 120, 96])
      sheet(stack, bentPetal(104, -152, 116, 13, lean - 20, 196), mane, { lift: 2 });
    GAITS[gait].forEach((spine, index) => {
      // Places 0 and 1 are the far legs; a little ink darkens them so they fall back behind the
      // near pair.
      const colour = index < 2 ? mix(coat[1], INK, 0.18) : coat[1];
      const leg = strip(spine, 19, 6);
      sheet(stack, leg, colour, { lift: 2 });
      // The hoof is drawn round its own origin and moved to a point taken from the spine, so a new
      // gait needs no hoof positions.
      shape(stack, place('-7,-5* 7,-5* 8,8* -11,8*', ...pointAt(spine, -1)), PAPER.amber, { lift: 1 });
    });
    // Counts down so that the upper locks overlap the lower ones: lock 5 starts at -50,-191 and
    // lock 0 at -110,-266. The body then hides their roots.
    for (let lock = 5; lock >= 0; lock--)
      sheet(stack, bentPetal(-110 + lock * 12, -266 + lock * lock * 2 + lock * 5, 62, 13, 60, 140), mane, {
        lift: 2,
      });
    shape(
      stack,
      '-166,-198 -148,-232 -124,-264* -120,-294* -102,-270* -68,-246 -38,-190 -6,-166 50,-168 96,-162 114,-124 100,-86 66,-78 10,-72 -50,-80 -84,-112 -92,-160 -106,-206* -128,-194 -152,-180',
      coat,
      { lift: 3, shadow: 0.22 },
    );
    // The forelock has to follow the body, or the head would cover it.
    sheet(stack, bentPetal(-110, -272, 42, 9, -80, -150), mane, { lift: 1 });
    stroke(stack, line('-134,-234 -127,-229 -119,-233'), INK, 3);
    stroke(stack, line('-152,-220 -142,-208 -138,-190'), cloth[1], 4);
    stroke(stack, line('-140,-200 -90,-176 -34,-196'), cloth[1], 3);
    const saddle = '-30,-178* 16,-166 66,-170* 68,-110 20,-84 -32,-110';
    // The same outline grown by 4 lies under the cloth and shows as an amber border.
    shape(stack, saddle, PAPER.amber, { grow: 4 });
    shape(stack, saddle, cloth, { lift: 0 });
    stack.hole(sparkle(42, -124, 11), 3);
  };

/** It sits on the origin, its face to the front. */
export const lion: Thing = (stack) => {
  sheet(stack, strip('60,-14 104,-34 100,-84 112,-112', 5), PAPER.amber);
  sheet(stack, petal(110, -104, 36, 11, 24), PAPER.coral);
  shape(stack, '-44,-130* 30,-140 66,-84 86,-30 70,0* -44,0*', ['#FFC94E', '#DB7A1A']);
  for (const x of [-28, 12]) {
    sheet(stack, strip(`${x},-100 ${x},-6`, 19, 13), PAPER.amber);
    sheet(stack, circle(x - 3, -6, 19, 11), PAPER.cream, { lift: 2 });
  }
  // Two rings of twelve locks, 30 degrees apart. The upper ring is turned by 15, so its locks fall
  // between those below, and at 74 against 90 it leaves the crimson tips showing.
  for (const [size, start, colours] of [
    [90, 0, PAPER.crimson],
    [74, 15, PAPER.coral],
  ] as const)
    for (let lock = 0; lock < 12; lock++)
      sheet(stack, petal(-8, -150, size, 20, lock * 30 + start, { belly: 0.66 }), colours, { lift: 2 });
  // The group has the same centre as the mane, -8,-150. Inside it the face is drawn round 0,0, as
  // mirroring needs, and then tilts as one piece.
  stack.group('translate(-8 -150) rotate(-8)', () => {
    for (const x of [-33, 33]) sheet(stack, circle(x, -35, 12), PAPER.amber, { lift: 1.5 });
    mirrored(stack, '0,-44 34,-32 42,2 24,38 0,48', ['#FFE9A8', '#FFBE4E']);
    mirrored(stack, '0,10 18,16 19,34 0,44', '#FFF6DC', { lift: 1 });
    mirrored(stack, '0,9* 11,9* 0,22*', '#8E2A50', { lift: 0 });
    eachSide((side) => {
      stroke(stack, line(side('-29,-9 -20,-3 -10,-7')), INK, 3.2);
      stroke(stack, line(side('0,22 -5,30 -13,29')), INK, 2.2);
    });
  });
};

/** Our companion, seen from the side: it sits on the origin and looks up to the left. */
export const hare: Thing = (stack) => {
  sheet(stack, circle(34, -12, 10), '#FFFFFF');
  for (const lean of [40, 16]) {
    sheet(stack, petal(-12, -66, 58, 9, lean), PAPER.white, { lift: 1.5 });
    sheet(stack, petal(-11, -70, 44, 4, lean), PAPER.blush, { lift: 0 });
  }
  shape(stack, '-24,-52 4,-52 30,-28 26,0* -30,0* -22,-12', PAPER.white);
  // The head follows the ears, because it has to cover their roots near -12,-66.
  shape(stack, '-42,-64 -24,-78 -4,-70 -4,-50 -26,-48', ['#FFFFFF', '#F3E6FF'], { lift: 2 });
  stroke(stack, line('-29,-66 -24,-62 -18,-65'), INK, 2.2);
  sheet(stack, circle(-41, -63, 2.6), '#E0487E', { lift: 0 });
};
