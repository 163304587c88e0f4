/*
 * Draws the tall page pictures of the app, from plain light to a night scene. Apart from the
 * softly blurred ones, which are a fill and a few glows, a picture is built from back to front:
 * page fill, round window, stars, clouds or figure, then banks of cloud down the page. That order
 * matters, because a later piece lies over an earlier one. Every call makes its own stack, so
 * pictures share only constants, and the list at the end ties the drawing functions to output
 * files and sizes.
 */
import { discs } from '../paper/geometry.ts';
import { hare } from '../paper/hare.ts';
import { bank, fillPage, roundWindow, scatterStars, sideCloud, valley } from '../paper/page.ts';
import { type ColourPair, hangingStar, mirrorHeads, planet } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';

/**
 * Coordinates below count in these units, so x 390 is the middle. The page is exactly twice 390 by
 * 844, the size on which the blurred dialog backdrop is drawn directly.
 */
const WIDTH = 780;
const HEIGHT = 1688;

/**
 * One colour pair for each layer of a cloud. The everyday side clouds share it; the launch picture
 * brings a warmer set of its own.
 */
const PALE_CLOUD: readonly ColourPair[] = [
  ['#F7DDF2', '#EBDCFF'],
  ['#FFF3F8', '#F5ECFF'],
];

/** A page for phones, without grain: what stands behind texts is calm, and even tones pack small. */
const page = (grain = 0): PaperStack =>
  new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain, shadowColour: '#7A4BC0' });

/** Behind nearly every screen: light from a window in the far corner, and no edge where there is text. */
function everyday(): PaperStack {
  const stack = page();
  // The two middle colours are equal, so the gradient holds one flat tone between them and changes
  // only towards the top and the bottom.
  fillPage(stack, stack.linear(0, 0, 0, HEIGHT, ['#F6EFFF', '#F4EEFC', '#F4EEFC', '#EEE5FF']));
  // The two warm glows sit at the top right, the smaller and paler one inside the larger. The
  // lilac one on the left edge balances them.
  stack.glow(700, 20, 520, { colour: '#FFE3EE', strength: 0.8, blend: 'normal' });
  stack.glow(720, 0, 280, { colour: '#FFF6E6', strength: 0.9, blend: 'normal' });
  stack.glow(0, 160, 420, { colour: '#E9DDFF', strength: 0.6, blend: 'normal' });
  return stack;
}

/** The lit page of first screens and talks: the lamp stands in the window. */
function shining(): PaperStack {
  const stack = page();
  // The lamp and the window share the centre 390, 450. Move both together, or the light no longer
  // sits in the middle of the rings.
  fillPage(stack, stack.radial(390, 450, 420, ['#FFFFFF', '#FFF6E6', '#FFE6DC']));
  // Steps run from the smallest ring outwards. The last one, with radius 396, ends at x 786 and so
  // passes each side of the page by 6.
  roundWindow(stack, {
    x: 390,
    y: 450,
    steps: [
      { radius: 268, colours: ['#FFF0F0', '#F7E6FC'] },
      { radius: 330, colours: ['#FBEBFA', '#F1E4FF'] },
      { radius: 396, colours: ['#F5E8FF', '#F1EAFF'] },
    ],
    far: '#F4EEF8',
    lift: 9,
    shadow: 0.18,
  });
  hangingStar(stack, 100, 196, 12);
  hangingStar(stack, 684, 226, 13);
  // Each group in the string is x, y and radius. The first disc starts at x -46, outside the page,
  // so that the cloud comes in from the edge without a visible end.
  const left = discs('-46,0,34 20,640,56 100,660,38 148,0,22');
  const right = discs('-46,0,34 14,330,52 86,350,34 132,0,20');
  sideCloud(stack, left, 700, PALE_CLOUD, { inset: 8, lift: 8 });
  // This list is written from the left edge like the other one, and is mirrored over the page
  // width to stand on the right.
  sideCloud(stack, mirrorHeads(right, WIDTH), 388, PALE_CLOUD, { inset: 8, lift: 8 });
  // The three banks go from the highest to the lowest, so that each nearer one overlaps the foot
  // of the one before.
  bank(stack, valley(WIDTH, 900, 110, 7), ['#FFF1F1', '#F9EAFB'], { lift: 10 });
  bank(stack, valley(WIDTH, 1130, 90, 7), ['#F7EAFC', '#F1E6FF'], { lift: 10 });
  bank(stack, valley(WIDTH, 1390, 80, 7), ['#F0E5FF', '#EADCFF'], { lift: 10 });
  return stack;
}

