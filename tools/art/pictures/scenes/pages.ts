/*
 * Draws the tall grounds on which the scenes stand. The five stages follow one path: open a page
 * in a shadow colour, fill it with a radial glow, lay windows, clouds, plants or curtains from
 * back to front, and close the foot with overlapping banks. The order of the calls is the order of
 * the paper, so moving a call changes what covers what. The star chart differs: it is a loose
 * layer without a ground, and its centre must agree with the window of the sky page.
 */
import { mix } from '../../paper/colour.ts';
import { cut, gild } from '../../paper/cut.ts';
import {
  circle,
  discs,
  line,
  outline,
  type Point,
  petal,
  radians,
  ribbon,
  roundedBox,
  sparkle,
} from '../../paper/geometry.ts';
import {
  bank,
  fillPage,
  roundWindow,
  scatterStars,
  sideCloud,
  valley,
  type WindowStep,
} from '../../paper/page.ts';
import { type ColourPair, hangingStar, mirrorHeads, planet } from '../../paper/sky.ts';
import { PaperStack } from '../../paper/stack.ts';

/** Three pixels for each unit of the stage that the scenes are laid out on. */
const WIDTH = 1125;
/**
 * With WIDTH this makes a stage of 375 by 812 units. Coordinates in the drawings below are pixels
 * of this larger frame, not units.
 */
const HEIGHT = 2436;

/**
 * Opens a stack that has a backdrop, unlike the star chart. The grain is a default that each stage
 * here overrides to suit its ground.
 */
const page = (shadowColour: string, grain = 0.12): PaperStack =>
  new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain, shadowColour });

/**
 * Splits the way from near to far evenly among the radii, so that each step ends in the tone where
 * the next begins. Three radii give the shares 0 to 1/3, 1/3 to 2/3 and 2/3 to 1. An empty list
 * gives no steps and never divides by zero, since the division happens inside the map.
 */
const ramp = (near: string, far: string, radii: readonly number[]): WindowStep[] =>
  radii.map((radius, index) => ({
    radius,
    colours: [mix(near, far, index / radii.length), mix(near, far, (index + 1) / radii.length)],
  }));

/**
 * Lays one bank for each pair of tones, from the top down, so a later one overlaps the foot of the
 * one before. The style is typed from bank's own fourth parameter and follows it when that
 * changes.
 */
const banks = (
  stack: PaperStack,
  top: number,
  tones: readonly ColourPair[],
  style: Parameters<typeof bank>[3],
): void => {
  // Each bank starts 210 lower and is 12 flatter than the last. From a top of 1800 that gives
  // 1800, 2010 and 2220 with 130, 118 and 106. The 9 and 7 take turns so that neighbours don't
  // share one outline.
  tones.forEach((colours, index) => {
    bank(stack, valley(WIDTH, top + index * 210, 130 - index * 12, index % 2 ? 7 : 9), colours, style);
  });
};

/** The house character's stage. The scene lets light run over what is almost white: the ribbons, and nothing else. */
export function lightPage(): PaperStack {
  const stack = page('#7A4BC0', 0.07);
  fillPage(stack, stack.radial(562, 1090, 620, ['#FFF3C4', '#FFE3BF', '#F8CFDD']));
  roundWindow(stack, {
    x: 562,
    y: 1090,
    steps: ramp('#EACBEC', '#D3C6FA', [440, 530, 630]),
    far: '#D9D1FC',
    lift: 14,
    shadow: 0.18,
  });
  // Spines run from -80 to 1220, past both sides of the page, so the blunt ends of the ribbons
  // stay out of sight.
  const ribbons: readonly (readonly [string, number])[] = [
    ['-80,520 260,430 620,560 900,400 1220,470', 54],
    ['-80,760 200,860 420,760 700,880 1220,700', 34],
    ['-80,1560 240,1420 560,1560 860,1430 1220,1540', 62],
    ['-80,1700 300,1640 640,1740 940,1620 1220,1690', 34],
  ];
  for (const [spine, halfWidth] of ribbons) {
    // The half width swings between a tenth and the whole of its value, so it never reaches zero
    // and the band doesn't break. For 54 it starts at 29.7, swells to 54 near share 0.22 and thins
    // to 5.4 near share 0.67. Seven radians are a little more than one full wave.
    const band = ribbon(spine, (share) => halfWidth * (0.55 + 0.45 * Math.sin(share * 7)), {
      steps: 26,
      ends: 'blunt',
    });
    cut(stack, band, ['#FFFDF8', '#FFF3EA'], {
      lift: 10,
      shadow: 0.16,
      seepWidth: 12,
      leak: '#FFD9B8',
      leakStrength: 0.4,
    });
  }
  for (const [x, y, size] of [
    [150, 380, 18],
    [284, 250, 13],
    [880, 270, 14],
    [1010, 420, 19],
  ] as const)
    hangingStar(stack, x, y, size);
  banks(
    stack,
    1800,
    [
      ['#F3E8FF', '#E6DAFF'],
      ['#E6DAFF', '#DCD0FC'],
      ['#DCD2FC', '#D9D1FC'],
    ],
    { shadow: 0.14 },
  );
  return stack;
}

