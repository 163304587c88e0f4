/*
 * Draws neck and shoulders as one sheet whose points come from two spaces. The jaw end is placed
 * through the head and follows its tilt and scale, while the shoulders are placed from the hollow
 * at (x, y) and stay level. Shadows and collarbones are art on that sheet, so they are cut off at
 * its outline.
 */
import { mix } from './colour.ts';
import type { Skin } from './face.ts';
import { line, outline, place } from './geometry.ts';
import { type HeadPlace, onHead } from './head.ts';
import type { PaperStack } from './stack.ts';

/**
 * A neck that leaves the jaw in the tilt of the head and curves out into level shoulders. (x, y) is the hollow between
 * the collarbones.
 */
export function neck(
  stack: PaperStack,
  head: HeadPlace,
  skin: Skin,
  x: number,
  y: number,
  halfWidth = 50,
): void {
  const body = (shape: string) => place(shape, x, y);
  const [jaw, slope] = [halfWidth + 12, halfWidth + 42];
  // The order goes down the left side, through the lowest point and up the right. With a halfWidth
  // of 50, the jaw starts at -62 and the shoulder reaches -92.
  const piece = [
    ...onHead(head, `${-jaw},70* ${-halfWidth},146`),
    ...body(`${-halfWidth - 12},-34 ${-slope},-10* 0,96* ${slope},-10* ${halfWidth + 12},-34`),
    ...onHead(head, `${halfWidth},146 ${jaw},70*`),
  ];
  const shade = (path: string, opacity: number): string =>
    `<path d="${path}" fill="${skin.shade}" opacity="${opacity}"/>`;
  const underChin = outline(onHead(head, '-90,60* -62,136 -6,186 40,184 90,140* 90,60*'));
  const farSide = outline([...onHead(head, '24,150* 120,100*'), ...body('130,60* 34,60* 18,-14')]);
  const collarbones = [-1, 1]
    .map((sign) => line(body(`${sign * 12},6 ${sign * 28},-3 ${sign * 56},-8`)))
    .join('');
  stack.sheet(outline(piece), {
    fill: stack.linear(0, y - 90, 0, y + 30, [skin.edge, mix(skin.middle, skin.light, 0.3)]),
    art: `${shade(underChin, 0.42)}${shade(farSide, 0.18)}<path d="${collarbones}" fill="none" stroke="${skin.shade}" stroke-width="3" stroke-linecap="round" opacity="0.3"/>`,
    lift: 3,
    seep: 0.15,
    seepColour: skin.light,
    edge: 0.4,
  });
}
