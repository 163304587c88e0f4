/*
 * Draws the back of a tarot card, and rings with stars for the table, as layers of cut paper. Each
 * drawing function fills one stack from the bottom up and returns it, so the order of the calls
 * decides what stays in sight. The card back must look the same after a half turn: its parts are
 * either symmetric about the centre or drawn twice, the second time turned.
 */
import { gild } from '../paper/cut.ts';
import {
  bounds,
  circle,
  discs,
  floatingCloud,
  outline,
  petal,
  roundedBox,
  sparkle,
  symmetric,
  turnPath,
} from '../paper/geometry.ts';
import { PaperStack } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';

const [WIDTH, HEIGHT] = [588, 1020];
const [X, Y] = [WIDTH / 2, HEIGHT / 2];

/** A window with pointed ends and a waist. */
function shapeWindow(halfWidth: number, halfHeight: number): string {
  // The right half from the top tip down to the waist, as shares of the half width and half
  // height. The lower half reuses these points without the waist, which would otherwise come
  // twice.
  const upper = [
    [0, -1, 1],
    [0.2, -0.86],
    [0.62, -0.76],
    [0.96, -0.54],
    [0.99, -0.3],
    [0.9, -0.1],
    [0.7, 0, 1],
  ] as const;
  const lower = upper.slice(0, -1).reverse();
  const rightHalf = [...upper, ...lower.map(([x, y, corner]) => [x, -y, corner] as const)];
  return outline(
    symmetric(rightHalf.map(([x, y, corner]) => [x * halfWidth, y * halfHeight, corner])).map(
      ([x, y, corner]) => [X + x, Y + y, corner],
    ),
  );
}

/** They come in from both sides, below the heart. */
const CLOUDS = [
  ['352,0,17 388,842,26 438,822,38 490,848,24 520,0,18', 878],
  ['58,0,20 98,806,30 150,786,42 202,814,28 236,0,18', 848],
] as const;

