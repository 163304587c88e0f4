import { mix } from '../paper/colour.ts';
import { cut, gild, stroke } from '../paper/cut.ts';
import {
  circle,
  line,
  outline,
  type Point,
  place,
  radians,
  ribbon,
  rotate,
  roundedBox,
  sparkle,
  star,
  turnPath,
} from '../paper/geometry.ts';
import { MEDALLION, type MedallionTones, medallion } from '../paper/medallion.ts';
import { planet, sun } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import { calendar, document } from '../paper/things.ts';
import type { Picture } from '../picture.ts';

type Draw = (stack: PaperStack) => void;

const onCircle = (radius: number, angle: number): readonly [number, number] => [
  Math.sin(radians(angle)) * radius,
  -Math.cos(radians(angle)) * radius,
];

export const natalWheel: Draw = (stack) => {
  cut(stack, circle(0, 0, 50), ['#8D35FF', '#4B1C9C'], { lift: 5, seepColour: '#D9A8FF' });
  for (let house = 0; house < 12; house++) {
    const [fromX, fromY] = onCircle(31, house * 30);
    const [toX, toY] = onCircle(46, house * 30);
    stack.press(`M${fromX} ${fromY}L${toX} ${toY}`, { width: 2.4 });
  }
  stack.press(circle(0, 0, 46), { width: 3 });
  stack.press(circle(0, 0, 31), { width: 2.4 });
  gild(stack, sparkle(0, 0, 30, { points: 8, inner: 0.42 }));
  for (const [angle, colour] of [
    [45, '#FC65B0'],
    [165, '#6CD2FF'],
    [285, '#FFFFFF'],
  ] as const)
    cut(stack, circle(...onCircle(38.5, angle), 6.5), colour, { lift: 2, seep: 0 });
};

interface Person {
  x: number;
  y: number;
  scale: number;
  dress: readonly [string, string];
  skin: string;
  hair: string;
  shortHair?: boolean;
}

/** Head and shoulders with closed eyes. */
function person(stack: PaperStack, { x, y, scale, dress, skin, hair, shortHair }: Person): void {
  const shape = (points: string): string => outline(place(points, x, y, scale));
  const hairStyle = { lift: 3, seepWidth: 3, seep: 0.2 };
  if (shortHair) {
    cut(stack, shape('-17,-24 0,-39 17,-24 16,-8 0,0 -16,-8'), hair, hairStyle);
    cut(stack, shape('-7,0* 7,0* 9,22* -9,22*'), mix(skin, '#A0583A', 0.4), { lift: 1, seep: 0 });
  } else {
    cut(stack, shape('-19,-24 0,-41 19,-24 22,4 24,22* -24,22* -22,4'), hair, hairStyle);
  }
  cut(stack, shape('-37,70* -33,24 -11,10 0,17 11,10 33,24 37,70*'), dress);
  const shade = `<rect x="${x + 1}" y="${y - 50}" width="40" height="80" fill="#DD8560" opacity="0.32"/>`;
  cut(stack, shape('-15,-18 0,-33 15,-18 11,0 0,8 -11,0'), skin, { lift: 2, seep: 0, art: shade });
  cut(stack, shape('-17,-8* -18,-26 0,-39 18,-26 17,-8* 11,-21 -2,-27* -11,-20'), hair, {
    lift: 2,
    seepWidth: 3,
  });
  for (const side of [-6.5, 6.5])
    stack.raw(
      `<path d="${shape(`${side - 4},-10* ${side},-7.4 ${side + 4},-10* ${side},-5.2`)}" fill="#351050"/>`,
    );
  stack.raw(`<path d="${shape('-3.6,0.5* 0,1.4 3.6,0.5* 0,3.6')}" fill="#D44F6E"/>`);
}

const twoPeople: Draw = (stack) => {
  person(stack, {
    x: 22,
    y: 0,
    scale: 0.95,
    dress: ['#A047FF', '#6A22CC'],
    skin: '#E9B48C',
    hair: '#34106E',
    shortHair: true,
  });
  person(stack, {
    x: -17,
    y: 8,
    scale: 1.06,
    dress: ['#FF9CCB', '#E0407E'],
    skin: '#FFDDBF',
    hair: '#7A2390',
  });
};

/** Two lives laid over each other: what they share shines. */
const overlappingDiscs: Draw = (stack) => {
  cut(stack, circle(-17, 0, 34), ['#FF9CCB', '#E0407E'], { lift: 5 });
  cut(stack, circle(17, 0, 34), ['#B566FF', '#6A22CC'], { lift: 5 });
  cut(stack, outline('0,-29.5* 14,-14 17,0 14,14 0,29.5* -14,14 -17,0 -14,-14'), ['#FFFFFF', '#FFE0A0'], {
    lift: 2,
  });
  gild(stack, sparkle(0, 0, 16), { lift: 2 });
};

