/*
 * Draws a person's head in two passes, with room for the body between them. First backOfHead lays
 * the hair or hood that falls behind the shoulders; later head lays the face, beard, front hair
 * and hood, and finishes with whatever is worn. Both passes should get the same style, or front
 * and back will not match. The crowns, hats and horns are Things in the same face space, meant to
 * be handed over as the style's wears.
 */
import { mix } from '../../paper/colour.ts';
import { brows, face, mouth, SKIN, type Skin } from '../../paper/face.ts';
import { circle, eachSide, outline, petal, place, sparkle, star } from '../../paper/geometry.ts';
import { blossom, type ColourPair } from '../../paper/sky.ts';
import type { PaperStack, SheetStyle } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';
import { mirrored, PAPER, shape, sheet, strip } from './kit.ts';

// All of this is in the space of the face, which a card shows at less than a third of its size.
const BOLD: SheetStyle = { lift: 8, edgeWidth: 3.5, seepWidth: 9 };

/**
 * The lighter colour comes first in these pairs, and head mixes the shine on the hair from it.
 */
export const HAIR = {
  plum: ['#6A2A9C', '#2F0F58'],
  raven: ['#40205E', '#240A40'],
  copper: ['#E8743E', '#A02C4E'],
  silver: ['#FFFFFF', '#B9B4EC'],
} as const;

/**
 * Any field may be left out. The plum default for hair is written in both drawing functions, so
 * change it in both.
 */
export interface Head {
  skin?: Skin;
  hair?: ColourPair;
  hasLongHair?: boolean;
  hasBeard?: boolean;
  /** The colours of a hood or veil, worn instead of showing the hair. */
  hood?: ColourPair;
  wears?: Thing;
}

/** What lies behind the shoulders. */
export function backOfHead(stack: PaperStack, { hair = HAIR.plum, hasLongHair, hood }: Head): void {
  // A hood wins over long hair: with both set, no hair shows behind the shoulders.
  if (hood) mirrored(stack, '0,-250* 120,-180 180,-30 176,130 220,300* 0,300*', hood, BOLD);
  else if (hasLongHair)
    mirrored(stack, '0,-200 120,-160 164,-10 176,150 232,300 200,440* 0,300*', hair, BOLD);
  else mirrored(stack, '0,-196 110,-160 148,-40 136,70 100,120* 0,100*', hair, BOLD);
}

export function head(stack: PaperStack, style: Head): void {
  const { skin = SKIN.light, hair = HAIR.plum, hasBeard, hasLongHair, hood, wears } = style;
  // The dark lining goes under the face and fills the space between the cheeks and the hood's
  // opening.
  if (hood)
    mirrored(stack, '0,-186 104,-140 140,-10 116,120 0,200', mix(hood[1], '#240A40', 0.5), { lift: 0 });
  face(stack, skin, { blush: 0.5 });
  eachSide((side, sign) => {
    // The lash is mirrored first and moved to its eye afterwards. The other way round the shift
    // would be mirrored too, and both lashes would land on one eye.
    const lashes = place(side('34,0* 8,13 -16,10 -42,-10* -18,24 12,25'), sign * 55, 0);
    stack.raw(`<path d="${outline(lashes)}" fill="${skin.line}"/>`);
  });
  brows(stack, skin, { thickness: hasBeard ? 16 : 11 });
  // Laid before the mouth, which would otherwise vanish under the beard.
  if (hasBeard) mirrored(stack, '0,80* 46,78 88,62 116,0* 116,90 70,176 0,222*', hair, BOLD);
  mouth(stack, skin);
  const parting = hasLongHair || hood ? 0 : 44;
  eachSide((side, sign) => {
    // Negating by sign cancels the mirroring that side does below, so both locks meet at the same
    // point, 44 off the middle, as a side parting. With long hair or a hood they meet at 0. The
    // ends hang to 130 when long and stop at 10 when short.
    const [x, end] = [parting * -sign, hasLongHair ? 130 : 10];
    shape(
      stack,
      side(`${x},-124* -70,-88 -108,-34 -122,${end}* -146,-30 -126,-134 -64,-190 ${x},-196*`),
      hair,
      BOLD,
    );
    const glint = mix(hair[0], '#FFB9DC', 0.4);
    // Without lift the shine lies flat on the lock just laid.
    shape(stack, side(`${x - 14},-156* -84,-122 -128,-40* -96,-138`), glint, { lift: 0, edge: 0 });
  });
  // Must follow the hair, so that the hood's edge covers the outer locks.
  if (hood) mirrored(stack, '0,-250* 120,-180 172,-30 140,130* 126,-30 84,-116 0,-156*', hood, BOLD);
  wears?.(stack);
}

