/*
 * Draws the loose things that scenes set on their grounds, and one finished picture with a ground
 * of its own. Each function opens a stack of fixed size, lays paper from back to front and returns
 * it, so later pieces hide the ends of earlier ones. Card symbols and jade slips are things drawn
 * around the origin; their callers place them with a group, which is how the same drawing serves
 * at several sizes and angles.
 */
import { mix } from '../../paper/colour.ts';
import { cut, gild, stroke } from '../../paper/cut.ts';
import {
  circle,
  crescent,
  line,
  outline,
  ribbon,
  roundedBox,
  sparkle,
  turnPath,
} from '../../paper/geometry.ts';
import { bank, fillPage, roundWindow, valley } from '../../paper/page.ts';
import { lotus, planet, sun } from '../../paper/sky.ts';
import { PaperStack } from '../../paper/stack.ts';
import type { Thing } from '../../paper/things.ts';

/**
 * Gives a prop a soft dark halo, so that it stands out from whatever it is laid on. Props that
 * must blend in or leave clear space open their stack directly with the halo set to null.
 */
const frame = (width: number, height: number): PaperStack =>
  new PaperStack(width, height, { grain: 0.12, halo: { colour: '#14032E', opacity: 0.3, blur: 5, drop: 4 } });

export function bookPile(): PaperStack {
  const stack = frame(320, 160);
  const covers = [
    ['#14907C', '#0C6459'],
    ['#FF9A7A', '#D8405A'],
    ['#9A4CF5', '#5A22B4'],
  ] as const;
  covers.forEach((cover, index) => {
    // Books are piled from the bottom up, each 16 further right and 34 shorter than the one below.
    // The three start at (22, 112), (38, 72) and (54, 32). A step of 40 against a height of 38
    // leaves a gap of 2.
    const [x, y, width] = [22 + index * 16, 112 - index * 40, 270 - index * 34];
    cut(stack, roundedBox(x, y, width, 38, 7), cover, { lift: 6 });
    // The block of pages starts 12 inside the cover and ends 2 beyond its right edge, so the paper
    // shows there and the spine stays at the left.
    cut(stack, roundedBox(x + 12, y + 7, width - 10, 24, 3), ['#FFF9E8', '#F0D2A0'], { lift: 1 });
    for (const row of [13, 19, 25])
      stroke(stack, `M${x + 18} ${y + row}L${x + width - 8} ${y + row}`, '#E0B878', 1.6);
    gild(stack, roundedBox(x + 2, y + 12, 9, 14, 3), { lift: 1 });
  });
  return stack;
}