/** The scholar's stage. The clouds in its left half drift, so nothing else stands there. */
export function greenPage(): PaperStack {
  const stack = page('#021F1B', 0.15);
  fillPage(stack, stack.radial(600, 1080, 900, ['#8FE0C0', '#3FA88E', '#1F7A69']));
  const night = { seepColour: '#C8FFE8', leak: '#FFE9B0', shadow: 0.4, lift: 14, edge: 0.5 };
  // These circles are wider than the page: even the smallest, 880 around x 562, passes both sides.
  // What shows of their rims is an arch, with its top at 1310 - 880 = 430 for the smallest.
  roundWindow(stack, {
    x: 562,
    y: 1310,
    steps: ramp('#1F7A69', '#0A473F', [880, 960, 1050]),
    far: '#073F38',
    ...night,
  });
  const mist: readonly ColourPair[] = [
    ['#3FA88E', '#2A8C77'],
    ['#6FC9AE', '#4FB399'],
  ];
  sideCloud(stack, discs('236,0,28 298,744,54 390,732,52 466,752,44 520,0,24'), 800, mist, {
    leak: '#D2FFE8',
  });
  for (const [x, y, size] of [
    [150, 430, 20],
    [272, 330, 14],
    [858, 420, 18],
    [978, 340, 14],
  ] as const)
    hangingStar(stack, x, y, size);
  planet(stack, 1046, 560, 24, ['#6F9FD8', '#A8D8FF', '#E6F6FF'], { ring: true });
  planet(stack, 700, 480, 15, ['#C98A2A', '#FFC94A', '#FFEFB4']);
  banks(
    stack,
    1500,
    [
      ['#3C9F88', '#175F53'],
      ['#23806E', '#0E4D44'],
      ['#14655A', '#0A433B'],
      ['#0D4F46', '#073F38'],
    ],
    { leak: '#9FF0CC', shadow: 0.42, seepColour: '#BFFFE6', seep: 0.32, edge: 0.5 },
  );
  return stack;
}

/** The astronomer's stage: an evening sky, open at the upper right where stars fall. */
export function skyPage(): PaperStack {
  const stack = page('#1C1F6E', 0.1);
  // The colours carry their own places along the radius here, which keeps the pale glow small and
  // gives the violet more room than even spacing would.
  fillPage(
    stack,
    stack.radial(562, 1020, 480, [
      ['#FFE9DC', 0],
      ['#F6C6EC', 0.36],
      ['#A486EE', 0.7],
      ['#5B58D6', 1],
    ]),
  );
  // The centre (562, 1020) is repeated in starChart, whose outer ring of 420 fits inside the
  // smallest step of 450. Move or shrink one and the other has to follow.
  roundWindow(stack, {
    x: 562,
    y: 1020,
    steps: ramp('#A6A6FF', '#6C74EE', [450, 540, 640]),
    far: '#5A62E0',
    lift: 14,
    shadow: 0.32,
    seepColour: '#E6E9FF',
    edge: 0.6,
    leak: '#FFD9E6',
  });
  scatterStars(
    stack,
    discs('90,560,15 210,700,9 120,900,11 980,520,10 1040,760,16 1010,980,9 400,420,8 300,500,12'),
  );
  const cloud: readonly ColourPair[] = [
    ['#A9B2FF', '#8D93F6'],
    ['#D3D9FF', '#B3BBFF'],
  ];
  sideCloud(stack, discs('-60,0,50 -10,1030,84 70,1066,44 112,0,24'), 1130, cloud);
  // The heads are written as if for the left side and then mirrored across the page width, so this
  // cloud grows in from the right edge.
  sideCloud(stack, mirrorHeads(discs('-60,0,50 10,630,86 120,660,56 190,0,32'), WIDTH), 720, cloud);
  banks(
    stack,
    1600,
    [
      ['#B3BAFF', '#9DA3FA'],
      ['#A3A9FC', '#949AF8'],
      ['#979DF9', '#8D93F6'],
      ['#9097F7', '#8D93F6'],
    ],
    { seepColour: '#FFFFFF', seep: 0.5, shadow: 0.24 },
  );
  return stack;
}

