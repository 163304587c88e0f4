import { cut, gild } from '../paper/cut.ts';
import {
  circle,
  discs,
  outline,
  petal,
  place,
  rotate,
  roundedBox,
  sparkle,
  star,
} from '../paper/geometry.ts';
import { hare } from '../paper/hare.ts';
import { PaperStack } from '../paper/stack.ts';
import { gift } from '../paper/things.ts';
import type { Picture } from '../picture.ts';

/** Light that breaks out from behind a card's upper edge. */
function rays(): PaperStack {
  const stack = new PaperStack(912, 613, { grain: 0, halo: null });
  const [x, y] = [472, 330];
  const fan = (
    count: number,
    reach: number,
    halfWidth: number,
    turn: number,
    colour: string,
    opacity: number,
  ) => {
    const fill = stack.radial(x, y, reach, [
      ['#FFFDF0', 0, opacity],
      [colour, 0.4, opacity * 0.75],
      [colour, 1, 0],
    ]);
    for (let index = 0; index < count; index++) {
      const ray = outline(
        place(
          rotate(`0,0* ${-halfWidth},${-reach}* ${halfWidth},${-reach}*`, turn + (index * 360) / count),
          x,
          y,
        ),
      );
      stack.press(ray, { fill, dent: 0, silhouette: true });
    }
  };
  fan(13, 400, 42, 0, '#FFE9A0', 0.85);
  fan(13, 330, 24, 14, '#FFB9E0', 0.9);
  stack.press(circle(x, y, 220), {
    fill: stack.radial(x, y, 220, [
      ['#FFFFFF', 0, 0.95],
      ['#FFE9C0', 0.45, 0.55],
      ['#FFC9F0', 1, 0],
    ]),
    dent: 0,
    silhouette: true,
  });
  return stack;
}

const CONFETTI = [
  ['#FF9CCB', '#E0407E'],
  ['#C98BFF', '#7426E0'],
  ['#9FE3FF', '#3E8BE0'],
  ['#FFE28A', '#F0A42C'],
  ['#B6F0CC', '#3FBFA0'],
] as const;

/** Slips of paper in the air; the middle stays free for whoever stands there. */
function confetti(): PaperStack {
  const stack = new PaperStack(720, 324, { grain: 0, halo: null });
  const places =
    '36,70,15 92,180,12 70,270,17 140,44,11 168,128,16 190,232,12 226,70,13 262,26,10 300,58,12 420,34,12 466,70,15 508,26,11 528,140,13 560,224,16 592,62,17 622,158,12 650,262,15 684,96,13 120,290,10 610,300,11';
  for (const [index, [x, y, size]] of discs(places).entries()) {
    const colours = CONFETTI[index % CONFETTI.length] ?? CONFETTI[0];
    const shapes = [
      `${-size},${-size * 0.4}* ${size},${-size * 0.6}* ${size * 0.9},${size * 0.4}* ${-size * 0.9},${size * 0.5}*`,
      `0,${-size}* ${size * 0.9},${size * 0.7}* ${-size * 0.9},${size * 0.5}*`,
    ];
    if (index % 4 === 3) gild(stack, star(x, y, size), { grow: 1, lift: 2 });
    else cut(stack, outline(place(rotate(shapes[index % 2] ?? '', index * 47), x, y)), colours, { lift: 3 });
  }
  return stack;
}

function foilStar(): PaperStack {
  const stack = new PaperStack(72, 72, {
    grain: 0,
    halo: { colour: '#FFC45A', opacity: 0.7, blur: 4, drop: 0 },
  });
  gild(stack, sparkle(36, 36, 29), { grow: 1, lift: 1 });
  return stack;
}

function winningHare(): PaperStack {
  const stack = new PaperStack(512, 512);
  hare(stack, {
    holds: (inner) => inner.group('translate(0 -6) scale(1.45)', () => gift(inner)),
    cape: ['#8A1F7A', '#FC65B0'],
    reach: 20,
  });
  return stack;
}

/** Under one gift: stretched to its cell. */
function giftCard(): PaperStack {
  const stack = new PaperStack(180, 188, { grain: 0.06, halo: null });
  cut(stack, roundedBox(3, 3, 174, 180, 26), ['#E5CFFF', '#D3B2FF'], { lift: 2, seep: 0 });
  cut(stack, roundedBox(7, 7, 166, 172, 22), ['#FFFFFF', '#F5ECFF'], { lift: 0, seep: 0 });
  for (const turn of [-38, 38])
    stack.raw(`<path d="${petal(90, 178, 70, 26, turn)}" fill="#EBDCFF" opacity="0.6"/>`);
  return stack;
}

const file = (name: string) => `live/games/${name}.webp`;

export const liveGames: Picture[] = [
  { file: file('reward-rays'), width: 684, quality: 74, draw: rays },
  { file: file('reward-confetti'), draw: confetti },
  { file: file('reward-star'), width: 54, draw: foilStar },
  { file: file('reward-mascot'), width: 474, quality: 84, draw: winningHare },
  { file: file('reward-card'), draw: giftCard },
];
