/*
 * Composes the four court cards of a suit as scenes, which draw nothing until they are given a
 * stack. A scene lays the sky first, then the land, then a horse or throne if the rank has one,
 * and then the person, since later sheets cover earlier ones. The suit supplies skies, land, dress
 * and emblem, while the rank settles pose, headgear and seat. The court function pairs the ranks
 * with complexions and passes both on.
 */
import { SKIN } from '../../paper/face.ts';
import type { Thing } from '../../paper/things.ts';
import { horse } from './animals.ts';
import type { Scene } from './frame.ts';
import { cap, HAIR, helmet, petalCrown, tallCrown } from './heads.ts';
import { bird, cloud, gust, sky, stars } from './heavens.ts';
import { MIDDLE, moved, PAPER, put, putAll } from './kit.ts';
import { flower, PETAL_BACK, SQUARE_BACK, stairs, throne } from './land.ts';
import { type Person, person } from './person.ts';

import type { Suit } from './suits.ts';

/** The emblem as a hand holds it. */
const held = ({ emblem, isLong }: Suit, scale = 1): Thing =>
  isLong ? moved(emblem, 0, -58 * scale, 1.35 * scale) : moved(emblem, 0, -38 * scale, 0.92 * scale);

// Each rank has a silhouette of its own: on foot, on horseback, in a petal, on a square throne.

const page =
  (suit: Suit, complexion: Complexion): Scene =>
  (stack) => {
    sky(stack, suit.skies[0], 110, 270, 80);
    putAll(stack, cloud, '300,140,0.8');
    putAll(stack, bird, '130,120,0.8 170,96,0.6');
    suit.land(stack, 40);
    const { dress, trim } = suit;
    const youth = person({
      ...complexion,
      dress,
      trim,
      legs: 'standing',
      wears: cap(dress),
      left: ['out', held(suit)],
      right: ['lap'],
      tilt: -9,
    });
    put(stack, youth, 224, 606, 1.02);
  };

const knight =
  (suit: Suit, complexion: Complexion): Scene =>
  (stack) => {
    sky(stack, suit.skies[0], 220, 230);
    putAll(stack, gust, '96,170,0.8');
    suit.land(stack, -40);
    const { dress, trim } = suit;
    // The smaller scale shrinks the emblem and its offset together, so it stays in the hand: a
    // long emblem moves up 55.1 instead of 58.
    const rider = person({
      ...complexion,
      dress,
      trim,
      cape: PAPER.violet,
      legs: 'riding',
      wears: helmet(dress),
      left: ['lap'],
      right: ['wide', held(suit, 0.95)],
      tilt: -6,
    });
    // Horse and rider share one group, so a leap lifts them by 12 and turns them by 7 together.
    // Any other gait stays level at 608.
    stack.group(
      `translate(206 ${suit.horse.gait === 'leaping' ? 596 : 608}) rotate(${suit.horse.gait === 'leaping' ? 7 : 0})`,
      () => {
        // The cloth comes after the spread, so violet wins over whatever the suit's horse brings
        // and matches the rider's cape.
        put(stack, horse({ ...suit.horse, cloth: PAPER.violet }), 0, 0, 1.04);
        // In a leap the rider is turned back by 12 within the group's 7, which leaves a lean of -5
        // on the card.
        put(stack, rider, 6, -52, 0.82, suit.horse.gait === 'leaping' ? -12 : 0);
      },
    );
  };

const queen =
  (suit: Suit, complexion: Complexion): Scene =>
  (stack) => {
    // The queen takes the suit's second sky; the other three ranks take the first.
    sky(stack, suit.skies[1], MIDDLE, 230, 120);
    stars(stack, '70,140,9 322,140,9');
    suit.land(stack, 0);
    put(stack, throne(PAPER.cream, PETAL_BACK), MIDDLE, 594, 1.08);
    const { dress, trim } = suit;
    const figure = person({
      ...complexion,
      dress,
      trim,
      hasLongHair: true,
      wears: petalCrown,
      isSeated: true,
      left: ['chest'],
      right: ['out', held(suit)],
      tilt: 9,
    });
    put(stack, figure, MIDDLE, 602, 1.04);
    // Laid last, so the flowers stand in front of the throne and the skirts.
    putAll(stack, flower(PAPER.rose), '96,624,1.2 296,624,1.2');
  };

const king =
  (suit: Suit, complexion: Complexion): Scene =>
  (stack) => {
    sky(stack, suit.skies[0], MIDDLE, 230, 130);
    suit.land(stack, 20);
    put(stack, throne(PAPER.night, SQUARE_BACK), MIDDLE, 574, 1.08);
    // The stairs follow the throne to cover its foot, and precede the king so that he sits in
    // front of them.
    stairs(stack, 570, PAPER.violet);
    const figure = person({
      ...complexion,
      dress: suit.dress,
      cape: PAPER.white,
      hasBeard: true,
      wears: tallCrown,
      isSeated: true,
      left: ['out', held(suit)],
      right: ['lap'],
      tilt: 0,
    });
    put(stack, figure, MIDDLE + 2, 588, 1.06);
  };

type Complexion = Pick<Person, 'skin' | 'hair'>;

/**
 * The order matters, because court steps through this list by place and rank.
 */
const COMPLEXIONS: readonly Complexion[] = [
  { skin: SKIN.light, hair: HAIR.copper },
  { skin: SKIN.brown, hair: HAIR.raven },
  { skin: SKIN.light, hair: HAIR.plum },
  { skin: SKIN.brown, hair: HAIR.plum },
];

/** Page, knight, queen and king of the suit that has this place in the deck. */
export const court = (suit: Suit, place: number): Scene[] =>
  [page, knight, queen, king].map((rank, index) => {
    // Neighbouring ranks get different complexions: place 1 gives the page entry 1, the knight 2,
    // the queen 3, and the king wraps round to 0. The place must be a whole number, not negative,
    // since % keeps the sign.
    const complexion = COMPLEXIONS[(place + index) % COMPLEXIONS.length];
    // At an even place the king's hair turns silver while his skin stays. For the others the
    // condition is false, and spreading false adds nothing.
    return rank(suit, { ...complexion, ...(rank === king && place % 2 === 0 && { hair: HAIR.silver }) });
  });