/** A burner with its smoke. The scene moves what lies above row 205 and holds what lies below row 235. */
export function incense(): PaperStack {
  const stack = new PaperStack(261, 426, { grain: 0.08, halo: null });
  const smoke: readonly (readonly [string, number, string])[] = [
    ['132,236 118,190 156,140 112,84 140,18', 17, '#FFFFFF'],
    ['126,236 144,196 104,150 150,104 118,44', 11, '#D2F7E8'],
    ['136,234 150,200 176,160 150,120 172,74', 7, '#FFF0D8'],
  ];
  for (const [spine, halfWidth, colour] of smoke) {
    // The spine starts at the burner, so share 0 is the foot of the smoke. The power of 0.8 moves
    // the widest place from the middle to about 42 percent of the way up. Adding 0.6 keeps both
    // tips from closing to nothing; the first wisp goes from 0.6 to 17.6 and back.
    const wisp = ribbon(spine, (share) => halfWidth * Math.sin(Math.PI * share ** 0.8) + 0.6, { steps: 24 });
    // The gradient is tied to rows 18 to 236 and not to the wisp, so the three wisps fade alike:
    // faint at the top, 0.85 at the foot. Lift 0 keeps the smoke from lying on the page like stiff
    // paper.
    stack.sheet(wisp, {
      fill: stack.linear(0, 18, 0, 236, [
        [colour, 0, 0.1],
        [colour, 0.5, 0.7],
        [colour, 1, 0.85],
      ]),
      lift: 0,
      edge: 0.35,
      underEdge: 0,
      seep: 0,
    });
  }
  // The stick goes in after the smoke and before the bowl. Its top at 226 covers the foot of the
  // wisps, and its own foot at 286 disappears under the rim and the dark opening laid later.
  cut(stack, roundedBox(127, 226, 7, 60, 3), ['#FFB37A', '#8A3A2A'], { lift: 2 });
  gild(stack, outline('60,290* 202,290* 190,350 131,376 72,350'), { lift: 6 });
  cut(stack, outline('74,300* 188,300* 176,340 131,360 86,340'), ['#3FBFA0', '#0C6459'], { lift: 2 });
  cut(stack, sparkle(131, 326, 19), ['#FFFFFF', '#FFE9A0'], { lift: 2 });
  gild(stack, circle(131, 288, 78, 13), { lift: 4 });
  cut(stack, circle(131, 287, 60, 8), '#4A2A18', { lift: 0, edge: 0 });
  // The feet reach from 362 to 404 and overlap the lower part of the bowl, whose gold body ends at
  // 376.
  for (const x of [86, 131, 176])
    gild(stack, outline(`${x - 12},362* ${x + 12},362* ${x + 6},404 ${x - 6},404`), { lift: 4 });
  return stack;
}

export function orrery(): PaperStack {
  const stack = frame(346, 353);
  stack.glow(173, 170, 170, { colour: '#FFE3A0', strength: 0.6 });
  // Turns an ellipse about its own centre, so a tilt never moves an orbit away from the sun.
  const orbit = (rx: number, ry: number, tilt: number): string =>
    turnPath(circle(173, 170, rx, ry), tilt, 173, 170);
  // Orbits are pressed before the sun and the planets, which therefore cover them where they meet.
  for (const [rx, ry, tilt] of [
    [150, 56, -24],
    [146, 60, 34],
    [142, 142, 0],
  ] as const)
    stack.press(orbit(rx, ry, tilt), { width: 6, silhouette: true });
  sun(stack, 173, 170, 78);
  // Planet places are written by hand and not worked out from the orbits, so a changed orbit needs
  // its planet moved as well. The last one, at (272, 270), lies about 141 from the centre, close
  // to the round orbit of 142.
  planet(stack, 302, 106, 22, ['#D83A88', '#FC65B0', '#FFB9D8'], { lift: 4 });
  planet(stack, 62, 100, 18, ['#2F62E0', '#6CB2FF', '#D6EEFF'], { lift: 4 });
  planet(stack, 84, 276, 24, ['#6A22CC', '#B566FF', '#EBD0FF'], { lift: 4 });
  planet(stack, 272, 270, 15, ['#0F7868', '#4FC9A6', '#DDFBEF'], { lift: 4 });
  return stack;
}

export function telescope(): PaperStack {
  const stack = frame(300, 326);
  for (const [x, lean] of [
    [96, 86],
    [150, 150],
    [204, 214],
  ] as const) {
    // The spine bends outward on its way down, and the outer legs mirror each other about x 150.
    // The left one passes 101.8 and ends at 58.2; the right one passes 198.2 and ends at 241.8.
    // The middle leg runs straight down.
    const leg = ribbon(
      `150,170 ${(150 + lean) / 2 + (x - 150) * 0.3},240 ${x + (x - 150) * 0.7},312`,
      () => 7,
      { ends: 'blunt' },
    );
    gild(stack, leg, { lift: 4 });
  }
  // Makes a box centred on row 118 and turns it by -28 degrees about (150, 150). Tubes and rings
  // share that pivot, which keeps them on one axis; x and width can be read as if the telescope
  // lay flat.
  const tube = (x: number, width: number, radius: number): string =>
    turnPath(roundedBox(x, 118 - radius, width, radius * 2, 8), -28, 150, 150);
  cut(stack, tube(28, 74, 20), ['#FFC9B0', '#F0648A'], { lift: 5 });
  cut(stack, tube(92, 92, 27), ['#7F8CF8', '#3B45C0'], { lift: 6 });
  cut(stack, tube(176, 92, 35), ['#A9B5FF', '#4A56D8'], { lift: 6 });
  // The rings hide the joints: the second tube begins at 92 under the ring from 88 to 101, and the
  // third at 176 under the one from 172 to 185. Both rings stand out 2 beyond the tube there.
  for (const [x, radius] of [
    [88, 29],
    [172, 37],
    [256, 40],
  ] as const)
    gild(stack, tube(x, 13, radius), { lift: 4 });
  // Covers the place at (150, 170) where the three legs meet under the tube.
  gild(stack, circle(150, 172, 19), { lift: 5 });
  return stack;
}

