/*
 * Draws the grounds of cards, dialogs, posters and buttons in cut paper. Cards that differ only in
 * tone, size and window come from one factory, which takes a set of tones and a shape and returns
 * a drawing function; the rest have functions of their own. Framed pieces first lay a rounded
 * sheet and then draw inside the same outline, so that glows and clouds end at its edge. A table
 * pairs names with drawing functions, and the exported list is made from it.
 */
import { cut, gild, stroke } from '../paper/cut.ts';
import {
  circle,
  cloudBank,
  type Disc,
  discs,
  outline,
  petal,
  radians,
  roundedBox,
  sparkle,
  star,
} from '../paper/geometry.ts';
import { bank, fillPage, roundWindow, scatterStars, valley } from '../paper/page.ts';
import { type ColourPair, cloud, lotus, planet } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import { lantern, microphone, speechBubble, type Thing } from '../paper/things.ts';
import type { Picture } from '../picture.ts';

/**
 * The colours of one card, apart from its measures, so that the same tones fit cards of different
 * sizes. The number of steps and banks follows from the lengths of these lists.
 */
interface CardTones {
  /**
   * Used as the far tone of the window, beyond its widest step.
   */
  ground: string;
  /** The steps round the window, from the nearest outwards. */
  steps: readonly ColourPair[];
  /**
   * From the back to the front; each further pair makes a bank that stands lower on the card.
   */
  banks: readonly ColourPair[];
  /**
   * From the centre of the light outwards.
   */
  lamp: readonly string[];
}

const LILAC: CardTones = {
  ground: '#EDE0FF',
  steps: [
    ['#FFE6F0', '#F3DEFC'],
    ['#F3DEFC', '#EADAFF'],
  ],
  banks: [
    ['#F6E9FF', '#EBDCFF'],
    ['#EBDBFF', '#E2CEFF'],
  ],
  lamp: ['#FFFFFF', '#FFF3D6', '#FFDCC8'],
};
const BLUSH: CardTones = {
  ground: '#FFE6F0',
  steps: [
    ['#FFE9E0', '#FFDDEA'],
    ['#FFE0EC', '#FBDCF6'],
  ],
  banks: [
    ['#FFEFF5', '#FBDDF0'],
    ['#FBDDF0', '#F3CFF0'],
  ],
  lamp: ['#FFFFFF', '#FFF3D6', '#FFD9BC'],
};
const MINT: CardTones = {
  ground: '#DDF5F0',
  steps: [
    ['#F0FBF0', '#DDF5F0'],
    ['#DFF5F3', '#D3EEF3'],
  ],
  banks: [
    ['#EAFAF6', '#D3F0EC'],
    ['#D0EEEA', '#BEE6E6'],
  ],
  lamp: ['#FFFFFF', '#FFF6D6', '#E6F5D0'],
};

/**
 * Measures in the units of the drawing. Banks follow from the width and height; the lamp, the
 * steps and the thing follow from the window.
 */
interface CardShape {
  width: number;
  height: number;
  /** The centre of the window; it stands at the right, where a card has its mascot. */
  window: readonly [x: number, y: number, radius: number];
  /**
   * Drawn round its own origin, which is moved to the centre of the window.
   */
  thing?: Thing;
}

