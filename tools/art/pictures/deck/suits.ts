/*
 * Describes the four suits as plain data plus one drawing function each. Whoever draws a card
 * picks a sky by its index, calls `land` with a shift for that card and puts the emblem where it
 * likes. Each land turns the shift into places for some of its layers and leaves others fixed, so
 * cards of one suit differ but keep the same ground. Layers go from far to near, as later sheets
 * lie over earlier ones.
 */
import type { ColourPair } from '../../paper/sky.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';
import type { Horse } from './animals.ts';
import { coin, cup, sword, wand } from './emblems.ts';
import type { Mount } from './frame.ts';
import type { Sky } from './heavens.ts';
import { PAPER, putAll } from './kit.ts';
import { grass, hill, LAKE, peaks, tree, water, waterLily, wheat } from './land.ts';

export interface Suit {
  emblem: Thing;
  /** Long emblems stand side by side and are held by their foot; round ones are stacked and carried. */
  isLong: boolean;
  mount: Mount;
  /** By day, in the evening and for its hard cards. */
  skies: readonly [Sky, Sky, Sky];
  /** The land below y = 440, which shifts from card to card by up to 60 pixels. */
  land: (stack: PaperStack, shift: number) => void;
  dress: ColourPair;
  trim: ColourPair;
  /**
   * The cloth is left out of the type, so code that draws a horse has to supply it.
   */
  horse: Omit<Horse, 'cloth'>;
}

export const WANDS: Suit = {
  emblem: wand,
  isLong: true,
  mount: [PAPER.cream, ['#A82858', '#64124A']],
  skies: ['gold', 'dawn', 'dusk'],
  // The peaks move by the whole shift and the first hill only tilts by a third of it, while the
  // nearer hills stay put. At a shift of 60 the peaks stand at 330 and 170, and the hill runs from
  // 550 to 504.
  land: (stack, shift) => {
    peaks(stack, `${270 + shift},450 ${110 + shift},486`, PAPER.coral);
    hill(stack, [530 + shift / 3, 520, 548, 524 - shift / 3], PAPER.amber);
    hill(stack, [566, 590, 566, 580], PAPER.coral);
    hill(stack, [620, 604, 622], PAPER.crimson);
    putAll(stack, grass, '56,622 334,618,1.1');
  },
  dress: PAPER.coral,
  trim: PAPER.night,
  horse: { coat: ['#E89A5A', '#B4583E'], mane: PAPER.crimson, gait: 'leaping' },
};

export const CUPS: Suit = {
  emblem: cup,
  isLong: false,
  mount: [PAPER.blush, ['#8A2BB4', '#531684']],
  skies: ['dawn', 'dusk', 'night'],
  // The first hill tilts about its middle: a shift of 60 puts its ends at 500 and 440, and -60 the
  // other way round. A larger shift would lift an end above 440.
  land: (stack, shift) => {
    hill(stack, [470 + shift / 2, 500, 530, 500, 470 - shift / 2], PAPER.lilac);
    water(stack, 520, LAKE, 30);
    // The lilies move against each other by a quarter of the shift: at 60 they lie at 611 and 581.
    putAll(stack, waterLily, `68,${596 + shift / 4},0.9 326,${596 - shift / 4},0.8`);
  },
  dress: PAPER.rose,
  trim: PAPER.ice,
  horse: { coat: PAPER.white, mane: PAPER.lilac, gait: 'prancing' },
};

export const SWORDS: Suit = {
  emblem: sword,
  isLong: true,
  mount: [PAPER.ice, ['#343AA8', '#1C1F6E']],
  skies: ['frost', 'dusk', 'night'],
  land: (stack, shift) => {
    peaks(stack, `${90 + shift},456 ${310 + shift},470 ${200 + shift},510`, PAPER.blue, '#FFFFFF');
    hill(stack, [570, 592, 564], PAPER.ice);
    // The trees come between the two hills, so that the white one, drawn last, can cover their
    // feet.
    putAll(stack, tree(PAPER.blue), '52,610,0.5 340,606,0.56');
    hill(stack, [616, 604, 618], PAPER.white);
  },
  dress: PAPER.blue,
  trim: PAPER.white,
  horse: { coat: PAPER.ice, mane: PAPER.night, gait: 'leaping' },
};

export const COINS: Suit = {
  emblem: coin,
  isLong: false,
  mount: [PAPER.mint, ['#0F6B5E', '#073F38']],
  skies: ['spring', 'day', 'frost'],
  land: (stack, shift) => {
    hill(stack, [500 + shift / 2, 484, 514, 490 - shift / 2], PAPER.mint);
    // The tree changes sides with the sign of the shift: at -30 it stands at 54, at 30 it stands
    // at 338. A shift of 0 counts as the right side.
    putAll(stack, tree(PAPER.jade), `${shift < 0 ? 54 : 338},540,0.6`);
    hill(stack, [530, 548, 524, 540], ['#E6EE9A', '#7CC97A']);
    hill(stack, [580, 560, 584, 566], ['#6FD0A0', '#1F8A70']);
    hill(stack, [606, 616, 602], PAPER.jade);
    putAll(stack, wheat, '44,646,0.8,-6 68,650,0.7,8 348,646,0.8,6 324,650,0.7,-8');
  },
  dress: PAPER.jade,
  trim: PAPER.amber,
  horse: { coat: ['#7A4AB8', '#452080'], mane: PAPER.cream, gait: 'standing' },
};