export function openAlmanac(): PaperStack {
  const stack = frame(512, 256);
  cut(stack, outline('26,84* 256,120* 486,84* 492,204* 256,236* 20,204*'), ['#5F6DEB', '#2F35A0'], {
    lift: 8,
  });
  // The lowest sheet comes first, so each of the next leaves a strip of 6 showing along the lower
  // edge. The white pair goes on last and carries the drawing and the lines.
  for (const [drop, colour] of [
    [12, '#D6DBFF'],
    [6, '#E9ECFF'],
    [0, '#FFFFFF'],
  ] as const) {
    // Mirrors the right page about the fold at 256; 170 and 342, for instance, both lie 86 from
    // it. A point changed on one side must change on the other. The warm tint on this page alone
    // tells the two apart.
    cut(
      stack,
      outline(
        `256,${104 + drop}* 170,${64 + drop} 44,${78 + drop}* 38,${186 + drop}* 170,${176 + drop} 256,${214 + drop}*`,
      ),
      mix(colour, '#FFE3D0', 0.2),
      { lift: 3, shadow: 0.2 },
    );
    cut(
      stack,
      outline(
        `256,${104 + drop}* 342,${64 + drop} 468,${78 + drop}* 474,${186 + drop}* 342,${176 + drop} 256,${214 + drop}*`,
      ),
      colour,
      { lift: 3, shadow: 0.2 },
    );
  }
  stack.press(circle(146, 130, 62, 32), { width: 3 });
  stack.press(circle(146, 130, 36, 19), { width: 2 });
  gild(stack, sparkle(146, 130, 21, { points: 8, inner: 0.45 }), { lift: 1 });
  // Four lines of writing, 21 apart, bent in the direction of the page's upper edge.
  for (const row of [0, 1, 2, 3])
    stroke(stack, line(`288,${112 + row * 21} 350,${94 + row * 21} 446,${100 + row * 21}`), '#A9B2F6', 5);
  return stack;
}

export function candle(): PaperStack {
  const stack = frame(120, 229);
  stroke(stack, 'M60 8L60 24', '#3A1A10', 5);
  cut(stack, outline('30,26* 46,18 74,18 90,26* 90,190* 30,190*'), ['#FFFDF0', '#FFE3B8', '#E8A878'], {
    lift: 5,
  });
  // The wax that has run down goes over the upper body in a paler tone, with an uneven lower edge.
  cut(stack, outline('30,28* 90,28* 90,64 78,58 74,96 64,58 50,70 42,50 30,60'), ['#FFFFFF', '#FFF0D0'], {
    lift: 4,
  });
  cut(stack, roundedBox(57, 6, 6, 22, 3), '#5A2A18', { lift: 0 });
  gild(stack, outline('12,186* 108,186* 92,212 60,222 28,212'), { lift: 5 });
  // The rim spans rows 177 to 195 and is laid after the body, so it hides the candle's flat foot
  // at 190.
  gild(stack, circle(60, 186, 50, 9), { lift: 3 });
  return stack;
}