/** The ground of a card: pale, so that dark text reads on it, with the lamp at its right end. */
function card(
  tones: CardTones,
  { width, height, window: [x, y, radius], thing }: CardShape,
): () => PaperStack {
  // Only the returned function draws. The table below can therefore call the factory at load time
  // at little cost, and every drawing starts on an empty stack.
  return () => {
    const stack = new PaperStack(width, height, { backdrop: true, grain: 0.07, shadowColour: '#7A4BC0' });
    // The light reaches a tenth past the first step: with radius 150 it ends at 165, so the
    // opening is lit right up to its rim.
    fillPage(stack, stack.radial(x, y, radius * 1.1, tones.lamp));
    // Each step is wider by 0.28 of the radius. For radius 150 the two steps are 150 and 192, and
    // the lift is about 8.3, so the depth of the paper grows with the window.
    roundWindow(stack, {
      x,
      y,
      steps: tones.steps.map((colours, index) => ({ radius: radius * (1 + index * 0.28), colours })),
      far: tones.ground,
      lift: radius / 18,
      shadow: 0.16,
    });
    // Banks stand at 0.82 and 0.94 of the height, which is about 411 and 471 on a card 501 high. A
    // third pair of tones would land at 1.06, below the card.
    tones.banks.forEach((colours, index) => {
      const heads = valley(width, height * (0.82 + index * 0.12), height * 0.08, 9 - index * 2);
      bank(stack, heads, colours, { lift: 7, shadow: 0.13 });
    });
    // A thing grows with its window: 62 of its own units fill one radius. For radius 96 the scale
    // is about 1.55. It comes last and so stands in front of the banks.
    if (thing) stack.group(`translate(${x} ${y}) scale(${radius / 62})`, () => thing(stack));
    return stack;
  };
}

/** Behind the me tab's head, under a violet veil. */
function meTop(): PaperStack {
  const stack = new PaperStack(1170, 840, { backdrop: true, grain: 0.1, shadowColour: '#1E0748' });
  fillPage(stack, stack.radial(900, 210, 330, ['#FFF3CC', '#FFC9B0', '#F08BD0']));
  // The window shares its centre with the radial fill above it; the two have to move together.
  roundWindow(stack, {
    x: 900,
    y: 210,
    steps: [
      { radius: 170, colours: ['#D98BF0', '#A95CFA'] },
      { radius: 250, colours: ['#A95CFA', '#8440E6'] },
      { radius: 340, colours: ['#8440E6', '#6A2BC4'] },
    ],
    far: '#5A22B4',
    lift: 11,
    shadow: 0.32,
    seepColour: '#E7C6FF',
    edge: 0.5,
  });
  scatterStars(stack, [
    [120, 120, 14],
    [300, 210, 9],
    [460, 90, 11],
    [620, 240, 8],
    [210, 330, 8],
  ]);
  planet(stack, 560, 130, 20, ['#C23C84', '#FC65B0', '#FFB9D8'], { ring: true });
  // Shared by the three banks, which grow paler from the top to the bottom.
  const tone = { seep: 0.35, seepColour: '#E7C6FF', edge: 0.5, shadow: 0.28, lift: 12 };
  bank(stack, valley(1170, 480, 70, 9), ['#A45AF5', '#8440E6'], tone);
  bank(stack, valley(1170, 610, 60, 7), ['#B97CFA', '#A765F5'], tone);
  bank(stack, valley(1170, 740, 50, 9), ['#D9BCFF', '#C9A6FF'], tone);
  return stack;
}

/** The long sheet that the me tab's cards lie on. Stretched, so nothing on it has a fixed shape. */
function meBody(): PaperStack {
  // There is no grain, because stretching would pull its specks out of shape.
  const stack = new PaperStack(390, 900, { backdrop: true, grain: 0, shadowColour: '#7A4BC0' });
  fillPage(stack, stack.linear(0, 0, 0, 900, ['#EFE6FF', '#F6EEFF', '#F1EAFF', '#EFE4FF']));
  stack.glow(340, 90, 220, { colour: '#FFE3EE', strength: 0.8, blend: 'normal' });
  stack.glow(40, 480, 240, { colour: '#DDE8FF', strength: 0.7, blend: 'normal' });
  return stack;
}