/** A planet that crosses the houses of the fixed chart. */
const crossingPlanet: Draw = (stack) => {
  cut(stack, circle(-8, 8, 42), ['#7C93FF', '#3B3FB8'], { lift: 4, seepColour: '#C3D6FF' });
  cut(stack, circle(-8, 8, 27), ['#C3D6FF', '#8FA8FF'], { lift: 3 });
  gild(stack, sparkle(-8, 8, 19, { points: 8, inner: 0.45 }), { lift: 2 });
  const path = ribbon('-58,-20 -30,-40 10,-42 44,-18 56,18', (share) => 1 + 4 * share);
  gild(stack, path, { lift: 2 });
  planet(stack, 32, -26, 20, ['#D83A88', '#FC65B0', '#FFB9D8'], { lift: 5 });
};

/** The same moon, larger with the years. */
const growingMoons: Draw = (stack) => {
  const [edge, body, light] = ['#0F7868', '#4FC9A6', '#DDFBEF'] as const;
  stack.press(line('-44,30 -14,22 16,4 36,-26'), { width: 5 });
  planet(stack, -38, 28, 11, [edge, body, light], { lift: 3 });
  planet(stack, -8, 14, 18, [edge, body, light], { lift: 4 });
  planet(stack, 26, -16, 29, [edge, body, light], { lift: 5 });
  gild(stack, sparkle(-24, -24, 17), { lift: 2 });
};

/** The sun moves along a measured arc. */
const sunOnArc: Draw = (stack) => {
  const arc = Array.from({ length: 9 }, (_, index): Point => {
    const [x, y] = onCircle(54, -68 + index * 17);
    return [x, y + 26];
  });
  stack.press(line(arc), { width: 6 });
  arc.forEach(([x, y], index) => {
    const [stepX, stepY] = onCircle(11, -68 + index * 17);
    stroke(
      stack,
      `M${x - stepX * 0.6} ${y - stepY * 0.6}L${x - stepX * 1.5} ${y - stepY * 1.5}`,
      '#E0603E',
      3.6,
    );
  });
  cut(stack, outline('-48,34* 48,34* 48,40* -48,40*'), ['#FF8468', '#D8405A'], { grow: 2, lift: 3 });
  sun(stack, 18, -18, 32, 10);
};

const returnArrow = (stack: PaperStack, radius: number): void => {
  const arc = Array.from({ length: 13 }, (_, index): Point => [...onCircle(radius, 40 + index * 23.5)]);
  stack.press(line(arc), { width: 5.5 });
  const [endX, endY] = arc.at(-1) ?? [0, 0];
  const head = place(rotate('-8,-11* 18,0* -8,11* -3,0*', -30), endX, endY);
  gild(stack, outline(head), { grow: 1.5, lift: 2 });
};

const moonReturns: Draw = (stack) => {
  returnArrow(stack, 50);
  planet(stack, 0, 0, 33, ['#7C8FE0', '#C9D6FF', '#FFFFFF'], { lift: 5 });
};
const sunReturns: Draw = (stack) => {
  returnArrow(stack, 52);
  sun(stack, 0, 0, 41);
};

const fourSheets: Draw = (stack) => {
  cut(stack, circle(-21, -21, 16), ['#FF9CCB', '#E0487E']);
  cut(stack, roundedBox(6, -36, 30, 30, 8), ['#A65BFF', '#6A22CC']);
  cut(stack, turnPath(roundedBox(-34, 8, 26, 26, 5), 45, -21, 21), ['#8FD0FF', '#4A7BE0']);
  gild(stack, star(21, 22, 17), { grow: 2.5, lift: 4 });
};

/** Four pillars of two signs each. */
const fourPillars: Draw = (stack) => {
  const signs = [
    ['#FF8468', '#FFB700'],
    ['#3FBFA0', '#FC65B0'],
    ['#6CA8FF', '#FF8468'],
    ['#FFB700', '#8D35FF'],
  ];
  signs.forEach((_, index) => {
    const x = -46 + index * 24.6;
    const drop = index % 2 ? 6 : 0;
    cut(stack, roundedBox(x, -44 + drop, 19.5, 82, 7), ['#C93A52', '#8E1F4B'], {
      seepColour: '#FFC9B0',
      seepWidth: 3,
    });
    gild(stack, circle(x + 9.75, -26 + drop, 6.6), { lift: 1.5 });
    const sign = turnPath(roundedBox(x + 4.4, 6 + drop, 10.8, 10.8, 2), 45, x + 9.75, 11.4 + drop);
    cut(stack, sign, '#FFF3DC', { lift: 1.5, seep: 0 });
  });
};