/** The reader's table, stretched to the width of the stage. */
export function table(): PaperStack {
  const stack = new PaperStack(1125, 360, { grain: 0.14, halo: null, shadowColour: '#07020F' });
  // The cloth runs past both sides and the bottom of the frame, so only its curved upper edge can
  // be seen as an edge.
  const cloth = outline('-20,60* 240,26 562,14 885,26 1145,60* 1145,380* -20,380*');
  stack.sheet(cloth, {
    fill: stack.radial(562, 20, 640, ['#E36AA8', '#9A2C78', '#5A1A5C', '#2A1038']),
    lift: 9,
    seepColour: '#FFC9E6',
    seepWidth: 12,
  });
  stack.within(cloth, () => {
    stack.press(line('-20,92 240,58 562,46 885,58 1145,92'), { width: 5 });
    for (let lobe = 0; lobe < 11; lobe++) {
      const x = 12 + lobe * 110;
      // The lobes hang lower toward the sides and so follow the curve of the cloth: the middle one
      // starts at 74, the outermost at 74 + 25 * 1.6 = 114. At 112 wide and 110 apart, they
      // overlap by 2 and leave no slit.
      const y = 74 + Math.abs(lobe - 5) ** 2 * 1.6;
      cut(
        stack,
        outline(`${x - 56},${y}* ${x + 56},${y}* ${x + 50},${y + 70} ${x},${y + 128}* ${x - 50},${y + 70}`),
        ['#7A2470', '#3A1242'],
        { lift: 7, seepColour: '#E3A0E8', seep: 0.3 },
      );
      stack.hole(sparkle(x, y + 58, 15), 6);
    }
    // Fades the cloth into #160D22, the tone that the lower part of roomPage also fades into, so
    // the table has no visible lower border on that ground. Change the two together.
    stack.raw(
      `<rect x="-20" y="180" width="1165" height="200" fill="${stack.linear(0, 170, 0, 350, [
        ['#160D22', 0, 0],
        ['#160D22', 1, 1],
      ])}"/>`,
    );
  });
  return stack;
}

/**
 * Tones run from light to dark, and each symbol is drawn around the origin for its caller to
 * place. The keys are plain strings to the compiler, so it doesn't catch a misspelt name; taking
 * such an entry apart throws when the card is drawn.
 */
const SYMBOLS: Record<string, readonly [tones: readonly [string, string, string], draw: Thing]> = {
  moon: [['#8FA8FF', '#5F4FD0', '#2A1C7C'], (stack) => gild(stack, crescent(0, 0, 60, -24), { lift: 6 })],
  sun: [['#FFD9A0', '#F0648A', '#8A1F5A'], (stack) => sun(stack, 0, 0, 84)],
  lotus: [
    ['#FFC9DE', '#B85CF5', '#4B1C9C'],
    (stack) => lotus(stack, 0, 54, 0.72, { held: true, glow: false }),
  ],
  star: [
    ['#BFF0DC', '#3FA0A8', '#1C4A7C'],
    (stack) => gild(stack, sparkle(0, 0, 78, { points: 8, inner: 0.42 }), { lift: 6 }),
  ],
};

/** A card with its picture in a stepped window. */
export function tarotCard(symbol: keyof typeof SYMBOLS): () => PaperStack {
  // Hands back the drawing function instead of a stack, so the picture list can name a symbol
  // without drawing it at once.
  return () => {
    const stack = frame(312, 368);
    const [[near, middle, far], draw] = SYMBOLS[symbol] as (typeof SYMBOLS)[string];
    gild(stack, roundedBox(8, 6, 296, 352, 26), { lift: 0 });
    cut(stack, roundedBox(15, 13, 282, 338, 20), [middle, far], { lift: 0 });
    // Gives the outline of the window, smaller as the inset grows and mirrored about x 156. The
    // shoulders move in by 0.6 of the inset, so the arch keeps its form. An inset of 0 spans 40 to
    // 272 across, and 33 spans 73 to 239.
    const arch = (inset: number): string =>
      outline(
        `156,${34 + inset}* ${236 - inset * 0.6},${96 + inset * 0.5} ${272 - inset},180 ${272 - inset},${334 - inset}* ${40 + inset},${334 - inset}* ${40 + inset},180 ${76 + inset * 0.6},${96 + inset * 0.5}`,
      );
    // Four arches, 11 apart, go from the darkest tone to cream, each laid on the one before, so
    // that a rim of each stays visible.
    [far, middle, near, '#FFF6DC'].forEach((colour, index) => {
      cut(stack, arch(index * 11), [mix(colour, '#FFFFFF', 0.15), colour], { lift: index ? 4 : 2 });
    });
    stack.group('translate(156 206)', () => draw(stack));
    return stack;
  };
}