/** A dialog's card: the same stack, its lamp above, calm in the middle, its clouds below the words. */
function dialog(
  width: number,
  height: number,
  cloudsAt: number,
  colours: readonly [string, string, string],
): PaperStack {
  // The place of the clouds is a share of the height, so it carries over to dialogs of other
  // sizes. The three colours run from top to bottom.
  const stack = new PaperStack(width, height, { grain: 0.08, halo: null });
  // The sheet keeps 2 units free on every side, so its edge is not cut off by the border of the
  // picture.
  const frame = roundedBox(2, 2, width - 4, height - 4, 40);
  stack.sheet(frame, { fill: stack.linear(0, 0, 0, height, colours), lift: 0 });
  // The glow needs this limit: on a width of 900 its radius is 495 round the middle, 45 more than
  // there is to either side.
  stack.within(frame, () => {
    stack.glow(width / 2, 0, width * 0.55, { colour: '#FFE3C0', strength: 0.6 });
    // For the purple card this gives 1.01 * 480, just past the lower edge, so clouds hardly take
    // any room. The tall one gets 0.86 * 820, about 705, and shows a real bank.
    const heads = valley(width, height * cloudsAt, height * 0.05, 7);
    // The bank closes 40 below the card, which keeps its lower edge and the shadow there out of
    // sight. It repeats the last two card colours and so stays in tone.
    stack.sheet(cloudBank(heads, height + 40), {
      fill: stack.linear(0, height * 0.7, 0, height, [colours[1], colours[2]]),
      lift: 7,
      shadow: 0.16,
    });
    // Places scale with the card, but the sizes of the stars are fixed.
    scatterStars(stack, [
      [width * 0.08, height * 0.2, 13],
      [width * 0.92, height * 0.34, 10],
      [width * 0.14, height * 0.52, 8],
    ]);
  });
  return stack;
}

const vipCard = (): PaperStack => dialog(900, 480, 1.01, ['#9A4CF5', '#6A2BC4', '#4B1C9C']);
const luckyTasksCard = (): PaperStack => dialog(900, 820, 0.86, ['#FFF3F8', '#F3E6FF', '#E3CFFF']);

/** The poster of a community: the lotus above, a calm page below for the name and the code. */
function communityCard(): PaperStack {
  const [width, height] = [942, 1641];
  const stack = new PaperStack(width, height, { grain: 0.1, halo: null, shadowColour: '#1E0748' });
  const frame = roundedBox(2, 2, width - 4, height - 4, 66);
  stack.sheet(frame, { fill: stack.radial(471, 480, 520, ['#FFFFFF', '#FFF0C8', '#FFC9B0']), lift: 0 });
  stack.within(frame, () => {
    const steps: readonly ColourPair[] = [
      ['#FFB9D4', '#EBA9F5'],
      ['#DDA0FF', '#B56CFA'],
      ['#A757FA', '#7A32E0'],
    ];
    // The radii are 290, 366 and 442. The widest ring ends 29 units before either side of the
    // poster.
    roundWindow(stack, {
      x: 471,
      y: 450,
      steps: steps.map((colours, index) => ({ radius: 290 + index * 76, colours })),
      far: '#4B1C9C',
      lift: 12,
      shadow: 0.3,
      seepColour: '#F3D9FF',
      edge: 0.6,
    });
    scatterStars(stack, [
      [90, 110, 18],
      [850, 150, 16],
      [60, 420, 11],
      [890, 520, 12],
      [780, 70, 9],
    ]);
    // The lotus comes after the window and before the clouds, so it stands between the two.
    lotus(stack, 471, 640, 1.5);
    const white: readonly ColourPair[] = [
      ['#FFD6E6', '#E9C9FF'],
      ['#FFFFFF', '#F6EAFF'],
    ];
    const left = discs('-60,0,40 60,690,86 190,700,66 280,0,34');
    // Mirrored over the width: x 60 becomes 882 and 280 becomes 662. Mirroring turns the order
    // round, so the list is reversed to run from left to right again. The map has already made a
    // new array, so the left cloud keeps its order.
    const right: Disc[] = left.map(([x, y, radius]): Disc => [width - x, y, radius]).reverse();
    for (const heads of [left, right])
      cloud(stack, heads, 790, { steps: white, inset: 12, foil: false, lift: 11 });
    // Added last, so that the calm page lies over the feet of both clouds.
    bank(stack, valley(width, 850, 60, 7), ['#FFFFFF', '#F6ECFF'], { lift: 12 });
  });
  return stack;
}