/** The jade keeper's stage: a moon gate before hills, bamboo at its sides. */
export function gatePage(): PaperStack {
  const stack = page('#020F0C', 0.14);
  fillPage(stack, stack.radial(562, 900, 620, ['#FFFBE6', '#D9F0C8', '#6FB89A']));
  const hills: readonly (readonly [string, ColourPair])[] = [
    [
      '-40,1180 160,980 330,1110 560,900 760,1080 940,960 1170,1140 1170,1700* -40,1700*',
      ['#8FCBB0', '#5FA88F'],
    ],
    ['-40,1300 220,1150 440,1280 700,1120 900,1260 1170,1190 1170,1700* -40,1700*', ['#5FA88F', '#3A8670']],
  ];
  // The paler, farther range comes first and the darker one goes over it. Both are cut before the
  // round window, so its steps cover the outer parts of the hills. The shapes run beyond the sides
  // and down to 1700.
  for (const [shape, colours] of hills) cut(stack, outline(shape), colours, { lift: 10, seepWidth: 12 });
  roundWindow(stack, {
    x: 562,
    y: 1040,
    steps: ramp('#2F7A66', '#163F36', [450, 534, 626]),
    far: '#162B25',
    lift: 14,
    shadow: 0.45,
    seepColour: '#BFF0DC',
    leak: '#F6EDB0',
    edge: 0.45,
  });
  // The stems stand outside the middle of the gate, two at each side, and come after the window so
  // that they pass in front of its rim. The banks follow them and go over their feet.
  for (const [x, lean, height] of [
    [70, 14, 1500],
    [140, -10, 1300],
    [1060, -16, 1460],
    [990, 12, 1240],
  ] as const)
    bamboo(stack, x, lean, height);
  banks(
    stack,
    1700,
    [
      ['#2F7A66', '#1D5347'],
      ['#235F52', '#193F36'],
      ['#1B4A40', '#162F29'],
      ['#183A32', '#162B25'],
    ],
    { leak: '#9FE0C8', leakStrength: 0.25, shadow: 0.42, seepColour: '#BFF0DC', seep: 0.28, edge: 0.4 },
  );
  return stack;
}

/**
 * Builds a stem from seven boxes, counted from the top down, with a gap of 7 between them. The
 * sideways shift shrinks toward the ground, which makes the stem lean. For x 70, lean 14 and
 * height 1500, the first box starts at y 400 shifted by 28, and the last near 1686 shifted by 4.
 */
function bamboo(stack: PaperStack, x: number, lean: number, height: number): void {
  // Lies below 1700, where the first bank of the gate page is set, so that the cut end of the stem
  // gets covered.
  const foot = 1900;
  const joints = 7;
  for (let joint = 0; joint < joints; joint++) {
    const y = foot - height + (joint * height) / joints;
    const shift = lean * (1 - joint / joints) * 2;
    cut(stack, roundedBox(x + shift - 13, y, 26, height / joints - 7, 8), ['#4F9F85', '#2A6B58'], {
      lift: 6,
      seepColour: '#BFF0DC',
    });
    // Leaves grow at joints 0, 2, 4 and 6, three at each, so a stem carries twelve.
    if (joint % 2) continue;
    for (const angle of [62, 104, 138]) {
      // Turns the leaf angles the other way for stems in the right half, so the two sides of the
      // gate mirror each other.
      const side = x < WIDTH / 2 ? 1 : -1;
      cut(stack, petal(x + shift, y, 128, 14, angle * side, { belly: 0.4 }), ['#6FC2A3', '#2F7A66'], {
        lift: 6,
      });
    }
  }
}