const JADE = [
  ['#E9FBEF', '#7FDCC0'],
  ['#D2F7DC', '#4FC4A6'],
  ['#DDF9EE', '#66D0B6'],
  ['#C6F0DA', '#3FB398'],
] as const;

/** A writing slip of jade with carved lines, centred on the origin and 200 high. */
const jadeSlip =
  (index: number): Thing =>
  (stack) => {
    // An index beyond the four tones falls back to the first pair.
    cut(stack, roundedBox(-27, -100, 54, 200, 13), JADE[index] ?? JADE[0], { lift: 7, seepWidth: 8 });
    for (const y of [-76, 70]) gild(stack, roundedBox(-27, y, 54, 7, 1), { lift: 1 });
    for (let mark = 0; mark < 4; mark++) {
      const y = -50 + mark * 30;
      // This is half the length of a stroke: 10, 14 or 18, within the slip's half width of 27.
      // Adding the index shifts the pattern, so slip 0 has 10, 14, 18, 10 and slip 1 has 14, 18,
      // 10, 14. Odd marks also get an upright stroke.
      const width = 10 + ((index + mark) % 3) * 4;
      stroke(
        stack,
        `M${-width} ${y}L${width} ${y}${mark % 2 ? `M0 ${y - 8}L0 ${y + 10}` : ''}`,
        '#1F7A66',
        5,
      );
    }
  };

/** The four slips as they float together. */
export function jadeSlips(): PaperStack {
  const stack = frame(355, 355);
  stack.glow(178, 178, 170, { colour: '#BFFFE0', strength: 0.5 });
  // Spreads the slips like a fan about the middle. Their centres lie at x 76, 144, 212 and 280,
  // the outer two 16 lower than the inner ones, and the angles shrink to -18.9, -6.3, 6.3 and 18.9
  // degrees.
  [-27, -9, 9, 27].forEach((angle, index) => {
    stack.group(
      `translate(${178 + (index - 1.5) * 68} ${178 + Math.abs(index - 1.5) * 16}) rotate(${angle * 0.7}) scale(1.12)`,
      () => jadeSlip(index)(stack),
    );
  });
  return stack;
}

/** The slips apart, upright, one in the middle of each quarter: a scene can move them one by one. */
export function jadeSlipsApart(): PaperStack {
  const stack = frame(512, 512);
  // The order is upper left, upper right, lower left, lower right, with the same index, and so the
  // same tones and marks, as in the fan. At a scale of 1.1 a slip is 220 high and fits its quarter
  // of 256.
  [
    [128, 128],
    [384, 128],
    [128, 384],
    [384, 384],
  ].forEach(([x, y], index) => {
    stack.group(`translate(${x} ${y}) scale(1.1)`, () => jadeSlip(index)(stack));
  });
  return stack;
}

