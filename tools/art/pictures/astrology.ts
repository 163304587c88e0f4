/*
 * Draws the chart dial, the night-sky background and the info mark, and lists them with their file
 * names and output settings. Each drawing function makes its own stack, lays its sheets from back
 * to front and returns it, so they share only the constants and the disc helper of the dial.
 */
import { cut, stroke } from '../paper/cut.ts';
import { circle, discs, radians } from '../paper/geometry.ts';
import { bank, fillPage, roundWindow, scatterStars, valley } from '../paper/page.ts';
import { hangingStar, planet, sun } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';

/** Pixels to one unit of the chart wheel, whose side is 358. */
const UNIT = 3;
/**
 * Comes to 537, so the dial's stack is 1074 pixels square.
 */
const MIDDLE = 179 * UNIT;

const disc = (radius: number) => circle(MIDDLE, MIDDLE, radius * UNIT);

/** The dial under every chart. It never turns with the chart, so it is the same all the way round. */
function wheelRings(): PaperStack {
  const stack = new PaperStack(2 * MIDDLE, 2 * MIDDLE, { grain: 0, halo: null, shadowColour: '#7A4BC0' });
  // Two discs in one path make a ring. The gradient is measured from the centre, so its first
  // colour is set at the hole's edge: for 140 and 86.4 that is about 0.62.
  const sheet = (outer: number, inner: number, colours: [string, string], lift: number) =>
    stack.sheet(disc(outer) + disc(inner), {
      fill: stack.radial(MIDDLE, MIDDLE, outer * UNIT, [
        [colours[0], inner / outer],
        [colours[1], 1],
      ]),
      lift,
      shadow: 0.22,
      seep: 0,
    });
  stack.sheet(disc(90), {
    fill: stack.radial(MIDDLE, MIDDLE, 90 * UNIT, ['#FFFAEE', '#FFFFFF', '#FAF3FF']),
    lift: 1,
    seep: 0,
  });
  // Neighbouring rings overlap so that no gap shows: 86.4 lies inside the middle disc's 90, 136
  // inside 140, and 151 inside 154.
  sheet(140, 86.4, ['#FFFFFF', '#FFFBFD'], 6);
  sheet(154, 136, ['#FBF4FF', '#F4E9FF'], 4);
  sheet(177.6, 151, ['#F3E1FF', '#DDC3FF'], 6);
  const foil = stack.foil(0, 0, 260);
  for (const [radius, width] of [
    [177.2, 1.3],
    [151.4, 1.1],
    [86.4, 0.7],
  ] as const)
    stroke(stack, disc(radius), foil, width * UNIT);
  return stack;
}

/** A night sky through a round window, its planets on threads of foil. The title stands on the banks below. */
function cosmos(): PaperStack {
  const stack = new PaperStack(1074, 768, { backdrop: true, grain: 0.1 });
  // This point is shared by the glow, the window, the sun and the orbits, so they move together.
  const [x, y] = [660, 270];
  fillPage(stack, stack.radial(x, y, 220, ['#FFF6DC', '#FFC9B0', '#FC65B0']));
  roundWindow(stack, {
    x,
    y,
    steps: [
      { radius: 140, colours: ['#E477E0', '#8D35FF'] },
      { radius: 236, colours: ['#8D35FF', '#4B1C9C'] },
      { radius: 350, colours: ['#5A22B4', '#351268'] },
    ],
    far: '#2B0C55',
    shadow: 0.4,
    seepColour: '#FFC9DE',
    edge: 0.5,
  });
  sun(stack, x, y, 104);
  // Degrees start at the right and grow clockwise, since y points down: 296 at 22 degrees lands
  // near 934,381. The radii used fall between the window's steps of 140, 236 and 350.
  const onOrbit = (radius: number, degrees: number) =>
    [x + radius * Math.cos(radians(degrees)), y + radius * Math.sin(radians(degrees))] as const;
  planet(stack, ...onOrbit(190, -32), 24, ['#C2376B', '#FC65B0', '#FFC9DE']);
  planet(stack, ...onOrbit(292, 196), 42, ['#E08A4A', '#FFC9B0', '#FFF6DC'], { ring: true });
  planet(stack, ...onOrbit(296, 22), 30, ['#7B4BE0', '#B79BFF', '#EBDCFF']);
  hangingStar(stack, 120, 150, 20);
  hangingStar(stack, 226, 78, 14);
  scatterStars(
    stack,
    discs('60,280,11 196,300,16 270,380,9 318,60,8 470,70,10 1020,90,14 900,40,8 1040,250,8 450,370,9'),
  );
  // The banks come last to cover the sky's lower part, the nearer one starting 100 lower.
  bank(stack, valley(1074, 540, 60, 8), ['#D9B8FF', '#B85CF5'], { seep: 0.5 });
  bank(stack, valley(1074, 640, 30, 7), ['#F7E6FC', '#EADCFF']);
  return stack;
}

function infoMark(): PaperStack {
  const stack = new PaperStack(96, 96, { grain: 0, halo: null });
  cut(stack, circle(48, 48, 45), ['#B85CF5', '#8D35FF'], { lift: 1 });
  stroke(stack, 'M48 46V70', '#FFFFFF', 11);
  // A stroke one pixel long and 14 wide serves as the dot of the letter.
  stroke(stack, 'M48 26V27', '#FFF6DC', 14);
  return stack;
}

export const astrology: Picture[] = [
  { file: 'astrology/yuan.webp', draw: wheelRings, quality: 92 },
  { file: 'astrology/cosmic-background.webp', draw: cosmos },
  { file: 'zodiac-icons/natal-info-icon.webp', draw: infoMark, width: 64 },
];