/** The card reader's room. Clouds pass behind its two window panes. */
export function roomPage(): PaperStack {
  const stack = page('#07020F', 0.16);
  fillPage(stack, stack.radial(562, 1180, 1000, ['#8A2B7C', '#4B1650', '#2A1038', '#160D22']));
  windowPanes(stack);
  // Hangs three sheets from one side, the widest and darkest first, so the narrower and lighter
  // ones lie on top. Side 1 measures from the left edge and -1 from the right, with the sign
  // turning every reach inward. At full width the reaches are 230, 168 and 106.
  const curtain = (side: 1 | -1, fullness: number): void => {
    const edge = side > 0 ? 0 : WIDTH;
    ['#3A1242', '#5A1C5C', '#7A2A70'].forEach((colour, index) => {
      const reach = (230 - index * 62) * side * fullness;
      // The sheet is drawn in to half its reach at 900, where the gold band ties it, and opens
      // again below. The outer points lie 30 beyond the page edge, so no border shows there.
      const path = outline([
        [edge - 30 * side, -40, 1],
        [edge + reach * 1.4, -40, 1],
        [edge + reach, 420],
        [edge + reach * 0.5, 900],
        [edge + reach * 0.9, 1360],
        [edge + reach * 0.8, 1700, 1],
        [edge - 30 * side, 1700, 1],
      ]);
      cut(stack, path, [mix(colour, '#FFB0D0', 0.12), mix(colour, '#160D22', 0.45)], {
        lift: 12,
        seepColour: '#E3A0E8',
        seep: 0.25,
        edge: 0.35,
      });
    });
    // The band shows 118 of its length at full width, just past the widest sheet, which is 230 *
    // 0.5 = 115 wide at the tie. Its other end lies outside the page.
    gild(stack, roundedBox(side > 0 ? -20 : WIDTH - 118 * fullness, 880, 138, 20, 10), { lift: 6 });
  };
  curtain(1, 1);
  // At 0.42 the widest sheet reaches 96.6 inward at y 420, to about 1028, and leaves free the
  // window frame that ends at 1014. A full curtain would hang over the right pane.
  curtain(-1, 0.42);
  wallBracket(stack, 78, 1340, 1);
  wallBracket(stack, 1050, 1361, -1);
  for (const [x, y, size] of [
    [390, 330, 15],
    [470, 210, 11],
    [300, 250, 9],
  ] as const)
    hangingStar(stack, x, y, size);
  // The table ends in this tone, and texts follow below it.
  stack.raw(
    `<rect x="-20" y="1400" width="1165" height="1060" fill="${stack.linear(0, 1400, 0, 1780, [
      ['#160D22', 0, 0],
      ['#160D22', 1, 1],
    ])}"/>`,
  );
  // Weak leak, seep and edge keep these two banks close to the dark ground, because the text of
  // the scene follows there.
  const shade = {
    leak: '#FF9FC0',
    leakStrength: 0.16,
    shadow: 0.4,
    seepColour: '#C98BFF',
    seep: 0.14,
    edge: 0.18,
  };
  banks(
    stack,
    2010,
    [
      ['#1C1029', '#180E24'],
      ['#190F25', '#160D22'],
    ],
    shade,
  );
  return stack;
}

/** Holds a candle: a small shelf on an arm from the wall at its side. */
function wallBracket(stack: PaperStack, x: number, y: number, side: 1 | -1): void {
  const wall = side > 0 ? -20 : WIDTH + 20;
  // The arm starts at y + 12, inside the 14 pixels of the shelf, and the shelf is gilded
  // afterwards to hide that end. It widens from a half width of 5 to 10 at the wall and runs 20
  // beyond the page edge.
  const arm = ribbon(
    [
      [x + 20 * side, y + 12],
      [x - 10 * side, y + 50],
      [wall, y + 84],
    ],
    (share) => 5 + 5 * share,
    { steps: 12, ends: 'blunt' },
  );
  gild(stack, arm, { lift: 6 });
  gild(stack, roundedBox(x - 54, y, 108, 14, 7), { lift: 6 });
}

/**
 * Left, top, width and height of each pane. They leave a border of 33 inside the frame that
 * windowPanes cuts, and a bar of 21 between them, from 822 to 843. Changing the frame or a pane
 * alone upsets these margins.
 */