/** The home screen: the window stands behind the hero, high up; lists follow on pale banks. */
function home(): PaperStack {
  const stack = page(0.07);
  fillPage(stack, stack.radial(390, 340, 420, ['#FFFFFF', '#FFF3DC', '#FFDCD8']));
  roundWindow(stack, {
    x: 390,
    y: 340,
    steps: [
      { radius: 250, colours: ['#FFE9EE', '#F4DDFB'] },
      { radius: 318, colours: ['#F8E2FA', '#EBDBFF'] },
      { radius: 392, colours: ['#EFE0FF', '#EADFFF'] },
    ],
    far: '#EEE6FF',
    lift: 10,
  });
  // The disc notation serves for stars here: the third number is the size of the star.
  for (const [x, y, size] of discs('70,150,13 150,84,9 640,96,10 716,190,15')) hangingStar(stack, x, y, size);
  planet(stack, 668, 470, 17, ['#C9A2F2', '#E6CFFF', '#FFFFFF'], { ring: true });
  planet(stack, 96, 430, 11, ['#F7A83A', '#FFD36B', '#FFF4CC']);
  const left = discs('-46,0,34 16,560,58 98,582,40 150,0,22');
  const right = discs('-46,0,30 10,612,50 82,630,34 126,0,20');
  sideCloud(stack, left, 624, PALE_CLOUD, { inset: 8, lift: 9 });
  sideCloud(stack, mirrorHeads(right, WIDTH), 666, PALE_CLOUD, { inset: 8, lift: 9 });
  bank(stack, valley(WIDTH, 760, 70, 9), ['#FFF0F2', '#F7EAFD'], { lift: 11 });
  bank(stack, valley(WIDTH, 1010, 70, 7), ['#F6E9FE', '#F0E5FF'], { lift: 11 });
  bank(stack, valley(WIDTH, 1330, 70, 7), ['#F0E4FF', '#EADDFF'], { lift: 11 });
  return stack;
}

/** The launch picture: the hare on its cloud in front of the lamp. */
function launch(): PaperStack {
  const stack = page();
  fillPage(stack, stack.radial(390, 760, 420, ['#FFFFFF', '#FFF0C8', '#FFC9B0']));
  roundWindow(stack, {
    x: 390,
    y: 760,
    steps: [
      { radius: 262, colours: ['#FFB9D4', '#EBA9F5'] },
      { radius: 330, colours: ['#DDA0FF', '#B56CFA'] },
      { radius: 404, colours: ['#A757FA', '#7A32E0'] },
    ],
    far: '#4B1C9C',
    lift: 11,
    shadow: 0.3,
    seepColour: '#F3D9FF',
    edge: 0.6,
  });
  for (const [x, y, size] of discs('96,300,14 190,210,10 606,236,11 690,350,15'))
    hangingStar(stack, x, y, size);
  scatterStars(stack, discs('70,520,9 720,560,8 520,130,7 300,90,6'));
  // The hare is drawn in its own coordinates. Its x 256 lands at 148 + 0.945 * 256, about 390, the
  // middle of the page. It has to come before the cloud below, which then covers its lower part.
  stack.group('translate(148 480) scale(0.945)', () => hare(stack));
  const white: readonly ColourPair[] = [
    ['#FFD6E6', '#E9C9FF'],
    ['#FFFFFF', '#F6EAFF'],
  ];
  // Unlike the side clouds, this one begins at x 150 and ends at 640, so it floats free of both
  // edges.
  const heads = discs('150,0,26 206,962,50 300,930,66 402,958,56 500,934,64 586,964,44 640,0,26');
  sideCloud(stack, heads, 1016, white, { inset: 9, lift: 10 });
  // One set of options keeps the three banks alike in edge, light and shadow; only their colours
  // darken downwards.
  const banks = { seep: 0.35, seepColour: '#E7C6FF', edge: 0.45, shadow: 0.3, lift: 12 };
  bank(stack, valley(WIDTH, 1110, 110, 7), ['#A45AF5', '#8440E6'], banks);
  bank(stack, valley(WIDTH, 1290, 100, 7), ['#7E3AE0', '#6328C4'], banks);
  bank(stack, valley(WIDTH, 1470, 90, 7), ['#5F26BE', '#45188F'], banks);
  return stack;
}

