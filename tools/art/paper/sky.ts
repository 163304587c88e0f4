/*
 * Draws the things of the sky and the flowers that give light: clouds, planets, suns, hanging
 * stars, lotus and blossom. Each function adds its sheets straight to the given stack, so the
 * order of calls within it decides what covers what. Sizes mostly follow from one radius or scale,
 * which lets a motif shrink or grow with its shadows.
 */
import { mix } from './colour.ts';
import {
  bentPetal,
  bounds,
  circle,
  type Disc,
  floatingCloud,
  line,
  petal,
  place,
  radians,
  rotate,
  sparkle,
} from './geometry.ts';
import type { PaperStack, SheetStyle, Stop } from './stack.ts';

export type ColourPair = readonly [light: string, deep: string];
export type ColourTriple = readonly [edge: string, body: string, light: string];

export interface CloudStyle {
  /** The colours of each step, from the largest to the smallest. */
  steps?: readonly ColourPair[];
  /** How much smaller each step is. */
  inset?: number;
  /** One foil hairline on the topmost step. */
  foil?: boolean;
  /**
   * The height of the lowest step only; the steps above it use 4.
   */
  lift?: number;
  leak?: string;
  leakStrength?: number;
}

const WHITE_CLOUD: readonly ColourPair[] = [
  ['#FFC9DE', '#E9C2FF'],
  ['#FFE9F2', '#F2DEFF'],
  ['#FFFFFF', '#FBF4FF'],
];

/**
 * Switches off shadow, seeping light and both rims, since the sheet filter skips a layer whose
 * value is zero. Only the bare colour is left.
 */
const FLAT: SheetStyle = { lift: 0, seep: 0, edge: 0, underEdge: 0 };

/** One outline cut two or three times, each step smaller and brighter. */
export function cloud(
  stack: PaperStack,
  heads: readonly Disc[],
  foot: number,
  {
    steps = WHITE_CLOUD,
    inset = 10,
    foil = true,
    lift = 7,
    leak = '#FFC08A',
    leakStrength = 0.55,
  }: CloudStyle = {},
): void {
  const path = floatingCloud(heads, foot);
  const { top } = bounds(path);
  // All steps share one gradient span, from the top of the full outline to the foot, however far
  // they are cut back.
  const shade = (colours: ColourPair): string => stack.linear(0, top, 0, foot, colours);
  steps.forEach((colours, index) => {
    stack.sheet(path, {
      fill: shade(colours),
      grow: -index * inset,
      lift: index ? 4 : lift,
      leak: index ? undefined : leak,
      leakStrength,
      seep: 0.5,
      seepWidth: 8,
      shadow: 0.24,
    });
  });
  const front = steps.at(-1);
  if (!foil || !front) return;
  // With three steps and an inset of 10, the top step is cut back by 20 and the foil by 26. The
  // front colour then covers the foil again from 27.6 inwards, which leaves a hairline of 1.6.
  const line = (steps.length - 0.4) * inset;
  stack.sheet(path, { ...FLAT, fill: stack.foil(), grow: -line });
  stack.sheet(path, { ...FLAT, fill: shade(front), grow: -line - 1.6 });
}

/** The same heads seen from the other side of a page. */
export const mirrorHeads = (heads: readonly Disc[], pageWidth: number): Disc[] =>
  heads.map(([x, y, radius]): Disc => [pageWidth - x, y, radius]).reverse();

/** A flat disc with two lighter discs inside, moved to the upper left. */
export function planet(
  stack: PaperStack,
  x: number,
  y: number,
  radius: number,
  [edge, body, light]: ColourTriple,
  { ring = false, lift = radius * 0.16 }: { ring?: boolean; lift?: number } = {},
): void {
  // The inner discs reach past the edge on the upper left: at radius 100 the first is centred 34
  // to the left and has a radius of 98. As art they are clipped to the planet, so a crescent of
  // the edge colour remains at the lower right.
  stack.sheet(circle(x, y, radius), {
    fill: edge,
    lift,
    seepColour: body,
    seep: 0.6,
    seepWidth: radius * 0.2,
    art: `<path d="${circle(x - radius * 0.34, y - radius * 0.3, radius * 0.98)}" fill="${body}"/><path d="${circle(x - radius * 0.58, y - radius * 0.5, radius * 0.8)}" fill="${light}"/>`,
  });
  if (!ring) return;
  // In units of the radius, and only the near half of the ring, so it can simply be painted over
  // the disc. Its ends stand out to 1.6, which is why the press below has to join the silhouette;
  // otherwise a cut-out picture would lose them.
  const band = '-1.6,0* -1,0.36 0,0.5 1,0.36 1.6,0*';
  stack.press(line(place(rotate(band, -18), x, y, radius)), {
    width: radius * 0.16,
    fill: stack.foil(x, y, radius),
    silhouette: true,
  });
}

/** A bright disc with two rings of foil petals. */
export function sun(stack: PaperStack, x: number, y: number, radius: number, rays = 12): void {
  for (let index = 0; index < rays; index++) {
    const angle = radians((index * 360) / rays);
    // Angles count clockwise from straight up: index 3 of 12 is 90 degrees and roots at half the
    // radius to the right. The disc of 0.52 drawn last covers these roots.
    const [rootX, rootY] = [x + Math.sin(angle) * radius * 0.5, y - Math.cos(angle) * radius * 0.5];
    // Long and short petals alternate, which closes evenly only for an even count; with 11, the
    // first and the last are both long neighbours.
    const size = radius * (index % 2 ? 0.42 : 0.56);
    stack.sheet(petal(rootX, rootY, size, radius * 0.1, (index * 360) / rays, { belly: 0.4, tip: 0.3 }), {
      fill: stack.foil(x, y, radius * 1.4),
      lift: radius * 0.06,
      edge: 0.6,
      seep: 0,
    });
  }
  stack.sheet(circle(x, y, radius * 0.52), {
    fill: stack.radial(x - radius * 0.12, y - radius * 0.14, radius * 0.7, ['#FFFFFF', '#FFE99E', '#FFB700']),
    lift: radius * 0.1,
    seepWidth: radius * 0.06,
  });
}

