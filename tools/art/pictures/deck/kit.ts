import { cut, gild } from '../../paper/cut.ts';
import { outline, points, ribbon, type Shape, symmetric } from '../../paper/geometry.ts';
import type { PaperStack, SheetStyle, Stop } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';

/** A face is drawn at four pixels to the point. */
export const [WIDTH, HEIGHT] = [392, 680];
export const MIDDLE = WIDTH / 2;

/** The papers of the deck, each from its lit side to its shaded one. */
export const PAPER = {
  white: ['#FFFFFF', '#E6D4FA'],
  cream: ['#FFF6DC', '#FFCF9E'],
  amber: ['#FFD868', '#EE8F1A'],
  coral: ['#FF9A62', '#DB3F55'],
  crimson: ['#F04E6E', '#8E1650'],
  blush: ['#FFD9E6', '#FF93C2'],
  rose: ['#FF86BE', '#CF2F82'],
  lilac: ['#E3C9FF', '#A977F2'],
  violet: ['#A65BFF', '#5A1FBC'],
  night: ['#4B1C9C', '#240A4A'],
  ice: ['#F0F6FF', '#9DB4FA'],
  blue: ['#6C8EFA', '#2F35A8'],
  mint: ['#C6F2D2', '#4FC4A0'],
  jade: ['#3FBF9A', '#0C6459'],
  wood: ['#C9764A', '#74304A'],
} as const;

type Colours = string | readonly Stop[];

/** Cards are small: less light seeps into their sheets, or the colours would wash out. */
export const sheet = (stack: PaperStack, path: string, colours: Colours, style: SheetStyle = {}): void =>
  cut(stack, path, colours, { lift: 3, seep: 0.16, seepWidth: 3, edge: 0.6, edgeWidth: 1.2, ...style });

export const shape = (stack: PaperStack, through: Shape, colours: Colours, style?: SheetStyle): void =>
  sheet(stack, outline(through), colours, style);

/** A shape that is given by its right half. */
export const mirrored = (stack: PaperStack, half: Shape, colours: Colours, style?: SheetStyle): void =>
  shape(stack, symmetric(half), colours, style);

export const foil = (stack: PaperStack, through: Shape): void => gild(stack, outline(through), { lift: 2 });

/** A strip that narrows or widens evenly from its first half width to its last. */
export const strip = (spine: Shape, first: number, last = first): string =>
  ribbon(spine, (share) => first + (last - first) * share, { ends: 'blunt' });

export function put(stack: PaperStack, thing: Thing, x: number, y: number, scale = 1, turn = 0): void {
  stack.group(`translate(${x} ${y}) rotate(${turn}) scale(${scale})`, () => thing(stack));
}

/** Puts a thing at each place of "196,200,1.4 120,330,1,-20": x, y, and where needed scale and turn. */
export function putAll(stack: PaperStack, thing: Thing, places: string): void {
  for (const entry of places.split(' ')) {
    const [x = 0, y = 0, scale, turn] = entry.split(',').map(Number);
    put(stack, thing, x, y, scale, turn);
  }
}

/** The same thing at another place, size or angle. */
export const moved =
  (thing: Thing, x: number, y: number, scale = 1, turn = 0): Thing =>
  (stack) =>
    put(stack, thing, x, y, scale, turn);

export const flipped =
  (thing: Thing): Thing =>
  (stack) =>
    stack.group('scale(-1 1)', () => thing(stack));

export function pointAt(through: Shape, index = 0): readonly [x: number, y: number] {
  const [x = 0, y = 0] = points(through).at(index) ?? [];
  return [x, y];
}
