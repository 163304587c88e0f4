/*
 * Turns a suit into ten scenes, one for each rank, in rank order. A suit's `isLong` picks one of
 * two tables of places, and each row of that table becomes a closure that draws only when it is
 * given a stack. The row's index also finds the motif in a map by suit and rank, and sets how far
 * the land is shifted. Within a scene the order is fixed: sky, stars, what lies behind, land, what
 * stands before, clouds for the ace, and the emblems on top.
 */
import type { Thing } from '../../paper/things.ts';
import { hare } from './animals.ts';
import { banner, butterfly, endlessLoop, heart, scales } from './emblems.ts';
import type { Scene } from './frame.ts';
import { cloud, fullMoon, gust, rainbow, sky, stars, stormCloud, sun } from './heavens.ts';
import { MIDDLE, moved, PAPER, putAll, shape } from './kit.ts';
import { bareTree, sunflower, turret, waterLily } from './land.ts';

import { COINS, CUPS, type Suit, SWORDS, WANDS } from './suits.ts';

/** Where the emblems stand, from the ace to the ten. */
const ROUND = [
  '196,270,2.4',
  '120,300,1.55 272,300,1.55',
  '196,190,1.35 118,356,1.35 274,356,1.35',
  '124,200,1.25 268,200,1.25 124,368,1.25 268,368,1.25',
  '108,176,1.08 284,176,1.08 196,286,1.08 108,396,1.08 284,396,1.08',
  '196,146,1 140,270,1 252,270,1 88,394,1 196,394,1 304,394,1',
  '138,160,0.96 254,160,0.96 88,282,0.96 196,282,0.96 304,282,0.96 138,404,0.96 254,404,0.96',
  '142,160,0.94 250,160,0.94 90,282,0.94 196,282,0.94 302,282,0.94 90,404,0.94 196,404,0.94 302,404,0.94',
  '96,176,0.92 196,156,0.92 296,176,0.92 96,294,0.92 196,274,0.92 296,294,0.92 96,412,0.92 196,392,0.92 296,412,0.92',
  '196,116,0.82 154,214,0.82 238,214,0.82 112,312,0.82 196,312,0.82 280,312,0.82 73,410,0.82 155,410,0.82 237,410,0.82 319,410,0.82',
];
/**
 * Row n holds n + 1 places, so a row's position is what ties it to a rank. The third number falls
 * from 2.7 for a single emblem to 1.1 for ten, which makes room for the fuller rows. An optional
 * fourth number tells emblems at the same spot apart: both places of the second row are 196,300
 * and differ only by -26 and 26.
 */
const LONG = [
  '196,280,2.7',
  '196,300,2.5,-26 196,300,2.5,26',
  '116,310,2,-12 276,310,2,12 196,280,2.3',
  '82,330,1.9 158,280,1.9 234,280,1.9 310,330,1.9',
  '84,350,1.6,-20 308,350,1.6,20 134,290,1.7,-10 258,290,1.7,10 196,250,1.9',
  '110,196,1.25 196,176,1.25 282,196,1.25 110,386,1.25 196,366,1.25 282,386,1.25',
  '116,196,1.25,-8 196,176,1.25 276,196,1.25,8 82,386,1.25,-8 158,372,1.25 234,372,1.25 310,386,1.25,8',
  '90,216,1.2,14 164,196,1.2,14 238,186,1.2,14 310,196,1.2,14 78,396,1.2,14 152,386,1.2,14 226,376,1.2,14 300,376,1.2,14',
  '97,206,1.15 163,180,1.15 229,180,1.15 295,206,1.15 68,390,1.15 132,376,1.15 196,366,1.15 260,376,1.15 324,390,1.15',
  '72,226,1.1 134,196,1.1 196,170,1.1 258,196,1.1 320,226,1.1 72,404,1.1 134,374,1.1 196,348,1.1 258,374,1.1 320,404,1.1',
];

/** What sets a card apart: which of its suit's skies it has, and what lies behind its emblems or on its land. */
interface Motif {
  /**
   * An index into the suit's `skies`. Left out it counts as 0, the day sky, so 0 is not offered
   * here; 1 and 2 also bring stars.
   */
  sky?: 1 | 2;
  /**
   * Drawn after the sky but before the land, so the land can cover its lower part, as it does for
   * a sun that stands low.
   */
  behind?: Thing;
  /**
   * Drawn on the finished land but before the emblems, which may therefore overlap it.
   */
  before?: Thing;
}

