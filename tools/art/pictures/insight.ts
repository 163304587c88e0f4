/*
 * Draws the icons of the daily fortune and a hare with a star for the overall one. Ready-made
 * things are used where they exist, and four more are cut here about 0,0, so that `object` can
 * treat them all alike. A table ties names to things, and the exported list makes a picture of
 * each.
 */
import { cut, gild, stroke } from '../paper/cut.ts';
import { circle, outline, roundedBox, sparkle } from '../paper/geometry.ts';
import { hare } from '../paper/hare.ts';
import { PaperStack } from '../paper/stack.ts';
import {
  coinStack,
  compass,
  flower,
  goldStar,
  lantern,
  seedling,
  steps,
  type Thing,
  teacup,
  twoHearts,
} from '../paper/things.ts';
import type { Picture } from '../picture.ts';
import { object } from './objects.ts';

/**
 * Shared by the bases of the die, the gem and the tick, so they stand off the ground equally.
 */
const LIFTED = { grow: 3, lift: 5 };

const die: Thing = (stack) => {
  // The pips are inside the turned group, so they tilt together with the face. They sit 18 units
  // from the middle of a face that reaches 36.
  stack.group('rotate(-10)', () => {
    cut(stack, roundedBox(-36, -36, 72, 72, 16), ['#C98BFF', '#7426E0'], LIFTED);
    for (const [x, y] of [
      [-18, -18],
      [18, -18],
      [0, 0],
      [-18, 18],
      [18, 18],
    ] as const)
      gild(stack, circle(x, y, 7), { lift: 2 });
  });
};

const gem: Thing = (stack) => {
  cut(stack, outline('-26,-32* 26,-32* 46,-8* 0,42* -46,-8*'), ['#FFC08A', '#F0643C'], LIFTED);
  // A paler facet inside the stone: its foot ends at 36 and the stone's at 42, which leaves the
  // darker sheet showing around it.
  cut(stack, outline('0,-30* 20,-8* 0,36* -20,-8*'), ['#FFF1DC', '#FFB070'], { lift: 2 });
  gild(stack, sparkle(34, -32, 15), { lift: 2 });
};

const warning: Thing = (stack) => {
  // The larger `grow` replaces the shared 3 here, so this sheet does not use `LIFTED`.
  cut(stack, outline('0,-38* 42,34* -42,34*'), ['#FFA9CF', '#E0407E'], { grow: 7, lift: 5 });
  stroke(stack, 'M0 -14V8', '#FFF8DC', 9);
  gild(stack, circle(0, 24, 5.5), { lift: 2 });
};

const matched: Thing = (stack) => {
  cut(stack, circle(0, 0, 40), ['#7FE8B8', '#1FA878'], LIFTED);
  stroke(stack, 'M-19 1L-5 15L20 -14', '#FFF8DC', 10);
  gild(stack, sparkle(34, -30, 15), { lift: 2 });
};

function mascot(): PaperStack {
  const stack = new PaperStack(512, 512);
  hare(stack, {
    holds: (inner) => inner.group('scale(1.4)', () => goldStar(inner)),
    cape: ['#4B1C9C', '#8D35FF'],
    reach: 18,
  });
  return stack;
}

/**
 * The keys are the file names under 'fortune/'.
 */
const THINGS = {
  'lucky-type': flower,
  guidance: lantern,
  love: twoHearts,
  career: steps,
  wealth: coinStack,
  health: seedling,
  number: die,
  'lucky-gemstone': gem,
  direction: compass,
  food: teacup,
  match: matched,
  'watch-out-for': warning,
};

export const insight: Picture[] = [
  { file: 'fortune/fortune-all.webp', width: 204, draw: mascot },
  ...Object.entries(THINGS).map(([name, thing]) => ({
    file: `fortune/${name}.webp`,
    width: 120,
    draw: object(thing, 1.15),
  })),
];
