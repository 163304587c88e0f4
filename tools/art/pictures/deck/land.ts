/*
 * Lays out the ground, water and standing scenery that the card scenes are built from. The
 * landscape functions draw straight onto the stack in card coordinates, while most of the rest are
 * things built up from an origin at their foot, with negative y going up, which a scene places,
 * scales and turns through put or putAll. Papers cover what was laid before them, so the order of
 * calls decides what stands in front, both in a scene and within one thing.
 */
import { circle, line, type Point, petal, place, points, ribbon, roundedBox } from '../../paper/geometry.ts';
import { blossom, type ColourPair } from '../../paper/sky.ts';
import type { PaperStack } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';
import { HEIGHT, mirrored, PAPER, shape, sheet, strip, WIDTH } from './kit.ts';

/** Ground below a skyline, given by its heights at even steps from the left edge to the right. */
export function hill(stack: PaperStack, heights: readonly number[], colours: ColourPair): void {
  // At least two heights are needed, since a single one would divide zero by zero. Three heights
  // stand at x 0, 196 and 392.
  const skyline = heights.map((y, index): Point => [(index * WIDTH) / (heights.length - 1), y]);
  const top = Math.min(...heights);
  // The shading runs from the highest point to 170 below it, but stops 30 above the foot of the
  // card: a top of 560 shades down to 650.
  sheet(stack, `${line(skyline)}L${WIDTH} ${HEIGHT}L0 ${HEIGHT}Z`, '', {
    fill: stack.linear(0, top, 0, Math.min(HEIGHT - 30, top + 170), colours),
    lift: 4,
    leak: '#FFD9A8',
    leakStrength: 0.35,
    leakWidth: 8,
  });
}

/** Mountains by their summits, from the farthest on: each is folded once, and may be capped. */
export function peaks(stack: PaperStack, summits: string, colours: ColourPair, cap?: string): void {
  for (const [x, y] of points(summits)) {
    // The foot lies 260 below the summit, so a summit higher up than y 420 ends on the card and
    // wants a hill drawn over its foot.
    const at = (through: string): Point[] => place(through, x, y);
    shape(stack, at('0,0* 60,96 190,260* -190,260* -64,92'), colours, { shadow: 0.2 });
    if (cap) shape(stack, at('0,0* 33,56* 16,48* 4,66* -12,48* -35,54*'), cap, { lift: 1 });
    // Tints the right flank to show the fold; as it comes last, it darkens the cap too.
    stack.raw(`<path d="M${x} ${y}l60 96l130 164h-170l-26 -130l16 -60z" fill="#3A1480" opacity="0.16"/>`);
  }
}

/** Rows of waves from a water line down, each deeper in colour. */
export function water(stack: PaperStack, top: number, tones: readonly ColourPair[], gap = 34): void {
  tones.forEach((colours, row) => {
    // There are as many rows as tones, and each row reaches the foot of the card, so a later one
    // covers the lower part of those before it.
    const [y, span] = [top + row * gap, 52 + row * 10];
    let path = `M${-span} ${y}`;
    // Odd rows step from half a span, which shifts their crests against the row above.
    for (let x = -span * (row % 2 ? 0.5 : 1); x < WIDTH; x += span)
      path += `C${x + span * 0.25} ${y + 13} ${x + span * 0.75} ${y + 13} ${x + span} ${y}`;
    sheet(stack, `${path}L${WIDTH + 80} ${HEIGHT}L${-span} ${HEIGHT}Z`, '', {
      fill: stack.linear(0, y, 0, y + gap * 2, colours),
      edge: 0.9,
      edgeWidth: 2,
    });
  });
}

export const LAKE: readonly ColourPair[] = [
  ['#C9E6FF', '#8FB8FA'],
  ['#8FBCFA', '#5F86EE'],
  ['#6490F0', '#4356D0'],
  ['#4A5CD8', '#2F35A0'],
];

/** A floor of steps that widen towards the foot of the card. */
export function stairs(stack: PaperStack, top: number, colours: ColourPair): void {
  // A top of 566 gives steps at 566, 592 and 618, as 644 is past the limit of 640. A step is 34
  // high and the next one covers its last 8; below 652 the earlier paper still shows.
  for (let step = 0; top + step * 26 < HEIGHT - 40; step++) {
    const halfWidth = 132 + step * 26;
    sheet(stack, roundedBox(WIDTH / 2 - halfWidth, top + step * 26, halfWidth * 2, 34, 4), colours);
  }
}

// What grows or is built stands on the origin.

export const tree =
  (crown: ColourPair): Thing =>
  (stack) => {
    sheet(stack, strip('0,4 2,-40 0,-90', 6, 3), PAPER.wood);
    // The upright petal comes last, to cover the place where the two leaning ones meet.
    for (const [size, width, lean] of [
      [96, 25, -24],
      [96, 25, 24],
      [136, 32, 0],
    ] as const)
      sheet(stack, petal(0, -44, size, width, lean, { belly: 0.42, tip: 0.4 }), crown);
    stack.press('M0 -50L0 -140M0 -76L-14 -96M0 -96L13 -116', { width: 1.6 });
  };

