import { cut, gild } from '../paper/cut.ts';
import { SKIN } from '../paper/face.ts';
import { around, circle, discs, outline, roundedBox, sparkle, symmetric } from '../paper/geometry.ts';
import { bank, fillPage, roundWindow, scatterStars, valley } from '../paper/page.ts';
import { type ColourPair, hangingStar } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import { moon, twoHearts } from '../paper/things.ts';
import { type Picture, sandboxMedia } from '../picture.ts';
import { lit } from './home.ts';
import {
  blossom,
  bun,
  earrings,
  ears,
  glasses,
  lampWindow,
  longHair,
  moustache,
  parting,
  portrait,
  type Sitter,
  scalp,
  swept,
} from './sitter.ts';

const VIOLET: ColourPair = ['#3A1280', '#9A5CF0'];
const ROSE: ColourPair = ['#7A1B6C', '#FC65B0'];
const BLUE: ColourPair = ['#23278A', '#7C92FA'];
const PAGE = '#F4EEF8';

const FEATURED = {
  width: 1029,
  height: 363,
  x: 800,
  y: 176,
  radius: 132,
  stars: '540,52,13 46,44,8 566,270,8 330,36,7',
};

/** The window stands behind the portrait; the last bank of clouds is the page itself. */
const night = (colours: ColourPair) => () => {
  const y = 680;
  const stack = new PaperStack(750, 1000, { backdrop: true, grain: 0 });
  fillPage(stack, stack.radial(375, y, 330, ['#FFE3C4', '#FC9CCB', '#B85CF5']));
  const steps = [
    { radius: 300, colours },
    { radius: 350, colours: [colours[1], '#3A1280'] as const },
  ];
  roundWindow(stack, {
    x: 375,
    y,
    steps,
    far: '#2B0C55',
    lift: 8,
    edge: 0.3,
    seepColour: '#B85CF5',
    leak: '#B85CF5',
  });
  scatterStars(stack, discs('132,44,7 612,36,9 36,150,8 716,268,7 28,420,10 724,440,8'));
  hangingStar(stack, 700, 110, 12);
  bank(stack, valley(750, y + 110, 70, 8), ['#FFC9DE', '#D9B8FF'], { lift: 9 });
  bank(stack, valley(750, y + 190, 60, 7), ['#FFFFFF', PAGE], { lift: 9 });
  const fade = stack.linear(0, y + 230, 0, 985, [
    [PAGE, 0, 0],
    [PAGE, 1, 1],
  ]);
  return stack.raw(`<rect x="-20" y="${y + 230}" width="790" height="400" fill="${fade}"/>`);
};

function ground(): PaperStack {
  const stack = new PaperStack(750, 420, { backdrop: true, grain: 0 });
  fillPage(stack, stack.linear(0, 0, 0, 420, [PAGE, PAGE, '#EADCFF']));
  return stack.glow(750, 420, 380, { colour: '#FFE3EE', strength: 0.8, blend: 'normal' });
}

const SHOULDERS = '0,90* 46,96* 54,176 190,226 262,420* 0,420*';
const HEAD = '0,-186 92,-158 126,-50 112,50 74,124 0,160';
const HAIR = {
  long: '0,-206 104,-176 152,-50 158,110 190,250* 0,250*',
  short: '0,-214 96,-190 140,-100 130,10* 0,10*',
};

/** Somebody not yet known, against the lamp. */
const stranger = (colours: ColourPair, figures: [hair: keyof typeof HAIR, place: string][]) => () => {
  const stack = new PaperStack(720, 720, { grain: 0.1, halo: null });
  lampWindow(stack, colours);
  const [deep, bright] = colours;
  for (const [hair, place] of figures) {
    stack.group(place, () => {
      cut(stack, outline(symmetric(HAIR[hair])), [deep, '#2B0C55'], { lift: 9 });
      cut(stack, outline(symmetric(SHOULDERS)), [bright, deep], { lift: 9 });
      stack.group('translate(0 22) scale(0.88)', () =>
        cut(stack, outline(symmetric(HEAD)), [bright, deep], { lift: 6 }),
      );
      gild(stack, sparkle(0, 16, 50));
    });
  }
  return stack;
};
const ALONE = 'translate(360 310)';

/** Three times the frame's 287 by 266, in which the picture takes 267 by 249. */
const frame = () => new PaperStack(861, 798, { grain: 0.08, halo: null });

function underlay(): PaperStack {
  const stack = frame();
  cut(stack, roundedBox(2, 2, 857, 794, 100), ['#F3E6FF', '#D9B8FF'], { lift: 0 });
  cut(stack, roundedBox(16, 13, 829, 770, 88), ['#FFF6DC', '#FFC9DE'], { lift: 3 });
  return stack;
}

