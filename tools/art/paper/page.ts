import { circle, cloudBank, type Disc, sparkle } from './geometry.ts';
import { type CloudStyle, type ColourPair, cloud } from './sky.ts';
import type { PaperStack, Stop } from './stack.ts';

/** Covers the whole page, beyond its frame. */
export function fillPage(stack: PaperStack, fill: string): void {
  stack.raw(
    `<rect x="-20" y="-20" width="${stack.width + 40}" height="${stack.height + 40}" fill="${fill}"/>`,
  );
}

const pageOutline = ({ width, height }: PaperStack): string =>
  `M-80 -80L${width + 80} -80L${width + 80} ${height + 80}L-80 ${height + 80}Z`;

export interface WindowStep {
  radius: number;
  /** The colour at the hole, then far from it. */
  colours: ColourPair;
}

interface WindowStyle {
  x: number;
  y: number;
  steps: readonly WindowStep[];
  /** The tone far from the window. */
  far: string;
  leak?: string;
  shadow?: number;
  lift?: number;
  foil?: number;
  seepColour?: string;
  edge?: number;
}

/** A round window cut through several sheets: the nearer the sheet, the wider its hole. */
export function roundWindow(
  stack: PaperStack,
  {
    x,
    y,
    steps,
    far,
    leak = '#FFD9A8',
    shadow = 0.2,
    lift = 13,
    foil = 0.6,
    seepColour = '#FFFFFF',
    edge = 0.95,
  }: WindowStyle,
): void {
  const reach = Math.max(stack.width, stack.height) * 0.72;
  for (const { radius, colours } of steps) {
    const stops: Stop[] = [
      [colours[0], radius / reach],
      [colours[1], 0.6],
      [far, 1],
    ];
    stack.sheet(pageOutline(stack) + circle(x, y, radius), {
      fill: stack.radial(x, y, reach, stops),
      lift,
      shadow,
      leak,
      leakStrength: 0.5,
      leakWidth: lift * 1.4,
      seepColour,
      seep: 0.8,
      seepWidth: lift * 1.1,
      edge,
      underEdge: 0,
    });
    if (!foil) continue;
    stack.raw(`<g opacity="${foil}">`);
    stack.press(circle(x, y, radius + lift), { width: stack.width / 690, dent: 0 });
    stack.raw('</g>');
  }
}

interface BankStyle {
  leak?: string;
  leakStrength?: number;
  shadow?: number;
  lift?: number;
  seepColour?: string;
  seep?: number;
  edge?: number;
}

/** A bank of clouds from its heads down to the foot of the page. */
export function bank(
  stack: PaperStack,
  heads: readonly Disc[],
  colours: ColourPair,
  {
    leak = '#FFD0B0',
    leakStrength = 0.4,
    shadow = 0.17,
    lift = 15,
    seepColour = '#FFFFFF',
    seep = 0.9,
    edge = 0.95,
  }: BankStyle = {},
): void {
  const top = Math.min(...heads.map(([, y, radius]) => y - radius));
  stack.sheet(cloudBank(heads, stack.height + 60), {
    fill: stack.linear(0, top, 0, top + stack.height * 0.18, colours),
    lift,
    shadow,
    leak,
    leakStrength,
    leakWidth: lift * 1.6,
    seepColour,
    seep,
    seepWidth: lift,
    edge,
    underEdge: 0,
  });
}

/** The heads of a bank across the page that sinks towards the middle, so that the middle stays calm. */
export function valley(width: number, edgeY: number, sag: number, count: number): Disc[] {
  const distance = width / (count - 1);
  return Array.from({ length: count }, (_, index): Disc => {
    const fromMiddle = Math.abs((index / (count - 1)) * 2 - 1);
    const uneven = 0.7 + 0.05 * ((index * 2) % 3) + fromMiddle * 0.12;
    return [index * distance, edgeY + sag * (1 - fromMiddle ** 1.5), distance * uneven];
  });
}

export function scatterStars(stack: PaperStack, stars: readonly Disc[]): void {
  for (const [x, y, radius] of stars) stack.hole(sparkle(x, y, radius), radius * 0.5);
}

export const sideCloud = (
  stack: PaperStack,
  heads: readonly Disc[],
  foot: number,
  steps: readonly ColourPair[],
  style: CloudStyle = {},
): void =>
  cloud(stack, heads, foot, {
    steps,
    foil: false,
    inset: 12,
    lift: 12,
    leak: '#FFD0B0',
    leakStrength: 0.45,
    ...style,
  });
