/*
 * Draws the pictures for a newcomer in layers of cut paper: three icons framed by object(), a tall
 * page with a gift in its window, and a small label. The exported list pairs file names with draw
 * functions, so loading the module paints nothing. Within a drawing, the order of calls is the
 * order of depth, with later sheets on top.
 */
import { cut, gild, stroke } from '../paper/cut.ts';
import { circle, discs, outline, roundedBox, sparkle } from '../paper/geometry.ts';
import { bank, fillPage, roundWindow, scatterStars, valley } from '../paper/page.ts';
import { PaperStack } from '../paper/stack.ts';
import { gift, type Thing, ticket } from '../paper/things.ts';
import type { Picture } from '../picture.ts';
import { object } from './objects.ts';

const voiceCall: Thing = (stack) => {
  gild(stack, circle(0, 0, 50), { lift: 4 });
  // The disc of radius 44 on gold of radius 50 leaves a rim 6 wide.
  cut(stack, circle(0, 0, 44), ['#B566FF', '#6A22CC'], { lift: 1 });
  // Bars stand 13 apart, from x -26 to 26, and run as far below the middle as above it, so the
  // third, with reach 25, is 50 long.
  for (const [index, reach] of [6, 16, 25, 14, 7].entries())
    stroke(stack, `M${index * 13 - 26} ${-reach}L${index * 13 - 26} ${reach}`, '#FFFFFF', 7);
};

/** A gift in a lit window, over a bank of clouds that is quiet enough to write on. */
function welcome() {
  const stack = new PaperStack(690, 918, { backdrop: true, grain: 0.08 });
  fillPage(stack, stack.radial(345, 116, 120, ['#FFFDF2', '#FFE3C4', '#FFC2DF']));
  roundWindow(stack, {
    x: 345,
    y: 116,
    steps: [
      { radius: 96, colours: ['#E2B8FF', '#B566FF'] },
      { radius: 130, colours: ['#B566FF', '#8D35FF'] },
      { radius: 176, colours: ['#8D35FF', '#4B1C9C'] },
    ],
    far: '#3A1280',
    lift: 8,
  });
  scatterStars(stack, discs('70,56,13 130,120,7 560,92,11 630,128,6 176,34,6'));
  // Comes after the window and before the clouds, so the gift stands in front of the one and
  // behind the other.
  stack.group('translate(345 118) scale(1.4)', () => gift(stack));
  const clouds = valley(690, 196, 34, 9);
  bank(stack, clouds, ['#FFFAF4', '#F6EAFF'], { lift: 8 });
  for (const [x, y, size] of discs('40,770,11 650,810,14')) gild(stack, sparkle(x, y, size), { lift: 1 });
  return stack;
}

/** A speech bubble with its tail at the lower left, to write on. */
function freeLabel() {
  const stack = new PaperStack(195, 66, { halo: null, grain: 0.05 });
  // The tail goes down first. The box, which ends at y 52, then hides its two upper corners, and
  // just the tip at y 64 sticks out.
  cut(stack, outline('14,40* 46,48* 12,64*'), ['#E0407C', '#D42F70'], { lift: 0 });
  cut(stack, roundedBox(2, 2, 191, 50, 22), ['#F2555E', '#D42F70'], { lift: 0 });
  return stack;
}

const file = (name: string) => `newcomer-consultation/${name}.webp`;

export const newcomer: Picture[] = [
  { file: file('incoming-new-user-gift'), width: 192, draw: object(gift, 1.05) },
  { file: file('incoming-standard-voice-call'), width: 192, draw: object(voiceCall, 1.1) },
  { file: file('voucher-icon'), width: 144, draw: object(ticket, 1.1) },
  { file: file('welcome-modal-background'), quality: 80, draw: welcome },
  { file: file('free-label'), draw: freeLabel },
];
