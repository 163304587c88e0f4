/*
 * Draws the pieces of the live games: light, confetti, star, hare and card for a reward, and
 * stage, egg, hammer and spotlight for the egg game. Each function makes a stack of its own size
 * and returns it, and the list at the end gives it a file name and output settings. The pieces
 * share no state and can be drawn in any order. Those that are only light or paper slips switch
 * off grain and halo.
 */
import { cut, gild } from '../paper/cut.ts';
import { luckyEgg } from '../paper/egg.ts';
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
import { bank, fillPage, roundWindow, scatterStars, valley } from '../paper/page.ts';
import { PaperStack } from '../paper/stack.ts';
import { gift } from '../paper/things.ts';
import { type Picture, sandboxMedia } from '../picture.ts';
import { object } from './objects.ts';

/** Light that breaks out from behind a card's upper edge. */
function rays(): PaperStack {
  const stack = new PaperStack(912, 613, { grain: 0, halo: null });
  // Both fans and the glow use this one centre; it lies below the middle of the sheet.
  const [x, y] = [472, 330];
  const fan = (
    count: number,
    reach: number,
    halfWidth: number,
    turn: number,
    colour: string,
    opacity: number,
  ) => {
    // One fill serves the whole fan. It fades to nothing at `reach`, so the rays have no visible
    // end.
    const fill = stack.radial(x, y, reach, [
      ['#FFFDF0', 0, opacity],
      [colour, 0.4, opacity * 0.75],
      [colour, 1, 0],
    ]);
    for (let index = 0; index < count; index++) {
      // The triangle is built with its tip at 0,0, turned there, and only then moved to the
      // centre. Moved first, it would swing away from the centre as it turns.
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
  // Thirteen rays stand about 27.7 degrees apart. The second fan is turned by 14, roughly half of
  // that, so its shorter rays fall into the gaps. The glow comes last and covers the point where
  // all the tips meet.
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
    // The remainder is a valid index, so the fallback is there for the type checker alone.
    const colours = CONFETTI[index % CONFETTI.length] ?? CONFETTI[0];
    // Even slips take the four-cornered shape and odd ones the triangle, both scaled by `size` and
    // built about 0,0.
    const shapes = [
      `${-size},${-size * 0.4}* ${size},${-size * 0.6}* ${size * 0.9},${size * 0.4}* ${-size * 0.9},${size * 0.5}*`,
      `0,${-size}* ${size * 0.9},${size * 0.7}* ${-size * 0.9},${size * 0.5}*`,
    ];
    // Slips 3, 7, 11 and so on become foil stars. They would all have been triangles, so the 20
    // places hold ten four-cornered slips, five triangles and five stars. The turn of 47 degrees
    // per index keeps neighbours from lying parallel.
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
  // The points reach 29 from the middle of a sheet that has 36, which leaves 7 for the growth and
  // the blurred halo.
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
  // Inset by 4 on all sides, with a corner radius that is smaller by 4 as well, so the lilac sheet
  // below shows as an even rim.
  cut(stack, roundedBox(7, 7, 166, 172, 22), ['#FFFFFF', '#F5ECFF'], { lift: 0, seep: 0 });
  for (const turn of [-38, 38])
    stack.raw(`<path d="${petal(90, 178, 70, 26, turn)}" fill="#EBDCFF" opacity="0.6"/>`);
  return stack;
}

/** Where the egg waits: a lit window between night-blue sheets, over a bank that is quiet enough for buttons. */
function eggStage(): PaperStack {
  const stack = new PaperStack(750, 1280, { backdrop: true, grain: 0.09, shadowColour: '#14032E' });
  const [x, y] = [375, 700];
  // The glow reaches 280, a little past the innermost opening of 262, so that its edge stays under
  // the window.
  fillPage(stack, stack.radial(x, y, 280, ['#FFF6E4', '#FFCFE0', '#D59BFF', '#9A55F0']));
  roundWindow(stack, {
    x,
    y,
    steps: [
      { radius: 262, colours: ['#B56CF8', '#6A2BC4'] },
      { radius: 318, colours: ['#8A42E0', '#4B1C9C'] },
      { radius: 378, colours: ['#5F27B8', '#34106E'] },
    ],
    far: '#24084C',
    lift: 12,
    shadow: 0.4,
    leak: '#FFB98A',
    seepColour: '#E0B8FF',
    edge: 0.4,
  });
  scatterStars(
    stack,
    discs('70,420,9 118,330,6 672,400,10 630,318,6 44,600,6 706,610,7 560,306,5 196,300,5'),
  );
  // The fourth number flattens the circles into plates. The upper one is narrower and lies 12
  // higher, which makes a step for the egg to stand on.
  cut(stack, circle(x, 972, 224, 46), ['#FFE3C4', '#E58BD0'], { lift: 8 });
  cut(stack, circle(x, 960, 192, 34), ['#FFFFFF', '#FFDCEB'], { lift: 4 });
  const night = { shadow: 0.4, lift: 12, seep: 0.25, seepColour: '#C58BFF', edge: 0.3, leak: '#FFB98A' };
  bank(stack, valley(750, 1034, 26, 8), ['#6A2FC0', '#34106E'], night);
  // The nearer bank is drawn last, sits 70 lower and is darker. It takes over the settings of the
  // other and changes only the strength of the leak.
  bank(stack, valley(750, 1104, 16, 7), ['#43178A', '#24084C'], { ...night, leakStrength: 0.12 });
  return stack;
}

function largeEgg(): PaperStack {
  const stack = new PaperStack(560, 560, { halo: { colour: '#2B0C55', opacity: 0.4, blur: 10, drop: 8 } });
  // The egg is drawn about 0,0, so it is enlarged first and then placed 8 below the middle.
  stack.group('translate(280 288) scale(4.5)', () => luckyEgg(stack));
  return stack;
}

/** A mallet of lacquered wood, bound with foil. */
function hammer(): PaperStack {
  const stack = new PaperStack(256, 256, { halo: { colour: '#2B0C55', opacity: 0.4, blur: 5, drop: 5 } });
  // The mallet is built upright and tilted as a whole. The head has to come after the handle: the
  // handle starts at -8 and the head ends at -2, so the joint is covered.
  stack.group('translate(128 122) rotate(34) scale(1.75)', () => {
    cut(stack, roundedBox(-5, -8, 10, 68, 5), ['#FFC98A', '#C9683A'], { lift: 4 });
    gild(stack, roundedBox(-7, 50, 14, 10, 4), { lift: 3 });
    cut(stack, roundedBox(-38, -38, 76, 36, 10), ['#FF8FC0', '#C2376B'], { lift: 6 });
    // The bands run from -42 to -28 and from 28 to 42, so each stands out 4 beyond an end of the
    // head.
    for (const left of [-42, 28]) gild(stack, roundedBox(left, -41, 14, 42, 5), { lift: 4 });
    cut(stack, sparkle(0, -20, 13), ['#FFFFFF', '#FFE9A0'], { lift: 2 });
  });
  return stack;
}

/** A cone of light from above, that ends nowhere. */
function spotlight(): PaperStack {
  const stack = new PaperStack(206, 326, { grain: 0, halo: null });
  // Three cones share a 12 pixel wide top and the axis at x = 103, the middle of the sheet. Their
  // feet reach 96, 62 and 32 to either side, so the light adds up towards the axis. Each fades to
  // nothing at both ends, which hides the cut edges above and below.
  for (const [half, strength] of [
    [96, 0.5],
    [62, 0.5],
    [32, 0.6],
  ] as const)
    stack.press(outline(`97,0* 109,0* ${103 + half},326* ${103 - half},326*`), {
      fill: stack.linear(0, 0, 0, 326, [
        ['#FFFFFF', 0, 0],
        ['#FFFFFF', 0.3, strength],
        ['#FFE9C8', 0.6, strength * 0.7],
        ['#FFC9F0', 1, 0],
      ]),
      dent: 0,
      silhouette: true,
    });
  return stack;
}

const file = (name: string) => `live/games/${name}.webp`;

/**
 * The egg appears twice: large for the game, and as an ordinary object for the sandbox.
 */
export const liveGames: Picture[] = [
  { file: file('reward-rays'), width: 684, quality: 74, draw: rays },
  { file: file('reward-confetti'), draw: confetti },
  { file: file('reward-star'), width: 54, draw: foilStar },
  { file: file('reward-mascot'), width: 474, quality: 84, draw: winningHare },
  { file: file('reward-card'), draw: giftCard },
  { file: file('egg-stage'), quality: 82, draw: eggStage },
  { file: file('egg'), draw: largeEgg },
  { file: file('egg-hammer'), draw: hammer },
  { file: file('egg-spotlight'), quality: 80, draw: spotlight },
  { file: sandboxMedia('lucky-egg', 'egg.webp'), draw: object(luckyEgg, 1.1) },
];