export const bareTree: Thing = (stack) => {
  // Boughs go down before the trunk, which then hides their joints.
  const boughs = [
    '2,-110 -30,-150 -42,-210',
    '0,-150 34,-190 50,-250',
    '0,-70 36,-100 62,-150',
    '-2,-190 -24,-240 -20,-280',
  ];
  for (const bough of boughs) sheet(stack, strip(bough, 6, 1), PAPER.night, { lift: 1 });
  sheet(stack, strip('0,10 4,-90 -2,-190 10,-300', 14, 1), PAPER.night, { lift: 1 });
};

export const grass: Thing = (stack) => {
  // The more upright the blade, the longer it is: leans of -38, 34 and -4 give 26.5, 27.5 and 35.
  for (const lean of [-38, 34, -4])
    sheet(stack, petal(0, 0, 36 - Math.abs(lean) / 4, 5, lean), PAPER.mint, { lift: 1 });
};

export const flower =
  (colours: ColourPair): Thing =>
  (stack) => {
    for (const lean of [-56, 56]) sheet(stack, petal(0, 0, 32, 7, lean), PAPER.mint, { lift: 1 });
    // Only the shaded colour of the pair is used here; the lit side stays white.
    blossom(stack, 0, -18, 19, { colours: ['#FFFFFF', colours[1]] });
  };

export const wheat: Thing = (stack) => {
  sheet(stack, strip('0,0 0,-70', 1.6), PAPER.amber, { lift: 1 });
  // The top gets one upright grain and the three heights below it a leaning pair, seven in all.
  for (const y of [-84, -70, -56, -42])
    for (const lean of y < -80 ? [0] : [-32, 32])
      sheet(stack, petal(0, y + 8, 24, 5, lean), PAPER.amber, { lift: 1 });
};

export const sunflower: Thing = (stack) => {
  sheet(stack, strip('0,0 3,-60 0,-110', 3), PAPER.jade, { lift: 1 });
  for (const lean of [-60, 56]) sheet(stack, petal(2, -40 + lean / 6, 40, 10, lean), PAPER.jade, { lift: 1 });
  // Twelve petals at 30 degrees close the circle, and the disc laid after them hides their roots.
  for (let leaf = 0; leaf < 12; leaf++)
    sheet(stack, petal(0, -110, 36, 7, leaf * 30), PAPER.amber, { lift: 1 });
  sheet(stack, circle(0, -110, 14), PAPER.wood);
};

export const waterLily: Thing = (stack) => {
  sheet(stack, circle(0, 2, 42, 10), PAPER.jade);
  for (const lean of [-66, 66, -33, 33, 0])
    sheet(stack, petal(0, 0, 38, 10, lean), ['#FFFFFF', '#FF86BE'], { lift: 1.5 });
};

/**
 * The half width grows from 3 at the first point to 7 at the last, so a spine is written from
 * source to mouth. Scenes give it in card coordinates and put it at 0,0.
 */
export const stream =
  (spine: string): Thing =>
  (stack) =>
    sheet(
      stack,
      ribbon(spine, (share) => 3 + 4 * share, { steps: 20, ends: 'blunt' }),
      ['#FFFFFF', '#9FD8FF'],
      { lift: 1.5 },
    );

export const pillar =
  (colours: ColourPair): Thing =>
  (stack) => {
    sheet(stack, roundedBox(-21, -390, 42, 390, 2), colours);
    stack.press('M-9 -372L-9 -22M9 -372L9 -22', { width: 1.4 });
    // The petals start at -380, where the upper band, laid later from -388 to -372, hides their
    // roots.
    for (const lean of [-36, 36, 0]) sheet(stack, petal(0, -380, 58, 14, lean), colours);
    for (const y of [-388, -16]) sheet(stack, roundedBox(-28, y, 56, 16, 5), PAPER.amber);
  };

export const turret =
  (walls: ColourPair, roof: ColourPair): Thing =>
  (stack) => {
    mirrored(stack, '0,-130* 22,-130* 28,10* 0,10*', walls);
    mirrored(stack, '0,-190* 14,-152 36,-126* 0,-124*', roof);
    stack.hole(petal(0, -78, 32, 7, 0, { belly: 0.3 }), 4);
  };

export const throne =
  (colours: ColourPair, back: string): Thing =>
  (stack) => {
    // Both sheets share one outline, the lower grown by 5 so that an amber rim shows around the
    // upper.
    mirrored(stack, back, PAPER.amber, { grow: 5, lift: 5 });
    mirrored(stack, back, colours, { lift: 1 });
    for (const x of [-98, 98]) {
      sheet(stack, roundedBox(x - 13, -172, 26, 172, 5), colours);
      sheet(stack, circle(x, -178, 16), PAPER.amber);
    }
  };

/**
 * Right halves for the back of a throne, starting and ending on x 0, where the mirrored half
 * joins.
 */
export const PETAL_BACK = '0,-462* 44,-424 96,-370 108,-290 88,-190* 88,-10* 0,-10*';
export const SQUARE_BACK = '0,-440* 58,-440* 58,-414* 94,-414* 94,-10* 0,-10*';
