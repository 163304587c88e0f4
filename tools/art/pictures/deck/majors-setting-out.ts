/*
 * Composes the first eight cards of the deck, one function to a scene, by laying papers from the
 * sky forward to the foreground. A scene describes its people through person, hands them their
 * emblems as things and then puts the finished figure on the card. Furniture, steps and water are
 * placed before or after a figure depending on whether they should stand behind it or hide its
 * lower body. Many positions are tied to one another only by their numbers, so moving a figure
 * often means moving its props.
 */
import { SKIN } from '../../paper/face.ts';
import { circle, roundedBox } from '../../paper/geometry.ts';
import type { ColourPair } from '../../paper/sky.ts';
import { openBook, type Thing } from '../../paper/things.ts';
import { hare, horse } from './animals.ts';
import { bundle, coin, cup, endlessLoop, heart, key, orb, sceptre, sword, wand } from './emblems.ts';
import type { Scene } from './frame.ts';
import { cap, garland, HAIR, starCrown, tallCrown, tieredHat } from './heads.ts';
import { bird, cloud, fullMoon, greatStar, sky, stars, sun } from './heavens.ts';
import { flipped, MIDDLE, mirrored, moved, PAPER, put, putAll, shape, sheet } from './kit.ts';
import {
  flower,
  hill,
  LAKE,
  peaks,
  pillar,
  SQUARE_BACK,
  stairs,
  throne,
  tree,
  turret,
  water,
  waterLily,
  wheat,
} from './land.ts';
import { person } from './person.ts';

const fool: Scene = (stack) => {
  sky(stack, 'gold', 110, 150, 80);
  put(stack, sun, 96, 140, 0.74);
  peaks(stack, '60,440 330,410 170,490', PAPER.lilac, '#FFFFFF');
  putAll(stack, cloud, '70,590,1.2 60,350,0.6');
  // The cliff runs past the right and lower edges of the card, so only its broken left side and
  // its top show; the thin jade turf is laid over that top.
  shape(stack, '112,548* 240,540 400,552* 400,690* 200,690* 176,620* 140,596*', PAPER.violet, { lift: 5 });
  shape(stack, '104,546* 240,534 400,544* 400,580* 240,566 130,566*', PAPER.jade);
  // Giving legs swaps the gown for a tunic, and the jade trim then colours the leggings as well.
  const traveller = person({
    dress: PAPER.coral,
    trim: PAPER.jade,
    legs: 'striding',
    hair: HAIR.plum,
    wears: cap(PAPER.jade),
    left: ['wide', moved(flower(PAPER.white), 0, -6)],
    right: ['out', moved(bundle, 0, 0, 1, -14)],
    tilt: -9,
  });
  // The turn of -3 leans the whole traveller to the left, towards the drop.
  put(stack, traveller, 204, 548, 0.96, -3);
  put(stack, hare, 320, 556, 0.9);
};

const magician: Scene = (stack) => {
  sky(stack, 'dusk', MIDDLE, 210);
  stars(stack, '66,130,10 330,200,9 322,116,7');
  hill(stack, [500, 480, 500], PAPER.violet);
  put(stack, endlessLoop, MIDDLE, 128, 1.1);
  const figure = person({
    dress: PAPER.white,
    cape: PAPER.crimson,
    trim: PAPER.crimson,
    skin: SKIN.brown,
    hair: HAIR.raven,
    left: ['raised', moved(wand, 0, -26, 0.95)],
    right: ['low'],
  });
  // The figure goes down before the table, whose front from 500 to 600 then hides the lower body.
  put(stack, figure, MIDDLE, 590, 1.04);
  putAll(stack, cup, '100,462,0.72');
  putAll(stack, coin, '294,466,0.72');
  sheet(stack, roundedBox(66, 500, 260, 100, 4), PAPER.night, { lift: 5 });
  // The top juts out 12 on both sides and covers the front's upper edge, so it has to come second.
  sheet(stack, roundedBox(54, 494, 284, 16, 6), PAPER.amber);
  // A quarter turn lays the sword flat across the front of the table.
  put(stack, sword, MIDDLE, 546, 1.3, 90);
  // Covers the lower edge of the table front at 600 in the middle strip of the card.
  hill(stack, [596, 606, 596], PAPER.jade);
  putAll(stack, flower(PAPER.rose), '56,618,1.2 116,630 276,630 336,618,1.2');
};

