/*
 * Composes seven card scenes, each a function that lays papers on a stack from the back to the
 * front: sky first, then ground, figures and whatever must hide their feet. People come from
 * person as things and are put at the point where they stand, so a scale changes their height but
 * not their footing. Because nothing is sorted by depth, moving a call up or down changes what
 * covers what. The scenes leave as one list, whose order matters to the deck.
 */
import { SKIN } from '../../paper/face.ts';
import { circle, petal, ribbon, roundedBox } from '../../paper/geometry.ts';
import { flame, type Thing } from '../../paper/things.ts';
import { hare } from './animals.ts';
import { cup, trumpet, wand, wreath } from './emblems.ts';
import type { Scene } from './frame.ts';
import { garland, HAIR, horns, petalCrown, tallCrown } from './heads.ts';
import { cloud, fullMoon, greatStar, lightning, sky, stars, stormCloud, sun, withFace } from './heavens.ts';
import { flipped, MIDDLE, mirrored, moved, PAPER, put, putAll, shape, sheet } from './kit.ts';
import { flower, hill, LAKE, peaks, stream, sunflower, turret, water } from './land.ts';
import { batWings, featheredWings, type Person, person } from './person.ts';

const devil: Scene = (stack) => {
  sky(stack, 'ember', MIDDLE, 250, 110);
  peaks(stack, '40,440 356,430', PAPER.night);
  hill(stack, [570, 560, 570], PAPER.night);
  // The block's upper edge at 480 is just above the tempter's feet at 490, so he seems to stand on
  // it.
  sheet(stack, roundedBox(132, 480, 128, 130, 5), PAPER.violet, { lift: 5 });
  // Wings go first and nearly to the same place as their wearer, who then covers their roots.
  put(stack, batWings, MIDDLE, 486, 0.88);
  const tempter = person({
    dress: PAPER.crimson,
    trim: PAPER.night,
    hair: HAIR.raven,
    hasBeard: true,
    wears: horns,
    left: ['wide'],
    right: ['low', moved(flame, 6, -30, 0.6)],
    tilt: -7,
  });
  put(stack, tempter, MIDDLE, 490, 0.9);
  // The two small figures stand 118 to either side of the middle, and their tilts turn the heads
  // outwards.
  put(stack, person({ dress: PAPER.blush, hasLongHair: true, hair: HAIR.copper, tilt: -16 }), 78, 630, 0.46);
  put(stack, person({ dress: PAPER.ice, skin: SKIN.brown, tilt: 16 }), 314, 630, 0.46);
  for (let link = -6; link <= 6; link++) {
    // The sag is 0 at links 0, 6 and -6 and 20 at links 3 and -3, so the chain hangs in two loops
    // from the large middle ring. Link 3 lands at 241,568.
    const sag = Math.sin((Math.abs(link) / 6) * Math.PI) * 20;
    stack.press(circle(MIDDLE + link * 15, 548 + sag, link ? 9 : 15, link ? 6 : 15), { width: 3.4 });
  }
};

