import { circle, type Disc, discs } from '../paper/geometry.ts';
import { hareHead, hareOutline } from '../paper/hare.ts';
import { bank, fillPage, roundWindow, scatterStars } from '../paper/page.ts';
import { PaperStack } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';
import { figure } from './characters/character.ts';
import { guide } from './characters/guide.ts';

const MOON = ['#FFFFFF', '#FFF3CC', '#FFD27A'];

function hareOverClouds(stack: PaperStack): void {
  stack.group('translate(256 296) rotate(4) scale(1.06)', () => hareHead(stack));
  const heads = discs('14,462,76 116,432,58 206,412,50 300,414,54 396,434,60 498,462,76');
  bank(stack, heads, ['#FFE3F0', '#D9A8FF'], { lift: 9, shadow: 0.3 });
  bank(
    stack,
    heads.map(([x, y, radius]): Disc => [x + 34, y + 46, radius]),
    ['#FFFFFF', '#EBD2FF'],
    { lift: 7, shadow: 0.24 },
  );
}

/** The mark of the app: the hare rises from the clouds in front of the moon. It can be cut to a circle. */
function emblem(): PaperStack {
  const stack = new PaperStack(512, 512, { backdrop: true, grain: 0.1 });
  fillPage(stack, stack.radial(256, 250, 220, MOON));
  roundWindow(stack, {
    x: 256,
    y: 250,
    steps: [
      { radius: 178, colours: ['#FF9CCB', '#E58BEF'] },
      { radius: 206, colours: ['#C274FF', '#9A48FF'] },
      { radius: 236, colours: ['#7A32E0', '#5F1FC2'] },
    ],
    far: '#3A1283',
    lift: 7,
    shadow: 0.32,
    seepColour: '#F6DCFF',
    edge: 0.7,
  });
  scatterStars(stack, discs('58,96,12 452,84,14 478,190,8 30,200,8'));
  hareOverClouds(stack);
  return stack;
}

/** The same without its page, for launchers that cut the icon themselves and show the middle two thirds. */
function emblemForeground(): PaperStack {
  const stack = new PaperStack(768, 768, { grain: 0.1, halo: null });
  stack.group('translate(128 128)', () => {
    stack.sheet(circle(256, 250, 236), {
      fill: stack.radial(256, 250, 236, MOON),
      leak: '#FFB0D8',
      leakWidth: 18,
    });
    stack.within(circle(256, 250, 236), () => hareOverClouds(stack));
  });
  return stack;
}

/** For the tray, and for launchers that give every icon one colour: those show the middle two thirds. */
function emblemOutline(size: number): PaperStack {
  const stack = new PaperStack(size, size, { grain: 0, halo: null });
  stack.group(`translate(${size / 2} ${size / 2 + 71})`, () => hareOutline(stack));
  return stack;
}

export const brand: Picture[] = [
  { file: 'hero-illustration.webp', width: 600, quality: 80, draw: () => figure(guide) },
  { file: 'avatar.webp', width: 288, draw: emblem },
  { file: 'app/icon.png', width: 1024, quality: 90, draw: emblem },
  { file: 'app/adaptive-icon.png', width: 1024, quality: 90, draw: emblemForeground },
  { file: 'app/one-colour-icon.png', width: 432, draw: () => emblemOutline(600) },
  { file: 'app/notification-icon.png', width: 96, draw: () => emblemOutline(330) },
  { file: 'app/favicon.png', width: 64, draw: emblem },
];