function foilOutline(): PaperStack {
  const stack = frame();
  stack.press(roundedBox(30, 24, 801, 747, 75), { width: 6, silhouette: true });
  gild(stack, sparkle(806, 50, 44));
  gild(stack, sparkle(806, 746, 26));
  return stack;
}

/** Soft light has no silhouette to be cut out by. */
const light = (width: number, height: number, body: string) => () => {
  const stack = new PaperStack(width, height);
  stack.svg = () =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`;
  return stack;
};

const glow = light(
  300,
  300,
  `<filter id="f" x="-1" y="-1" width="3" height="3"><feGaussianBlur stdDeviation="16"/></filter><path d="${circle(150, 150, 108)}" fill="#FFC9B0" filter="url(#f)"/>`,
);
const noise = light(
  320,
  56,
  '<filter id="f"><feTurbulence type="fractalNoise" baseFrequency="0.9" seed="7"/><feColorMatrix values="0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 0.9 0 0 0 -0.35"/></filter><rect width="320" height="56" filter="url(#f)"/>',
);

function resultMoon(): PaperStack {
  const stack = new PaperStack(160, 160);
  return stack.group('translate(80 80)', () => moon(stack));
}

const SCREEN: Record<string, Omit<Picture, 'file'>> = {
  banner: { draw: lit(FEATURED, VIOLET, twoHearts) },
  'background-top': { draw: night(['#8D35FF', '#5A22B0']) },
  'result-background': { draw: night(['#C2479E', '#6A229C']) },
  'background-bottom': { draw: ground },
  'result-moon': { draw: resultMoon },
  male: { width: 560, draw: stranger(BLUE, [['short', ALONE]]) },
  female: { width: 560, draw: stranger(ROSE, [['long', ALONE]]) },
  unlimited: {
    width: 560,
    draw: stranger(VIOLET, [
      ['short', 'translate(478 380) rotate(-4) scale(0.86)'],
      ['long', 'translate(240 410) rotate(4) scale(0.8)'],
    ]),
  },
  'portrait-glow': { draw: glow },
  'unlock-noise': { draw: noise },
  'reveal-underlay': { draw: underlay },
  'reveal-outline': { draw: foilOutline },
};

/** One for each of the five elements: wood, fire, earth, metal, water. */
const DRESS: Pick<Sitter, 'ground' | 'robe'>[] = [
  { ground: ['#073F38', '#4FB399'], robe: ['#B8561E', '#F2A55E'] },
  { ground: ['#7A2A80', '#FC65B0'], robe: ['#8E2F3C', '#E0564F'] },
  { ground: ['#8E2F3C', '#F2A55E'], robe: ['#4B1C9C', '#8D35FF'] },
  { ground: ['#4B1C9C', '#D9B8FF'], robe: ['#0F6B5E', '#2BA58D'] },
  { ground: ['#14507A', '#6CC4E8'], robe: ['#2A2A8C', '#6C74EE'] },
];
const LOCKS: ColourPair[] = [
  ['#241B3D', '#54497A'],
  ['#351050', '#8A3A6E'],
  ['#3A1A22', '#96553A'],
];
const LOOKS: Record<string, Pick<Sitter, 'behind' | 'before' | 'isMan'>[]> = {
  female: [
    { behind: [longHair, scalp], before: [parting, blossom] },
    { behind: [bun, scalp], before: [parting, earrings] },
    { behind: [longHair, scalp], before: [swept, earrings] },
    { behind: [longHair, bun, scalp], before: [parting, glasses] },
  ],
  male: [
    { isMan: true, behind: [scalp, ears], before: [swept] },
    { isMan: true, behind: [scalp, ears], before: [swept, glasses] },
    { isMan: true, behind: [scalp, ears], before: [parting] },
    { isMan: true, behind: [scalp, ears], before: [swept, moustache] },
  ],
};

/** What the sandbox sells: four women and four men of each element. */
const soulmates = Object.entries(LOOKS).flatMap(([gender, looks]) =>
  DRESS.flatMap((dress, element) =>
    looks.map(
      (look, index): Picture => ({
        file: sandboxMedia('soulmate', `${gender}-${element}-${index}.webp`),
        width: 640,
        quality: 72,
        draw: () =>
          portrait({
            ...dress,
            ...look,
            skin: (element + index) % 3 === 2 ? SKIN.brown : SKIN.light,
            locks: around(LOCKS, element * 2 + index),
            tilt: index % 2 ? 6 : -5,
          }),
      }),
    ),
  ),
);

export const soulmate: Picture[] = [
  ...Object.entries(SCREEN).map(([name, picture]) => ({
    file: `reports/soulmate/${name}.webp`,
    quality: 80,
    ...picture,
  })),
  ...soulmates,
];
