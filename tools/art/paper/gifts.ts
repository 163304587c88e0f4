/*
 * Draws the gifts as small paper pictures and maps the ids of the party rooms to their drawing
 * functions. Each function receives a stack and adds its parts from back to front, so the order of
 * calls decides what covers what. Coordinates centre on the origin with y growing downwards, and
 * most parts are path strings from the geometry helpers handed to cut or gild. The functions share
 * no state and return nothing.
 */
import { cut, gild, stroke } from './cut.ts';
import { luckyEgg } from './egg.ts';
import {
  circle,
  eachSide,
  outline,
  petal,
  place,
  ribbon,
  rotate,
  roundedBox,
  sparkle,
  star,
} from './geometry.ts';
import { planet } from './sky.ts';
import { flame, HEART, type Thing } from './things.ts';

// What people give each other in rooms.

const heartOf = (x: number, y: number, scale: number, turn = 0) =>
  outline(place(rotate(HEART, turn), x, y, scale));

const sparkOfLove: Thing = (stack) => {
  flame(stack);
  cut(stack, heartOf(0, 20, 0.44), ['#FFA9CF', '#E0407E'], { grow: 2, lift: 4 });
};

/**
 * Both hearts have the same centre, and 0.88 is four fifths of 1.1, so the larger one shows as a
 * rim around the smaller.
 */
const heartbeat: Thing = (stack) => {
  cut(stack, heartOf(0, 0, 1.1), ['#FF9CCB', '#D3306E'], { grow: 3, lift: 6 });
  cut(stack, heartOf(0, 0, 0.88), ['#FFC9DE', '#F0609C'], { lift: 2 });
  stroke(stack, 'M-34 -2L-16 -2L-7 -20L6 16L14 -2L34 -2', '#FFFFFF', 6);
};

const roseBouquet: Thing = (stack) => {
  // The leaves fan out from roots near the centre: x / 3 puts the outer ones at about -11 and 11,
  // while the lean carries their tips to about -57 and 57.
  for (const [x, lean] of [
    [-34, -62],
    [34, 62],
    [0, 0],
  ] as const)
    cut(stack, petal(x / 3, -6, 52, 14, lean), ['#B6F0CC', '#3FA58A'], { lift: 2 });
  cut(stack, outline('-42,-2* 42,-2* 12,56* -12,56*'), ['#FFFFFF', '#E3C4FF'], { grow: 2, lift: 5 });
  // The rose at the origin comes last because it overlaps the others and has to lie in front.
  for (const [x, y] of [
    [-24, -14],
    [24, -14],
    [0, -32],
    [0, 0],
  ] as const) {
    cut(stack, circle(x, y, 20), ['#FF8FB8', '#C2265E'], { lift: 5 });
    cut(stack, circle(x - 3, y - 3, 13), ['#FFB3CE', '#E0487E'], { lift: 2 });
    cut(stack, circle(x - 1, y - 5, 7), ['#FFE3EC', '#F783B0'], { lift: 1 });
  }
  gild(
    stack,
    ribbon('-24,26 0,32 24,26', () => 4.5, { ends: 'blunt' }),
    { lift: 3 },
  );
};

const kiss: Thing = (stack) => {
  cut(stack, outline('-54,0* -24,-28 -10,-30 0,-22* 10,-30 24,-28 54,0* 0,6'), ['#FF8FB8', '#D3306E'], {
    lift: 5,
  });
  // The first three points repeat the mouth line of the upper lip in reverse, corners included, so
  // both curves coincide. Change them in both outlines or a gap opens.
  cut(stack, outline('-54,0* 0,6 54,0* 28,30 0,38 -28,30'), ['#FFA9CF', '#E0407E'], { lift: 4 });
  cut(stack, outline('-22,20 0,25 22,20 0,30'), '#FFE3EC', { lift: 0 });
};

const perfume: Thing = (stack) => {
  gild(stack, roundedBox(-12, -54, 24, 24, 5), { lift: 4 });
  cut(stack, roundedBox(-16, -32, 32, 12, 4), ['#FFFFFF', '#D9B8FF'], { lift: 3 });
  cut(stack, roundedBox(-36, -22, 72, 74, 18), ['#F3DEFF', '#A45CF0'], { lift: 6 });
  // The liquid keeps 8 units of glass at the sides and below. No point is starred, so its surface
  // waves.
  cut(stack, outline('-28,8 -10,2 10,12 28,6 28,36 20,44 -20,44 -28,36'), ['#FF9CCB', '#D3408E'], {
    lift: 1,
  });
  gild(stack, sparkle(0, 18, 15), { lift: 2 });
};