/** The licence as a framed document: lines instead of words, a seal, a ribbon. */
function businessLicence(): PaperStack {
  const stack = new PaperStack(1000, 720, { grain: 0.08 });
  cut(stack, roundedBox(16, 16, 968, 680, 18), ['#FFFDF4', '#FFF3DC'], { lift: 8 });
  // The sheet runs from 16 to 696 in height, so its middle is 356 and 712 stands for twice that.
  // The outer line at inset 42 ends at 670, which leaves 26 above and below, the same as at the
  // sides.
  for (const [inset, width] of [
    [42, 6],
    [58, 2],
  ] as const)
    stack.press(roundedBox(inset, inset, 1000 - 2 * inset, 712 - 2 * inset, 10), { width });
  gild(stack, sparkle(500, 138, 56, { points: 8, inner: 0.45 }), { lift: 4 });
  stroke(stack, 'M330 232L670 232', '#8D48F0', 22);
  // Here the width is the length of a line, not its thickness: the first one runs from 180 to 740.
  for (const [y, width] of [
    [310, 560],
    [362, 640],
    [414, 600],
    [466, 420],
  ] as const)
    stroke(stack, `M180 ${y}L${180 + width} ${y}`, '#D9C3A0', 12);
  stroke(stack, 'M180 590L400 590', '#D9C3A0', 8);
  // Both ribbon tails have to precede the seal, which covers their upper ends.
  cut(stack, outline('742,560* 712,672* 752,650* 780,676* 800,572*'), '#E0487E', { lift: 3 });
  cut(stack, outline('792,572* 812,676* 840,650* 880,668* 842,556*'), '#C9386C', { lift: 3 });
  gild(stack, star(792, 540, 74, { points: 16, inner: 0.84 }), { grow: 3, lift: 6 });
  cut(stack, circle(792, 540, 50), ['#FFFFFF', '#FFE9A0'], { lift: 3 });
  gild(stack, star(792, 542, 26), { grow: 3, lift: 2 });
  return stack;
}

/** Evening over a courtyard: pointed arches, two lanterns, the middle free for the date. */
function islamicCalendar(): PaperStack {
  const [width, height] = [1074, 420];
  const stack = new PaperStack(width, height, { backdrop: true, grain: 0.1, shadowColour: '#021F1B' });
  fillPage(stack, stack.radial(537, 250, 520, ['#8FE0C4', '#3FA88E', '#167061']));
  // The outline is symmetrical about x 537. With rise 200 the point lies at 218.4 - 200 = 18.4.
  // The feet stand at 520, well below the picture's height of 420, so the arch has no visible
  // bottom.
  const arch = (reach: number, rise: number): string =>
    outline(
      `537,${height * 0.52 - rise}* ${537 + reach * 0.6},${height * 0.62 - rise * 0.72} ${537 + reach},${height * 0.8 - rise * 0.3} ${537 + reach},520* ${537 - reach},520* ${537 - reach},${height * 0.8 - rise * 0.3} ${537 - reach * 0.6},${height * 0.62 - rise * 0.72}`,
    );
  // The sheet reaches 40 past the picture on all sides, so that its outer edge and the light on it
  // never show.
  const page = `M-40 -40L${width + 40} -40L${width + 40} ${height + 40}L-40 ${height + 40}Z`;
  const tones: readonly ColourPair[] = [
    ['#2C9480', '#1C7566'],
    ['#1C7566', '#125C50'],
    ['#125C50', '#0B463D'],
  ];
  tones.forEach((colours, index) => {
    // One path holds two outlines, the page and the arch. It relies on the inner one staying open;
    // a solid sheet would hide the lit ground. Reach grows by 74 and rise by 34 with each layer,
    // so every nearer arch leaves a rim of the one behind it in view.
    const path = page + arch(330 + index * 74, 200 + index * 34);
    stack.sheet(path, {
      fill: stack.linear(0, 0, 0, height, colours),
      lift: 9,
      leak: '#FFE9B0',
      leakStrength: 0.4,
      seepColour: '#C8FFE8',
      seep: 0.4,
      edgeColour: '#E4FFF2',
      edge: 0.6,
      shadow: 0.4,
    });
    // The line follows the same arch, 9 wider and 10 higher, and so runs on the paper just outside
    // the opening. The next opening is 74 wider and leaves it uncovered.
    stack.press(arch(330 + index * 74 + 9, 200 + index * 34 + 10), { width: 2 });
  });
  for (const [x, y, scale] of [
    [148, 150, 0.92],
    [926, 150, 0.92],
  ] as const) {
    // The cord ends 50 above the lantern's origin. It is drawn first, so the lantern covers the
    // joint.
    stack.press(`M${x} 0L${x} ${y - 50}`, { width: 2.4 });
    stack.group(`translate(${x} ${y}) scale(${scale})`, () => lantern(stack));
  }
  // The stars come in pairs whose x values add up to the width of 1074, which keeps both halves
  // alike.
  scatterStars(stack, [
    [300, 60, 12],
    [774, 60, 12],
    [60, 60, 9],
    [1014, 64, 9],
    [236, 130, 7],
    [838, 130, 7],
  ]);
  return stack;
}