const PANES = [
  [681, 405, 141, 420],
  [843, 405, 138, 420],
] as const;

function windowPanes(stack: PaperStack): void {
  cut(stack, roundedBox(648, 372, 366, 486, 26), ['#8A4BB0', '#4B1C6C'], {
    lift: 10,
    leak: '#C9A6FF',
    leakWidth: 30,
  });
  for (const [x, y, width, height] of PANES) {
    const pane = roundedBox(x, y, width, height, 6);
    stack.sheet(pane, {
      fill: stack.linear(0, y, 0, y + height, ['#2A2470', '#5A48B8', '#B07AD8']),
      lift: 0,
      edge: 0,
      seepColour: '#14063A',
      seep: 0.5,
    });
    // Star places are shares of the pane, so both panes get the same pattern at their own size.
    // The first star of the left pane lands at 681 + 141 * 0.3 = 723.3 across and 405 + 420 * 0.16
    // = 472.2 down.
    stack.within(pane, () => {
      for (const [starX, starY, size] of [
        [0.3, 0.16, 9],
        [0.7, 0.34, 6],
        [0.24, 0.52, 5],
      ] as const)
        cut(stack, sparkle(x + width * starX, y + height * starY, size), '#FFF3CC', { lift: 0, edge: 0 });
    });
  }
  stack.within(roundedBox(PANES[1][0], PANES[1][1], PANES[1][2], PANES[1][3], 6), () =>
    planet(stack, 906, 462, 32, ['#E0A050', '#FFD98A', '#FFF6DC']),
  );
  // The sill comes last, overlaps the lowest 6 pixels of the frame and stands out 16 at either
  // side.
  gild(stack, roundedBox(632, 852, 398, 18, 9), { lift: 6 });
}

/** The zodiac's dial in the frame of the sky page, to be laid over it. */
export function starChart(): PaperStack {
  // No backdrop, grain or halo, so what isn't drawn stays clear and the sky page shows through.
  const stack = new PaperStack(WIDTH, HEIGHT, { grain: 0, halo: null });
  const [x, y] = [562, 1020];
  // Turns a distance and an angle into a point, with 0 degrees at the top and angles growing
  // clockwise, since y runs downward. A reach of 420 at 90 degrees gives (982, 1020).
  const on = (reach: number, degrees: number): Point => [
    x + Math.sin(radians(degrees)) * reach,
    y - Math.cos(radians(degrees)) * reach,
  ];
  const ring = (radius: number, width: number): void => {
    stack.press(circle(x, y, radius), { width, dent: 0, silhouette: true });
  };
  ring(420, 4);
  ring(372, 2.4);
  ring(250, 2.4);
  for (let house = 0; house < 12; house++)
    stack.press(line([on(250, house * 30), on(372, house * 30)]), { width: 2, dent: 0, silhouette: true });
  // Marks stand 5 degrees apart. Each sixth one is long, from 392 to 420, and falls in line with
  // one of the twelve house lines; the others start at 404.
  for (let mark = 0; mark < 72; mark++)
    stack.press(line([on(mark % 6 ? 404 : 392, mark * 5), on(420, mark * 5)]), {
      width: 2,
      dent: 0,
      silhouette: true,
    });
  // Pairs hold the angle first and the reach second, the reverse of what the helper above takes.
  // The reaches stay between 250 and 372, inside the band of the houses.
  const figures = [
    [
      [18, 330],
      [38, 290],
      [52, 340],
    ],
    [
      [96, 300],
      [112, 345],
      [134, 300],
      [150, 330],
    ],
    [
      [205, 320],
      [222, 285],
      [246, 335],
    ],
    [
      [290, 300],
      [312, 340],
      [336, 305],
    ],
  ] as const;
  for (const figure of figures) {
    // The swap of order happens here: [18, 330] becomes a reach of 330 at 18 degrees, about (664,
    // 706).
    const points = figure.map(([angle, reach]) => on(reach, angle));
    stack.press(line(points.map(([px, py]): Point => [px, py, 1])), { width: 2, dent: 0, silhouette: true });
    // The stars go on after the line, so they cover its joints.
    for (const [px, py] of points) gild(stack, sparkle(px, py, 17), { lift: 0 });
  }
  return stack;
}
