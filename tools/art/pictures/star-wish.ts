import { gild } from '../paper/cut.ts';
import { discs, outline, place, rotate } from '../paper/geometry.ts';
import { hare } from '../paper/hare.ts';
import { bank, fillPage, roundWindow, scatterStars, valley } from '../paper/page.ts';
import { PaperStack } from '../paper/stack.ts';
import { goldStar } from '../paper/things.ts';
import type { Picture } from '../picture.ts';

const NIGHT_CLOUDS = {
  lift: 9,
  leak: '#FFB3E0',
  leakStrength: 0.3,
  seepColour: '#C792FF',
  seep: 0.5,
  edge: 0.4,
};
const TAIL = '0,-9* 190,-3 200,0 190,3 0,9*';

/** The hare draws a star from the night. The left half stays dark for a title. */
function banner(): PaperStack {
  const stack = new PaperStack(1125, 513, { backdrop: true, grain: 0.08 });
  const [x, y] = [800, 222];
  fillPage(stack, stack.radial(x, y, 210, ['#FFFDF2', '#FFE3C4', '#F4C9FF']));
  roundWindow(stack, {
    x,
    y,
    steps: [
      { radius: 168, colours: ['#E3B8FF', '#9A5CF0'] },
      { radius: 204, colours: ['#A968F5', '#5F27B8'] },
      { radius: 240, colours: ['#6A2FC0', '#34106E'] },
    ],
    far: '#2B0C55',
    lift: 11,
  });
  scatterStars(
    stack,
    discs('70,380,12 170,430,8 40,60,8 440,90,11 500,190,8 1060,90,13 1090,250,8 180,40,7'),
  );
  for (const [left, top, size] of [
    [300, 404, 0.62],
    [452, 300, 0.4],
  ] as const) {
    gild(stack, outline(place(rotate(TAIL, -28), left, top, size)), { lift: 2 });
    stack.group(`translate(${left} ${top}) scale(${size})`, () => goldStar(stack));
  }
  stack.group(`translate(${x - 214} ${y - 210}) scale(0.84)`, () =>
    hare(stack, {
      holds: (inner) => inner.group('scale(1.5)', () => goldStar(inner)),
      reach: 20,
    }),
  );
  bank(stack, valley(1125, 474, 22, 11), ['#6A2FC0', '#45188F'], NIGHT_CLOUDS);
  bank(stack, valley(1125, 508, 18, 9), ['#45188F', '#2B1D4A'], NIGHT_CLOUDS);
  return stack;
}

export const starWish: Picture[] = [{ file: 'live/games/star-wish-banner.webp', draw: banner, quality: 84 }];