const glowStick: Thing = (stack) => {
  stack.glow(0, -14, 70, { colour: '#7CF2D0', strength: 0.8 });
  // The parts are drawn upright and turned together about the origin. The glow stays outside the
  // group and keeps its place.
  stack.group('rotate(28)', () => {
    cut(stack, roundedBox(-13, -58, 26, 82, 13), ['#E9FFF8', '#38C9A4'], { lift: 5 });
    cut(stack, roundedBox(-5, -48, 10, 62, 5), ['#FFFFFF', '#C9FFEC'], { lift: 1 });
    cut(stack, roundedBox(-15, 18, 30, 40, 9), ['#C98BFF', '#6A22CC'], { lift: 5 });
    // The gold collar spans y 14 to 23 and hides the edge where the handle starts at 18.
    gild(stack, roundedBox(-17, 14, 34, 9, 4), { lift: 3 });
  });
};

const crystal: Thing = (stack) => {
  cut(stack, outline('-26,-38* 26,-38* 52,-10* 0,50* -52,-10*'), ['#BFE0FF', '#4A6BE0'], {
    grow: 3,
    lift: 6,
  });
  // The facets reuse the corners of the body, so a change to its outline must be repeated here.
  // The body shows through between them.
  cut(stack, outline('-26,-38* 0,-10* -52,-10*'), '#E3F1FF', { lift: 0 });
  cut(stack, outline('26,-38* 52,-10* 0,-10*'), '#93B8FF', { lift: 0 });
  cut(stack, outline('-22,-10* 22,-10* 0,50*'), ['#D6E8FF', '#7A9CFF'], { lift: 1 });
  gild(stack, sparkle(-22, -18, 12), { lift: 2 });
};

const bag: Thing = (stack) => {
  // The handle goes first and ends at y -12, below the bag's top edge at -16, so the body covers
  // its ends.
  stack.press('M-20 -12C-20 -56 20 -56 20 -12', { width: 8, silhouette: true });
  cut(stack, outline('-40,-16* 40,-16* 50,48* -50,48*'), ['#FFC9A0', '#C9643C'], {
    grow: 2,
    lift: 6,
  });
  cut(stack, outline('-42,-17* 42,-17* 30,12 0,20 -30,12'), ['#FFE3C8', '#E58A58'], { grow: 2, lift: 4 });
  gild(stack, circle(0, 18, 10), { lift: 3 });
};

/** Two who hold each other: a larger and a smaller one. */
const hug: Thing = (stack) => {
  cut(stack, outline('-48,50* -46,16 -18,-6 8,12 14,50*'), ['#C98BFF', '#6A22CC'], { lift: 5 });
  cut(stack, circle(-16, -27, 22), ['#8D35FF', '#3D1470'], { lift: 5 });
  cut(stack, outline('-31,-22 -12,-32 4,-36* 4,-16 -12,-6 -28,-12'), ['#FFECD8', '#F0B890'], { lift: 2 });
  // The smaller figure starts at x -10 while the larger reaches 14, so it has to follow to stand
  // in front.
  cut(stack, outline('-10,50* -8,24 18,6 42,22 48,50*'), ['#FFB9D4', '#E0407E'], { lift: 6 });
  cut(stack, circle(18, -11, 19), ['#D3408E', '#6E1450'], { lift: 5 });
  cut(stack, outline('2,-18* 18,-14 32,-6 28,4 16,9 4,2'), ['#F0C090', '#C98556'], { lift: 2 });
  // The arm crosses both bodies and therefore comes after them.
  cut(
    stack,
    ribbon('-40,26 -14,38 16,32 34,22', () => 7.5, { ends: 'blunt' }),
    ['#D9A6FF', '#8D48F0'],
    { lift: 4 },
  );
  // The heart is turned about its own origin before it is placed, so the 12 degrees do not move it
  // away from (34, -42).
  cut(stack, heartOf(34, -42, 0.28, 12), ['#FFA9CF', '#E0407E'], { lift: 3 });
};

const lighthouse: Thing = (stack) => {
  // The beams come first so that the lantern, which reaches x 12, covers their narrow ends at x 8.
  eachSide((side) =>
    cut(stack, outline(side('8,-34* 58,-52* 58,-16*')), ['#FFF6DC', '#FFD868'], { lift: 1 }),
  );
  cut(stack, outline('-15,-20* 15,-20* 24,50* -24,50*'), ['#FFFFFF', '#E9D6FF'], { grow: 2, lift: 6 });
  // The bands follow the slope of the tower: at y -2 its half width is about 17.3, at 46 about
  // 23.5. Moving a band up or down means new x values.
  cut(stack, outline('-17.5,-2* 17.5,-2* 19.5,14* -19.5,14*'), ['#FF8FB8', '#D3306E'], { lift: 1 });
  cut(stack, outline('-21.5,30* 21.5,30* 23.5,46* -23.5,46*'), ['#FF8FB8', '#D3306E'], { lift: 1 });
  gild(stack, roundedBox(-12, -44, 24, 24, 3), { lift: 3 });
  cut(stack, outline('-18,-42* 0,-62* 18,-42*'), ['#FF8FB8', '#C2265E'], { grow: 2, lift: 4 });
};