/** Light that bursts from behind a reward. */
function rewardBurst(): PaperStack {
  const stack = new PaperStack(1125, 919, { grain: 0.08, halo: null });
  const [x, y] = [562, 460];
  // Twenty-four rays at 15 degrees make a full turn. Even rays are long and broad, odd ones
  // shorter and slimmer, and the tint changes with them.
  for (let ray = 0; ray < 24; ray++) {
    const path = petal(x, y, ray % 2 ? 380 : 450, ray % 2 ? 26 : 36, ray * 15, { belly: 0.62, tip: 0.3 });
    stack.sheet(path, {
      fill: stack.radial(x, y, 450, [
        ['#FFF6DC', 0.3, 0.95],
        [ray % 2 ? '#E3BBFF' : '#FFC9DE', 0.7, 0.7],
        ['#B87CFF', 1, 0.1],
      ]),
      lift: 0,
      edge: 0.3,
      seep: 0,
      underEdge: 0,
    });
  }
  // Steps of 25.7 degrees spread the 14 pieces over almost exactly one turn.
  for (let index = 0; index < 14; index++) {
    const angle = radians(index * 25.7 + 9);
    // The remainder gives uneven distances from 330 to 439 without chance: 330, 383, 436, then
    // 379. The picture comes out the same on every run.
    const reach = 330 + ((index * 53) % 110);
    // Angle 0 points up and angles grow clockwise, hence the sine for x and the minus before the
    // cosine. The ring is stretched sideways to suit the wide picture; the first piece lands near
    // 621, 150.
    const [starX, starY] = [x + Math.sin(angle) * reach * 1.15, y - Math.cos(angle) * reach * 0.95];
    // Every third piece, starting with the first, is a small rose disc. The others are gilded
    // sparkles in four sizes from 18 to 36.
    if (index % 3) gild(stack, sparkle(starX, starY, 18 + (index % 4) * 6), { lift: 4 });
    else cut(stack, circle(starX, starY, 11), ['#FF9CCB', '#E0487E'], { lift: 4 });
  }
  return stack;
}