const tower: Scene = (stack) => {
  sky(stack, 'night', 220, 190, 60);
  putAll(stack, stormCloud, '66,270,1.1 340,310,0.9');
  peaks(stack, '196,470', PAPER.violet);
  // Laid before the tower, so that the flames rise from behind its broken top.
  putAll(stack, flame, '168,214,0.8,-16 228,212,0.8,18 196,192,1.15');
  // Inside the group x counts from the middle of the card, while y is still a card height.
  stack.group(`translate(${MIDDLE} 0)`, () => {
    shape(stack, '-52,236* -28,250* -10,228* 14,252* 34,232* 52,244* 68,560* -68,560*', PAPER.cream, {
      lift: 6,
    });
    // The shaded side repeats points of the tower's own right edge, so the two outlines have to
    // change together.
    shape(stack, '14,252* 34,232* 52,244* 68,560* 20,560*', ['#F5B99A', '#B878C8'], { lift: 0, edge: 0 });
    shape(stack, '10,250* -8,300* 12,330* -6,392* 22,328* 4,298* 18,250*', PAPER.night, { lift: 0 });
    for (const [x, y] of [
      [-28, 340],
      [34, 410],
      [-26, 450],
    ] as const)
      sheet(stack, petal(x, y, 46, 11, 0, { belly: 0.3 }), PAPER.coral, { lift: 0 });
    mirrored(stack, '0,490* 20,516 22,562* 0,562*', PAPER.night, { lift: 0 });
  });
  put(stack, tallCrown, 140, 226, 0.36, -34);
  put(stack, lightning, 282, 150, 1.15, 12);
  put(stack, stormCloud, 312, 88, 1.2);
  // The brick ignores the stack it is handed and draws on the scene's. That is the same one, and
  // put calls it inside its group, so place, scale and turn still apply.
  const brick: Thing = () => sheet(stack, roundedBox(-12, -8, 24, 16, 2), PAPER.cream);
  putAll(stack, brick, '96,330,1,30 70,410,0.8,-20 300,380,1.1,-34 326,452,0.8,16');
  putAll(stack, flame, '104,460,0.26 290,270,0.24 288,470,0.22');
  // The first row starts at 560, exactly where the walls end, and covers their foot.
  water(stack, 560, LAKE.slice(1), 28);
};

const star: Scene = (stack) => {
  sky(stack, 'night', MIDDLE, 140, 62);
  put(stack, greatStar, MIDDLE, 138, 1.2);
  stars(stack, '84,130,15 308,130,15 58,214,13 334,214,13 104,278,11 300,290,11 340,356,9');
  hill(stack, [470, 490, 456], PAPER.violet);
  hill(stack, [540, 520, 530], PAPER.jade);
  // Turns of -124 and 124 tip the cups past the horizontal, outwards on both sides.
  const figure = person({
    dress: PAPER.ice,
    trim: PAPER.rose,
    hair: HAIR.copper,
    hasLongHair: true,
    isSeated: true,
    left: ['low', moved(cup, -6, 4, 0.6, -124)],
    right: ['low', moved(cup, 6, 4, 0.6, 124)],
    tilt: -10,
  });
  put(stack, figure, MIDDLE, 590, 0.88);
  // The two spines mirror each other: their x values add up to 392, point by point. They end at
  // 590, where the water laid next from 574 hides the blunt ends.
  put(stack, stream('74,450 58,500 54,590'), 0, 0);
  put(stack, stream('318,450 334,500 338,590'), 0, 0);
  water(stack, 574, LAKE.slice(0, 3), 24);
};

const moon: Scene = (stack) => {
  sky(stack, 'night', MIDDLE, 190, 110);
  put(stack, withFace(fullMoon), MIDDLE, 190, 2.1);
  stars(stack, '66,140,9 326,140,9 140,330,8 196,350,10 252,330,8');
  hill(stack, [420, 440, 410], PAPER.violet);
  putAll(stack, turret(PAPER.lilac, PAPER.night), '64,460,0.95 328,460,0.95');
  hill(stack, [470, 460, 476], PAPER.blue);
  // The half width grows from 3 at the far end to 33 at the near one, which makes the path recede.
  // Its end at 590 disappears under the water from 566.
  const path = ribbon('198,440 216,464 176,500 214,540 190,590', (share) => 3 + 30 * share, {
    steps: 30,
    ends: 'blunt',
  });
  sheet(stack, path, PAPER.cream, { lift: 1 });
  // The flip works around the hare's own origin, before it is placed, so the 100 stays a plain
  // card position.
  put(stack, flipped(hare), 100, 558, 0.95);
  put(stack, hare, 298, 558, 0.95);
  water(stack, 566, LAKE.slice(1), 26);
};