/** The back of every card. It looks the same upside down, while the light still falls from above. */
function cardBack(): PaperStack {
  const stack = new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain: 0.12, shadowColour: '#1E0748' });
  // Reaches 12 beyond the canvas on each side, so that its corners, rounded by 8, fall outside the
  // picture.
  const page = roundedBox(-12, -12, WIDTH + 24, HEIGHT + 24, 8);
  const bothWays = (draw: (turn: (path: string) => string) => void) => {
    draw((path) => path);
    draw((path) => turnPath(path, 180, X, Y));
  };

  stack.sheet(page, {
    fill: stack.radial(X, Y, 560, ['#FFF6D8', '#FFD9A8', '#FF9CCB', '#C27AFF']),
    lift: 0,
  });
  // Long and short rays alternate. A half turn is 16 steps of 11.25 degrees, an even number, so
  // long falls on long.
  for (let ray = 0; ray < 32; ray++) {
    const path = petal(X, Y, ray % 2 ? 330 : 410, ray % 2 ? 5 : 8, ray * 11.25);
    stack.raw(`<path d="${path}" fill="#FFFFFF" opacity="0.35"/>`);
  }
  stack.glow(X, Y, 300, { colour: '#FFFFFF', strength: 0.8 });

  const steps = [
    [170, 338, '#FFC2DA', '#F79AD0'],
    [190, 366, '#E79BF2', '#C87BF5'],
    [210, 394, '#B566FF', '#9A48FF'],
    [230, 422, '#8D35FF', '#7426E0'],
    [250, 450, '#5F1FC2', '#48189C'],
  ] as const;
  // The openings grow by 20 and 28 from step to step, so each new sheet leaves a rim of the one
  // beneath in sight.
  for (const [index, [halfWidth, halfHeight, near, far]] of steps.entries()) {
    stack.sheet(page + shapeWindow(halfWidth, halfHeight), {
      fill: stack.radial(X, Y, 560, [
        [near, 0.2],
        [far, 1],
      ]),
      lift: 8,
      leak: '#FFD9A0',
      leakStrength: 0.4,
      leakWidth: 9,
    });
    if (index === 1 || index === 4) {
      // After the second step this line lies at 198 by 377, inside the next opening of 210 by 394,
      // so the next sheet does not cover it.
      stack.press(shapeWindow(halfWidth + 8, halfHeight + 11), { width: 2.4 });
    }
  }

  stack.press(roundedBox(18, 18, WIDTH - 36, HEIGHT - 36, 40), { width: 5 });
  stack.press(roundedBox(32, 32, WIDTH - 64, HEIGHT - 64, 30), { width: 1.6 });
  bothWays((turn) => {
    for (const side of [-1, 1]) {
      const corner = [X + side * (X - 48), 48] as const;
      for (let leaf = 0; leaf < 4; leaf++) {
        const path = petal(...corner, 78 - Math.abs(leaf - 1.5) * 8, 12, 180 - side * (-11 - leaf * 22.6));
        gild(stack, turn(path), { lift: 4 });
      }
      for (const [x, y, size] of [
        [146, 74, 13],
        [92, 152, 11],
        [62, 262, 9],
      ] as const) {
        stack.hole(turn(sparkle(side < 0 ? x : WIDTH - x, y, size)));
      }
    }
    stack.sheet(turn(circle(X, Y + 214, 38)), { fill: '#F0A63A', lift: 8 });
    stack.sheet(turn(circle(X - 8, Y + 209, 30)), { fill: '#FFE79E', lift: 0, edge: 0 });
    for (const [heads, foot] of CLOUDS) {
      const path = turn(floatingCloud(discs(heads), foot));
      // Measured after the turn, so that both copies of a cloud run from white at the top to lilac
      // at the bottom.
      const { top, bottom } = bounds(path);
      const fill = stack.linear(0, top, 0, bottom, ['#FFFFFF', '#E9CFFF']);
      stack.sheet(path, { fill, lift: 9, leak: '#FFC08A', leakStrength: 0.5 });
      // Foil shrunk by 8, then the cloud's own fill shrunk by 9.6, leave a line of foil 1.6 wide
      // inside the edge.
      stack.sheet(path, { fill: stack.foil(), grow: -8, lift: 0, seep: 0, edge: 0, underEdge: 0 });
      stack.sheet(path, { fill, grow: -9.6, lift: 0, seep: 0, edge: 0, underEdge: 0 });
    }
  });

  const tiers = [
    [158, 26, 22.5, '#FFD978', '#EE8F1A'],
    [140, 27, 0, '#FFE79E', '#FBB02C'],
    [104, 24, 22.5, '#FFF3CC', '#FFCB4A'],
    [76, 19, 0, '#FFFFFF', '#FFE9A8'],
  ] as const;
  // The largest tier comes first, or it would hide the others. The starts differ by 22.5, half the
  // angle between petals, so neighbouring tiers fill each other's gaps.
  for (const [size, halfWidth, start, heart, tip] of tiers) {
    const fill = stack.radial(X, Y, size, [
      [heart, 0.3],
      [tip, 1],
    ]);
    for (let turn = 0; turn < 8; turn++) {
      stack.sheet(petal(X, Y, size, halfWidth, turn * 45 + start), { fill, lift: 5, seepWidth: 5 });
    }
  }
  stack.sheet(circle(X, Y, 27), { fill: stack.radial(X, Y, 30, ['#FFFFFF', '#F0DCFF', '#B566FF']), lift: 4 });
  stack.press(sparkle(X, Y, 20, { points: 8, inner: 0.42 }));
  return stack;
}

/** Rings on the table, around the deck that is being shuffled. */
function orbit(): PaperStack {
  const stack = new PaperStack(840, 375);
  stack.press(circle(420, 200, 396, 140), { width: 4 });
  stack.press(circle(420, 200, 340, 108), { width: 2 });
  // Each star is centred on the outer ring: for the first, (368/396)² + (52/140)² is about 1.
  for (const [x, y, size] of [
    [52, 148, 24],
    [770, 266, 28],
    [190, 314, 16],
    [700, 100, 14],
  ] as const) {
    gild(stack, sparkle(x, y, size), { lift: 3 });
  }
  return stack;
}

/** A card is shown 98 points wide and 170 high. */
export const tarot: Picture[] = [
  { file: 'tarot/card-back.webp', width: 294, draw: cardBack },
  { file: 'tarot/billing/pack-card-back.webp', width: 105, draw: cardBack },
  { file: 'chat/ai-talk/tarot-prepare-orbit.webp', draw: orbit },
];
