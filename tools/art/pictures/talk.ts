import { TALK_PALETTES } from '../../../src/features/ai-talk/chat/talk/talk-palettes.ts';
import { mix } from '../paper/colour.ts';
import { cloudBank, type Disc, discs, sparkle, turnPath } from '../paper/geometry.ts';
import { bank, fillPage, roundWindow, scatterStars, sideCloud } from '../paper/page.ts';
import { type ColourPair, hangingStar, mirrorHeads, planet } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import { compass, lotus, openBook, orrery, type Thing } from '../paper/things.ts';
import type { Picture } from '../picture.ts';
import { twoCards } from './scenes/props.ts';

const WIDTH = 780;

interface World {
  /** The sky beside the lamp, and far from it. */
  sky: ColourPair;
  emblem: Thing;
}

type RoleId = keyof typeof TALK_PALETTES;

const WORLDS: Record<RoleId, World> = {
  orlavo: { sky: ['#E79BF0', '#5A22B4'], emblem: lotus },
  tarot: { sky: ['#C2479A', '#2A1038'], emblem: twoCards },
  vedic: { sky: ['#4FB399', '#073F38'], emblem: openBook },
  zodiac: { sky: ['#A6A6FF', '#3238A8'], emblem: orrery },
  bazi: { sky: ['#6FA87E', '#162B25'], emblem: compass },
};

/** Above the greeting: the character's own sky, their sign in its window, and clouds that end in the page's tone. */
function sky(roleId: RoleId): PaperStack {
  const { ground, canopy } = TALK_PALETTES[roleId];
  const [near, far] = WORLDS[roleId].sky;
  const [x, y, height] = [350, 770, 1240];
  const stack = new PaperStack(WIDTH, height, {
    backdrop: true,
    grain: 0,
    shadowColour: mix(far, '#000000', 0.4),
  });
  const night = { seepColour: mix(near, '#FFFFFF', 0.6), edge: 0.55, shadow: 0.36, lift: 11 };

  fillPage(stack, stack.radial(x, y, 210, ['#FFFFFF', '#FFF0C8', mix('#FFC9B0', near, 0.3)]));
  roundWindow(stack, {
    ...night,
    x,
    y,
    far,
    steps: [176, 236, 306].map((radius, index) => ({
      radius,
      colours: [mix(near, far, index * 0.3), mix(near, far, 0.4 + index * 0.3)],
    })),
  });
  stack.group(`translate(${x} ${y}) scale(2.15)`, () => WORLDS[roleId].emblem(stack));
  for (const star of discs('62,600,13 138,510,9 628,540,11 716,660,15')) hangingStar(stack, ...star);
  scatterStars(stack, discs('230,330,8 420,250,6 560,380,9 40,420,6 750,470,7 690,780,7 30,740,7'));
  planet(stack, 704, 860, 19, ['#E0A050', '#FFD98A', '#FFF6DC'], { ring: true });

  const mist: readonly ColourPair[] = [
    [mix(near, canopy, 0.3), near],
    [canopy, mix(near, canopy, 0.55)],
  ];
  const heads = discs('-46,0,34 14,900,60 100,922,42 154,0,22');
  sideCloud(stack, heads, 968, mist, { inset: 9, lift: 9 });
  sideCloud(stack, mirrorHeads(discs('-46,0,30 10,960,50 82,978,34 126,0,20'), WIDTH), 1014, mist, {
    inset: 8,
    lift: 9,
  });
  const banks: readonly (readonly [string, ColourPair])[] = [
    [
      '0,1080,90 140,1092,84 280,1112,88 420,1118,84 550,1106,80 680,1092,86 800,1080,80',
      [mix(near, canopy, 0.45), near],
    ],
    ['-20,1130,80 90,1140,70 210,1146,78 340,1160,74 470,1164,80 610,1156,84 760,1146,88', [canopy, canopy]],
    ['30,1184,80 160,1186,70 280,1194,74 400,1204,70 520,1210,74 650,1208,78 780,1200,78', [ground, ground]],
  ];
  for (const [row, colours] of banks) bank(stack, discs(row), colours, { lift: 10, shadow: 0.2, seep: 0.5 });
  return stack;
}

/** Hangs behind the header: two sheets with a scalloped hem, under which the messages pass. */
function canopy(roleId: RoleId): PaperStack {
  const { canopy: tone } = TALK_PALETTES[roleId];
  const [near, far] = WORLDS[roleId].sky;
  const stack = new PaperStack(WIDTH, 280, { grain: 0, halo: null, shadowColour: far });
  const hem = (foot: number, shift: number) => {
    const heads = Array.from({ length: 11 }, (_, index): Disc => {
      const radius = 66 + ((index * 2) % 3) * 9;
      return [index * 92 - shift, radius + (index % 2) * 3, radius];
    });
    return turnPath(cloudBank(heads, foot + 60), 180, WIDTH / 2, foot / 2);
  };
  stack.sheet(hem(262, 70), { fill: mix(tone, near, 0.4), lift: 5, shadow: 0.2, seep: 0.4, edge: 0 });
  stack.sheet(hem(252, 24), {
    fill: stack.linear(0, 60, 0, 250, [mix(tone, '#FFFFFF', 0.45), tone]),
    lift: 4,
    shadow: 0.2,
    seep: 0.5,
    edge: 0,
  });
  for (const [x, y, size] of discs('166,168,9 198,200,5 586,198,6 616,164,10'))
    stack.sheet(sparkle(x, y, size * 1.3), { fill: stack.foil(x, y, 60), lift: 2, shadow: 0.2 });
  return stack;
}

export const talk: Picture[] = (Object.keys(WORLDS) as RoleId[]).flatMap((roleId) => [
  { file: `chat/ai-talk/${roleId}-talk-sky.webp`, quality: 82, draw: () => sky(roleId) },
  { file: `chat/ai-talk/${roleId}-talk-canopy.webp`, draw: () => canopy(roleId) },
]);