const highPriestess: Scene = (stack) => {
  sky(stack, 'night', MIDDLE, 190, 90);
  put(stack, fullMoon, MIDDLE, 122, 0.95);
  stars(stack, '122,100,8 272,100,8 112,300,7 284,300,7');
  // This water lies behind the pillars and the figure; a second call further down brings the near
  // water in front.
  water(stack, 470, LAKE.slice(1));
  put(stack, pillar(PAPER.night), 62, 580, 1.04);
  put(stack, pillar(PAPER.white), 330, 580, 1.04);
  const figure = person({
    dress: PAPER.blue,
    trim: PAPER.ice,
    hood: PAPER.white,
    cape: PAPER.ice,
    isSeated: true,
    left: ['lap'],
    right: ['lap'],
    tilt: 0,
  });
  put(stack, figure, MIDDLE, 596);
  // With the lap pose both wrists are 30 from the middle at y 418, so a book at 404 rests on the
  // hands. It must follow the figure or the gown would cover it.
  put(stack, openBook, MIDDLE, 404, 0.8);
  // Rows at 590 and 616 wash over the hem of the figure standing at 596, while the pillars end
  // above them at 580.
  water(stack, 590, LAKE.slice(2), 26);
  putAll(stack, waterLily, '84,612,0.9 308,612,0.9');
};

const empress: Scene = (stack) => {
  sky(stack, 'spring', MIDDLE, 220);
  hill(stack, [430, 450, 420], PAPER.mint);
  putAll(stack, tree(PAPER.jade), '54,450,1.4 340,440,1.55');
  hill(stack, [530, 510, 530], PAPER.jade);
  // Laid before the figure, this disc serves as a backdrop from y 300 to 540.
  sheet(stack, circle(MIDDLE, 420, 112, 120), PAPER.crimson);
  const figure = person({
    dress: PAPER.blush,
    trim: PAPER.rose,
    hair: HAIR.copper,
    hasLongHair: true,
    wears: starCrown,
    isSeated: true,
    left: ['out', sceptre],
    right: ['lap', moved(heart, -8, -16, 0.52)],
  });
  put(stack, figure, MIDDLE, 600, 1.08);
  // The stalks come in mirrored pairs, with x adding up to 392 and opposite turns. Laid last, they
  // stand in front of the gown.
  putAll(
    stack,
    wheat,
    '40,640,1.5,-4 72,650,1.4,6 108,660,1.1,12 352,640,1.5,4 320,650,1.4,-6 284,660,1.1,-12',
  );
};

const emperor: Scene = (stack) => {
  sky(stack, 'ember', MIDDLE, 260, 150);
  peaks(stack, '44,290 350,260', PAPER.coral);
  hill(stack, [520, 520], PAPER.crimson);
  // The throne's posts end at 572, under the first step laid from 566. The figure follows the
  // stairs and so stands on that step.
  put(stack, throne(PAPER.lilac, SQUARE_BACK), MIDDLE, 572, 1.04);
  stairs(stack, 566, PAPER.lilac);
  const figure = person({
    dress: PAPER.crimson,
    cape: PAPER.night,
    hair: HAIR.silver,
    hasBeard: true,
    skin: SKIN.brown,
    wears: tallCrown,
    isSeated: true,
    left: ['out', sceptre],
    right: ['out', orb],
    tilt: 0,
  });
  put(stack, figure, MIDDLE, 584, 1.02);
};

const hierophant: Scene = (stack) => {
  sky(stack, 'dawn', MIDDLE, 180);
  hill(stack, [500, 500], PAPER.violet);
  putAll(stack, pillar(PAPER.violet), '52,530 340,530');
  // From 514 five steps fit, the last at 618; the lower ones are wider than the card.
  stairs(stack, 514, PAPER.crimson);
  const teacher = person({
    dress: PAPER.cream,
    cape: PAPER.crimson,
    trim: PAPER.violet,
    hair: HAIR.silver,
    wears: tieredHat,
    left: ['out'],
    right: ['out', moved(key, 0, -26, 1.2)],
    tilt: 0,
  });
  put(stack, teacher, MIDDLE, 530, 0.96);
  // Feet at 700 are below the card's edge at 680, which brings the two listeners close to the
  // front. Their tilts of 14 and -14 turn both heads towards the teacher.
  put(stack, person({ dress: PAPER.jade, right: ['chest'], hasLongHair: true, tilt: 14 }), 88, 700, 0.6);
  put(stack, person({ dress: PAPER.blue, left: ['chest'], skin: SKIN.brown, tilt: -14 }), 304, 700, 0.6);
};