/** A boat on the stream of the years. */
const boatOnStream: Draw = (stack) => {
  const wave = (y: number, lean: number): string =>
    outline(
      `-90,${y}* -60,${y + lean} -30,${y - lean} 0,${y + lean} 30,${y - lean} 60,${y + lean} 90,${y}* 90,90* -90,90*`,
    );
  cut(stack, wave(6, 7), ['#9FC4FF', '#6F8BFF'], { lift: 4 });
  stack.group('translate(0 -12) rotate(-5) scale(1.05)', () => crimsonBoat(stack));
  cut(stack, wave(26, -7), ['#6F9BFF', '#3F55D0'], { lift: 5 });
  cut(stack, wave(48, 6), ['#4A66E0', '#2F2FA0'], { lift: 5 });
};

const crimsonBoat: Draw = (stack) => {
  cut(stack, outline('-4,-46* 30,2* -4,2*'), ['#FFFFFF', '#FFE3C8'], { grow: 2 });
  cut(stack, outline('-12,-34* -12,2* -34,2*'), ['#FFD868', '#F0A42C'], { grow: 2 });
  cut(stack, outline('-48,10* 48,10* 30,38* -30,38*'), ['#F0627A', '#B82C56'], { grow: 3, lift: 5 });
};

/** Two rings that hold each other, on a red thread. */
const linkedRings: Draw = (stack) => {
  const thread = ribbon('-70,26 -34,40 0,28 34,40 70,24', () => 3.4, { ends: 'blunt' });
  cut(stack, thread, '#E0405A', { lift: 2 });
  const ring = (x: number): string => circle(x, -4, 30) + circle(x, -4, 19);
  gild(stack, ring(-17), { lift: 4 });
  cut(stack, ring(17), ['#C98BFF', '#6A22CC'], { lift: 4 });
  stack.within(roundedBox(-16, -40, 32, 34, 1), () => gild(stack, ring(-17), { lift: 2 }));
  cut(stack, outline('0,32* -12,20 -8,12 0,17* 8,12 12,20'), ['#FF8FA8', '#E0405A'], { lift: 3, grow: 3 });
};

function service(tones: MedallionTones, draw: Draw, { scale = 1.17, under = false } = {}): () => PaperStack {
  return () => {
    const stack = new PaperStack(200, 200, {
      grain: 0.12,
      halo: { colour: '#5B2A9A', opacity: 0.26, blur: 4, drop: 3 },
    });
    const symbol = (): void => {
      stack.group(`scale(${scale})`, () => draw(stack));
    };
    stack.group('translate(100 97)', () =>
      medallion(stack, tones, under ? { inside: symbol } : { on: symbol }),
    );
    return stack;
  };
}

const ENTRIES: Record<string, () => PaperStack> = {
  'astro-natal': service(MEDALLION.violet, natalWheel, { scale: 1.18 }),
  'astro-synastry': service(MEDALLION.rose, twoPeople, { scale: 1.2, under: true }),
  'astro-composite': service(MEDALLION.lilac, overlappingDiscs, { scale: 1.12 }),
  'astro-transit': service(MEDALLION.blue, crossingPlanet, { scale: 1.1 }),
  'astro-progressed': service(MEDALLION.mint, growingMoons, { scale: 1.12 }),
  'astro-solar-arc': service(MEDALLION.coral, sunOnArc, { scale: 1.05 }),
  'astro-solar-return': service(MEDALLION.gold, sunReturns, { scale: 1.1 }),
  'astro-lunar-return': service(MEDALLION.blue, moonReturns, { scale: 1.12 }),
  reports: service(MEDALLION.mint, document, { scale: 1.2 }),
  'astro-more-quad': service(MEDALLION.lilac, fourSheets, { scale: 1.24 }),
  'chart-bazi-flow': service(MEDALLION.blue, boatOnStream, { scale: 1, under: true }),
  'chart-bazi-natal': service(MEDALLION.coral, fourPillars),
  'chart-birth-calendar': service(MEDALLION.gold, calendar, { scale: 1.1 }),
  'chart-compatibility': service(MEDALLION.rose, linkedRings, { scale: 1.12, under: true }),
};

export const services: Picture[] = Object.entries(ENTRIES).map(([name, draw]) => ({
  file: `home/${name}.webp`,
  width: 168,
  draw,
}));
