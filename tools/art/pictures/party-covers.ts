/*
 * Composes the covers of the sandbox voice rooms, each a few paper things arranged as one figure
 * in front of a lit ground. together() merges placed things into a single Thing, which COVERS
 * stores beside its colours, its horizontal position and a radius. The export passes these to
 * lit(), adding the size, height and stars that the covers have in common.
 */
import { cut, gild } from '../paper/cut.ts';
import { roundedBox } from '../paper/geometry.ts';
import type { ColourPair } from '../paper/sky.ts';
import * as things from '../paper/things.ts';
import { type Picture, sandboxMedia } from '../picture.ts';
import { lit } from './home.ts';

/**
 * The position is in the units of the whole figure, and the turn is in degrees, clockwise when
 * positive.
 */
type Place = [thing: things.Thing, x: number, y: number, scale: number, turn?: number];

/** Several things as one, the farthest first. */
const together =
  (...places: Place[]): things.Thing =>
  (stack) => {
    // Scale acts first, then the turn, then the move, so neither of the first two shifts a thing
    // from its x and y. Things listed later lie on top: on the first cover the teacup overlaps the
    // card.
    for (const [thing, x, y, scale, turn = 0] of places)
      stack.group(`translate(${x} ${y}) rotate(${turn}) scale(${scale})`, () => thing(stack));
  };

const card: things.Thing = (stack) => {
  gild(stack, roundedBox(-37, -53, 74, 106, 9), { lift: 6 });
  // The violet sheet is 5 smaller than the gold on each side, which leaves an even rim.
  cut(stack, roundedBox(-32, -48, 64, 96, 6), ['#8D5CF0', '#3A1280'], { lift: 0 });
  stack.group('scale(0.62)', () => things.goldStar(stack));
};

/**
 * Tones go from dark to bright. The radius is cut to 0.8 before use, so 186 becomes 148.8. With x
 * at 290 that reaches 438.8, inside the width of 480, so weigh both numbers together when moving a
 * scene sideways.
 */
const COVERS: Record<string, { tones: ColourPair; x: number; radius: number; figure: things.Thing }> = {
  'one-card': {
    tones: ['#8F2D4A', '#FF9A4A'],
    x: 240,
    radius: 168,
    figure: together([card, -26, -14, 0.92, -10], [things.teacup, 34, 34, 0.72]),
  },
  'night-sky': {
    tones: ['#1B1466', '#7C92FA'],
    x: 290,
    radius: 186,
    figure: together(
      [things.moon, 14, -26, 1],
      [things.paperBoat, -34, 46, 0.62],
      [things.goldStar, -52, -34, 0.3],
    ),
  },
  'lucky-colours': {
    tones: ['#7A1B6C', '#FC65B0'],
    x: 220,
    radius: 178,
    figure: together(
      [things.kite, 30, -20, 0.84, 16],
      [things.flower, -34, 18, 0.8],
      [things.flower, 26, 50, 0.44],
    ),
  },
  'full-house': {
    tones: ['#23278A', '#7C92FA'],
    x: 240,
    radius: 190,
    figure: together(
      [things.speechBubble, -36, -30, 0.66],
      [things.speechBubble, 40, -22, 0.54],
      [things.coinStack, 2, 38, 0.8],
    ),
  },
  'good-days': {
    tones: ['#073F38', '#4FB399'],
    x: 240,
    radius: 170,
    figure: together([things.calendar, 0, -18, 0.9], [things.lotus, 6, 44, 0.72]),
  },
  'dream-diary': {
    tones: ['#3A1280', '#B85CF5'],
    x: 200,
    radius: 180,
    figure: together([things.moon, 18, -42, 0.66], [things.openBook, 0, 28, 1]),
  },
  'night-market': {
    tones: ['#6B1E3C', '#FF8A5C'],
    x: 240,
    radius: 196,
    figure: together(
      [things.lantern, -48, -20, 0.6],
      [things.lantern, 50, -30, 0.5],
      [things.lantern, 2, 10, 0.94],
    ),
  },
  'evening-breeze': {
    tones: ['#0C4A42', '#8FE0A8'],
    x: 280,
    radius: 176,
    figure: together([things.youngTree, -22, 16, 0.86], [things.kite, 40, -34, 0.6, 20]),
  },
  'two-pillars': {
    tones: ['#7A1B4C', '#FF9CCB'],
    x: 240,
    radius: 166,
    figure: together([things.twoHearts, 0, 4, 1.1]),
  },
  'dreams-by-lamplight': {
    tones: ['#14507A', '#6CC4E8'],
    x: 210,
    radius: 184,
    figure: together([things.moon, -40, -34, 0.5], [things.lantern, 16, 6, 0.94]),
  },
};

/** Of the rooms in the sandbox. A card shows them large, so each is a small scene. */
export const partyCovers: Picture[] = Object.entries(COVERS).map(([name, { tones, x, radius, figure }]) => ({
  file: sandboxMedia('voice-rooms', `${name}.webp`),
  quality: 80,
  draw: lit(
    {
      width: 480,
      height: 480,
      x,
      y: 232,
      radius: radius * 0.8,
      stars: '44,60,11 430,54,13 448,330,7 30,300,8',
    },
    tones,
    figure,
  ),
}));
