/*
 * Draws ring-shaped frames to lay round a face, one for every pairing of a metal with a motif.
 * frame() paints leaves at the sides, then the ring with its inner rim, then the motif on top. A
 * motif knows nothing of the ring: it draws around its own origin with the metal and the fill it
 * is given. Three metals and three motifs make nine pictures, named like gold-crown.
 */
import { cut } from '../paper/cut.ts';
import { circle, eachSide, outline, petal, place, sparkle } from '../paper/geometry.ts';
import { PaperStack, type Stop } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';

const SIZE = 240;
/**
 * The centre is 10 below the middle of the sheet to make room for the motif. The top jewel of the
 * crown reaches 43 above the motif's origin at y 46, which leaves 3 free.
 */
const [X, Y] = [SIZE / 2, 130];
// The face shows through it.
const OPENING = 76;

/**
 * Each sheen starts and ends with the same dark tone, so the bright band lies in the middle of the
 * ring.
 */
const METALS: Record<string, { light: string; deep: string; sheen: Stop[]; gem: readonly [string, string] }> =
  {
    gold: {
      light: '#FFE9A0',
      deep: '#C27C14',
      sheen: ['#D0902A', '#FFD868', '#FFF8D8', '#FFD55A', '#D0902A'],
      gem: ['#FF9CCB', '#C92A7E'],
    },
    silver: {
      light: '#F4F7FF',
      deep: '#7C86AE',
      sheen: ['#8E98BE', '#D5DCF2', '#FFFFFF', '#C9D2EE', '#8E98BE'],
      gem: ['#9FE3FF', '#3E6BE0'],
    },
    bronze: {
      light: '#FFD9BC',
      deep: '#8F4A22',
      sheen: ['#A4562A', '#E8A274', '#FFE6D2', '#DE8F5E', '#A4562A'],
      gem: ['#FFD868', '#E0702A'],
    },
  };

type Metal = (typeof METALS)[string];
type Motif = (stack: PaperStack, metal: Metal, fill: string) => void;

const crown: Motif = (stack, { gem }, fill) => {
  cut(stack, outline(place('-40,24* -50,-20* -24,-2 0,-34* 24,-2 50,-20* 40,24* 0,30', 0, 0)), fill, {
    lift: 5,
  });
  // The jewels sit at the three tips of the crown and must follow it to lie on top.
  for (const [x, y, radius] of [
    [-49, -22, 6],
    [0, -36, 7],
    [49, -22, 6],
  ] as const)
    cut(stack, circle(x, y, radius), gem, { lift: 2 });
  cut(stack, circle(0, 12, 8), gem, { lift: 2 });
};

const flame: Motif = (stack, { gem }, fill) => {
  // The side tongues come first, so the central flame covers their inner ends.
  eachSide((side) => cut(stack, outline(side('6,26* 20,2 40,-14* 42,12 24,30')), fill, { lift: 3 }));
  cut(stack, outline('0,-40* 24,-8 22,18 0,32 -22,18 -20,-4 -8,-10 -4,-24'), fill, { lift: 5 });
  cut(stack, outline('2,-14* 12,4 10,18 0,25 -10,18 -8,4'), gem, { lift: 2 });
};

const diamond: Motif = (stack, { gem }, fill) => {
  eachSide((side) => cut(stack, outline(side('14,18* 30,-2 56,-10* 46,12 26,24')), fill, { lift: 3 }));
  cut(stack, outline('-16,-32* 16,-32* 32,-12* 0,28* -32,-12*'), fill, { lift: 5 });
  cut(stack, outline('-11,-24* 11,-24* 22,-11* 0,17* -22,-11*'), gem, { lift: 2 });
  cut(stack, sparkle(-6, -12, 9), ['#FFFFFF', '#FFFFFF'], { lift: 0 });
};

const MOTIFS = { crown, flame, diamond };

function frame(metal: Metal, motif: Motif): () => PaperStack {
  return () => {
    const stack = new PaperStack(SIZE, SIZE, {
      grain: 0.06,
      halo: { colour: '#12042A', opacity: 0.5, blur: 5, drop: 3 },
    });
    // The gradient points are measured from a centre at 0,0, as the sheets in the group below are,
    // and not from the corner of the picture.
    const shine = stack.linear(-70, -90, 70, 90, metal.sheen);
    const lit = stack.linear(0, -44, 0, 70, [metal.light, metal.deep]);
    stack.group(`translate(${X} ${Y})`, () => {
      eachSide((_, sign) => {
        for (const [turn, size] of [
          [148, 40],
          [122, 46],
          [98, 40],
        ] as const) {
          // The turn counts from the top, so 90 is taken off to suit cosine and sine. A turn of
          // 148 gives 58 degrees, a point about 43 to the side and 70 below the centre, and sign
          // mirrors it. At a distance of 82 the petals are rooted under the ring, which is laid
          // later.
          const angle = ((turn - 90) * Math.PI) / 180;
          const [x, y] = [sign * Math.cos(angle) * 82, Math.sin(angle) * 82];
          cut(stack, petal(x, y, size, 11, sign * (turn - 62)), [metal.light, metal.deep], { lift: 3 });
        }
      });
      // Two circles joined in one path make a ring from 76 to 92, with the opening left free.
      cut(stack, circle(0, 0, OPENING + 16) + circle(0, 0, OPENING), shine, { lift: 5 });
      cut(stack, circle(0, 0, OPENING + 6) + circle(0, 0, OPENING), [metal.deep, metal.light], { lift: 1 });
      // This origin is 84 above the centre, the middle of the ring's band.
      stack.group(`translate(0 ${-OPENING - 8})`, () => motif(stack, metal, lit));
    });
    return stack;
  };
}

/** Round the faces of the first three of a board. */
export const rankFrames: Picture[] = Object.entries(METALS).flatMap(([name, metal]) =>
  Object.entries(MOTIFS).map(([shape, motif]) => ({
    file: `live/rankings/${name}-${shape}.webp`,
    draw: frame(metal, motif),
  })),
);
