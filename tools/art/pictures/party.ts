import { mix } from '../paper/colour.ts';
import { cut, gild } from '../paper/cut.ts';
import { circle, discs, outline, place, roundedBox, sparkle, turnPath } from '../paper/geometry.ts';
import { hare } from '../paper/hare.ts';
import { bank, fillPage, roundWindow, valley } from '../paper/page.ts';
import { type ColourPair, hangingStar, planet } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import { flower, lantern, microphone, moon, type Thing, twoHearts } from '../paper/things.ts';
import type { Picture } from '../picture.ts';
import { lit } from './home.ts';
import { object } from './objects.ts';

const WIDTH = 780;
const HEIGHT = 1688;
const NIGHT = '#170634';

/** Things that hang in the window of a room: x, y and size. */
type Decoration = (stack: PaperStack) => void;

const hung =
  (thing: Thing, places: string): Decoration =>
  (stack) => {
    // A size of 60 means full scale. The lantern at 104,214 with size 62 is drawn at about 1.03
    // times its own measure.
    for (const [x, y, size] of discs(places)) {
      // The thread starts 20 above the page, so its upper end is out of sight. It stops 0.6 of the
      // size above the origin, which is 36 in the units of the thing, and the thing is painted
      // over it afterwards.
      stack.press(`M${x} -20L${x} ${y - size * 0.6}`, { width: 2 });
      stack.group(`translate(${x} ${y}) scale(${size / 60})`, () => thing(stack));
    }
  };

const heart: Thing = (stack) => {
  const shape = '0,44* -40,8 -46,-16 -30,-36 -10,-34 0,-20* 10,-34 30,-36 46,-16 40,8';
  cut(stack, outline(shape), ['#FF9CCB', '#D83A88'], { grow: 3, lift: 6 });
};

const leaf: Thing = (stack) => {
  // The tip reaches up to -50, so the end of the thread at -36 lies hidden behind the leaf.
  cut(stack, outline('0,-50* 30,-16 24,20 0,48* -24,20 -30,-16'), ['#B6F0CC', '#2E9C7E'], { lift: 6 });
  stack.press('M0 -34L0 44', { width: 4 });
};

/**
 * Planets float without a thread, so this decoration paints them directly and does not go through
 * hung().
 */
const worlds: Decoration = (stack) => {
  planet(stack, 116, 226, 46, ['#8A2FC9', '#C98BFF', '#F3DDFF'], { ring: true });
  planet(stack, 676, 172, 26, ['#D9822B', '#FFC24A', '#FFF0C0']);
};

/** A party room at night: a lit window high up, where the host sits, and quiet banks behind the seats and the chat. */
function room([deep, bright]: ColourPair, decorate: Decoration) {
  return () => {
    const stack = new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain: 0.1, shadowColour: '#14032E' });
    // The window is centred across the page, since 390 is half of WIDTH. Its widest step of 416
    // therefore runs 26 past both sides, while its top stays 14 below the upper edge.
    const [x, y] = [390, 430];
    fillPage(
      stack,
      stack.radial(x, y, 300, [mix(bright, deep, 0.3), mix(bright, deep, 0.5), mix(bright, deep, 0.62)]),
    );
    // A larger share moves the colour further from bright towards deep and adds more of NIGHT:
    // 0.12 of it at a share of 0.5, and 0.24 at 1. The steps of the window use growing shares, so
    // the light fades outwards. Each new step begins a little brighter than the last one ended,
    // which keeps their edges apart.
    const step = (share: number) => mix(mix(bright, deep, share), NIGHT, share * 0.24);
    roundWindow(stack, {
      x,
      y,
      steps: [
        { radius: 270, colours: [step(0.5), step(0.72)] },
        { radius: 340, colours: [step(0.66), step(0.86)] },
        { radius: 416, colours: [step(0.8), step(1)] },
      ],
      far: mix(deep, NIGHT, 0.45),
      lift: 11,
      shadow: 0.4,
      leak: '#FFB98A',
      foil: 0.45,
      seepColour: mix(bright, '#FFFFFF', 0.4),
      edge: 0.3,
    });
    // The decoration lies over the window but under the stars and the banks. Its places must also
    // leave room for the four stars below, which are the same in every room.
    decorate(stack);
    for (const [starX, starY, size] of discs('250,96,9 560,120,10 60,420,8 724,400,9'))
      hangingStar(stack, starX, starY, size);
    const night = {
      seep: 0.22,
      seepColour: mix(bright, '#FFFFFF', 0.3),
      edge: 0.26,
      shadow: 0.42,
      lift: 12,
      leak: bright,
      leakStrength: 0.22,
    };
    const far = mix(deep, NIGHT, 0.2);
    // The banks are laid from the far one at 960 to the near one at 1410, each over the foot of
    // the one before. Each begins with the colour in which the last one ended, so the page darkens
    // downwards without a jump.
    bank(stack, valley(WIDTH, 960, 90, 7), [mix(far, bright, 0.14), far], night);
    bank(stack, valley(WIDTH, 1180, 80, 7), [far, mix(deep, NIGHT, 0.45)], night);
    bank(stack, valley(WIDTH, 1410, 80, 7), [mix(deep, NIGHT, 0.45), mix(deep, NIGHT, 0.7)], night);
    return stack;
  };
}

/**
 * In these pairs the deep colour comes first and the bright one second, as room() unpacks them.
 * Swapped, the window would glow dark and the banks would turn bright.
 */