/** The tile behind a collected day. */
function collectedDay(): PaperStack {
  const stack = new PaperStack(160, 200, { grain: 0.08, halo: null });
  const tile = roundedBox(4, 4, 152, 192, 30);
  stack.sheet(tile, {
    fill: stack.linear(0, 0, 0, 200, ['#FFF6DC', '#FFE0C8', '#FFC9DE']),
    lift: 0,
    edgeWidth: 3,
  });
  // The outer cloud heads reach past the tile, so they have to be drawn within its outline.
  stack.within(tile, () => {
    stack.glow(80, 76, 84, { colour: '#FFFFFF', strength: 0.9, blend: 'normal' });
    bank(
      stack,
      [
        [10, 176, 34],
        [62, 186, 34],
        [112, 178, 36],
        [160, 184, 30],
      ],
      ['#FFFFFF', '#FFE3F0'],
      { lift: 4 },
    );
  });
  return stack;
}

/** A wide pill that shines, for the one button that matters. */
function pill(): PaperStack {
  const stack = new PaperStack(960, 156, { grain: 0.05, halo: null });
  // The corner radius 75 is half the height of 150, which makes both ends full half circles.
  const shape = roundedBox(3, 3, 954, 150, 75);
  stack.sheet(shape, {
    fill: stack.linear(0, 0, 960, 0, ['#8D35FF', '#B85CF5', '#FC65B0']),
    lift: 0,
    edgeWidth: 3,
  });
  stack.within(shape, () => {
    stack.glow(480, -40, 420, { colour: '#FFE3F6', strength: 0.2 });
    scatterStars(stack, [
      [96, 58, 17],
      [150, 108, 10],
      [862, 54, 12],
      [812, 104, 16],
    ]);
  });
  return stack;
}

/**
 * The constant assertion keeps the window a tuple of three numbers, as the card shape demands; a
 * plain array would not fit. The widest step is 192 round y 160, so the top edge cuts it.
 */
const WIDE = { width: 1074, height: 501, window: [880, 160, 150] } as const;
/**
 * Here the widest step is about 123 round y 150, so the rings stay clear of the top edge.
 */
const STRIP = { width: 1029, height: 300, window: [880, 150, 96] } as const;

/**
 * Each row holds a name without its ending, an output width where one is set, and the drawing
 * function. Rows that call the factory receive such a function; no picture is drawn yet.
 */
const CARDS: readonly (readonly [file: string, width: number | undefined, draw: () => PaperStack])[] = [
  ['profile/me-top', undefined, meTop],
  ['profile/master-center-body-bg', undefined, meBody],
  ['profile/master-center-wallet-card-bg', undefined, card(LILAC, WIDE)],
  ['profile/commun/card', undefined, communityCard],
  ['profile/business-license', undefined, businessLicence],
  ['master/consult-card-text-bg', undefined, card(LILAC, { ...STRIP, thing: speechBubble })],
  ['master/consult-card-voice-bg', undefined, card(BLUSH, { ...STRIP, thing: microphone })],
  ['master/withdraw/withdraw-balance-card-bg', undefined, card(MINT, WIDE)],
  ['payment/balance-bg', undefined, card(BLUSH, WIDE)],
  ['vip/vip-center-popup-card', undefined, vipCard],
  ['home/lucky-tasks-info-background', undefined, luckyTasksCard],
  ['home/profile-required-button-background', undefined, pill],
  ['home/islamic-calendar/hero-banner', undefined, islamicCalendar],
  ['home/sign-in-center/beans-reward-bg', 750, rewardBurst],
  [
    'home/sign-in-center/sign-in-background',
    undefined,
    card(BLUSH, { width: 1074, height: 900, window: [850, 190, 190] }),
  ],
  ['home/sign-in-center/sign-box-bg', 120, collectedDay],
  [
    'home/sign-in-center/task-center-background',
    undefined,
    card(LILAC, { width: 1074, height: 700, window: [930, 90, 110] }),
  ],
];

/**
 * The ending and the quality are added here once for all rows, so a name in the table must not
 * carry an ending.
 */
export const cards: Picture[] = CARDS.map(([name, width, draw]) => ({
  file: `${name}.webp`,
  width,
  quality: 78,
  draw,
}));