export const tallCrown: Thing = (stack) => {
  mirrored(stack, '0,-320* 40,-220* 84,-296* 102,-206* 160,-268* 128,-110* 0,-126', PAPER.amber, BOLD);
  sheet(stack, strip('-128,-124 0,-142 128,-124', 17), PAPER.crimson, BOLD);
  sheet(stack, sparkle(0, -200, 38), '#FFFFFF', BOLD);
};

export const petalCrown: Thing = (stack) => {
  // Pairs go from the outside in, so the middle petal ends on top. A lean of 56 gives a petal 94
  // long at about 73,-131; a lean of 0 gives one 150 long at 0,-150.
  for (const lean of [-56, 56, -28, 28, 0])
    sheet(
      stack,
      petal(lean * 1.3, -150 + Math.abs(lean) / 3, 150 - Math.abs(lean), 32, lean * 0.7),
      PAPER.amber,
      BOLD,
    );
  sheet(stack, circle(0, -176, 22), PAPER.rose, BOLD);
};

export const starCrown: Thing = (stack) => {
  sheet(stack, strip('-126,-110 0,-168 126,-110', 13), PAPER.amber, BOLD);
  // The square bends the row into an arch: the middle star is at -250, those at 84 near -222 and
  // those at 150 near -162.
  for (const x of [-150, -84, 0, 84, 150]) sheet(stack, star(x, -250 + (x / 16) ** 2, 46), PAPER.amber, BOLD);
};

export const garland: Thing = (stack) => {
  // The same kind of arch, from -178 in the middle to about -109 at the ends, with the middle
  // blossom on top.
  for (const x of [-116, 116, -62, 62, 0]) blossom(stack, x, -178 + (x / 14) ** 2, 46);
};

export const cap =
  (colours: ColourPair): Thing =>
  (stack) => {
    // The feather goes first, so the cap covers its lower end.
    sheet(stack, petal(70, -170, 210, 36, 40), PAPER.white, BOLD);
    shape(stack, '-140,-96* -176,-160 -90,-232 50,-236 140,-176 136,-104* 0,-132', colours, BOLD);
    sheet(stack, strip('-140,-100 0,-134 138,-108', 13), PAPER.amber, BOLD);
  };

export const helmet =
  (plume: ColourPair): Thing =>
  (stack) => {
    shape(stack, '-10,-220* 10,-330 130,-360 250,-270 290,-130* 200,-226 100,-250', plume, BOLD);
    // The lower edge climbs to -78 in the middle and drops to 90 at the sides, which leaves the
    // face open.
    mirrored(stack, '0,-262* 100,-190 148,-70 146,90* 108,50* 104,-60* 0,-78*', PAPER.ice, BOLD);
    sheet(stack, strip('-140,-78 0,-100 140,-78', 15), PAPER.amber, BOLD);
  };

export const tieredHat: Thing = (stack) => {
  mirrored(stack, '0,-370* 76,-290 122,-190 128,-100* 0,-120', PAPER.white, BOLD);
  for (const [y, reach] of [
    [-114, 132],
    [-196, 122],
    [-274, 88],
  ] as const)
    sheet(stack, strip(`${-reach},${y} 0,${y - 16} ${reach},${y}`, 15), PAPER.amber, BOLD);
};

export const horns: Thing = (stack) =>
  eachSide((side) =>
    shape(stack, side('-40,-160* -130,-230 -130,-350* -206,-230 -112,-104*'), PAPER.amber, BOLD),
  );