const sunCard: Scene = (stack) => {
  sky(stack, 'day', MIDDLE, 180, 130);
  put(stack, withFace(sun), MIDDLE, 180, 1.9);
  putAll(stack, sunflower, '56,520,1.1,-4 336,520,1.1,4 110,550,0.85 282,550,0.85');
  // The wall comes after the sunflowers and hides their feet at 520 and 550; the hill then covers
  // its lower edge at 586.
  sheet(stack, roundedBox(0, 506, 392, 80, 2), PAPER.coral);
  hill(stack, [580, 560, 580], PAPER.jade);
  const child = person({
    dress: PAPER.white,
    trim: PAPER.crimson,
    legs: 'striding',
    skin: SKIN.brown,
    hair: HAIR.raven,
    wears: garland,
    left: ['wide'],
    right: ['wide'],
    tilt: -9,
  });
  put(stack, child, MIDDLE, 606, 0.7);
  putAll(stack, flower(PAPER.amber), '70,622 322,622');
};

const judgement: Scene = (stack) => {
  sky(stack, 'dawn', MIDDLE, 170);
  put(stack, featheredWings, 186, 410, 0.8);
  put(
    stack,
    person({
      dress: PAPER.blue,
      hair: HAIR.copper,
      hasLongHair: true,
      right: ['out'],
      left: ['chest'],
      tilt: 10,
    }),
    186,
    410,
    0.76,
  );
  put(stack, trumpet, 216, 196, 0.9, 28);
  // These clouds lie over the figure's gown and feet at 410, so the body seems to rise out of
  // them.
  putAll(stack, cloud, '130,330,1.3 256,336,1.3 190,366,1.7 190,400,1.3');
  peaks(stack, '50,450 346,440', PAPER.lilac, '#FFFFFF');
  hill(stack, [560, 548, 560], PAPER.mint);
  // The given figure is spread last, so it could replace the raised arms that are set here as a
  // default.
  const risen = (figure: Person): Thing => person({ left: ['raised'], right: ['raised'], ...figure });
  put(stack, risen({ dress: PAPER.rose, hasLongHair: true, tilt: 12 }), 90, 664, 0.52);
  put(stack, risen({ dress: PAPER.violet, skin: SKIN.brown, tilt: -12 }), 302, 664, 0.52);
  put(stack, risen({ dress: PAPER.coral, hair: HAIR.raven }), MIDDLE, 660, 0.42);
  // The last hill hides what is below about 610, so the three figures with feet at 660 and 664
  // come up out of the ground.
  hill(stack, [616, 606, 616], PAPER.jade);
};

const world: Scene = (stack) => {
  sky(stack, 'dusk', MIDDLE, 300, 124);
  stars(stack, '70,120,10 322,120,10');
  // The centre at 760 is below the card, so only the cap from 534 down to 680 shows.
  sheet(stack, circle(MIDDLE, 760, 250, 226), PAPER.blue, { lift: 5, leak: '#FFE9C0' });
  shape(stack, '50,596 100,566 140,580 124,612 150,650 60,650', PAPER.mint);
  shape(stack, '240,570 296,572 344,604 316,640 270,610', PAPER.mint);
  put(stack, wreath, MIDDLE, 316, 1.04);
  const dancer = person({
    dress: PAPER.violet,
    trim: PAPER.rose,
    hasLongHair: true,
    wears: petalCrown,
    left: ['raised', moved(wand, 0, -8, 0.55)],
    right: ['low', moved(wand, 0, -8, 0.55)],
    tilt: -10,
  });
  // At 0.8 the dancer reaches from 496 up to about 176, which fits around the wreath's centre at
  // 316.
  put(stack, dancer, MIDDLE, 496, 0.8, 3);
};

/**
 * Fifteen scenes come before these in the deck, so this order gives them the numbers 15 to 21.
 */
export const DEVIL_TO_WORLD = [devil, tower, star, moon, sunCard, judgement, world];