/** Invitations: a violet evening above, pale banks where the cards lie. */
function invitation(windowX: number): PaperStack {
  // The shared page helper fixes a lighter shadow colour, so this evening page makes its own
  // stack.
  const stack = new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain: 0.08, shadowColour: '#2B0F55' });
  fillPage(stack, stack.radial(windowX, 260, 300, ['#FFFFFF', '#FFF0C8', '#FFC9B0']));
  // The centre follows the argument. At 770 the window is cut almost in half by the right edge,
  // while at 690 the first ring passes it by 60.
  roundWindow(stack, {
    x: windowX,
    y: 260,
    steps: [
      { radius: 150, colours: ['#FFB0D4', '#E08BEF'] },
      { radius: 214, colours: ['#C98BFF', '#A457F8'] },
      { radius: 288, colours: ['#9A4CF5', '#7A32E0'] },
    ],
    far: '#5A22B4',
    lift: 10,
    shadow: 0.3,
    seepColour: '#F3D9FF',
    edge: 0.6,
  });
  // Stars keep to the side away from the window. Both positions in use lie right of 390, so x
  // stays as written; a window at 200 would move the star at 150 to 630.
  for (const [x, y, size] of [
    [150, 166, 13],
    [250, 110, 10],
    [340, 156, 9],
  ] as const)
    hangingStar(stack, windowX > WIDTH / 2 ? x : WIDTH - x, y, size);
  const dusk = { seepColour: '#F3D9FF', seep: 0.5, edge: 0.7, shadow: 0.24, lift: 11 };
  bank(stack, valley(WIDTH, 500, 60, 9), ['#B97CFA', '#A765F5'], dusk);
  bank(stack, valley(WIDTH, 640, 60, 7), ['#DDBBFF', '#D0ABFF'], dusk);
  bank(stack, valley(WIDTH, 800, 60, 9), ['#F3E4FF', '#EBDBFF'], dusk);
  // The lowest bank takes no dusk options, only a faint shadow, which keeps the ground under the
  // cards quiet.
  bank(stack, valley(WIDTH, 1250, 70, 7), ['#F6ECFF', '#EFE2FF'], { shadow: 0.12 });
  return stack;
}

/** Far and out of focus: what stands behind a dialog. */
function faraway(): PaperStack {
  // Soft glows have no fine detail to lose, so half the usual page size is enough here.
  const stack = new PaperStack(390, 844, { backdrop: true, grain: 0 });
  fillPage(stack, stack.linear(0, 0, 0, 844, ['#3A1478', '#6A2BC4', '#A457F8', '#5A22B4']));
  stack.glow(195, 330, 230, { colour: '#FFD0B0', strength: 0.9, blend: 'normal' });
  stack.glow(60, 640, 220, { colour: '#FC65B0', strength: 0.6, blend: 'normal' });
  stack.glow(350, 120, 180, { colour: '#6F8BFF', strength: 0.6, blend: 'normal' });
  return stack;
}

/** The voice call room: the same window at night, the middle left free for the callers. */
function callRoom(): PaperStack {
  const stack = new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain: 0.12, shadowColour: '#14032E' });
  fillPage(stack, stack.radial(390, 560, 430, ['#E7A7F0', '#A04CE6', '#6A2BC4']));
  roundWindow(stack, {
    x: 390,
    y: 560,
    steps: [
      { radius: 290, colours: ['#6A2BC4', '#4A1B95'] },
      { radius: 356, colours: ['#4F1D9E', '#3A1478'] },
      { radius: 430, colours: ['#3D157C', '#2F1064'] },
    ],
    far: '#250A4C',
    lift: 11,
    shadow: 0.45,
    leak: '#FFB98A',
    foil: 0.5,
    seepColour: '#C99BFF',
    edge: 0.35,
  });
  for (const [x, y, size] of discs('84,240,12 170,160,9 620,170,10 704,280,13'))
    hangingStar(stack, x, y, size);
  const night = {
    seep: 0.25,
    seepColour: '#C99BFF',
    edge: 0.3,
    shadow: 0.45,
    lift: 12,
    leak: '#FF9FC0',
    leakStrength: 0.25,
  };
  // Each bank starts in the colour in which the one above it ends, so the night deepens evenly
  // down the page.
  bank(stack, valley(WIDTH, 1080, 100, 7), ['#4A1B95', '#381374'], night);
  bank(stack, valley(WIDTH, 1260, 90, 7), ['#381374', '#2B0C55'], night);
  bank(stack, valley(WIDTH, 1450, 90, 7), ['#2B0C55', '#210842'], night);
  return stack;
}

/**
 * Functions are listed, not called, so nothing is drawn when this module loads. The invitation
 * needs an argument and is therefore wrapped. Two entries share the launch drawing, and each gets
 * a fresh stack.
 */
export const backgrounds: Picture[] = [
  { file: 'app-background.png', width: 390, draw: everyday },
  { file: 'bg-shining.png', width: 468, draw: shining },
  { file: 'splash-screen.png', width: 585, draw: launch },
  // The page shows it before the app has loaded.
  { file: '../../public/launch.webp', width: 585, quality: 70, draw: launch },
  { file: 'Background.webp', quality: 74, draw: home },
  { file: 'profile/invite-friends-background.webp', quality: 74, draw: () => invitation(690) },
  { file: 'profile/invitation-history-background.webp', quality: 74, draw: () => invitation(770) },
  { file: 'vip/vip-center-blur.webp', quality: 70, draw: faraway },
  { file: 'realtime-call/room-background.webp', quality: 74, draw: callRoom },
];