/**
 * Things that stand in several suits are made once here and shared. `home`, for one, belongs to
 * two cards of wands, two of coins and one of swords.
 */
const home = moved(turret(PAPER.white, PAPER.rose), MIDDLE, 590, 0.62);
const companion = moved(hare, 204, 596, 0.85);
const boat: Thing = (stack) => {
  shape(stack, '200,470* 246,556* 200,556*', PAPER.white);
  shape(stack, '194,490* 194,556* 156,556*', PAPER.blush);
  shape(stack, '136,560* 260,560* 232,588* 164,588*', PAPER.crimson);
};
const storm: Thing = (stack) => putAll(stack, stormCloud, '84,120,1 312,110,1.1');
const wind: Thing = (stack) => putAll(stack, gust, '100,280,0.9 300,290,0.8');
const sunrise = moved(sun, MIDDLE, 496, 0.7);

/** By suit and rank. */
const MOTIFS = new Map<Suit, Record<number, Motif>>([
  [
    WANDS,
    {
      2: { sky: 1, before: home },
      3: { behind: sunrise },
      4: { sky: 1, behind: moved(rainbow, MIDDLE, 300), before: companion },
      5: { sky: 2, behind: storm },
      6: { before: moved(banner(PAPER.violet), 170, 572, 0.6) },
      7: { sky: 1 },
      8: { behind: wind },
      9: { sky: 2 },
      10: { sky: 2, before: home },
    },
  ],
  [
    CUPS,
    {
      2: { behind: moved(heart, MIDDLE, 150, 0.9) },
      3: { sky: 1, before: moved(waterLily, MIDDLE, 566, 1.3) },
      4: { sky: 2 },
      5: { sky: 2, behind: storm },
      6: { before: moved(butterfly, MIDDLE, 490) },
      7: { sky: 1 },
      8: { sky: 2, before: boat },
      9: { sky: 1, behind: sunrise },
      10: { behind: moved(rainbow, MIDDLE, 290) },
    },
  ],
  [
    SWORDS,
    {
      2: { sky: 2, behind: moved(fullMoon, MIDDLE, 130, 0.8) },
      3: { behind: moved(heart, MIDDLE, 280, 2.7) },
      4: { sky: 1, before: companion },
      5: { behind: storm },
      6: { sky: 1 },
      7: { sky: 2, before: home },
      8: { behind: wind },
      9: { sky: 2 },
      10: { sky: 1, behind: sunrise },
    },
  ],
  [
    COINS,
    {
      2: { sky: 1, behind: moved(endlessLoop, MIDDLE, 300, 4) },
      3: { before: home },
      4: { sky: 1 },
      5: { sky: 2, before: moved(bareTree, MIDDLE, 600, 0.5) },
      6: { sky: 1, before: moved(scales, MIDDLE, 490, 0.9) },
      7: { before: moved(sunflower, MIDDLE, 610, 0.75) },
      8: { sky: 1, behind: sunrise },
      9: { before: companion },
      10: { sky: 1, before: home },
    },
  ],
]);

/** The ace to the ten: the emblems in the sky over the suit's own land. */
export const pips = (suit: Suit): Scene[] =>
  (suit.isLong ? LONG : ROUND).map((places, index) => (stack) => {
    // The index counts from 0 and the motifs go by rank, hence the + 1. Row 3 of the wands reads
    // rank 4: sky 1, which is 'dawn', with the rainbow behind and the companion before. No suit
    // lists rank 1, so the ace falls back to the day sky with nothing added.
    const { sky: weather = 0, behind, before } = MOTIFS.get(suit)?.[index + 1] ?? {};
    sky(stack, suit.skies[weather], MIDDLE, 280, index ? 96 : 130);
    if (weather) stars(stack, '62,132,8 330,132,8 46,290,6 348,250,6');
    behind?.(stack);
    // For rows 0 to 4 the remainder runs 0, 3, 1, 4, 2, so the shift is -60, 30, -30, 60, 0, and
    // then it repeats. Neighbouring ranks thus differ by at least 60 and the shift stays within
    // the 60 pixels that the lands are built for.
    suit.land(stack, ((index * 3) % 5) * 30 - 60);
    before?.(stack);
    if (index === 0) putAll(stack, cloud, '84,420,0.9 312,150,0.7 300,440,0.8');
    putAll(stack, suit.emblem, places);
  });