/** Three cards wait on the table: the way back into a reading. */
export function waitingCards(): PaperStack {
  const stack = new PaperStack(987, 513, { backdrop: true, grain: 0.12, shadowColour: '#07020F' });
  fillPage(stack, stack.radial(494, 230, 420, ['#FFF3D6', '#F3A0C0', '#A83C8E']));
  roundWindow(stack, {
    x: 494,
    y: 236,
    steps: [
      { radius: 214, colours: ['#8A2B7C', '#6A1F66'] },
      { radius: 282, colours: ['#6A1F66', '#4B1650'] },
      { radius: 360, colours: ['#4B1650', '#341040'] },
    ],
    far: '#2A1038',
    lift: 10,
    shadow: 0.45,
    seepColour: '#FFC9E6',
    edge: 0.5,
  });
  // The outer cards stand at x 272 and 716, turned by 8 degrees away from each other, and the
  // middle one upright at 494.
  (['moon', 'lotus', 'sun'] as const).forEach((symbol, index) => {
    const [tones, draw] = SYMBOLS[symbol] as (typeof SYMBOLS)[string];
    // A shift down the page, not the height of the paper: the middle card sits 28 higher than its
    // neighbours.
    const lift = index === 1 ? -14 : 14;
    stack.group(`translate(${494 + (index - 1) * 222} ${250 + lift}) rotate(${(index - 1) * 8})`, () => {
      gild(stack, roundedBox(-90, -146, 180, 292, 20), { lift: 12 });
      cut(stack, roundedBox(-84, -140, 168, 280, 15), [mix(tones[1], '#FFFFFF', 0.2), tones[2]], { lift: 0 });
      cut(
        stack,
        outline('0,-118* 52,-76 68,-20 68,60 0,118* -68,60 -68,-20 -52,-76'),
        ['#FFFFFF', tones[0]],
        { lift: 5 },
      );
      // Reuses the drawing made for the large card; the scale of 0.66 fits it into the smaller
      // window.
      stack.group('scale(0.66)', () => draw(stack));
    });
  });
  // Laid after the cards, as the front edge of the table they wait on.
  bank(stack, valley(987, 470, 20, 9), ['#7A2470', '#3A1242'], {
    seepColour: '#E3A0E8',
    seep: 0.3,
    edge: 0.5,
    shadow: 0.4,
  });
  return stack;
}

/** White sparks without a ground, side by side without a seam. */
export function sparks(): PaperStack {
  const stack = new PaperStack(512, 512, { grain: 0, halo: null });
  for (let index = 0; index < 46; index++) {
    // Remainders scatter the sparks without chance, so each run gives the same picture. Spark 1
    // lands at (195, 152) with size 12. Centres stay within 28 to 483 across and 24 to 487 down,
    // and the largest spark reaches 24 from its centre, so none crosses an edge where two tiles
    // meet.
    const [x, y] = [28 + ((index * 167) % 456), 24 + ((index * 97 + (index % 5) * 31) % 464)];
    const size = 5 + ((index * 7) % 11);
    // Each third spark is a small dot, and the others are pointed stars.
    const shape = index % 3 ? sparkle(x, y, size * 1.6) : circle(x, y, size * 0.32);
    stack.sheet(shape, { fill: '#FFFFFF', lift: 0, edge: 0, underEdge: 0, seep: 0 });
  }
  return stack;
}

/**
 * Drawn around the origin, as modeIcon expects. The cards turn about a point near their lower
 * edge, so they spread at the top like cards in a hand.
 */
export const twoCards: Thing = (stack) => {
  const card = (angle: number, x: number): string =>
    turnPath(roundedBox(x - 28, -44, 56, 86, 8), angle, x, 40);
  cut(stack, card(-15, -8), ['#FF9CCB', '#D8407E'], { lift: 4 });
  gild(stack, card(11, 10), { lift: 5 });
  // The same outline shrunk by 4 leaves the gold below it showing as an even rim.
  cut(stack, card(11, 10), ['#FFFFFF', '#F0DCFF'], { grow: -4, lift: 0 });
  // Sits close to the middle of the front card, which its turn of 11 degrees carries to about (18,
  // 0).
  gild(stack, sparkle(18, -2, 22, { points: 8, inner: 0.42 }), { lift: 2 });
};
