import { readFileSync } from 'node:fs';
import path from 'node:path';

/** A path in a frame of 512 x 512, drawn as a line where it has a stroke. */
interface GlyphShape {
  d: string;
  stroke?: number;
  filled: boolean;
}

const ICONS = path.join(import.meta.dirname, '../../node_modules/ionicons/dist/svg');

const attribute = (element: string, name: string) => element.match(new RegExp(` ${name}="([^"]*)"`))?.[1];

const numbers = (element: string, ...names: string[]) =>
  names.map((name) => Number(attribute(element, name) ?? 0));

function outline(element: string): string {
  const tag = element.match(/^<(\w+)/)?.[1];
  if (tag === 'path') return attribute(element, 'd') ?? '';
  if (tag === 'polyline') return `M${attribute(element, 'points')}`;
  if (tag === 'line') {
    const [x1, y1, x2, y2] = numbers(element, 'x1', 'y1', 'x2', 'y2');
    return `M${x1} ${y1}L${x2} ${y2}`;
  }
  if (tag === 'circle' || tag === 'ellipse') {
    const [cx = 0, cy, r, radiusX, radiusY] = numbers(element, 'cx', 'cy', 'r', 'rx', 'ry');
    const rx = r || radiusX || 0;
    const ry = r || radiusY || 0;
    return `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`;
  }
  if (tag === 'rect') {
    const [x = 0, y = 0, width = 0, height = 0, rx = 0] = numbers(element, 'x', 'y', 'width', 'height', 'rx');
    const corner = (dx: number, dy: number) => `a${rx} ${rx} 0 0 1 ${dx} ${dy}`;
    return `M${x + rx} ${y}h${width - 2 * rx}${corner(rx, rx)}v${height - 2 * rx}${corner(-rx, rx)}h${2 * rx - width}${corner(-rx, -rx)}v${2 * rx - height}${corner(rx, -rx)}z`;
  }
  throw new Error(`No outline for <${tag}>`);
}

/** By its name in the icon set "ionicons". */
export function readGlyph(name: string): GlyphShape[] {
  const svg = readFileSync(path.join(ICONS, `${name}.svg`), 'utf8');
  return [...svg.matchAll(/<(?:path|circle|ellipse|rect|line|polyline) [^>]*>/g)].map(([element]) => ({
    d: outline(element),
    stroke: Number.parseInt(attribute(element, 'stroke-width') ?? '0', 10) || undefined,
    filled: attribute(element, 'fill') !== 'none',
  }));
}