const LOVE: ColourPair = ['#6B1458', '#F25FA6'];
const MOOD: ColourPair = ['#7A2A3C', '#F59A4C'];
const FORTUNE: ColourPair = ['#3A1280', '#A65BFF'];
const CHILL: ColourPair = ['#173A86', '#5CB8F5'];
const CHAT: ColourPair = ['#2E2388', '#8F7BFF'];
const LIFE: ColourPair = ['#0C4A42', '#46BE94'];

/**
 * The keys end up in the file names after room-bg-, so renaming one renames its picture.
 */
const ROOMS: Record<string, () => PaperStack> = {
  love: room(LOVE, hung(heart, '108,250,40 668,196,52 714,330,24')),
  mood: room(MOOD, hung(lantern, '104,214,62 682,270,50')),
  fortune: room(FORTUNE, worlds),
  chill: room(CHILL, hung(moon, '122,236,60')),
  'voice-chat': room(CHAT, hung(microphone, '112,236,50 676,190,42')),
  life: room(LIFE, hung(leaf, '92,200,44 140,300,30 690,244,50')),
};

/** Behind the figures of a room that has closed: pale paper, calm enough to be read on. */
function statsTexture() {
  const stack = new PaperStack(690, 330, { backdrop: true, grain: 0.08, shadowColour: '#8D55D8' });
  fillPage(stack, stack.linear(0, 0, 0, 330, ['#FFFDFB', '#F8EFFF']));
  // The glow and the two sparkles keep to the upper right and the bank to the foot, which leaves
  // the middle plain for figures.
  stack.glow(620, 10, 220, { colour: '#FFE0C8', strength: 0.7, blend: 'normal' });
  bank(stack, valley(690, 270, 26, 9), ['#F6EAFF', '#EBDBFF'], { lift: 7, shadow: 0.1 });
  for (const [x, y, size] of discs('640,44,15 596,80,8')) gild(stack, sparkle(x, y, size), { lift: 1 });
  return stack;
}

/** Stands in for a host without a picture: the hare at its microphone. */
function host() {
  const stack = new PaperStack(512, 512, { backdrop: true, grain: 0.1 });
  fillPage(stack, stack.radial(256, 300, 330, ['#FFF6DC', '#FFC2DF', '#B566FF', '#5F1FC2']));
  stack.group('translate(-14 -4) scale(1.06)', () =>
    hare(stack, {
      holds: (inner) => inner.group('translate(0 -6) scale(1.4)', () => microphone(inner)),
      reach: 20,
    }),
  );
  return stack;
}

const clover: Thing = (stack) => {
  // The stem goes first, so the leaves cover its upper end.
  cut(stack, outline('-2,6* 12,30 8,56 18,54 20,28 6,4*'), ['#3FBFA0', '#1F7C66'], { lift: 2 });
  const lobe = '0,0* -24,-14 -30,-34 -14,-46 0,-36* 14,-46 30,-34 24,-14';
  // Each leaf is moved 2 outwards along its own axis and then turned, to 10, 100, 190 and 280
  // degrees. The gold disc comes last and covers the point where they meet.
  for (const angle of [0, 90, 180, 270])
    stack.group(`rotate(${angle + 10})`, () =>
      cut(stack, outline(place(lobe, 0, -2)), ['#C6F5D2', '#3FBFA0'], { lift: 4 }),
    );
  gild(stack, circle(0, 0, 7), { lift: 2 });
};

const gear: Thing = (stack) => {
  // A tooth spans 26 to 56 from the centre. The disc of radius 41 laid over it hides the inner
  // half, so 15 of its 30 stick out.
  const tooth = roundedBox(-11, -56, 22, 30, 6);
  const teeth = [0, 45, 90, 135, 180, 225, 270, 315].map((angle) => turnPath(tooth, angle, 0, 0));
  for (const each of teeth) cut(stack, each, ['#D9B8FF', '#A65BFF'], { lift: 4 });
  cut(stack, circle(0, 0, 41), ['#FFFFFF', '#D9B8FF'], { lift: 4 });
  gild(stack, circle(0, 0, 23), { lift: 2 });
  cut(stack, circle(0, 0, 15), ['#8D48F0', '#5F1FC2'], { lift: 0 });
};

/**
 * Shared by the covers below, so a change here moves them all.
 */
const COVER = {
  width: 400,
  height: 400,
  x: 200,
  y: 196,
  radius: 128,
  stars: '36,110,9 356,96,12 372,270,7 24,262,6',
};

const cover = (name: string, tones: ColourPair, thing: Thing): Picture => ({
  file: `party/${name}.webp`,
  width: 320,
  quality: 80,
  draw: lit(COVER, tones, thing),
});

export const party: Picture[] = [
  ...Object.entries(ROOMS).map(([name, draw]) => ({
    file: `party/room-bg-${name}.webp`,
    quality: 74,
    draw,
  })),
  { file: 'party/room-ended-host-avatar.webp', width: 240, quality: 82, draw: host },
  { file: 'party/room-ended-stats-texture.webp', quality: 80, draw: statsTexture },
  cover('room-ended-viewer-lucky', LIFE, clover),
  cover('room-ended-viewer-moonlight', FORTUNE, moon),
  cover('room-ended-viewer-sweetie', LOVE, twoHearts),
  cover('room-leave-lina', MOOD, flower),
  cover('room-leave-kai', CHILL, lantern),
  { file: 'party/room-settings.webp', width: 96, draw: object(gear, 1.05) },
];