/** A foil star that hangs from the upper edge on a thread. */
export function hangingStar(stack: PaperStack, x: number, y: number, size: number): void {
  // Starts at y = 0 of the current space, so inside a group it hangs from the group's origin. The
  // thread doesn't join the silhouette; on a cut-out picture it shows only where sheets do.
  stack.press(`M${x} 0L${x} ${y - size}`, { width: 1.3, dent: 0 });
  stack.sheet(sparkle(x, y, size * 1.3, { inner: 0.36 }), {
    fill: stack.foil(x, y, 60),
    lift: 4,
    shadow: 0.2,
  });
}

const LOTUS_TIERS: readonly ColourPair[] = [
  ['#FFD978', '#EE8F1A'],
  ['#FFE79E', '#FAAA26'],
  ['#FFF3CC', '#FFC642'],
  ['#FFFFFF', '#FFE28A'],
];

/** Tiers of bent petals, orange gold outside, white in the heart: the lamp of many pictures. */
export function lotus(
  stack: PaperStack,
  x: number,
  y: number,
  scale = 1,
  {
    held = false,
    glow = true,
    tiers = LOTUS_TIERS,
  }: { held?: boolean; glow?: boolean; tiers?: readonly ColourPair[] } = {},
): void {
  if (glow) {
    stack.glow(x, y - 70 * scale, 330 * scale, { colour: '#FFB14A', strength: 0.85 });
    stack.glow(x, y - 70 * scale, 230 * scale, { colour: '#FFE08A', strength: 0.8, blend: 'normal' });
  }
  // The root moves sideways with the angle, so the petals don't all spring from one point: at 64
  // degrees and scale 1 it sits 7.68 to the right. The gradient runs from root towards tip, with
  // the first colour at the root.
  const leaf = (angle: number, size: number, width: number, colours: ColourPair, bend = 0.5): void => {
    const lean = radians(angle * 0.85);
    const stops: Stop[] = [
      [colours[0], 0.2],
      [colours[1], 0.95],
    ];
    const path = bentPetal(
      x + angle * 0.12 * scale,
      y,
      size * scale,
      width * scale,
      angle * 1.12,
      angle * bend,
    );
    stack.sheet(path, {
      fill: stack.linear(x, y, x + Math.sin(lean) * size * scale, y - Math.cos(lean) * size * scale, stops),
      lift: 6 * scale,
      seepColour: '#FFF6C8',
      seep: 0.6,
      seepWidth: 7 * scale,
      edgeColour: '#FFFDEB',
      edge: 0.95,
      shadow: 0.32,
      shadowColour: '#8A3A10',
    });
  };
  // The cast checks nothing: custom `tiers` need four pairs, outermost first. With only three, the
  // first heart leaf throws on its missing colours, and a fifth pair is ignored.
  const [outer, second, third, heart] = tiers as readonly [ColourPair, ColourPair, ColourPair, ColourPair];
  // Rows go from the outer tier to the heart, each painted over the one before. Where a list ends
  // in 0, the upright petal comes last and lies over its neighbours.
  for (const angle of [-34, 34, 0]) leaf(angle, 176, 36, outer);
  for (const angle of [-64, 64]) leaf(angle, 176, 34, outer);
  // A held lotus goes without its two widest petals, which lean slightly below the horizontal.
  if (!held) for (const angle of [-92, 92]) leaf(angle, 172, 30, outer, 0.62);
  for (const angle of [-18, 18]) leaf(angle, 158, 34, second);
  for (const angle of [-48, 48]) leaf(angle, 156, 33, second);
  for (const angle of [-78, 78]) leaf(angle, 146, 28, second, 0.6);
  for (const angle of [-32, 32, 0]) leaf(angle, 130, 32, third);
  for (const angle of [-62, 62]) leaf(angle, 122, 27, third);
  for (const angle of [-24, 24]) leaf(angle, 98, 24, heart);
  leaf(0, 88, 22, ['#FFFFFF', mix(heart[1], '#FFFFFF', 0.5)]);
}

/** Five round petals round a foil heart. */
export function blossom(
  stack: PaperStack,
  x: number,
  y: number,
  radius: number,
  { colours = ['#FFFFFF', '#FFB3D4'], turn = 0 }: { colours?: ColourPair; turn?: number } = {},
): void {
  for (let index = 0; index < 5; index++) {
    // Petals stand 72 degrees apart, and each overlaps the one before, so the fifth lies over the
    // first as well. They all root in the centre, where the foil disc then covers the join.
    stack.sheet(petal(x, y, radius, radius * 0.46, index * 72 + turn, { belly: 0.62, tip: 0.5 }), {
      fill: stack.radial(x, y, radius, colours),
      lift: radius * 0.12,
      seepWidth: radius * 0.12,
      shadow: 0.4,
    });
  }
  stack.sheet(circle(x, y, radius * 0.24), {
    fill: stack.foil(x - radius, y - radius, radius * 0.8),
    lift: 2,
  });
}