const lovers: Scene = (stack) => {
  sky(stack, 'dawn', MIDDLE, 160, 84);
  put(stack, heart, MIDDLE, 156, 1.15);
  putAll(stack, bird, '96,140,1.1,16 298,130,1.1,-10');
  peaks(stack, '196,380', PAPER.lilac, '#FFFFFF');
  hill(stack, [480, 510, 480], PAPER.mint);
  putAll(stack, tree(PAPER.rose), '40,490,1.6 352,490,1.6');
  hill(stack, [580, 556, 580], PAPER.jade);
  const she = person({
    dress: PAPER.rose,
    hasLongHair: true,
    wears: garland,
    left: ['chest'],
    right: ['down'],
    tilt: 12,
  });
  const he = person({ dress: PAPER.blue, skin: SKIN.brown, hair: HAIR.raven, right: ['chest'], tilt: -12 });
  // She is put after him, so her papers lie on top where the two overlap.
  put(stack, he, 258, 606, 0.9);
  put(stack, she, 134, 606, 0.87);
};

const chariot: Scene = (stack) => {
  sky(stack, 'day', MIDDLE, 240);
  putAll(stack, turret(PAPER.white, PAPER.rose), '52,440,0.8 340,440,0.8');
  hill(stack, [440, 430, 440], PAPER.amber);
  // The poles are pressed first: the canopy later covers their upper ends at 130 and the car their
  // lower ends at 420.
  stack.press('M100 130L108 420M292 130L284 420', { width: 6 });
  const driver = person({
    dress: PAPER.violet,
    wears: starCrown,
    left: ['lap'],
    right: ['chest', moved(sceptre, 0, 0, 0.8, 32)],
    tilt: 0,
  });
  // The driver comes before the car, whose front from about 394 to 552 hides the lower part of the
  // gown.
  put(stack, driver, MIDDLE, 560, 0.9);
  stack.group(`translate(${MIDDLE} 0)`, () => {
    mirrored(stack, '0,72* 60,100 116,118* 112,152* 84,162 56,148* 28,160 0,148*', PAPER.blue, { lift: 5 });
    // A radius of 20 by 62 shows the wheels nearly edge on, and the car laid next covers their
    // inner rims.
    for (const x of [-104, 104]) sheet(stack, circle(x, 520, 20, 62), PAPER.wood);
    mirrored(stack, '0,410 96,394* 90,490 60,548* 0,552*', PAPER.amber, { lift: 5 });
    // The same outline again, shrunk by 7, so that the amber below remains as a border. A change
    // to one needs the same change to the other.
    mirrored(stack, '0,410 96,394* 90,490 60,548* 0,552*', PAPER.crimson, { grow: -7, lift: 0 });
  });
  // Back in card coordinates, these stars have to follow the group, or the canopy would cover
  // them.
  stars(stack, '196,114,12 146,128,8 246,128,8');
  put(stack, greatStar, MIDDLE, 452, 0.46);
  // Cloth and gait are shared, so the pair differs only in coat, mane and the flip.
  const steed = (coat: ColourPair, mane: ColourPair): Thing =>
    horse({ coat, mane, cloth: PAPER.rose, gait: 'prancing' });
  put(stack, steed(PAPER.night, PAPER.lilac), 138, 628, 0.64);
  put(stack, flipped(steed(PAPER.white, PAPER.amber)), 254, 632, 0.64);
};

/**
 * These open the deck, so the position in this list is the card's number, from 0 to 7.
 */
export const FOOL_TO_CHARIOT = [fool, magician, highPriestess, empress, emperor, hierophant, lovers, chariot];