export const crown: Thing = (stack) => {
  gild(stack, outline('-50,-24* -24,2* 0,-40* 24,2* 50,-24* 40,36* -40,36*'), { grow: 3, lift: 6 });
  cut(stack, roundedBox(-41, 20, 82, 15, 5), ['#C98BFF', '#6A22CC'], { lift: 2 });
  // Each ball sits on a spike: with radius 8 at y -30 it reaches down to -22, just past the outer
  // tips at -24.
  for (const [x, y] of [
    [-50, -30],
    [0, -48],
    [50, -30],
  ] as const)
    cut(stack, circle(x, y, 8), ['#FFB9D4', '#E0407E'], { lift: 3 });
  for (const x of [-22, 0, 22]) cut(stack, circle(x, 27, 4), ['#FFFFFF', '#FFE9A0'], { lift: 1 });
};

export const rocket: Thing = (stack) => {
  cut(stack, outline('-10,34* 10,34* 7,52 0,66* -7,52'), ['#FFE28A', '#F0524A'], { lift: 3 });
  cut(stack, outline('-18,6* -40,40* -12,34*'), ['#FF9CCB', '#C2376B'], { grow: 2, lift: 4 });
  cut(stack, outline('18,6* 40,40* 12,34*'), ['#FF9CCB', '#C2376B'], { grow: 2, lift: 4 });
  // The hull follows the fire and fins to cover their inner edges.
  cut(stack, outline('0,-58* 20,-26 20,10 13,36* -13,36* -20,10 -20,-26'), ['#FFFFFF', '#D9B8FF'], {
    lift: 6,
  });
  gild(stack, circle(0, -12, 12), { lift: 2 });
  cut(stack, circle(0, -12, 8), ['#6CD2FF', '#4A7BE0'], { lift: 0 });
};

const galaxyHeart: Thing = (stack) => {
  cut(stack, heartOf(0, 0, 1.1), ['#9C8BFF', '#3D1FA8'], { grow: 3, lift: 6 });
  planet(stack, 0, -2, 22, ['#E0407E', '#FF8FB8', '#FFD0E2'], { ring: true });
  for (const [x, y, size] of [
    [-28, -18, 6],
    [28, -20, 5],
    [0, 32, 5],
  ] as const)
    stack.hole(sparkle(x, y, size), 3);
};

const castle: Thing = (stack) => {
  cut(stack, roundedBox(-38, 4, 76, 46, 4), ['#E2B8FF', '#8D48F0'], { lift: 5 });
  // The rest element gathers the last two entries into the colour pair. The middle tower is last,
  // so it stands in front.
  for (const [x, width, top, ...colours] of [
    [-44, 24, -12, '#C98BFF', '#6A22CC'],
    [20, 24, -12, '#C98BFF', '#6A22CC'],
    [-15, 30, -26, '#FFB9D4', '#C2376B'],
  ] as const) {
    // The height is derived from the top so that every tower ends at y 50, level with the wall: a
    // top of -26 gives 76.
    cut(stack, roundedBox(x, top, width, 50 - top, 3), colours, { lift: 5 });
    const middle = x + width / 2;
    gild(
      stack,
      outline([
        [x - 5, top + 2, 1],
        [middle, top - 26, 1],
        [x + width + 5, top + 2, 1],
      ]),
      { lift: 3 },
    );
  }
  stack.hole(roundedBox(-8, 24, 16, 26, 8), 4);
  // These x values are the middles of the towers above. Zero is falsy, so the central window gets
  // the higher y of -12 and the side ones get 2.
  for (const x of [-32, 0, 32]) stack.hole(roundedBox(x - 3, x ? 2 : -12, 6, 11, 3), 3);
  gild(stack, star(0, -54, 6), { lift: 2 });
};

/** Those that the party rooms' server sells, by their ids. */
export const PARTY_GIFTS: Record<string, Thing> = {
  'spark-of-love': sparkOfLove,
  heartbeat,
  'rose-bouquet': roseBouquet,
  'kissing-lips': kiss,
  'egg-attack': luckyEgg,
  'luxury-perfume': perfume,
  'glow-stick': glowStick,
  'mystic-crystal': crystal,
  'designer-bag': bag,
  'warm-hug': hug,
  'lucky-lighthouse': lighthouse,
  'sky-rocket': rocket,
  'supreme-crown': crown,
  'galaxy-heart': galaxyHeart,
  'dream-castle': castle,
};
